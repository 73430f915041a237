namespace Quarnvale;

/// <summary>Steps a sprite through the columns of a palette.</summary>
public sealed class PaletteHandler : Component
{
    public bool pausable = true;
    public Picture? currentPalette;
    public int paletteIndex;
    public float paletteSpeed = 12;
    public float paletteSpeedMult = 1;
    public bool loopPalette;
    public bool playOnAwake;

    public void PaletteAnimationPlay(bool reset = false)
    {
    }

    public void PaletteAnimationStop()
    {
    }

    public void PaletteAnimationPause()
    {
    }

    public void SetPalette(Picture newPalette) => currentPalette = newPalette;
}
