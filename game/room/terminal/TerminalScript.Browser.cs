/*
 * Runs the browser frame by frame: NavigationRoutine reads pointer, wheel, keys and stick, moves
 * pageIndex and nodeIndex, and shows the resulting page. The steps that read input may leave both
 * indices out of range; KeepInCollection brings them back before ShowPage uses them. ShowPage also
 * finds hoveredPowerup, on which the inspector and a purchase depend. The fields ending in Old
 * hold the last frame's values, so that the inspector is only filled anew after a change.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <remarks>Paging, choosing and leaving, while the collection is shown.</remarks>
public sealed partial class TerminalScript
{
    /// <summary>From the middle of the picture; a click farther out logs out.</summary>
    private const float EdgeThatCloses = 0.35f;

    private const float Pushed = 0.7f;

    // Set by the scene.
    public GameObject? navigationHolder;
    public TerminalButton? navigationButton_Buy;
    public TerminalButton? navigationButton_Logout;
    public TerminalButton? navigationButton_PageUp;
    public TerminalButton? navigationButton_PageDown;

    /// <summary>In the order of the charms on a page.</summary>
    public TerminalNodeScript[] navigationButtons_PowerupNodes = [];

    public Vector2 axisPrevious;
    public int pageIndex;
    public int nodeIndex;
    /// <summary>
    /// Stays at -1 until Initialize has counted the collection.
    /// </summary>
    public int pagesCount = -1;
    public PowerupScript? hoveredPowerup;
    public int pageIndexOld = -1;
    public int nodeIndexOld = -1;
    public PowerupScript? hoveredPowerupOld;

    private Controls.PlayerExt? player;
    private TerminalNodeScript? pointedNode;

    /// <summary>Texts of charms take their values from it.</summary>
    public static PowerupScript? HoveredPowerupGet() => instance.Exists() ? instance.hoveredPowerup : null;

    /// <summary>The last page is seldom full.</summary>
    public int MaxPowerupsPerPage(int pageIndex)
    {
        // With 20 charms and 8 nodes there are 3 pages, and the last holds 20 - 2 * 8 = 4.
        var nodes = navigationButtons_PowerupNodes.Length;
        return pageIndex == pagesCount - 1 ? allPowerups.Count - pageIndex * nodes : nodes;
    }

    /// <summary>
    /// No page or node is -1, so the next frame counts as a change and fills the inspector again.
    /// </summary>
    public void NavigationReset() => (pageIndex, nodeIndex, pageIndexOld, nodeIndexOld) = (0, 0, -1, -1);

    public void Buttons_EnableStateSet(bool state)
    {
        foreach (var node in navigationButtons_PowerupNodes)
            node.Enabled = state;
        navigationButton_PageUp!.Enabled = navigationButton_PageDown!.Enabled = state;
    }

    /// <summary>One frame of the browser.</summary>
    public void NavigationRoutine()
    {
        // Stays null unless ShowPage finds a chosen charm, also when the player leaves below.
        hoveredPowerup = null;
        if (IsLeaving())
        {
            GameplayMaster.FCall_Terminal_Logout();
            return;
        }
        ChoosePointedNode();
        TurnPageByPointer(navigationButton_PageUp!, 1);
        TurnPageByPointer(navigationButton_PageDown!, -1);
        var isBuying = IsPointedAt(navigationButton_Buy!) && Controls.IsChoosing(PLAYER_INDEX);
        ReadDirections();
        isBuying |= UsesGamepad && Controls.IsPressed(Action.menuSelect);
        KeepInCollection();
        ShowPage();
        if (pageIndex != pageIndexOld || nodeIndex != nodeIndexOld || hoveredPowerup != hoveredPowerupOld)
            RefreshInspector();
        (pageIndexOld, nodeIndexOld, hoveredPowerupOld) = (pageIndex, nodeIndex, hoveredPowerup);
        // Checked after ShowPage, since the choice may have moved in this same frame; a press on
        // any other charm buys nothing.
        if (isBuying && HasOffer && hoveredPowerup == offeredPowerup)
            BuyOffer();
    }

    private bool UsesGamepad => player!.lastInputKindUsed == Controls.InputKind.Joystick;

    /// <summary>By button, beside the screen or by key: one of them is enough.</summary>
    private bool IsLeaving()
    {
        if (Controls.IsPressed(Action.menuBack) || (IsPointedAt(navigationButton_Logout!) && Controls.IsChoosing(PLAYER_INDEX)))
            return true;
        var isClicked = MobileMaster.IsFingerUsed
            ? Controls.IsChoosing(PLAYER_INDEX)
            : Controls.MouseButton_PressedGet(PLAYER_INDEX, Controls.MouseElement.LeftButton);
        // Across the picture X runs from 0 to 1: a click at 0.9 is 0.4 from the middle and leaves,
        // one at 0.8 is only 0.3 away and stays.
        return isClicked && TerminalButton.Pointer() is { } place && Math.Abs(place.X - 0.5f) > EdgeThatCloses;
    }

    /// <summary>
    /// Lights the button as well, so callers ask this before they ask for the click.
    /// </summary>
    private static bool IsPointedAt(TerminalButton button)
    {
        if (!button.IsMouseOnMe())
            return false;
        button.HoverColor();
        return true;
    }

    /// <summary>Only when the pointer comes upon it or clicks: else no wheel or key could lead away from where a mouse rests.</summary>
    private void ChoosePointedNode()
    {
        var pointedBefore = pointedNode;
        pointedNode = null;
        for (var i = 0; i < navigationButtons_PowerupNodes.Length; i++)
        {
            var node = navigationButtons_PowerupNodes[i];
            if (!node.IsMouseOnMe() || node.PowerupAssigned_Get() is null)
                continue;
            pointedNode = node;
            // With a mouse resting on node 2, a turn of the wheel to node 3 holds, because node 2
            // was pointed at before; a click brings the choice back to 2.
            if (i == nodeIndex || (node == pointedBefore && !Controls.IsSelecting(PLAYER_INDEX)))
                continue;
            nodeIndex = i;
            Sound.Play("SoundTerminalSelectionChange");
        }
    }

    private void TurnPageByPointer(TerminalButton button, int step)
    {
        if (IsPointedAt(button) && Controls.IsChoosing(PLAYER_INDEX))
            TurnPage(button, step);
    }

    private void TurnPage(TerminalButton button, int step)
    {
        // May pass either end; WrapPages brings it back later in the frame.
        pageIndex += step;
        button.HoverColor();
        Sound.Play("SoundTerminalSelectionChange");
    }

    /// <summary>Sideways from charm to charm, up and down from page to page. Each push counts once.</summary>
    private void ReadDirections()
    {
        var axis = ReadAxes();
        if (Crossed(axis.X, axisPrevious.X) is var step and not 0)
        {
            nodeIndex += step;
            Sound.Play("SoundTerminalSelectionChange");
        }
        var pages = Crossed(axis.Y, axisPrevious.Y);
        if (pages != 0)
            TurnPage(pages > 0 ? navigationButton_PageUp! : navigationButton_PageDown!, pages);
        axisPrevious = axis;

        // From 0.5 to 0.8 gives 1, from 0.8 to 0.9 gives 0: the axis must fall back to 0.7 before
        // it counts again.
        static int Crossed(float now, float before) => now > Pushed && before <= Pushed ? 1 : now < -Pushed && before >= -Pushed ? -1 : 0;
    }

    private static Vector2 ReadAxes() => new(
        Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveRight, Action.menuMoveLeft)
            + Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.scrollUp, Action.scrollDown),
        Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveUp, Action.menuMoveDown));

    /// <summary>Beyond the ends of a page lie its neighbours, and beyond the last page the first.</summary>
    private void KeepInCollection()
    {
        // The page must exist before its size can be asked.
        WrapPages();
        // A page just turned by hand is left alone: coming with node 6 to a last page of 4 charms
        // ends at node 0, not on a further page.
        if (nodeIndex < 0 && pageIndex == pageIndexOld)
            pageIndex--;
        else if (nodeIndex >= MaxPowerupsPerPage(pageIndex) && pageIndex == pageIndexOld)
            pageIndex++;
        // With 3 pages, stepping back from the first charm gives page -1, which becomes page 2 and
        // its last charm.
        WrapPages();
        if (nodeIndex < 0)
            nodeIndex = MaxPowerupsPerPage(pageIndex) - 1;
        if (nodeIndex >= MaxPowerupsPerPage(pageIndex))
            nodeIndex = 0;
    }

    private void WrapPages()
    {
        var last = pagesCount - 1;
        if (pageIndex > last)
            (pageIndex, nodeIndex) = (0, 0);
        else if (pageIndex < 0)
            (pageIndex, nodeIndex) = (last, MaxPowerupsPerPage(last) - 1);
    }

    private void ShowPage()
    {
        var first = navigationButtons_PowerupNodes.Length * pageIndex;
        for (var i = 0; i < navigationButtons_PowerupNodes.Length; i++)
        {
            var node = navigationButtons_PowerupNodes[i];
            // Places after the last charm get null, which empties their nodes.
            var powerup = first + i < allPowerups.Count ? allPowerups[first + i] : null;
            var isChosen = powerup is not null && i == nodeIndex;
            if (isChosen)
                hoveredPowerup = powerup;
            node.HoveredState_Set(isChosen);
            node.PowerupAssigned_Set(powerup, PowerupState_Get(powerup));
        }
    }
}
