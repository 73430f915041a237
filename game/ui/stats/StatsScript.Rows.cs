/*
 * Lays out the charms and the favours of a run, one after the other over several frames.
 * ShowCharms and ShowAbilities are routines of the same build: gather a list, show the "nothing"
 * text if it is empty, else shift the area, work out the cell size and place the items through
 * PlaceInGrid. ShowAbilities also starts Wobble, which shares abilityImagesAngularSpeed with it:
 * one adds stamps while the other swings them until they rest.
 */
using Ability = Quarnvale.AbilityScript.Identifier;

namespace Quarnvale;

/// <remarks>What the run had: charms and favours come one after the other, five in a row.</remarks>
public sealed partial class StatsScript
{
    private const int InRow = 5;
    private const float CellWidth = 60;
    private const float CharmHeight = 85;

    /// <summary>Longest side of a charm, of the width of its cell. They turn, and are wider across their corners.</summary>
    private const float CharmInCell = 0.75f;

    /// <summary>From so many charms on they would leave the picture: they shrink, and the rows get longer instead.</summary>
    private const int MostOfFullSize = 30;

    /// <summary>
    /// Thirty charms of scale 0.7 fill this height exactly: 6 rows * 85 * 0.7 = 357.
    /// </summary>
    private const float MostWidth = 240, MostHeight = 357;

    private const float WobbleTime = 2;

    /// <summary>
    /// Speeds run from 1 when a stamp appears down to 0 when it rests.
    /// </summary>
    private readonly List<(Image Image, float Speed)> abilityImagesAngularSpeed = new(20);

    private IEnumerator<Wait> ShowCharms(float maxTime)
    {
        // A list of its own, since the loop below runs over many frames and the equipped charms
        // might change meanwhile. The order here is the order on the screen, with the drawers
        // last.
        var charms = new List<(PowerupScript Charm, bool IsInDrawer)>();
        charms.AddRange(PowerupScript.list_EquippedSkeleton.Where(static charm => charm.Exists()).Select(static charm => (charm, false)));
        charms.AddRange(PowerupScript.list_EquippedNormal.Where(static charm => charm.Exists()).Select(static charm => (charm, false)));
        foreach (var charm in PowerupScript.array_InDrawer)
            if (charm.Exists())
                charms.Add((charm, true));
        if (charms.Count == 0)
        {
            SetAlpha(noCharmsText!, 1);
            yield break;
        }
        Shift(charmsArea!, charms.Count);
        var (columns, scale) = CharmGrid(charms.Count);
        var cell = new Vector2(CellWidth, CharmHeight) * scale;
        var top = cell.Y * RowsAboveMiddle(charms.Count) - 30;
        // All of them together take a tenth of maxTime, however many there are.
        var (interval, due) = (maxTime / 10 / charms.Count, 0f);
        for (var i = 0; i < charms.Count; i++)
        {
            var (charm, isInDrawer) = charms[i];
            var icon = CharmUiRenderer.PoolSpawn(
                charm.identifier, GameObject.Layer, charmsArea, normalizeScale: true, cell.X * CharmInCell, bounceEntryForce: 0.5f, considerModifier: true,
                isInDrawer, null, null);
            icon?.Transform.LocalPosition = new(PlaceInGrid(i, charms.Count, columns, cell, top), 0);
            // What a frame takes too much is carried over as a negative rest, so the pace doesn't
            // depend on the frame rate. With an interval of 0.01 and frames of 0.016 the rest is
            // -0.006, then -0.012, and the third charm is followed by the fourth without a wait.
            for (due += interval; due > 0; due -= Tick.Time)
                yield return Wait.NextFrame;
        }
    }

