namespace Quarnvale;

public sealed partial class DrawersScript
{
    public static bool IsKeyAnimationPlaying() => false;

    public void KeyAnimationStart(int keyIndex) { }

    public void KeyAnimationAnswer_EndYes() { }

    public void KeyAnimationAnswer_EndNo() { }
}
