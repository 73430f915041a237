namespace Quarnvale;

/// <remarks>Who made this, and who sells it.</remarks>
public sealed partial class IntroScript
{
    private const float FadeInPerSecond = 10;

    /// <summary>A press that comes sooner was meant for something else.</summary>
    private const float NoSkippingBefore = 0.5f;

    private const float PublisherSeconds = 11;

    // Set by the scene. The phone's own layer draws the films elsewhere.
    public GameObject? developerIntroHolder, publisherIntroHolder;

    /// <summary>Between the signs there is nothing to see, not even a wall.</summary>
    public GameObject? blackness;

    public FilmPlayer? developerVideoPlayer, publisherVideoPlayer;
    public RawImage? developerVideoRawImage, publisherVideoRawImage;

    private bool isLogoSkipped;

    private IEnumerator<Wait> PlayLogos()
    {
        blackness!.SetActive(true);
        yield return Wait.For(PlayLogo(
            developerIntroHolder!, developerVideoPlayer!, developerVideoRawImage!, (float)developerVideoPlayer!.Length + 0.1f));
        // Who has no time for the makers has none for the publisher either.
        if (isLogoSkipped)
            yield break;
        yield return Wait.Seconds(1);
        yield return Wait.For(PlayLogo(publisherIntroHolder!, publisherVideoPlayer!, publisherVideoRawImage!, PublisherSeconds));
        yield return Wait.Seconds(1);
    }

    private IEnumerator<Wait> Blackness()
    {
        blackness!.SetActive(true);
        yield return Wait.Seconds(1);
        blackness.SetActive(false);
    }

    private IEnumerator<Wait> PlayLogo(GameObject holder, FilmPlayer player, RawImage image, float seconds)
    {
        isLogoSkipped = false;
        holder.SetActive(true);
        player.Stop();
        player.Play();
        player.Volume = Sound.GetVolumeFinal(null);
        while (image.Color.A < 1)
        {
            image.Color = image.Color.WithAlpha(Math.Min(1, image.Color.A + FadeInPerSecond * Tick.Time));
            yield return Wait.NextFrame;
        }
        for (var passed = 0f; passed < seconds && !isLogoSkipped; passed += Tick.Time)
        {
            yield return Wait.NextFrame;
            isLogoSkipped = passed > NoSkippingBefore && Controls.IsPressed(Controls.InputAction.menuSelect) && !ConsolePrompt.ConsoleIsEnabled();
        }
        player.Stop();
        holder.SetActive(false);
    }
}