    private IEnumerator<Wait> ShowAbilities(float maxTime)
    {
        // Without game data the list is empty and the text for no favours shows. FindAll makes a
        // new list, so later picks don't disturb the loop.
        var picked = GameplayData.Instance?.phoneAbilitiesPickHistory.FindAll(static ability => ability is not (Ability.undefined or Ability.count)) ?? [];
        if (picked.Count == 0)
        {
            SetAlpha(noPhoneText!, 1);
            yield break;
        }
        Shift(phoneAbilitiesArea!, picked.Count);
        // Started before the first stamp, so that each one swings from the moment it is added.
        StartRoutine(Wobble());
        var scale = picked.Count switch { < 3 => 1, < 20 => 0.75f, < 40 => 0.5f, _ => 0.25f };
        var cell = new Vector2(CellWidth * scale);
        var top = cell.Y * RowsAboveMiddle(picked.Count);
        var (interval, due) = (maxTime / 10 / picked.Count, 0f);
        for (var i = 0; i < picked.Count; i++)
        {
            var stamp = phoneAbilityTemplate!();
            stamp.SetLayerOfTree(GameObject.Layer);
            (stamp.Rect.AnchoredPosition, stamp.Rect.LocalScale) = (PlaceInGrid(i, picked.Count, InRow, cell, top), new(scale));
            var image = stamp.Get<Image>()!;
            image.Sprite = AbilityScript.AbilityGet(picked[i])?.mySprite;
            phoneAbilitiesArea!.Hang(stamp);
            abilityImagesAngularSpeed.Add((image, 1));
            for (due += interval; due > 0; due -= Tick.Time)
                yield return Wait.NextFrame;
        }
    }

    private IEnumerator<Wait> Wobble()
    {
        for (var left = WobbleTime; left > 0; left -= Tick.Time)
        {
            // By index, because entries are replaced during the loop.
            for (var i = 0; i < abilityImagesAngularSpeed.Count; i++)
            {
                var (image, speed) = abilityImagesAngularSpeed[i];
                if (speed <= 0)
                    continue;
                // A stamp comes to rest within half a second. The last step sets speed 0 and with
                // it angle 0, so it ends upright; after that it is skipped.
                speed = Math.Max(speed - 2 * Tick.Time, 0);
                abilityImagesAngularSpeed[i] = (image, speed);
                image.Transform.SetLocalZAngle(speed * 10 * Util.AngleSin(speed * 720));
            }
            yield return Wait.NextFrame;
        }
        abilityImagesAngularSpeed.Clear();
    }

    /// <summary>Many rows begin higher than few.</summary>
    private static void Shift(RectTransform area, int count) =>
        area.AnchoredPosition += new Vector2(0, count >= 21 ? -30 : count <= 15 ? 30 : 0);

    private static (int Columns, float Scale) CharmGrid(int count)
    {
        if (count <= MostOfFullSize)
            return (InRow, count switch { < 3 => 1.25f, < 5 => 1, < 21 => 0.8f, _ => 0.7f });
        var columns = InRow;
        // The division rounds up to whole rows. For 31 charms, 5 columns need 7 * 85 * 0.8 = 476,
        // which is too high; 6 columns need 6 * 85 * 4 / 6 = 340, which fits.
        while (((count + columns - 1) / columns) * CharmHeight * Scale(columns) > MostHeight)
            columns++;
        return (columns, Scale(columns));

        // The columns together keep the width of 240: 6 columns give 0.67 and cells 40 wide.
        static float Scale(int columns) => MostWidth / CellWidth / columns;
    }

    /// <summary>
    /// Counts full rows of five, from one to five, and takes half the distance between the first
    /// and last: 12 items make 2 rows and 0.5, 3 items make 0.
    /// </summary>
    private static float RowsAboveMiddle(int count) => (Math.Clamp(count / InRow, 1, 5) - 1) / 2f;

    /// <summary>
    /// A single short row is centred: 3 items stand at -1, 0 and 1 cells. With more than one row
    /// the last begins at the left, so of 7 items the sixth stands at -2, under the first.
    /// </summary>
    private static Vector2 PlaceInGrid(int index, int count, int columns, Vector2 cell, float top) =>
        new(cell.X * (index % columns - Math.Min(count - 1, columns - 1) / 2f), top - cell.Y * (index / columns));
}
