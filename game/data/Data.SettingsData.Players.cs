/*
 * Gives access to the settings kept per player, in arrays indexed by playerIndex. The private
 * accessors pass their field through Whole, or through Inversions for the six inversion flags, and
 * return a reference or the arrays themselves, so that reading and writing share one path and a
 * write lands in the stored array. The Set methods for numbers clamp; Add and Reset go through
 * them and so keep the same limits. A rebuilt array has one entry, so only index 0 is then valid
 * and another one throws.
 */
namespace Quarnvale;

public static partial class Data
{
    /// <remarks>A stored list may be missing or of another length; it is made whole before each use.</remarks>
    public sealed partial class SettingsData
    {
        /// <summary>
        /// The reference points into the array that Whole returns. Use it at once: after a rebuild,
        /// an older reference would still write to the discarded array.
        /// </summary>
        private ref float Fov(int playerIndex) => ref Whole(ref _fieldOfViews, FOV_DEFAULT)[playerIndex];

        private ref bool Vibration(int playerIndex) =>
            ref Whole(ref joystickVibrationEnabledPerPlayer, JOYSTICK_VIBRATION_DEFAULT)[playerIndex];

        private ref Vector2 CameraSpeed(int playerIndex) => ref Whole(ref cameraSensitivity, CameraSensitivityDefault)[playerIndex];

        private ref bool Zoom(int playerIndex) => ref Whole(ref slotMachineZoomEnabledPerPlayer, SLOTMACHINE_ZOOM_DEFAULT)[playerIndex];

        private ref float CursorSpeed(int playerIndex) =>
            ref Whole(ref _virtualCursorSensitivity, VIRTUAL_CURSOR_SENSITIVITY_DEFAULT)[playerIndex];

        public float FovGet(int playerIndex) => Fov(playerIndex);
        public void FovSet(int playerIndex, float fov) => Fov(playerIndex) = Math.Clamp(fov, FOV_MIN, FOV_MAX);
        /// <summary>
        /// The sum is clamped in FovSet, so a step past FOV_MAX stops at FOV_MAX and the surplus is
        /// not remembered.
        /// </summary>
        public void FovAdd(int playerIndex, float fov) => FovSet(playerIndex, FovGet(playerIndex) + fov);
        public void FovReset(int playerIndex) => FovSet(playerIndex, FOV_DEFAULT);
        /// <summary>
        /// Reaches player 0 alone, the one entry that Whole creates.
        /// </summary>
        public void FovResetAll() => FovReset(0);

        public bool JoystickVibrationEnabledGet(int playerIndex) => Vibration(playerIndex);
        public void JoystickVibrationEnabledSet(int playerIndex, bool enabled) => Vibration(playerIndex) = enabled;
        /// <summary>
        /// Exclusive or with true flips the stored flag through the reference: true becomes false,
        /// false becomes true.
        /// </summary>
        public void JoystickVibrationEnabledToggle(int playerIndex) => Vibration(playerIndex) ^= true;
        public void JoystickVibrationEnabledSetAll(bool enabled) => JoystickVibrationEnabledSet(0, enabled);

        public Vector2 CameraSensitivityGet(int playerIndex) => CameraSpeed(playerIndex);

        /// <summary>
        /// Vector2.Clamp works on X and Y separately, and each limit vector repeats one number for
        /// both, so an excess on one axis leaves the other untouched.
        /// </summary>
        public void CameraSensitivitySet(int playerIndex, Vector2 sensitivity) => CameraSpeed(playerIndex) =
            Vector2.Clamp(sensitivity, new(CAMERA_SENSITIVITY_LIMIT_MIN), new(CAMERA_SENSITIVITY_LIMIT_MAX));

        public void CameraSensitivityAdd(int playerIndex, Vector2 sensitivity) =>
            CameraSensitivitySet(playerIndex, CameraSensitivityGet(playerIndex) + sensitivity);

        public void CameraSensitivityReset(int playerIndex) => CameraSensitivitySet(playerIndex, CameraSensitivityDefault);
        public void CameraSensitivityResetAll() => CameraSensitivityReset(0);

