namespace Quarnvale;

public sealed partial class GameplayMaster
{
    public enum DeathStep
    {
        lookAtAtm = 0,
        lookAtTrapdoor = 1,
        startFalling = 2,
        falling = 3,
        done = 4,
    }
}
