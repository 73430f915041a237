namespace Quarnvale;

/// <summary>Steps a sprite through the columns of a palette.</summary>
public sealed class PaletteHandler : Component
{
    public bool pausable = true;

    /// <summary>One column a palette. None: the one that <see cref="Colors"/> keeps for all.</summary>
    public Picture? currentPalette;

    public int paletteIndex;

    /// <summary>Steps a second.</summary>
    public float paletteSpeed = 12;

    public float paletteSpeedMult = 1;

    /// <summary>Else it stops after the last palette, back at the first.</summary>
    public bool loopPalette;

    public bool playOnAwake;

    public bool playing { get; private set; }

    /// <summary>What shows the palette: of a sprite in the room, else of an image of the interface.</summary>
    public PaletteSwap? paletteComponentSprite, paletteComponentUI;

    private float animationTimer = 1;

    public void PaletteAnimationPlay(bool reset = false)
    {
        playing = true;
        if (reset)
            (paletteIndex, animationTimer) = (0, 1);
    }

    public void PaletteAnimationStop() => (playing, paletteIndex, animationTimer) = (false, 0, 1);

    public void PaletteAnimationPause() => playing = false;

    public void SetPalette(Picture newPalette) => currentPalette = newPalette;

    protected override void Awake()
    {
        if (Colors.instance.Exists())
            currentPalette ??= Colors.instance.defaultSpritePalette;
        playing |= playOnAwake;
    }

    protected override void Update()
    {
        if ((pausable && !Tick.IsGameRunning) || currentPalette is null)
            return;
        if (playing)
            Step(currentPalette.Width);
        if ((paletteComponentSprite ?? paletteComponentUI) is { } swap)
            (swap.Palette, swap.Index) = (currentPalette, paletteIndex);
    }

    private void Step(int palettes)
    {
        animationTimer -= Tick.Time * paletteSpeed * paletteSpeedMult;
        if (animationTimer > 0)
            return;
        animationTimer++;
        if (++paletteIndex < palettes)
            return;
        (paletteIndex, playing) = (0, loopPalette);
    }
}
