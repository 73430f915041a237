namespace Quarnvale;

/// <summary>The order of updates within a frame: lower numbers first. What states none has 0.</summary>
public static class FrameOrder
{
    public const int Master = -900;
    public const int Controls = -800;
    public const int VirtualCursors = -790;
    public const int MobileMaster = -700;
    public const int GameplayMaster = -600;
    public const int MenuElements = -500;
    public const int Menus = -490;
    public const int Dialogue = 500;
    public const int CameraController = 700;
    public const int CameraGame = 710;
    public const int RenderingMaster = 720;
}
