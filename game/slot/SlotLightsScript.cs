namespace Quarnvale;

/// <summary>The bulbs round the machine, running after each other, and the glow of a lever that wants to be pulled.</summary>
public sealed class SlotLightsScript : Component
{
    private const float ReducedFlashing = 0.25f;
    private const float FeastFading = 0.6f;

    // Set by the scene.

    /// <summary>Every bulb has one of these; one after the other lights up.</summary>
    public Material[] bulbs = [];
    public Material knobGlow = null!;
    public Color bulbOn, bulbOff, knobColor, goldenKnobColor;

    /// <summary>While sixes show themselves.</summary>
    public Color bulbBurning;

    /// <summary>The machine's own lamp, and the glow behind the cabinet: both grow with a win.</summary>
    public Light lamp = null!;
    public Transform glow = null!;

    private float turn;
    private float feast;
    private float lampAtRest;
    private Vector3 glowAtRest;

    protected override void Start() => (lampAtRest, glowAtRest) = (lamp.Intensity, glow.LocalScale);

    protected override void Update()
    {
        if (!Tick.IsGameRunning)
            return;
        var (steps, beckons) = SlotMachineScript.StateGet() switch
        {
            SlotMachineScript.State.off => (1.5f, 0.15f),
            SlotMachineScript.State.idle => (4, 1),
            SlotMachineScript.State.spinning => (14, 0),
            _ => (8f, 0f),
        };
        FeastFollow();
        steps += 12 * feast;
        if (Data.SettingsData.inst.flashingLightsReducedEnabled)
            steps *= ReducedFlashing;
        turn = (turn + steps * Tick.Time) % bulbs.Length;
        var burns = FlashScreenSlot.instance.Exists() && FlashScreenSlot.instance.IsEnabled();
        var light = burns && !SlotMachineScript.Has999() ? bulbBurning : bulbOn;
        // From half the debt on all bulbs burn, and a gap runs along them.
        var isFeast = feast > 0.7f;
        for (var i = 0; i < bulbs.Length; i++)
            bulbs[i].Color = i == (int)turn != isFeast ? light : bulbOff;
        knobGlow.Color = (SlotMachineScript.HasGoldenKnob() ? goldenKnobColor : knobColor) * (beckons * (0.6f + 0.4f * Util.AngleSin(Tick.PassedTimePausable * 270)));
    }

    /// <summary>Up at once, and slowly down again after the spin.</summary>
    private void FeastFollow()
    {
        var machine = SlotMachineScript.instance;
        var target = machine.Exists() && SlotMachineScript.IsSpinning() ? machine.Feast : 0;
        feast = target > feast ? target : Math.Max(target, feast - Tick.Time * FeastFading);
        lamp.Intensity = lampAtRest * (1 + 2.5f * feast);
        glow.LocalScale = glowAtRest * (1 + 0.6f * feast);
    }
}
