namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>One player and what he used last. Compared by identity.</summary>
    public sealed class PlayerExt
    {
        public bool isPlaying;
        public InputKind lastInputKindUsed;
        public InputKind lastInputKindUsedOld;

        /// <summary>Until then a gamepad that is there counts as the last one used.</summary>
        internal bool hasUsedDevice;

        /// <summary>On phones: the last pointer input was a finger.</summary>
        public bool lastUsedTouch;

        public int lastUsedJoystickIndex = -1;
        public GamepadInfo? lastJoystickUsed;

        /// <summary>The gamepad through which all gamepad elements are read; nothing until one is used.</summary>
        public GamepadInfo? lastUsedJoystickTemplate;

        /// <summary>The one player has every device.</summary>
        public IInputDevices devicePlayer => Input.Devices;

        /// <summary>Where that gamepad stands now: others may have been unplugged. -1 when it is gone itself.</summary>
        internal int JoystickIndexNow()
        {
            if (lastUsedJoystickTemplate is not { } used)
                return -1;
            for (var i = 0; i < devicePlayer.GamepadCount; i++)
                if (devicePlayer.Gamepad(i).Id == used.Id)
                    return i;
            return -1;
        }
    }
}
