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
    }
}
