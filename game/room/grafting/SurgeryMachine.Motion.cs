/*
 * Animates the machine frame by frame. Update first has Hum see to the right loop of sound, then
 * moves the strip while the machine is open or lets it itch while it is closed, and moves the
 * heart trace last. The trace gets its rhythm from Hum: the start of a loop sets ecgSpeed and
 * clears ecgShowTimes, and MoveTrace stops after two passes. The strip follows
 * charmsNavigationIndex, which is set while navigating, and moves the icons that AddStrip made.
 */
namespace Quarnvale;

/// <remarks>What moves and sounds while nobody does anything: the strip of grafts, the heart trace, an itch now and then.</remarks>
public sealed partial class SurgeryMachine
{
    /// <summary>Between two charms on the strip, in units of the screen.</summary>
    public const float NAVIGATION_SPACE = 0.15f;

    public const float ECG_SPD_DEF = 2.4f;

    private const string IdleSound = "SoundSurgMachineIdle";
    private const string ActiveSound = "SoundSurgMachineActiveLoop";

    /// <summary>Of the way to its place, a second.</summary>
    private const float StripSpeed = 20;

    private const float TraceStart = -0.3f;
    private const float TraceEnd = 1.2f;

    private const float IconSize = 0.125f;

    /// <summary>Of <see cref="CharmScaleMult"/>: anything larger would cover the texts.</summary>
    private const float MostScaleMult = 1.05f;

    /// <summary>How much of the strip each graft deserves, from the black pepper on.</summary>
    private static readonly float[] StripScales =
    [
        0.8f, 0.8f, 1.25f, 0.8f, 0.8f, 1, 1, 0.8f, 1, 1.5f, 1.5f, 2, 1, 0.8f, 0.8f, 0.8f, 1, 1.75f, 1, 1, 1.25f, 1.25f, 1.25f, 1.25f, 2,
    ];

    public BounceScript? bounceScript;
    public RectTransform? charmsHolderRectTr;
    public RawImage? ecgScrollerImage;

    public List<CharmUiRenderer> graftCharmsRenderers = [];
    public float itchTimer;
    public float ecgSpeed = ECG_SPD_DEF;
    public int ecgShowTimes;

    public Vector3 AudioPosition => Transform.Position + new Vector3(0, 4, 0);

    /// <summary>
    /// The index is the distance from the black pepper in the enum, so StripScales has to keep the
    /// enum's order. The pepper itself gets 0.8 and the graft two after it 1.25; a charm before it
    /// or beyond the table gets 1.
    /// </summary>
    public float CharmScaleMult(PowerupScript charm) =>
        charm.identifier - PowerupScript.Identifier._Graft_BlackPepper is var graft && graft >= 0 && graft < StripScales.Length
            ? StripScales[graft]
            : 1;

    protected override void Update()
    {
        var isOpen = IsEnabled();
        Hum(isOpen ? ActiveSound : IdleSound, isOpen ? IdleSound : ActiveSound);
        if (isOpen)
        {
            MoveStrip();
            if (_isMobileLayout)
                UpdateOnPhone();
        }
        else
        {
            Itch();
        }
        MoveTrace(isOpen);
    }

    private void AddStrip()
    {
        var grafts = PowerupScript.list_GraftCharms_All;
        for (var i = 0; i < grafts.Count; i++)
        {
            if (!grafts[i].Exists())
            {
                Log.Error($"SurgeryMachine.Start(): p is null when instantiating charms. Index: {i}");
                continue;
            }
            if (CharmUiRenderer.PoolSpawn(grafts[i].identifier, 0, charmsHolderRectTr, true, IconSize, 0, false, false, null, null) is not { } icon)
                continue;
            // The place follows the index in the list even if a charm before it was skipped,
            // because MoveStrip reads the index back from the place. The gap keeps the later icons
            // matched to their charms.
            icon.Transform.LocalPosition = new(i * NAVIGATION_SPACE, 0, 0);
            // Its size is the strip's business.
            icon.bounceScript!.Enabled = false;
            // Without size and switched off, until MoveStrip finds it next to the shown graft and
            // lets it grow.
            icon.Transform.LocalScale = Vector3.Zero;
            icon.GameObject.SetActive(false);
            graftCharmsRenderers.Add(icon);
        }
    }

