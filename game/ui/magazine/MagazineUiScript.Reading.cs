using static Quarnvale.Controls;

namespace Quarnvale;

/// <remarks>From taking it out of the rack to putting it back.</remarks>
public sealed partial class MagazineUiScript
{
    /// <summary>Of the way that is left, a second.</summary>
    private const float SlideSpeed = 20;

    private const float CreditsDelay = 3;
    private const float CreditsSpeed = 20;
    private const float HurriedCredits = 10;
    private const float RoomBelowCredits = 50;

    /// <summary>The first line comes back in the middle of the page.</summary>
    private const float CreditsReturn = -200;

    /// <summary>Half of the magazine, as a part of the screen.</summary>
    private static readonly Vector2 HalfSize = new(0.4f, 0.43f);

    private float creditsDelay;
    private float creditsY;

    private IEnumerator<Wait> Read()
    {
        (creditsDelay, creditsY) = (CreditsDelay, 0);
        var creditsHeight = creditsBodyText!.PreferredHeight + RoomBelowCredits;
        creditsBodyText.GameObject.Rect.AnchoredPosition = Vector2.Zero;
        adIsHovered = false;

        var page = magazineHolderRecTr!;
        while (page.AnchoredPosition.Y < -1 && !forceClose_Death)
        {
            Slide(page, Vector2.Zero);
            yield return Wait.NextFrame;
        }
        page.AnchoredPosition = Vector2.Zero;

        while (!forceClose_Death && !TurnsAway(creditsHeight))
            yield return Wait.NextFrame;

        PlayAtRack("SoundMagazineClose");
        while (page.AnchoredPosition.Y > MAGAZINE_Y_OUT + 1 && !forceClose_Death)
        {
            Slide(page, new(0, MAGAZINE_Y_OUT));
            yield return Wait.NextFrame;
        }
        page.AnchoredPosition = new(0, MAGAZINE_Y_OUT);
        forceClose_Death = false;
        GameplayMaster.FCall_MagazineClose();
    }

    /// <summary>One frame with the magazine in hand.</summary>
    /// <returns>The player has had enough.</returns>
    private bool TurnsAway(float creditsHeight)
    {
        var resolution = canvasScaler!.ReferenceSize;
        var cursor = VirtualCursors.CursorPositionNormalizedCenteredGet_ReferenceResolution(PLAYER_INDEX, resolution);
        var isOff = Math.Abs(cursor.X) >= HalfSize.X || Math.Abs(cursor.Y) >= HalfSize.Y;
        var isClicked = IsPressed(InputAction.menuSelect) && MouseButton_PressedGet(PLAYER_INDEX, MouseElement.LeftButton);
        if ((isClicked && isOff) || IsPressed(InputAction.menuBack))
            return true;

        // A held key hurries the credits wherever the mouse lies.
        var isHurried = ActionButton_HoldGet(PLAYER_INDEX, InputAction.menuSelect)
            && !(MouseButton_HoldGet(PLAYER_INDEX, MouseElement.LeftButton) && (cursor.X <= 0 || isOff));
        MoveCredits(isHurried ? HurriedCredits : 1, creditsHeight);
        LiftAdvert(cursor.X < 0 ? cursor * resolution : null, isClicked);
        return false;
    }

    private void MoveCredits(float speed, float height)
    {
        creditsDelay -= speed * Tick.Time;
        if (creditsDelay <= 0)
            creditsY += speed * Tick.Time * CreditsSpeed;
        if (creditsY > height)
            creditsY = CreditsReturn;
        creditsBodyText!.GameObject.Rect.AnchoredPosition = new(0, creditsY);
    }

    private static void Slide(RectTransform thing, Vector2 target) =>
        thing.AnchoredPosition = Vector2.Lerp(thing.AnchoredPosition, target, Util.PartThisFrame(SlideSpeed));
}
