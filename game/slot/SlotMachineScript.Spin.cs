/*
 * Runs one spin from the pull of the lever to a settled and paid grid. Spin() starts two routines
 * side by side: _SpinCoroutine walks through the phases, while _SpinFailsafeCoroutine counts down
 * failSafeTimer, which events and ending charm animations refill. LuckOfThisSpin has to run first,
 * because it also sets debtIndex and _666Count; GridFill then draws the symbols and SixesInject
 * writes over some of them. Between phases the spin waits for charm animations and symbol
 * replacements. Both the normal end and StopSpin clear the two routine fields.
 */
namespace Quarnvale;

/// <remarks>
/// The spin from its start to its final set of patterns. The order of all draws decides what a seed gives, so nothing here may
/// draw earlier, later or more often.
/// </remarks>
public sealed partial class SlotMachineScript
{
    private const float LastFailsafeSeconds = 5;

    private readonly List<(int x, int y)> _luckPositions = new(MAX_LINES * MAX_COLUMNS);
    private float failSafeTimer = FAILSAFE_RESET_TIMER_VALUE;
    private Routine? spinCoroutine;
    private Routine? spinFailsafeCoroutine;

    // Of the running spin.
    private BigInteger debtIndex;
    /// <summary>
    /// Set by LuckOfThisSpin and read by SixesInject, so the two must run in that order.
    /// </summary>
    private int _666Count;
    private BigInteger coinsReward;
    private bool hasJackpot;

