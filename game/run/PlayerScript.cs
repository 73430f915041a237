namespace Quarnvale;

/// <summary>The walking body of a player. The camera stands on it.</summary>
public sealed class PlayerScript : Component
{
    public static readonly List<PlayerScript> list = [];

    public static PlayerScript? instanceP1;
    public static PlayerScript? instanceP2;
    public static PlayerScript? instanceP3;
    public static PlayerScript? instanceP4;

    public int playerIndex;
    public Controls.PlayerExt? _myPlayerExtChached;
    public Body? rb;

    /// <summary>Seconds of walking at full speed to the next footstep.</summary>
    public float stepTimer;

    public float stepTimerMax = 0.5f;
    public float stepTimerRnd = 0.05f;
    public bool onConcrete;

    static PlayerScript() => StaticState.OnReset(() =>
    {
        list.Clear();
        instanceP1 = null;
        instanceP2 = null;
        instanceP3 = null;
        instanceP4 = null;
    });

    public Controls.PlayerExt? MyPlayerExt => _myPlayerExtChached;

    public Controls.PlayerExt? GetMyPlayerExt() => null;

    public void PlayerExtChacheIt() => _myPlayerExtChached = GetMyPlayerExt();

    public string GetStepSound() => "";
}
