/*
 * Holds the factories that MobileLayoutInit calls for help and buttons, and the phone's camera
 * pose.
 */
namespace Quarnvale;

public sealed partial class SurgeryMachine
{
    public sealed class MobileConfig
    {
        public Func<GameObject>? TutorialScreenTemplate;
        public Func<GameObject>? TutorialButtonTemplate;
        public Func<GameObject>? BackButtonTemplate;
        public Vector3 CameraPosition;
        public Vector3 CameraRotation;
    }
}
