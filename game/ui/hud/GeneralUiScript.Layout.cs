using GamePhase = Quarnvale.GameplayMaster.GamePhase;
using PositionKind = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>Where the two counters hang, and when they slide out of the picture.</remarks>
public sealed partial class GeneralUiScript
{
    public static readonly Vector2 COINS_HOLDER_DEFAULT_POSITION = new(10, -10);
    public static readonly Vector2 COINS_TEXT_OFFSET = new(20, -13);
    public static readonly Vector2 TICKETS_HOLDER_DEFAULT_POSITION = new(-10, -10);
    public static readonly Vector2 TICKETS_TEXT_OFFSET = new(-18, -13);

    private const float HiddenAt = 100;

    /// <summary>How far a text jumps, up for a gain.</summary>
    private const float Jump = 5;

    private const float Easing = 10;
    private const float PlateEasing = 20;
    private static readonly Vector2 PlateMargins = new(40, 20);

    /// <summary>Something else needs the whole picture.</summary>
    private static bool IsBlocked() =>
        GameplayMaster.GetGamePhase() is GamePhase.intro or GamePhase.endingWithoutDeath or GamePhase.closingGame
        || !CameraController.instance.Exists()
        || CameraController.GetPositionKind() is PositionKind.TrapDoor or PositionKind.Falling
        || ToyPhoneUIScript.IsEnabled() || MagazineUiScript.IsEnabled() || DeckBoxUI.IsEnabled();

    private static bool IsLookingAside() => !CameraController.SlotMachineLookingFrontOrUndefined();

    /// <summary>At the slot machine the tickets also go while the player reaches for the lever.</summary>
    private static bool MakesWayForTheMachine() => GameplayMaster.GetGamePhase() == GamePhase.gambling
        && (IsLookingAside()
            || (SlotMachineScript.instance.Exists() && SlotMachineScript.instance.leverMenuElement is { isHoveredOld: true }
                && !SlotMachineScript.IsSpinning()));

    /// <summary>A counter that was asked for stays for its time, unless something covers its place.</summary>
    private static bool KeepShown(ref float keepTimer, float keepTime, bool makesWay)
    {
        keepTimer -= Tick.Time;
        makesWay |= IsBlocked();
        if (makesWay)
            keepTimer = 0;
        var waitsForTheIntro = !GameplayMaster.IsIntroDialogueFinished() && !TutorialScript.IsEnabled();
        if ((makesWay || waitsForTheIntro) && keepTimer <= 0)
            return false;
        if (keepTimer < -0.5f)
            keepTimer = keepTime;
        return true;
    }

    private static void Lay(
        RectTransform holder, Vector2 place, bool isShown, Label text, Image plate, ref Vector2 textOffset, Vector2 textPlace)
    {
        var part = Util.PartThisFrame(Easing);
        holder.AnchoredPosition = Vector2.Lerp(holder.AnchoredPosition, isShown ? place : place with { Y = HiddenAt }, part);

        var plateRect = plate.GameObject.Rect;
        var plateSize = text.RenderedSize + new Vector2(0, text.Margin.Bottom) + PlateMargins;
        plateRect.SizeDelta = Vector2.Lerp(plateRect.SizeDelta, plateSize, Util.PartThisFrame(PlateEasing));
        var jitter = plateRect.AnchoredPosition = Jitter.Next();

        textOffset = Vector2.Lerp(textOffset, textPlace, part);
        text.GameObject.Rect.AnchoredPosition = textOffset - jitter;
        // The longest numbers would reach the screen on top of the slot machine.
        text.AutoSize = InspectorScript.IsEnabled() || text.PreferredWidth > text.GameObject.Rect.Size.X;
    }
}