        public bool ControlsInvertMovementXGet(int playerIndex) => Inversions().MovementX[playerIndex];
        /// <summary>
        /// The tuple is a copy, but it holds references to the stored arrays, so assigning to an
        /// element changes the setting.
        /// </summary>
        public void ControlsInvertMovementXSet(int playerIndex, bool invert) => Inversions().MovementX[playerIndex] = invert;
        public bool ControlsInvertMovementYGet(int playerIndex) => Inversions().MovementY[playerIndex];
        public void ControlsInvertMovementYSet(int playerIndex, bool invert) => Inversions().MovementY[playerIndex] = invert;
        public bool ControlsInvertCameraXGet(int playerIndex) => Inversions().CameraX[playerIndex];
        public void ControlsInvertCameraXSet(int playerIndex, bool invert) => Inversions().CameraX[playerIndex] = invert;
        public bool ControlsInvertCameraYGet(int playerIndex) => Inversions().CameraY[playerIndex];
        public void ControlsInvertCameraYSet(int playerIndex, bool invert) => Inversions().CameraY[playerIndex] = invert;
        public bool ControlsInvertScrollingXGet(int playerIndex) => Inversions().ScrollingX[playerIndex];
        public void ControlsInvertScrollingXSet(int playerIndex, bool invert) => Inversions().ScrollingX[playerIndex] = invert;
        public bool ControlsInvertScrollingYGet(int playerIndex) => Inversions().ScrollingY[playerIndex];
        public void ControlsInvertScrollingYSet(int playerIndex, bool invert) => Inversions().ScrollingY[playerIndex] = invert;

        /// <summary>Back to not inverted.</summary>
        public void ControlsInvertMovementAll()
        {
            ControlsInvertMovementXSet(0, false);
            ControlsInvertMovementYSet(0, false);
        }

        public void ControlsInvertCameraAll()
        {
            ControlsInvertCameraXSet(0, false);
            ControlsInvertCameraYSet(0, false);
        }

        public void ControlsInvertScrollingAll()
        {
            ControlsInvertScrollingXSet(0, false);
            ControlsInvertScrollingYSet(0, false);
        }

        public bool ControlsSlotMachineZoomGet(int playerIndex) => Zoom(playerIndex);
        public void ControlsSlotMachineZoomSet(int playerIndex, bool zoom) => Zoom(playerIndex) = zoom;
        public void ControlsSlotMachineZoomToggle(int playerIndex) => Zoom(playerIndex) ^= true;

        public float VirtualCursorSensitivityGet(int playerIndex) => CursorSpeed(playerIndex);

        public void VirtualCursorSensitivitySet(int playerIndex, float sensitivity) => CursorSpeed(playerIndex) =
            Math.Clamp(sensitivity, VIRTUAL_CURSOR_SENSITIVITY_LIMIT_MIN, VIRTUAL_CURSOR_SENSITIVITY_LIMIT_MAX);

        public void VirtualCursorSensitivityAdd(int playerIndex, float sensitivity) =>
            VirtualCursorSensitivitySet(playerIndex, VirtualCursorSensitivityGet(playerIndex) + sensitivity);

        public void VirtualCursorSensitivityReset(int playerIndex) =>
            VirtualCursorSensitivitySet(playerIndex, VIRTUAL_CURSOR_SENSITIVITY_DEFAULT);

        public void VirtualCursorSensitivityResetAll() => VirtualCursorSensitivityReset(0);

        /// <summary>
        /// Called by _PrepareForSaving for the side effect: each accessor replaces a broken list in
        /// its field, and the returned value is dropped.
        /// </summary>
        private void EnsurePlayerLists()
        {
            Vibration(0);
            CameraSpeed(0);
            Inversions();
            CursorSpeed(0);
        }

        /// <summary>
        /// Null fails the pattern as well as a wrong length. The replacement is stored in the
        /// caller's field by reference and has one entry, so this relies on MAX_PLAYERS_SUPPORTED
        /// being 1; with 2, every call would build a new array and lose what was just set. A stored
        /// list of two entries is dropped whole, its first entry included.
        /// </summary>
        private static T[] Whole<T>(ref T[]? values, T standard) =>
            values is { Length: Controls.MAX_PLAYERS_SUPPORTED } ? values : values = [standard];

        /// <summary>All six are replaced together when one is broken.</summary>
        private (bool[] MovementX, bool[] MovementY, bool[] CameraX, bool[] CameraY, bool[] ScrollingX, bool[] ScrollingY) Inversions()
        {
            // A null array fails its pattern too, so the six locals can be returned as non-null.
            if (controlsInvertMovementX is { Length: 1 } movementX && controlsInvertMovementY is { Length: 1 } movementY
                && controlsInvertCameraX is { Length: 1 } cameraX && controlsInvertCameraY is { Length: 1 } cameraY
                && controlsInvertScrollingX is { Length: 1 } scrollingX && controlsInvertScrollingY is { Length: 1 } scrollingY)
                return (movementX, movementY, cameraX, cameraY, scrollingX, scrollingY);
            // Each assignment yields the new array, so the fields and the returned tuple share the
            // same six arrays, and a setter's write is kept.
            return (controlsInvertMovementX = [false], controlsInvertMovementY = [false], controlsInvertCameraX = [false],
                controlsInvertCameraY = [false], controlsInvertScrollingX = [false], controlsInvertScrollingY = [false]);
        }
    }
}
