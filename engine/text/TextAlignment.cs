namespace Quarnvale.Engine;

public enum TextAlignment
{
    Left,
    Center,
    Right,
}

public enum TextAnchor
{
    Top,
    Middle,
    Bottom,
}
