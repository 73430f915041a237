namespace Quarnvale;

/// <summary>Lets the text on the same object flicker like an old tube.</summary>
public sealed class CrtTextEffect : Component
{
    public const float WAVE_SPEED = 1;

    public Label? text;
    public bool pausable = true;
    public float waveTimer;
    public float flickerTimer;
}