    /// <summary>With each new loop the heart beats twice.</summary>
    private void Hum(string sound, string otherSound)
    {
        if (Sound.IsPlaying(otherSound))
            Sound.Stop(otherSound);
        if (Sound.IsPlaying(sound))
            return;
        Sound.Play3D(sound, AudioPosition, Sound.DIST_SMALLEST);
        PlaceTrace(TraceStart);
        (ecgSpeed, ecgShowTimes) = (ECG_SPD_DEF, 0);
    }

    private void Itch()
    {
        itchTimer -= Tick.Time;
        if (itchTimer > 0)
            return;
        // Added and not assigned: what the timer fell below zero is taken off the next wait.
        itchTimer += 0.5f + 3 * Chance.Value;
        bounceScript!.SetBounceScale(0.1f);
    }

    /// <summary>The shown graft and its neighbours; the others are switched off.</summary>
    private void MoveStrip()
    {
        var part = Util.PartThisFrame(StripSpeed);
        var strip = charmsHolderRectTr!;
        var x = strip.AnchoredPosition.X;
        // For index 3 the strip heads for -0.46, which brings the icon at 0.45 to -0.01.
        strip.AnchoredPosition = strip.AnchoredPosition with { X = x + (-charmsNavigationIndex * NAVIGATION_SPACE - 0.01f - x) * part };
        foreach (var icon in graftCharmsRenderers)
        {
            // An icon at 0.45 has index 3. It is rounded because the quotient of two floats may
            // fall just short of the whole number.
            var index = (int)MathF.Round(icon.Transform.LocalPosition.X / NAVIGATION_SPACE);
            var away = Math.Abs(index - charmsNavigationIndex);
            // At a factor of 1 the shown graft heads for 0.8 * 1.75 = 1.4 and its neighbours for
            // 0.8, on phones for 1.12 and 0.64. The two ends of the strip are not neighbours,
            // although turning leads from one to the other.
            var target = away > 1 ? 0
                : (_isMobileLayout ? 0.64f : 0.8f) * (away == 0 ? 1.75f : 1) * Math.Min(CharmScaleMult(PowerupScript.list_GraftCharms_All[index]), MostScaleMult);
            var scale = icon.Transform.LocalScale.X;
            scale += (target - scale) * part;
            // An icon left behind shrinks to 0.01 before it is switched off, so it doesn't vanish
            // at a stroke.
            var isSeen = target > 0 || scale > 0.01f;
            if (isSeen != icon.GameObject.ActiveSelf)
                icon.GameObject.SetActive(isSeen);
            if (isSeen)
                icon.Transform.LocalScale = new(scale);
        }
    }

    private void MoveTrace(bool isOpen)
    {
        var x = ecgScrollerImage!.GameObject.Rect.AnchoredPosition.X + Tick.Time * ecgSpeed;
        // One pass covers 1.5 at 2.4 a second, about 0.63 seconds. After the second pass the speed
        // is 0, and the trace waits at its start until Hum begins a loop again.
        if (x > TraceEnd)
        {
            x = TraceStart;
            if (++ecgShowTimes >= 2)
                (ecgSpeed, ecgShowTimes) = (0, 0);
        }
        PlaceTrace(x);
        // Faint while the texts are to be read, at full strength while the machine is closed or at
        // work.
        ecgScrollerImage.Color = ORANGE.WithAlpha(isOpen && !surgeryIsInProgress ? 0.1f : 1);
    }

    private void PlaceTrace(float x) => ecgScrollerImage!.GameObject.Rect.AnchoredPosition = new(x, 0);
}
