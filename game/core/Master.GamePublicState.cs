/*
 * Names the public states that Master's GAME_PUBLIC_STATE setting can take.
 */
namespace Quarnvale;

public sealed partial class Master
{
    public enum GamePublicState
    {
        wishlistOrPrerelease = 0,
        released = 1,
    }
}
