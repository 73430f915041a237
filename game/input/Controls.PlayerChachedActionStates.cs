/*
 * Keeps the state of one player's actions in six tables keyed by action, so that it can be read
 * without searching the maps. Write puts the values of one map into the tables, and Clear empties
 * them; both touch all six together, which keeps their keys the same.
 */
namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>What a player's actions do in this frame. Only actions that have a map stand in the tables.</summary>
    public sealed class PlayerChachedActionStates
    {
        public readonly Dictionary<InputAction, bool> _gameActionState_JustPressed = [];
        public readonly Dictionary<InputAction, bool> _gameActionState_JustReleased = [];
        public readonly Dictionary<InputAction, bool> _gameActionState_Hold = [];
        public readonly Dictionary<InputAction, bool> _gameActionState_HoldPrevious = [];
        public readonly Dictionary<InputAction, float> _gameActionState_Axis = [];
        public readonly Dictionary<InputAction, float> _gameActionState_AxisPrevious = [];

        internal void Clear()
        {
            _gameActionState_JustPressed.Clear();
            _gameActionState_JustReleased.Clear();
            _gameActionState_Hold.Clear();
            _gameActionState_HoldPrevious.Clear();
            _gameActionState_Axis.Clear();
            _gameActionState_AxisPrevious.Clear();
        }

        internal void Write(InputActionMap map)
        {
            // The indexer overwrites, so of two maps for the same action the last one written
            // counts.
            _gameActionState_JustPressed[map.myGameAction] = map.justPressd;
            _gameActionState_JustReleased[map.myGameAction] = map.justReleased;
            // Held means any value but 0: an inputValue of -0.5 gives true here and -0.5 in the
            // axis table.
            _gameActionState_Hold[map.myGameAction] = map.inputValue != 0;
            _gameActionState_HoldPrevious[map.myGameAction] = map.inputValuePrevious != 0;
            _gameActionState_Axis[map.myGameAction] = map.inputValue;
            _gameActionState_AxisPrevious[map.myGameAction] = map.inputValuePrevious;
        }
    }
}
