/*
 * Opens and closes the inspector for the charm on sale that the prompt line points at, and sets
 * the panel's opacity on phones. StoreAutoEnableCheck compares the charm from CharmPointedAt with
 * the one it last opened for, and acts only on a change. MobileVisibilityUpdate works apart from
 * that, from the time passed since enableTime. Neither waits or loops, so both rely on being
 * called again and again.
 */
using GuideType = Quarnvale.PromptGuideScript.GuideType;

namespace Quarnvale;

/// <remarks>What the panel does by itself: it tells of the charm on sale that is pointed at, and fades in under a finger.</remarks>
public sealed partial class InspectorScript
{
    /// <summary>
    /// While this is false the check closes nothing.
    /// </summary>
    private bool storeEnabledAutomatically;
    private PowerupScript.Identifier oldStorePowerup = PowerupScript.Identifier.undefined;

    // The phone's fade-in.
    private double enableTime;
    private bool enabling;
    private OpacityGroup? holderGroup;
    /// <summary>
    /// Negative infinity equals no clock time, so at first no fade-in is skipped.
    /// </summary>
    private double _skipRequestedTime = double.NegativeInfinity;

    public void StoreAutoEnableCheck()
    {
        var charm = CharmPointedAt();
        if (!storeEnabledAutomatically)
        {
            if (!charm.Exists())
                return;
            Open_AsPowerup(charm);
            (storeEnabledAutomatically, oldStorePowerup) = (true, charm.identifier);
        }
        else if (!charm.Exists() || charm.identifier != oldStorePowerup)
        {
            // Moving straight to another charm also ends here; the next call opens the panel for
            // the new one. On a phone the panel stays open while inspectingStoreID is other than
            // -1.
            storeEnabledAutomatically = false;
            if (!PlatformMaster.PlatformIsMobile() || MobileMaster.instance is not { inspectingStoreID: not -1 })
                Close();
        }
    }

    public void MobileVisibilityUpdate(bool shouldEnable)
    {
        var layer = MobileMaster.instance;
        if (!PlatformMaster.PlatformIsMobile() || !layer.Exists() || !layer.delayPromptDisplay)
            return;
        EnsureCanvasGroup();
        if (!MobileMaster.DidLastUseTouchInput)
        {
            holderGroup!.Opacity = 1;
            return;
        }
        if (shouldEnable != enabling)
        {
            enabling = shouldEnable;
            // Restarts the fade. Otherwise the old enableTime stays, and the curve goes on from
            // there.
            if (shouldEnable && !layer.IsInspecting && _skipRequestedTime != Clock.Time)
                enableTime = Clock.Time;
        }
        holderGroup!.Opacity = layer.promptDisplayDelayCurve((float)(Clock.Time - enableTime));
    }

    public void EnsureCanvasGroup()
    {
        // Looks for a group on the holder before adding one, and keeps it for later calls.
        if (!holderGroup.Exists())
            holderGroup = holder!.Get<OpacityGroup>() ?? holder.Add<OpacityGroup>();
    }

    /// <summary>On sale, behind the door that the prompt line speaks of.</summary>
    private static PowerupScript? CharmPointedAt()
    {
        if (!PromptGuideScript.IsEnabled())
            return null;
        var door = PromptGuideScript.GetGuideType() switch
        {
            GuideType.store_box0 => 0,
            GuideType.store_box1 => 1,
            GuideType.store_box2 => 2,
            GuideType.store_speedyBox0 => 3,
            _ => -1,
        };
        // The doors 0 to 3 are indexes into storePowerups; a prompt about anything else gives -1
        // and so no charm.
        return door < 0 ? null : StoreCapsuleScript.storePowerups[door];
    }
}
