namespace Quarnvale;

/// <summary>Uncovers the picture, or covers it when the transition leads to another scene; then the transition may end.</summary>
internal sealed class TransitionFade(Image cover, TransitionScript transition) : Component
{
    private const float Seconds = 0.7f;

    /// <summary>The long frame in which a scene begins must not swallow the fade.</summary>
    private const float LongestStep = 0.05f;

    private float passed;

    protected override void Awake() => Show(0);

    protected override void Update()
    {
        passed += Math.Min(Tick.Time, LongestStep);
        Show(Math.Min(1, passed / Seconds));
        if (passed >= Seconds)
            transition.Enabled = true;
    }

    private void Show(float part) => cover.Color = Color.Black.WithAlpha(transition.targetSceneIndex < 0 ? 1 - part : part);
}