    /// <summary>Nothing happens unless the machine is idle. The spin is already taken from the run.</summary>
    public void Spin()
    {
        if (_state != State.idle)
            return;
        _state = State.spinning;
        TopTextSet_666Or999_ChancesShow();
        GameplayData.SpinsDoneInARun_Increment();
        GameplayMaster.SpinsDoneSinceStartup_Increment();
        GameplayData.SpinsDoneInRound++;

        SpinWinText_StopIfAny();
        bounceScript.SetBounceScale(BOUNCE_MEDIUM);
        // What stops the lever that pulls itself stays at hand for whoever plays without a pointer.
        if (myMenuController.Exists() && !(autoSpin && myMenuController.HoveredElement == autoSpinElement))
            myMenuController.HoveredElement = null;
        if (leverMenuElement.Exists())
            leverMenuElement.RefreshHovering(false);

        spinCoroutine = StartRoutine(_SpinCoroutine());
        // Two watchdogs at once would both count down the one shared timer, and the time would run
        // out twice as fast.
        spinFailsafeCoroutine?.Stop();
        spinFailsafeCoroutine = StartRoutine(_SpinFailsafeCoroutine());
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_SELECT_STRONG);
    }

    /// <summary>Leaves the machine at rest, wherever the spin was.</summary>
    public void StopSpin()
    {
        // _state is left as it is: TurnOff sets it to off before it calls this. The replacement
        // flag and the camera are put back only if a spin was really running.
        if (spinCoroutine is not null)
        {
            spinCoroutine.Stop();
            spinCoroutine = null;
            _legalToReplaceSymbols = false;
            if (CameraController.GetPositionKind() == CameraController.PositionKind.SlotCoinPlate_Fixed)
                CameraController.SetPosition(CameraController.PositionKind.Slot_Fixed, true, 1);
        }
        Sound.Stop("SoundSlotMachineRollingTick");
        // Goes from the end, so that an entry leaving the list on the way shifts none that is
        // still to be visited.
        for (var i = scoreTextsActive.Count - 1; i >= 0; i--)
            ScoreTextDestroy(scoreTextsActive[i]);
        ScoreSquareEnableSetAll(false);
        spinFailsafeCoroutine?.Stop();
        spinFailsafeCoroutine = null;
    }

    /// <summary>The spin goes on: it gets its full time again.</summary>
    public void SpinFailsafeRestartTimer() => failSafeTimer = FAILSAFE_RESET_TIMER_VALUE;

    /// <summary>Ends when no charm animation is queued; takes at least one frame.</summary>
    public IEnumerator<Wait> WaitForTriggerAnimation()
    {
        do
            yield return Wait.NextFrame;
        while (PowerupTriggerAnimController.HasAnimations());
    }

    /// <summary>
    /// The phases in order: clear, luck, grid, reels, charm changes, nines, patterns, score,
    /// payout, idle. Each wait hands control back for at least a frame, and StopSpin may end the
    /// routine at such a point.
    /// </summary>
    private IEnumerator<Wait> _SpinCoroutine()
    {
        // Cleared before the first event, so that whatever is added from there on belongs to this
        // spin.
        spinExtraCoins = 0;
        Feast = 0;
        (_spinningBeforeCoinsReward, _hasShown666, _hasTransformedInto999) = (true, false, false);
        confettiHolder.SetActive(false);
        // Comes before LuckOfThisSpin reads luck and forcedLuckNext, so a change made by a handler
        // still counts for this grid.
        Raise(OnSpinPreLuckApplication, nameof(OnSpinPreLuckApplication));
        yield return HandlersDone();

        TopTextSet_666Or999_ChancesShow();
        // The luck draws and the shuffle in GridFill share one random stream, so swapping them
        // would change what a seed gives. Sixes come after the grid, which would otherwise write
        // over them.
        GridFill(LuckOfThisSpin());
        SixesInject();
        // Kept from the moment the sixes land. CharmsUnlock reads it later, when charms may have
        // replaced them.
        _hasShown666 = Has666();
        Raise(OnSpinStart, nameof(OnSpinStart));
        yield return HandlersDone();

        yield return Wait.For(ReelsTurn());

        // Opens the time in which symbols may be replaced. It closes before the patterns are
        // computed, and StopSpin closes it too if the spin is cut short.
        _legalToReplaceSymbols = true;
        // Charms that come or go meanwhile count from the next spin on.
        foreach (var handler in Delegate.EnumerateInvocationList(OnScoreEvaluationBegin))
        {
            // Handlers are raised one at a time, and the spin waits for animations and
            // replacements after each, so the next one finds the grid as the last one left it.
            Raise(handler, nameof(OnScoreEvaluationBegin));
            yield return HandlersDone();
            while (IsReplacingSymbols())
                yield return Wait.NextFrame;
        }
        // Without handlers the loop above does nothing; this still refills the timer and lets a
        // frame pass.
        yield return HandlersDone();
        while (IsReplacingSymbols())
            yield return Wait.NextFrame;

        if (GameplayData.NineNineNine_IsTime())
        {
            // Must be asked before the next call, which takes the sixes off the grid.
            _hasTransformedInto999 = Has666();
            Symbol_ReplaceAllVisibleSymbols(SymbolScript.Kind.six, SymbolScript.Kind.nine, SymbolScript.Modifier.none, false);
            while (IsReplacingSymbols())
                yield return Wait.NextFrame;
        }
        TopTextSet_666Or999_ChancesShow();
        _legalToReplaceSymbols = false;
        yield return Wait.For(PatternsCompute_Coroutine());
        yield return Wait.For(CharmsReplaceSymbols());

        PatternsSettle();
        yield return HandlersDone();
        yield return Wait.For(PatternsScore());
        yield return Wait.For(EvaluationEnd());
        yield return Wait.For(Payout());

        TopTextSet_666Or999_ChancesShow();
        // No yield follows, so the new state and the whole clean-up happen within one frame.
        _state = State.idle;
        spinCoroutine = null;
        RedButtonScript.ResetTiming(RedButtonScript.RegistrationCapsule.Timing.perSpin);
        BurningLevelSteamOff();
        _isFirstSpinOfRound = false;
        spinFailsafeCoroutine?.Stop();
        spinFailsafeCoroutine = null;
        HandBackToLever();
    }

    /// <summary>Whoever plays without a pointer finds the lever chosen again: one press a spin is enough.</summary>
    private void HandBackToLever()
    {
        // An element that is already hovered stays chosen. With auto spin on or no spins left,
        // nothing is picked.
        if (!autoSpin && GameplayData.SpinsLeftGet() > 0 && leverMenuElement.Exists()
            && myMenuController.Exists() && !myMenuController.HoveredElement.Exists() && myMenuController.elements.Contains(leverMenuElement))
            myMenuController.HoveredElement = myMenuController.PickAStartingElement();
    }

    /// <summary>After every event: charms show what they did before the spin goes on.</summary>
    private Wait HandlersDone()
    {
        // Runs at the call and not when the wait ends, as this method is no iterator. Longer
        // animations refill the timer through OnCharmAnimationEnd.
        SpinFailsafeRestartTimer();
        return Wait.For(WaitForTriggerAnimation());
    }

    /// <summary>The number of cells that get one and the same symbol.</summary>
    private int LuckOfThisSpin()
    {
        // Read once for the whole spin: IsLuckyLater and PatternsSettle use this same value.
        debtIndex = GameplayData.DebtIndexGet();
        var spin = GameplayData.SpinsDoneInARun_Get();
        // Halves go to the even neighbour: 2.5 gives 2 and 3.5 gives 4.
        var basic = (int)MathF.Round(GameplayData.LuckGet());
        var luck = basic;

        _666Count = GameplayData.SixSixSix_GetSpinCount(updateValues: true);
        // A booked spin is named by the number of spins left, and its three sixes replace whatever
        // count was drawn. Setting the booking to -1 keeps it from happening again.
        if (GameplayData.SixSixSix_BookedSpinGet() == GameplayData.SpinsLeftGet())
        {
            _666Count = 3;
            GameplayData.SixSixSix_BookedSpinSet(-1);
        }

        var isHelped = false;
        // With this charm the paced luck and the dry-spin luck are both left out, together with
        // their draws. Forced luck and LuckOnTop still apply.
        if (!PowerupScript.IsEquipped_Quick(PowerupScript.Identifier.Depression))
        {
            if (spin >= 2)
                isHelped = debtIndex <= 0 ? IsLuckyAtFirst(spin, ref luck) : IsLuckyLater(spin, ref luck);
            var drySpins = GameplayData.SpinsWithoutReward_Get();
            if (drySpins >= 4)
            {
                // Added to any paced luck: 4 dry spins give 5 more cells, 5 give 6.
                luck += drySpins + 1;
                isHelped = true;
            }
        }
        luck += forcedLuckNext;
        forcedLuckNext = 0;
        // The condition looks at the rounded basic luck alone, while the amount depends on the sum
        // so far. With basic luck 0 nothing is drawn, even when help has raised the luck.
        if (basic >= 1)
            luck += LuckOnTop(luck);

        if (isHelped)
            EffectPlay_LeverSparks();
        // Ticks only after the luck was read, so extra luck in its last spin still counts.
        GameplayData.ExtraLuck_TickDownAll();
        return luck;
    }

    /// <summary>In the first deadline luck comes at a pace that slows down.</summary>
    private static bool IsLuckyAtFirst(int spin, ref int luck)
    {
        // A negative offset means not drawn yet. The upper bound is exclusive, as the shuffle in
        // GridFill shows, so this gives 0 to 4, and the value is kept for later spins.
        if (GameplayData.SlotInitialLuckRndOffset < 0)
            GameplayData.SlotInitialLuckRndOffset = R.Rng_SlotMachineLuck.Range(0, 5);
        // The divisor grows by one every six spins. With offset 0, spin 3 is lucky (4 % 4), then
        // spin 9 (10 % 5), then spin 17 (18 % 6).
        if ((spin + GameplayData.SlotInitialLuckRndOffset + 1) % (spin / 6 + 4) != 0)
            return false;
        luck += R.Rng_SlotMachineLuck.Choose(4, 5, 6, 6, 7, 8);
        return true;
    }

    /// <summary>In later ones each lucky spin books the next, ever farther away.</summary>
    private bool IsLuckyLater(int spin, ref int luck)
    {
        var stream = R.Rng_SlotMachineLuck;
        // The first booking falls on this spin or one of the next four.
        if (GameplayData.SlotOccasionalLuckSpinN < 0)
            GameplayData.SlotOccasionalLuckSpinN = spin + stream.Range(0, 5);
        // Tests for earlier and not for unequal, so a booking that was passed over, say while
        // Depression was equipped, is honoured at the next chance.
        if (spin < GameplayData.SlotOccasionalLuckSpinN)
            return false;
        // Comes on top of the next line: spin 14 gets 7 to 9 plus 3 to 5, spin 21 gets 7 to 9 plus
        // 5 to 7.
        if (spin % 7 == 0)
            luck += stream.Choose(7, 8, 9);
        luck += spin % 3 == 0 ? stream.Choose(5, 6, 7) : stream.Choose(3, 4, 5);
        // At spin 20 with debt index 3 the next booking is spin 27 or 28.
        GameplayData.SlotOccasionalLuckSpinN = spin + debtIndex.CastToInt() + stream.Range(0, 2) + 4;
        return true;
    }

    /// <summary>
    /// The more luck there is, the less is added: up to 2 for 4 or less, at most 1 for 5 to 7,
    /// nothing from 8 on. The number of draws varies too: 5 to 7 draw once or twice, 8 and more not
    /// at all.
    /// </summary>
    private static int LuckOnTop(int luck)
    {
        var stream = R.Rng_SlotMachineLuck;
        return luck switch
        {
            <= 4 => stream.Choose(0, 0, 1, 2),
            5 or 6 => stream.Value < 0.75f ? stream.Choose(0, 0, 1) : 0,
            7 => stream.Value <= 0.5f ? stream.Choose(0, 0, 1) : 0,
            _ => 0,
        };
    }

    private void GridFill(int luck)
    {
        // The old grid is saved before the loops below overwrite it.
        for (var y = 0; y < MAX_LINES; y++)
            lines[y].CopyTo(linesOld[y], 0);

        // Complains about a damaged save; the grid takes what is there.
        GameplayData.SymbolsAvailable_GetAll(sanityCheck: true);
        _luckPositions.Clear();
        for (var y = 0; y < MAX_LINES; y++)
        {
            for (var x = 0; x < MAX_COLUMNS; x++)
            {
                lines[y][x] = GameplayData.Symbol_GetRandom_BasedOnSymbolChance();
                _luckPositions.Add((x, y));
            }
        }
        // Shuffles the cells in place: each position swaps with itself or a later one, so every
        // cell stays in the list exactly once.
        for (var i = 0; i < _luckPositions.Count; i++)
        {
            var other = R.Rng_SlotMachineLuck.Range(i, _luckPositions.Count);
            (_luckPositions[i], _luckPositions[other]) = (_luckPositions[other], _luckPositions[i]);
        }

        var lucky = GameplayData.Symbol_GetRandom_BasedOnSymbolChance();
        // Takes the shuffled cells from the end. With 15 cells and a luck of 4 these are indexes
        // 14 down to 11. Zero or negative luck changes none, and luck beyond the number of cells
        // fills them all.
        for (var i = _luckPositions.Count - 1; i >= 0 && i >= _luckPositions.Count - luck; i--)
            lines[_luckPositions[i].y][_luckPositions[i].x] = lucky;
    }

    /// <summary>
    /// Puts the sixes into row 1, over any lucky symbol there. One six lands in a random column
    /// from 1 to 3; two take columns 1 and 2, three take 1 to 3. Only the single six uses a draw.
    /// </summary>
    private void SixesInject()
    {
        switch (_666Count)
        {
            case 0:
                break;
            case 1:
                lines[1][R.Rng_666.Choose(1, 2, 3)] = SymbolScript.Kind.six;
                break;
            case 2 or 3:
                for (var x = 1; x <= _666Count; x++)
                    lines[1][x] = SymbolScript.Kind.six;
                break;
            default:
                Log.Error($"SlotMachineScript.SpinCoroutine() - _666Count is not 0, 1, 2 or 3! _666Count: {_666Count}");
                break;
        }
    }

    /// <summary>Nothing on the grid changes from here on.</summary>
    private void PatternsSettle()
    {
        _legalToReplaceSymbols = false;
        PatternComputation_GetResults(out coinsReward);
        hasJackpot = GetPatternsOfKind(PatternScript.Kind.jackpot).Count > 0;
        // The lost coins are reset with or without a jackpot; the animation needs the jackpot and
        // a high enough debt index as well.
        if (_666GotCoinsRestoredFromJackpot)
        {
            _666RoundLostCoinsReset();
            if (hasJackpot && debtIndex >= GameplayData.SixSixSix_GetMinimumDebtIndex())
            {
                Log.Message("SHOULD TRIGGER");
                RunModifierScript.TriggerAnimation_IfEquipped(RunModifierScript.Identifier._666DoubleChances_JackpotRecovers);
            }
        }
        if (PowerupScript.PlatinumRecord_GetThisSpinEffect() == PowerupScript._PlatRecEffect.repetition)
            PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier._Graft_PlatinumDisc);
    }

    /// <summary>Restarts the scene when a spin makes no progress. The run is kept.</summary>
    private IEnumerator<Wait> _SpinFailsafeCoroutine()
    {
        // Held in a local, so that the handler is removed from the same object it was added to.
        var animations = PowerupTriggerAnimController.instance;
        if (animations.Exists())
            animations.OnAnimationEnd_Unresettable += OnCharmAnimationEnd;
        try
        {
            failSafeTimer = FAILSAFE_RESET_TIMER_VALUE;
            while (failSafeTimer > 0)
            {
                yield return Wait.NextFrame;
                if (_state != State.spinning)
                    yield break;
                failSafeTimer -= Tick.Time;
            }

            const string complaint = "SPIN ERROR! Spin took too long! Restarting... (you'll keep the run data)";
            Log.Error(complaint);
            if (PlatformMaster.PlatformIsComputer())
                ConsolePrompt.LogError(complaint);
            failSafeTimer = LastFailsafeSeconds;
            // The state is no longer looked at here. Only stopping this routine, as StopSpin and
            // the end of the spin do, still prevents the restart.
            while (failSafeTimer > 0)
            {
                yield return Wait.NextFrame;
                // Too late for the spin to ask for more time.
                failSafeTimer = Math.Min(failSafeTimer, LastFailsafeSeconds) - Tick.Time;
            }
            Level.Restart(true);
        }
        finally
        {
            // An iterator's finally also runs on yield break, so a spin that ended in time leaves
            // no handler behind.
            if (animations.Exists())
                animations.OnAnimationEnd_Unresettable -= OnCharmAnimationEnd;
        }
    }

    private void OnCharmAnimationEnd(PowerupTriggerAnimController.AnimationCapsule animation) => SpinFailsafeRestartTimer();

    private void PlayHere(string soundName, float volume = 1, float pitch = 1) =>
        Sound.Play3D(soundName, Audio3dPosition, Sound.DIST_SMALL, volume, pitch);
}
