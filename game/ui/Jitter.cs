namespace Quarnvale;

/// <summary>The nervous trembling of plates and pictures on the interface.</summary>
public static class Jitter
{
    /// <summary>Up to one unit of the canvas in each direction; none for players who asked for calm letters.</summary>
    public static Vector2 Next() =>
        Data.SettingsData.inst.dyslexicFontEnabled ? Vector2.Zero : new(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f));
}
