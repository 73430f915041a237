/*
 * Carries out one graft as a coroutine that Navigation starts once CanGraft has said yes.
 * SurgeryInProgress takes the price, lays the ingredients out, sucks them in, works on them and
 * exchanges them for the charm, all with saves held; showing the result comes after that. The
 * steps share suckedInCharms, which LayOutIngredients fills and Exchange uses up, and charmPoints,
 * which are moved for the show and put back in ShowNewborn. The waits watch IsHurried, so a
 * hurried graft goes through the same steps in the same order.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>
/// The graft itself, 7.6 seconds long. Death and the end of the program cut all its waits short, never its steps: what was paid
/// for is handed over.
/// </remarks>
public sealed partial class SurgeryMachine
{
    private const float SuckInSeconds = 2;
    private const float WorkSeconds = 3;
    private const float ResultSeconds = 2;

    /// <summary>
    /// Read anew in every frame of a wait, so a death in the middle of one still ends it.
    /// </summary>
    private bool IsHurried => forceClose_Death || Application.IsQuitting;

    private IEnumerator<Wait> SurgeryInProgress()
    {
        var charm = GetCurrentlyInspectedPowerup()!;
        bool tableWasFull;
        // While this is set, the phone's help and back buttons do nothing and the heart trace is
        // drawn at full strength.
        surgeryIsInProgress = true;
        // Until all of it has happened, the disk knows nothing of it.
        using (Data.HoldSaves())
        {
            // Kept for the refund below: by then GraftCost has already risen and no longer tells
            // what was paid.
            var price = Pay();
            FlashRed();
            text_idleTitle!.GameObject.SetActive(true);
            text_idleTitle.Text = Translation.Get("SURGERY_MACHINE_SURGERY_IN_PROGRESS");
            surgeryUIHolder!.SetActive(false);
            yield return Wait.For(Pause(0.05f));

            LayOutIngredients(charm);
            LookAt(CameraPose.SurgeryMachineBottom);
            yield return Wait.For(Pause(0.5f));
            yield return Wait.For(SuckIn());
            yield return Wait.For(Work());

            tableWasFull = Exchange(charm);
            // Dangerous experiments are paid for by somebody else.
            if (RunModifierScript.MFunc_DangerousExperiments_IsActive())
                GameplayData.CoinsAdd(price, addToStats: true);
            Data.SaveGame(Data.GameSavingReason.surgeryMachineGraft);
        }
        yield return Wait.For(ShowNewborn(charm, tableWasFull));
        if (charm.identifier == PowerupScript.Identifier._Graft_Apocalypse)
            ForceClose_Death();
        surgeryIsInProgress = false;
    }

    /// <summary>
    /// The price grows by a factor that grows itself: with a cost of 10 and a factor of 2 this
    /// graft takes 10, the next costs 20, and the one after it 60, as the factor is 3 by then.
    /// </summary>
    private static BigInteger Pay()
    {
        var price = GameplayData.GraftCost;
        GameplayData.CoinsAdd(-price, addToStats: false);
        GameplayData.GraftCost = price * GameplayData.GraftCostMult;
        GameplayData.GraftCostMult++;
        return price;
    }

    private void LayOutIngredients(PowerupScript charm)
    {
        suckedInCharmsRends.Clear();
        suckedInCharms.Clear();
        // Names a drawer for each ingredient; any charm is the first one that is left.
        charm.IsRecepyReady();
        foreach (var drawer in charm._graftDrawerIndexesConfirmed)
        {
            var ingredient = PowerupScript.array_InDrawer[drawer]!.identifier;
            // Places are counted by suckedInCharms and not by the icons: Icon may give null, and
            // such a charm still takes its place and is still used up.
            if (Icon(ingredient, charmPoints[suckedInCharms.Count], bounce: 0) is { } icon)
                suckedInCharmsRends.Add(icon);
            suckedInCharms.Add(ingredient);
        }
        // However many they are, they stand about the middle of the table.
        var aside = (charmPointsStartPositions[^1] - charmPointsStartPositions[suckedInCharms.Count - 1]) / 2;
        // With places at 0, 1, 2 and 3 and two ingredients the shift is (3 - 1) / 2 = 1, which
        // puts them at 1 and 2. It is added to where the points stand, so they have to be at their
        // start positions by now.
        for (var i = 0; i < suckedInCharms.Count; i++)
            charmPoints[i].LocalPosition += aside;
    }

    /// <summary>One after the other, all in the same time however many they are.</summary>
    private IEnumerator<Wait> SuckIn()
    {
        Sound.Play("SoundSurgMachineSuckIn");
        var target = charmsSuckInPoint!.LocalPosition;
        for (var i = 0; i < suckedInCharms.Count; i++)
        {
            var point = charmPoints[i];
            for (var part = 0f; part < 1 && !IsHurried;)
            {
                // Each ingredient gets an equal share of SuckInSeconds: four of them take half a
                // second each.
                part = Math.Min(1, part + Tick.Time * suckedInCharms.Count / SuckInSeconds);
                // Starts from where the point is now, not from where it set out, so the pull
                // compounds from frame to frame while the size shrinks evenly.
                point.LocalPosition = Vector3.Lerp(point.LocalPosition, target, part);
                point.LocalScale = new(1 - part);
                yield return Wait.NextFrame;
            }
            (point.LocalPosition, point.LocalScale) = (target, Vector3.Zero);
        }
    }

    private IEnumerator<Wait> Work()
    {
        FlashRed();
        particlesDuringSurgery!.SetActive(true);
        // Comes before LookAt, so that phones watch the work from the original pose; ShowNewborn
        // brings the phone's pose back.
        if (_isMobileLayout)
            SetScreenCameraOriginalPosition();
        LookAt(CameraPose.SurgeryMachine);
        Sound.Play("SoundSurgMachineInAction");
        for (var left = WorkSeconds; left > 0 && !IsHurried; left -= Tick.Time)
        {
            // Grows from 1 towards 4 while the three seconds run out.
            CameraGame.Shake(1 + WorkSeconds - left);
            yield return Wait.NextFrame;
        }
        Sound.Play("SoundSurgMachineDoneRing");
        particlesDuringSurgery.SetActive(false);
    }

    /// <summary>The ingredients for the charm.</summary>
    /// <returns>There was no room on the table: it lies in a drawer.</returns>
    private bool Exchange(PowerupScript charm)
    {
        // The ingredients go first, so that their drawers are empty again should the charm itself
        // have to go into one.
        foreach (var ingredient in suckedInCharms)
        {
            PowerupScript.SuppressThrowAwayLogic();
            PowerupScript.ThrowAway(ingredient, isInitializationCall: true);
        }
        PowerupScript.Unlock(charm.identifier);
        var hasRoom = charm.isInstantPowerup
            || PowerupScript.list_EquippedNormal.Count < GameplayData.MaxEquippablePowerupsGet(considerPowerups: true);
        // Equip is tried only with room, and the drawer is the fallback if it refuses. hasRoom
        // then ends up false exactly when PutInDrawer succeeds, so the player hears of a drawer
        // only if the charm went into one.
        if (!hasRoom || !PowerupScript.Equip(charm.identifier, isInitializationCall: false, putInNotBoughtListIfFull: false))
            hasRoom = !PowerupScript.PutInDrawer(charm.identifier, isInitializationCall: false, -1);
        charm.ModifierReEvaluate(canForceNone: true, RunModifierScript.MFunc_BrightOutsideDarkInside_IsActive());
        GameplayData.GraftLastCharm = charm.identifier;
        GameplayData.LastSurgeryCharmsMaterials_Set(suckedInCharms);
        return !hasRoom;
    }

    private IEnumerator<Wait> ShowNewborn(PowerupScript charm, bool tableWasFull)
    {
        var newborn = Icon(charm.identifier, charmOutPoint!, bounce: 0.5f);
        LookAt(CameraPose.SurgeryMachineBottom);
        yield return Wait.For(Pause(ResultSeconds));
        if (tableWasFull && !IsHurried)
        {
            DialogueScript.SetDialogue(false, "DIALOGUE_GRAFT_POWERUP_HAS_BEEN_PUT_IN_DRAWER");
            while (DialogueScript.IsEnabled() && !IsHurried)
                yield return Wait.NextFrame;
        }

        Sound.Play("SoundSurgMachinePowerDown");
        CharmUiRenderer.PoolDestroy(suckedInCharmsRends);
        // All places go back, not only the used ones, because the next LayOutIngredients shifts
        // them from here.
        for (var i = 0; i < charmPoints.Length; i++)
            (charmPoints[i].LocalPosition, charmPoints[i].LocalScale) = (charmPointsStartPositions[i], Vector3.One);
        if (newborn.Exists())
            CharmUiRenderer.PoolDestroy(newborn);
        surgeryUIHolder!.SetActive(true);
        // Also sets the title back and hides it, and shows recipe and price as they are after the
        // graft.
        TextAndMatsUpdate();
        if (_isMobileLayout)
            SetScreenCameraMobilePosition();
        LookAt(CameraPose.SurgeryMachine);
    }

    private static CharmUiRenderer? Icon(PowerupScript.Identifier charm, Transform place, float bounce) => CharmUiRenderer.PoolSpawn(
        charm, 0, place, normalizeScale: false, 1.5f, bounce, considerModifier: true, showDrawerImg: false, null, null);

    private static void FlashRed() => FlashScreen.SpawnCamera(Color.Red, 1, 2, CameraGame.firstInstance!.myCamera!);

    private void LookAt(CameraPose pose)
    {
        if (!forceClose_Death)
            CameraController.SetPosition(pose, instant: false, 1);
    }

    private IEnumerator<Wait> Pause(float seconds)
    {
        // Counted frame by frame, so that IsHurried can end it at any point; if it is set
        // beforehand, not one frame passes.
        for (var left = seconds; left > 0 && !IsHurried; left -= Tick.Time)
            yield return Wait.NextFrame;
    }
}
