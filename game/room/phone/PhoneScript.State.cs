namespace Quarnvale;

public sealed partial class PhoneScript
{
    public enum State
    {
        offNothing = 0,
        offRinging = 1,
        offMemo = 2,
        onIntro = 3,
        onChoosing = 4,
        onFinalization = 5,
    }
}
