namespace Quarnvale;

/// <summary>What the 32 layers mean to cameras and bodies.</summary>
public static class Layers
{
    public const int CAMERA_1 = 6;
    public const int CAMERA_2 = 7;
    public const int CAMERA_3 = 8;
    public const int CAMERA_4 = 9;
    public const int CAMERA_UI_1 = 10;
    public const int CAMERA_UI_2 = 11;
    public const int CAMERA_UI_3 = 12;
    public const int CAMERA_UI_4 = 13;
    public const int CAMERA_UI_GLOBAL = 14;
    public const int PLAYER = 15;
    public const int ENEMY = 16;
    public const int ITEM = 17;
    public const int COLLISION = 18;
    public const int COLLISION_TAGGED = 19;

    /// <summary>Mask of all that only interface cameras draw: layers 10 to 14.</summary>
    public const uint AllInterface = 0x7C00;
}
