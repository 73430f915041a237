namespace Quarnvale;

/// <summary>The bulbs round the machine, running after each other, and the glow of a lever that wants to be pulled.</summary>
public sealed class SlotLightsScript : Component
{
    private const float ReducedFlashing = 0.25f;

    // Set by the scene.

    /// <summary>Every bulb has one of these; one after the other lights up.</summary>
    public Material[] bulbs = [];
    public Material knobGlow = null!;
    public Color bulbOn, bulbOff, knobColor;

    /// <summary>While sixes show themselves.</summary>
    public Color bulbBurning;

    private float turn;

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
        if (Data.SettingsData.inst.flashingLightsReducedEnabled)
            steps *= ReducedFlashing;
        turn = (turn + steps * Tick.Time) % bulbs.Length;
        var burns = FlashScreenSlot.instance.Exists() && FlashScreenSlot.instance.IsEnabled();
        var light = burns && !SlotMachineScript.Has999() ? bulbBurning : bulbOn;
        for (var i = 0; i < bulbs.Length; i++)
            bulbs[i].Color = i == (int)turn ? light : bulbOff;
        knobGlow.Color = knobColor * (beckons * (0.6f + 0.4f * Util.AngleSin(Tick.PassedTimePausable * 270)));
    }
}
