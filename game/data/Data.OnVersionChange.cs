/*
 * Declares a callback signature that takes the old version number before the new.
 */
namespace Quarnvale;

public static partial class Data
{
    public delegate void OnVersionChange(int oldVersionNumber, int newVersionNumber);
}
