namespace Quarnvale;

/// <summary>Makes every pointer input count as one kind.</summary>
public enum TouchOverrideMode
{
    None = 0,
    ForceMouse = 1,
    ForceTouch = 2,
    EditorWindow = 3,
}
