namespace Quarnvale;

public sealed partial class Controls
{
    public sealed class RemappingContext
    {
        public bool isRunnning;
        public InputKind remappingIputKind;
        public bool allowButtons = true;
        public bool allowAxes = true;
        public InputActionMap? mapToRemap;

        /// <summary>Collects what the player presses, until the remapping ends well.</summary>
        public InputActionMap? tempMap;
    }
}
