namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>Binds one action of one player to up to four elements of each kind of device.</summary>
    public sealed class InputActionMap
    {
        public int myPlayerIndex;
        public bool updateIfNotPlaying;
        public bool _mapCanBeRemapped = true;
        public InputAction myGameAction = InputAction._UNDEFINED;
        public InputActionRange myGameActionRange;
        public float inputValue;
        public float inputValuePrevious;
        public KeyboardElement[] keyboardElements = new KeyboardElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
        public int keyboardElementsCount;
        public MouseElement[] mouseElements = new MouseElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
        public int mouseElementsCount;
        public JoystickElement[] joystickElements = new JoystickElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
        public int joystickElementsCount;

        public InputActionMap(
            int playerIndex, InputAction action, InputActionRange range, PlayerMapCollection? playerMapCollection, bool updateIfNotPlaying)
        {
            myPlayerIndex = playerIndex;
            myGameAction = action;
            myGameActionRange = range;
            myPlayerMapCollection = playerMapCollection;
            this.updateIfNotPlaying = updateIfNotPlaying;
            ClearMaps();
        }

        public PlayerExt? myPlayer => myPlayerIndex < 0 ? null : GetPlayerByIndex(myPlayerIndex);

        public PlayerMapCollection? myPlayerMapCollection { get; private set; }

        public bool justPressd { get; private set; }

        public bool justReleased { get; private set; }

        public bool ElementKeyboard_Add(KeyboardElement elementId) => false;
        public bool ElementMouse_Add(MouseElement elementId) => false;
        public bool ElementJoystick_Add(JoystickElement elementId) => false;

        public void ElementKeyboard_Clear()
        {
            Array.Fill(keyboardElements, (KeyboardElement)(-1));
            keyboardElementsCount = 0;
        }

        public void ElementMouse_Clear()
        {
            Array.Fill(mouseElements, (MouseElement)(-1));
            mouseElementsCount = 0;
        }

        public void ElementJoystick_Clear()
        {
            Array.Fill(joystickElements, (JoystickElement)(-1));
            joystickElementsCount = 0;
        }

        public void ClearMaps()
        {
            ElementKeyboard_Clear();
            ElementMouse_Clear();
            ElementJoystick_Clear();
        }

        public List<KeyboardElement> ElementKeyboard_Get() => [];
        public List<MouseElement> ElementMouse_Get() => [];
        public List<JoystickElement> ElementJoystick_Get() => [];

        public bool HasNoElements() => keyboardElementsCount == 0 && mouseElementsCount == 0 && joystickElementsCount == 0;

        public void MapChangeableSet(bool value) => _mapCanBeRemapped = value;

        public bool MapChangeableGet() => _mapCanBeRemapped;

        public InputActionMap Copy(PlayerMapCollection? newTargetPlayerCollection) =>
            new(myPlayerIndex, myGameAction, myGameActionRange, newTargetPlayerCollection, updateIfNotPlaying);

        public void CopyTo(InputActionMap targetMap, bool affectKeyboard, bool affectMouse, bool affectJoystick) { }

        public void ResetState(bool forcePreviousValueToZero)
        {
            justPressd = false;
            justReleased = false;
            inputValuePrevious = forcePreviousValueToZero ? 0 : inputValue;
            inputValue = 0;
        }

        public void UpdateState() { }
    }
}
