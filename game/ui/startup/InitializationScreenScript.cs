namespace Quarnvale;

/// <summary>A wheel that turns until start-up is through, and a few words on what keeps the player waiting.</summary>
public sealed class InitializationScreenScript : Survivor<InitializationScreenScript>
{
    public const float SPINNING_WHEEL_SPEED = 360;

    private const float SecondsALine = 1.3f;

    private static readonly string[] Lines = ["INITIALIZATION_LINE_0", "INITIALIZATION_LINE_1", "INITIALIZATION_LINE_2", "INITIALIZATION_LINE_3"];

    // Set by the scene; either may lack.
    public Image? spinningWheel;
    public LetterPlayer? statusText;

    protected override void Awake()
    {
        base.Awake();
        if (IsDestroyed)
            return;
        StartRoutine(Spin());
        if (statusText.Exists())
            StartRoutine(Talk(statusText));
    }

    private IEnumerator<Wait> Spin()
    {
        while (!PlatformMaster.IsInitialized())
        {
            if (spinningWheel.Exists())
                spinningWheel.Transform.AddLocalZAngle(SPINNING_WHEEL_SPEED * Tick.Time);
            yield return Wait.NextFrame;
        }
        GameObject.Destroy();
    }

    /// <summary>The last line stays, however long it takes.</summary>
    private static IEnumerator<Wait> Talk(LetterPlayer text)
    {
        foreach (var line in Lines)
        {
            text.ShowText(Translation.Get(line));
            yield return Wait.Seconds(SecondsALine);
        }
    }
}
