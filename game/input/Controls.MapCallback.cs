/*
 * Declares the shape of callbacks that receive a map or null.
 */
namespace Quarnvale;

public sealed partial class Controls
{
    public delegate void MapCallback(InputActionMap? map);
}
