namespace Quarnvale;

/// <summary>Walks the player through the place of the ending.</summary>
public sealed class PlayerAutoWalk : Component
{
    static PlayerAutoWalk() => StaticState.OnReset(() => Instance = null);

    public static PlayerAutoWalk? Instance { get; private set; }

    /// <summary>Takes the place of the player's own movement, in the room's x and z; zero while it doesn't walk.</summary>
    public Vector2 GetMovementOverrideAxis() => default;

    protected override void Awake()
    {
        if (Instance.Exists())
        {
            GameObject.Destroy();
            return;
        }
        Instance = this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this)
            Instance = null;
    }
}
