/*
 * Shows one charm of the collection as a small turning model, with an image behind it and an icon
 * for its state. In each frame of the browser TerminalScript.ShowPage hands it a charm, a state
 * and whether it is chosen; the setters store these, and Update turns the choice into lift and
 * sprite. The base class lights the button and tells whether the pointer is on it.
 */
using static Quarnvale.TerminalScript;

namespace Quarnvale;

/// <summary>A charm in the terminal's browser, turning on its pedestal.</summary>
public sealed class TerminalNodeScript : TerminalButton
{
    private const float SizeOfModels = 0.075f;

    private const float WidestTurn = 60;
    private const float LiftingSpeed = 10;

    private static readonly Vector3 Lift = new(0, 0.008f, 0);

    // Set by the scene.
    public Image? nodeImage;
    public Sprite? nodeSprite_Off;
    public Sprite? nodeSprite_On;
    public Transform? MeshShifter;
    public Transform? MeshHolder;

    /// <summary>Shows one charm after the other: each is a single mesh.</summary>
    public MeshRenderer? model;

    public Image? extraIconImage;
    public Sprite? extraSprite_Locked;
    public Sprite? extraSprite_Offer;
    public Sprite? extraSprite_OutOfStock;
    public Sprite? extraSprite_JustUnlocked;

    private PowerupScript? myPowerup;

    public PowerupScript? PowerupAssigned_Get() => myPowerup;

    public void PowerupAssigned_Set(PowerupScript? powerup, TerminalPowerupState terminalPowerupState)
    {
        // ShowPage calls this in each of its frames, so mesh and material are only set anew when
        // the charm changes.
        if (powerup != myPowerup)
            Show(powerup);
        if (terminalPowerupState == TerminalPowerupState.undefined && powerup is not null)
            return;
        extraIconImage!.Sprite = terminalPowerupState switch
        {
            TerminalPowerupState.offered => extraSprite_Offer,
            TerminalPowerupState.locked => extraSprite_Locked,
            TerminalPowerupState.outOfStock => extraSprite_OutOfStock,
            TerminalPowerupState.justUnlocked => extraSprite_JustUnlocked,
            _ => null,
        };
        // Owned charms and empty places get no sprite, so the icon is switched off for them.
        extraIconImage.Enabled = extraIconImage.Sprite is not null;
    }

    protected override void Start()
    {
        base.Start();
        nodeImage!.Sprite = nodeSprite_Off;
    }

    protected override void Update()
    {
        base.Update();
        if (!PlatformMaster.IsInitialized())
            return;
        var isChosen = HoveredState_Get();
        // Covers a share of the remaining way each frame: at 0.02 seconds it is 10 * 0.02 = 0.2 of
        // it. The clamp keeps a frame longer than 0.1 seconds from overshooting.
        MeshShifter!.LocalPosition += ((isChosen ? Lift : Vector3.Zero) - MeshShifter.LocalPosition) * Math.Clamp(LiftingSpeed * Tick.Time, 0, 1);
        MeshHolder!.LocalEulerAngles = Sway.Now(WidestTurn);
        nodeImage!.Sprite = isChosen ? nodeSprite_On : nodeSprite_Off;
        nodeImage.Enabled = myPowerup is not null;
    }

    private void Show(PowerupScript? powerup)
    {
        myPowerup = powerup;
        (model!.Mesh, model.Material) = (powerup?.MeshGet(), powerup?.MaterialDefault_Get());
        if (powerup is null)
            return;
        model.Transform.LocalScale = powerup.GetBoundingBoxSizeNormalized() * SizeOfModels;
        powerup.MaterialColorReset();
    }
}
