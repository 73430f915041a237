/*
 * Plays out the scoring of a spin. PatternsScore is a coroutine that walks the patterns in scoring
 * order and yields where event handlers or an animation need time. For each pattern PatternBegin
 * first sets shared flags and counters, which the sound, text, speed and effect methods read
 * instead of taking them as arguments, so they depend on it having run. PatternAnimate then shows
 * coins and modifiers pass by pass. Patterns beyond a limit go through PatternScoreUnseen, which
 * keeps the sums but waits for nothing. Pitches, jackpot count and coin sums build up over the
 * spin and start afresh with PatternsScore.
 */
namespace Quarnvale;

/// <remarks>Scores the patterns of a spin, one after another: each with its events, modifiers, sounds, texts and sparks.</remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>
    /// Cap for both rising pitches: starting at 1 and growing by 0.1, they reach it after six
    /// raises and stay there.
    /// </summary>
    private const float HighestScorePitch = 1.6f;

    /// <summary>From this many patterns on the last one gets an ending of its own.</summary>
    private const int LongStreak = 16;
    /// <summary>
    /// A minimum, not a fixed length: a slower animation keeps its own longer time.
    /// </summary>
    private const float LongStreakEndSeconds = 2.3f;

    /// <summary>Patterns that score one by one. All others score at once, and the last of them shows their sum.</summary>
    private const int MostShown = 99;

    /// <summary>
    /// Width of the whole plate, margin included, so the letters themselves get 2.3 - 0.12 = 2.18.
    /// </summary>
    public const float WidestScoreText = 2.3f;
    private const float ScoreTextMargin = 0.12f;

    /// <summary>How far up a score text may reach, from the screen's middle.</summary>
    private static readonly float ScoreTextTop = SlotScreenBuilder.StageSize.Y / 2 - 0.04f;

    /// <summary>
    /// Indexed by the number of the SensationalLevel, so order and length must follow that enum.
    /// The null at the front makes EffectsSpawn do nothing for level 0.
    /// </summary>
    private static readonly string?[] EffectOfLevel =
    [
        null,
        "Effect Small Coin 1", "Effect Small Coin 2", "Effect Small Coin 3", "Effect Small Coin Jackpot",
        "Effect Slot Stars 1", "Effect Slot Stars 2", "Effect Slot Stars 3", "Effect Slot Stars Jackpot",
        "Effect Coins 1",      "Effect Coins 2",      "Effect Coins 3",      "Effect Coins Jackpot",
    ];

    /// <summary>
    /// The first jackpot of a spin takes the first name, the fifth and all later ones the last.
    /// ScoreText subtracts a literal 4 for its multiplier, which belongs to a length of five.
    /// </summary>
    private static readonly string[] JackpotNames =
    [
        "SLOT_COMBO_TEXT_JACKPOT", "SLOT_COMBO_TEXT_JACKPOT_SUPER", "SLOT_COMBO_TEXT_JACKPOT_MEGA", "SLOT_COMBO_TEXT_JACKPOT_ULTRA",
        "SLOT_COMBO_TEXT_JACKPOT_ULTIMATE",
    ];

    /// <summary>Light of the jackpots.</summary>
    private static readonly Color Gold = Palette.Yellow;

    // Of the spin that scores now.
    private PatternInfos? lastPatternScored;
    private int patternsTriggerCounter;
    /// <summary>
    /// Raised in PatternBegin, so it is already 1 while the first jackpot scores; the formulas
    /// below count on that.
    /// </summary>
    private int jackpotsPerformed;
    private float scoredSoundPitch;
    private float againSoundPitch;
    private BigInteger coinsEarnedDuringIteration;
    /// <summary>
    /// Sum of the patterns that went through PatternScoreUnseen. It is 0 in shorter spins, so
    /// CoinsText can add it without a check.
    /// </summary>
    private BigInteger coinsNotShown;

    // Of the pattern that scores now.
    private bool is666;
    private bool is999;
    private bool isJackpot;
    /// <summary>
    /// Compares with the direct predecessor only; an equal pattern further back doesn't count.
    /// </summary>
    private bool isRepeatingPattern;
    private bool isLastPattern;
    private SensationalLevel sensationalLevel;

    private IEnumerator<Wait> PatternsScore()
    {
        (lastPatternScored, patternsTriggerCounter, jackpotsPerformed, batteryChargesToApply) = (null, 0, 0, 0);
        (scoredSoundPitch, againSoundPitch, coinsEarnedDuringIteration, coinsNotShown) = (1, 1, 0, 0);
        scored = default;

        // Charms ask for the same list meanwhile, which fills it anew with the same patterns.
        var patterns = GetPatternsEnabled();
        // Goes by index because the list can be refilled during the waits, which would break an
        // enumerator.
        for (var i = 0; i < patterns.Count; i++)
        {
            var pattern = patterns[i];
            // Must precede the start event, so that its handlers find the flags and counters of
            // this pattern and not of the one before.
            PatternBegin(pattern, isLast: i == patterns.Count - 1);
            Raise(OnPatternEvaluationStart, nameof(OnPatternEvaluationStart), pattern);
            // With 150 patterns, the first 99 are shown, the next 50 are added up without a wait,
            // and the last is shown with their sum on top of its own coins.
            if (i >= MostShown && !isLastPattern)
            {
                PatternScoreUnseen(pattern);
                continue;
            }
            yield return HandlersDone();

            PatternSoundAndLight(pattern);
            if (is666)
            {
                BurnScreen("TextureSlotMachineFire");
                // The same threshold by which SearchEnd takes all coins instead of only the
                // round's, so the second fire goes with the greater loss.
                if (debtIndex >= GameplayData.SuperSixSixSix_GetMinimumDebtIndex())
                    FlashScreenSlot.SetSecondTexture(AssetMaster.GetTexture2D("TextureSlotMachineFireSuper"), new(0, -2));
                Raise(On666, nameof(On666), pattern);
                yield return HandlersDone();
            }
            if (is999)
            {
                BurnScreen("TextureSlotMachine999");
                Raise(On999, nameof(On999), pattern);
                yield return HandlersDone();
            }

            SymbolsApply(pattern);
            yield return HandlersDone();

            // Added only after the handlers are done, so a change they make to the pattern's coins
            // is counted too.
            coinsEarnedDuringIteration += pattern.coins;
            BurningLevelSet(coinsEarnedDuringIteration);
            FeastSet(coinsEarnedDuringIteration);
            if (is666)
                CoinsLoseTo666();
            yield return Wait.For(PatternAnimate(pattern, patterns.Count));

            // Stopped only after the animation, so that the picture set by BurnScreen can
            // accompany it.
            if (is666 || is999)
                FlashScreenSlot.Stop();
            Raise(OnPatternEvaluationEnd, nameof(OnPatternEvaluationEnd), pattern);
            yield return HandlersDone();

            // Set after the end event: its handlers still find the previous pattern here, and the
            // next PatternBegin finds this one.
            lastPatternScored = pattern;
            // True for the whole spin, not just for the jackpot pattern: ordinary patterns of such
            // a spin also reset glow and light. The galaxy stays until the last pattern, as its
            // level grows from jackpot to jackpot.
            if (!hasJackpot)
                continue;
            JackpotGlowShrink();
            JackpotLightReset();
            if (isLastPattern)
                JackpotGalaxyReset();
        }
    }

    private void PatternBegin(PatternInfos pattern, bool isLast)
    {
        sensationalLevel = GetPatternSensationalLevel(pattern.patternKind, pattern.symbolKind);
        is666 = pattern is { symbolKind: SymbolScript.Kind.six, patternKind: PatternScript.Kind.horizontal3 };
        is999 = pattern is { symbolKind: SymbolScript.Kind.nine, patternKind: PatternScript.Kind.horizontal3 };
        isJackpot = pattern.patternKind == PatternScript.Kind.jackpot;
        // The first pattern has no predecessor and so is never a repetition. The search makes a
        // record for each repetition, which is how equal patterns come to follow each other.
        isRepeatingPattern = lastPatternScored is not null && pattern.IsEqualToOtherPattern(lastPatternScored);
        isLastPattern = isLast;
        patternsTriggerCounter++;
        if (isJackpot)
        {
            jackpotsPerformed++;
            GameplayData.JackpotsScoredCounter++;
        }
        scored.Count(pattern);
        PowerupScript.PokerDeck_MarkSymbol(pattern.symbolKind);
    }

    /// <summary>
    /// Does the bookkeeping of the shown path without its waits, sounds and animation. The burning
    /// and feast levels aren't set here; they catch up with the last pattern, which passes them the
    /// full sum.
    /// </summary>
    private void PatternScoreUnseen(PatternInfos pattern)
    {
        SymbolsApply(pattern);
        coinsEarnedDuringIteration += pattern.coins;
        coinsNotShown += pattern.coins;
        Raise(OnPatternEvaluationEnd, nameof(OnPatternEvaluationEnd), pattern);
        lastPatternScored = pattern;
    }

    private void SymbolsApply(PatternInfos pattern)
    {
        if (ModifiersApply(pattern, isRepeatingPattern))
            Raise(OnModifierScored, nameof(OnModifierScored), pattern);
        GoldenHandsApply(pattern.symbolKind);
    }

    private void PatternSoundAndLight(PatternInfos pattern)
    {
        Sound.Stop("SoundSlotMachineJackpot");
        if (isJackpot)
        {
            // The second jackpot sounds at 1.1, the third at 1.2, without a cap, while the bell's
            // value falls by 0.1 each time and stops at 0.
            PlayHere("SoundSlotMachineJackpot", 1, 1 + 0.1f * (jackpotsPerformed - 1));
            PlayHere("SoundSlotMachineJackpotBell", Math.Max(1 - 0.1f * (jackpotsPerformed - 1), 0));
        }
        else if (is666)
        {
            PlayHere("SoundSlotMachineScored666");
        }
        else if (is999)
        {
            PlayHere("SoundSlotMachineScored999");
        }
        else
        {
            PlayHere(hasJackpot ? "SoundSlotMachineScoredWithJackpot" : "SoundSlotMachineScored", 1, scoredSoundPitch);
            // Raised after playing, so the first ordinary pattern sounds at 1. Jackpots, 666 and
            // 999 leave the pitch as it is.
            scoredSoundPitch = Math.Min(scoredSoundPitch + 0.1f, HighestScorePitch);
        }
        // Plays on top of the main sound. Three equal patterns in a row give again-sounds at 1 and
        // 1.1; any different pattern starts the row anew.
        if (isRepeatingPattern)
        {
            PlayHere("SoundSlotMachineAgainScore", 1, againSoundPitch);
            againSoundPitch = Math.Min(againSoundPitch + 0.1f, HighestScorePitch);
        }
        else
        {
            againSoundPitch = 1;
        }
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_SLOT_SCORE);
        // Comes after the pitch was raised, since JackpotLight derives its strength from it.
        if (hasJackpot)
            JackpotLight();

        switch (pattern.patternKind)
        {
            case PatternScript.Kind.eye: ShowSpecialPattern("SoundSpecialPattern_Mistery", pattern.patternKind); break;
            case PatternScript.Kind.triangleInverted: ShowSpecialPattern("SoundSpecialPattern_Dark", pattern.patternKind); break;
            case PatternScript.Kind.triangle: ShowSpecialPattern("SoundSpecialPattern_Light", pattern.patternKind); break;
        }
    }

    /// <summary>In a spin with a jackpot every pattern shakes the room, the jackpots themselves most of all.</summary>
    private void JackpotLight()
    {
        // The squared pitch runs from 1 to 2.56, so the shaking grows with the ordinary patterns
        // already scored. A jackpot adds 2.5 to that.
        var strength = scoredSoundPitch * scoredSoundPitch;
        if (!isJackpot)
        {
            CameraGame.Shake(strength);
            CameraGame.ChromaticAberrationIntensitySet(0.5f);
            bounceScript.SetBounceScale(BOUNCE_SMALL);
            Controls.VibrationSet_PreferMax(player, scoredSoundPitch * 0.5f);
            return;
        }
        CameraGame.Shake(strength + 2.5f);
        CameraGame.ChromaticAberrationIntensitySet(2);
        bounceScript.SetBounceScale(0.005f * jackpotsPerformed + BOUNCE_MEDIUM);
        FlashGolden(0.5f);
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MOMENT_IMPACT_STRONG);
        // Glow 0 for the first jackpot, 1 for the second and third, 2 from the fourth on.
        JackpotGlowShow(jackpotsPerformed < 2 ? 0 : jackpotsPerformed < 4 ? 1 : 2);
        StartRoutine(JackpotGlowVibration());
        JackpotLightSet(Math.Min(jackpotsPerformed + 1, 10));
        JackpotGalaxySetLevel(jackpotsPerformed - 1);
    }

    private static void FlashGolden(float alpha)
    {
        // Without a camera instance, or with one that has no camera set, the flash is left out.
        if (CameraGame.firstInstance is { myCamera: { } camera })
            FlashScreen.SpawnCamera(Gold, alpha, 2, camera);
    }

    private void ShowSpecialPattern(string sound, PatternScript.Kind kind)
    {
        PlayHere(sound);
        ShowSpecialPatternImage(kind);
    }

    private void BurnScreen(string texture)
    {
        FlashScreenSlot.Flash(Color.White, 10, 0);
        FlashScreenSlot.SetTexture(AssetMaster.GetTexture2D(texture), new(0, -1));
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_SLOT_SCORE_666);
    }

    private void CoinsLoseTo666()
    {
        // The reward is negative here, so subtracting it raises the total: -500 adds 500 to the
        // coins lost. A loss of a hundred millions sets both flags.
        _666RoundLostCoinsAdd(coinsReward);
        GameplayData.SixSixSix_CoinsLostTotal -= coinsReward;
        scored.HasLostHundredMillions |= coinsReward <= -100_000_000;
        scored.HasLostMillions |= coinsReward <= -1_000_000;
    }

    /// <summary>The symbols dance with the pattern's coins over them, once more for each kind of modifier.</summary>
    private IEnumerator<Wait> PatternAnimate(PatternInfos pattern, int patternsCount)
    {
        var speed = AnimationMultiplier(patternsCount);
        // The first match wins, so a 666 with modifiers keeps the repeat count of 666. Modifiers
        // still get their turn, at the last pass.
        var passes = is666 ? ANIMATION_REPEAT_TIMES_666
            : is999 ? ANIMATION_REPEAT_TIMES_999
            : isJackpot ? ANIMATION_REPEAT_TIMES_JACKPOT
            : _modifiersToAnimate_Temp.Count > 0 ? ANIMATION_REPEAT_TIMES_MODIFIER
            : 1;
        for (; passes > 0; passes--)
        {
            foreach (var (x, y) in pattern.positions)
            {
                SymbolAnimate(x, y, speed);
                ScoreSquareEnableSet(x, y, true);
            }
            var text = ScoreText(pattern);
            // Modifiers wait for the last pass. While more remain, the counter is raised again and
            // the loop's own decrement brings it back to 1, so each gets a pass. With three of
            // them, two passes are added.
            if (passes == 1 && _modifiersToAnimate_Temp.Count > 0)
            {
                var modifier = _modifiersToAnimate_Temp[0];
                Sound.Play("SoundSlotMachineModifierScore", 1, 1 + 0.1f * (totalModifiers_PerType - _modifiersToAnimate_Temp.Count));
                Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_SLOT_SCORE);
                _modifiersToAnimate_Temp.RemoveAt(0);
                text = ModifierText(modifier, pattern);
                if (_modifiersToAnimate_Temp.Count > 0)
                    passes++;
            }
            var label = ScoreTextShow(text, pattern);
            SetTopScreenText($"{CoinsText(pattern)} €", true);
            EffectsSpawn(pattern);
            if (patternsTriggerCounter >= 12)
            {
                // Whole-number division: patterns 12 to 20 give 0, 21 to 30 give 1, 31 to 40 give
                // 2. The sparks are capped by their array, the bounce isn't.
                var sparks = (patternsTriggerCounter - 11) / 10;
                AllArroundSparksSet(Math.Min(sparks, allArroundSparks.Length - 1));
                bounceScript.SetBounceScale(BOUNCE_MINIMUM * sparks + BOUNCE_REALLY_SMALL);
            }

            // Tested after the modifiers may have added a pass, so the ending waits for the last
            // modifier.
            var isGrandEnd = isLastPattern && patternsTriggerCounter >= LongStreak && passes == 1;
            var timer = SymbolScript.SCORE_ANIMATION_TIME / speed;
            if (isGrandEnd)
            {
                timer = Math.Max(timer, LongStreakEndSeconds);
                Sound.Play("SoundSlotMachineLongStreakEndAnticipation");
            }
            for (; timer > 0; timer -= Tick.Time)
            {
                if (jackpotsPerformed > 0)
                {
                    bounceScript.SetBounceScale(Math.Min(0.0035f * jackpotsPerformed + BOUNCE_REALLY_SMALL, BOUNCE_HIGH));
                    bounceScript.SetBouncesPerSecond(8);
                }
                yield return Wait.NextFrame;
            }
            bounceScript.ResetBounceFrequency();
            // Runs before the label is destroyed, so the final score stays visible through the
            // flash and applause.
            if (isGrandEnd)
                yield return Wait.For(LongStreakEnd());
            ScoreTextDestroy(label);
            ScoreSquareEnableSetAll(false);
        }
    }

    /// <summary>Long spins speed up as they go; jackpots take their time.</summary>
    private float AnimationMultiplier(int patternsCount)
    {
        var basic = overTheGameSpeedMult * Data.SettingsData.TransitionSpeedMapped_Get(Data.settings.transitionSpeed, 1, 4, 1, 3);
        // The divisor grows from 1.3 at the first jackpot to 2.5 at the ninth, while from the
        // eighth on 0.25 per jackpot is added, up to 2. With a basic speed of 1, the first runs at
        // about 0.77, the seventh at 0.45 and the ninth at 0.9.
        if (isJackpot)
            return basic / (Math.Min(0.15f * jackpotsPerformed, 1.35f) + 1.15f) + Math.Clamp((jackpotsPerformed - 7) * 0.25f, 0, 2);
        var hurry = patternsCount < 16 ? 0.1f : patternsCount < 21 ? 0.15f : 0.2f;
        // The first ten patterns run at basic speed, then each stage adds its share up to its own
        // cap. Pattern 25 of 30 gets 15 * 0.2 = 3 from the first stage and 5 * 0.2 = 1 from the
        // second, so basic + 4. All stages together add at most 9.
        return basic + Hurry(10, 3) + Hurry(20, 2) + Hurry(30, 2) + Hurry(50, 2);

        float Hurry(int after, float most) => Math.Clamp((patternsTriggerCounter - after) * hurry, 0, most);
    }

    private void SymbolAnimate(int x, int y, float speed)
    {
        var symbol = Symbol_GetInstanceAtPosition(x, y);
        if (symbol.Exists())
            symbol.PlayAnimation(speed);
        else
            Log.Error($"We have a null symbol script! We cannot play its animation. SlotMachine position is x: {x}, y: {y}");
    }

    private string ScoreText(PatternInfos pattern)
    {
        var coins = CoinsText(pattern);
        if (isJackpot)
        {
            var name = Translation.Get(JackpotNames[Math.Clamp(jackpotsPerformed, 1, JackpotNames.Length) - 1]);
            // The sixth jackpot is the first with a multiplier and reads X2, as the fifth already
            // bore the last name.
            return jackpotsPerformed > JackpotNames.Length ? $"{name} X{jackpotsPerformed - 4}\n{coins}" : $"{name}\n{coins}";
        }
        return isRepeatingPattern && !is666 && !is999 ? $"{Translation.Get("SLOT_COMBO_TEXT_AGAIN")}\n{coins}" : coins;
    }

    /// <summary>With its sign. A 666 that takes nothing still shows a minus.</summary>
    private string CoinsText(PatternInfos pattern)
    {
        if (is666)
            return (coinsReward.IsZero ? "-" : "") + coinsReward.ToStringSmart();
        // A 999 shows the round's earned coins, the same amount that SearchEnd sets as its result.
        return "+" + (is999 ? GameplayData.RoundEarnedCoinsGet() : pattern.coins + coinsNotShown).ToStringSmart();
    }

    /// <summary>On the line above the pattern, or below one at the top: a text cut by its frame can't be read.</summary>
    private Label ScoreTextShow(string text, PatternInfos pattern)
    {
        var label = GetScoreTextFromPool(text, false);
        var rect = label.GameObject.Rect;
        var half = ScoreTextFit(label) / 2;
        // Brought into the canvas's own space, because the limits below are measured there.
        var place = slotMachineCanvas.Transform.InversePoint(pattern.GetScoringPosition_World() + new Vector3(0, 0.75f, -10));
        var lowestLine = 0;
        foreach (var (_, line) in pattern.positions)
            lowestLine = Math.Max(lowestLine, line);
        // Higher line numbers lie further down. A pattern that reaches the last line has no room
        // below it, so its text stays above and is only pushed inside the limits.
        if (place.Y + half.Y > ScoreTextTop && lowestLine < MAX_LINES - 1)
            place.Y = -COLUMN_VERTICAL_UNIT * lowestLine;
        // Half the size keeps the edges inside, not just the middle. At the full width of 2.3,
        // half is 1.15 and the limits cross, 0.05 to -0.05; the lower one wins, which puts the
        // left edge at -1.1.
        rect.AnchoredPosition = new(Within(place.X, -1.1f + half.X, 1.1f - half.X), Within(place.Y, -0.5f + half.Y, ScoreTextTop - half.Y));
        rect.LocalPosition = new(0, 0, place.Z);
        // Grows by 0.05 per further jackpot, up to 1.25 at the sixth.
        rect.LocalScale = new(isJackpot ? 1 + Math.Min(0.05f * (jackpotsPerformed - 1), 0.25f) : 1);
        label.GameObject.SetActive(true);
        return label;

        // A text that is too long begins where the screen begins.
        static float Within(float value, float least, float most) => Math.Max(Math.Min(value, most), least);
    }

    /// <summary>Gives the plate the size of its text.</summary>
    private static Vector2 ScoreTextFit(Label label)
    {
        var rect = label.GameObject.Rect;
        rect.SizeDelta = new(WidestScoreText, 0);
        // Labels come from a pool and may still carry the shrunken letters of an earlier text, so
        // the size is set anew before measuring.
        label.FontSize = SlotScreenBuilder.ScoreLetters;
        const float widest = WidestScoreText - ScoreTextMargin;
        // Tries the smaller letters first and scales only if these are still too wide: a text of
        // 4.36 against 2.18 gets half the size.
        if (label.PreferredWidth > widest)
            label.FontSize = SlotScreenBuilder.ScoreLettersOfLongTexts;
        // A number in two lines reads as two numbers.
        if (label.PreferredWidth > widest)
            label.FontSize *= widest / label.PreferredWidth;
        var size = new Vector2(Math.Min(label.PreferredWidth + ScoreTextMargin, WidestScoreText), label.PreferredHeight);
        return rect.SizeDelta = size;
    }

    private void EffectsSpawn(PatternInfos pattern)
    {
        if (EffectOfLevel[(int)sensationalLevel] is not { } effect)
            return;
        var isHigh = sensationalLevel >= SensationalLevel.highNice;
        // Distance between a high level and its medium counterpart. In a spin with a jackpot, high
        // patterns spawn that counterpart's effect as well, which needs both groups to be ordered
        // alike in the enum and the table.
        const int tiers = SensationalLevel.highNice - SensationalLevel.mediumNice;
        foreach (var (x, y) in pattern.positions)
        {
            var symbol = Symbol_GetInstanceAtPosition(x, y);
            if (!symbol.Exists())
                continue;
            var place = symbol.Transform.Position + new Vector3(0, 0.3f, 5);
            Spawn.FromPool(effect, place, Pool.instance!.Transform);
            if (isHigh && hasJackpot)
                Spawn.FromPool(EffectOfLevel[(int)sensationalLevel - tiers]!, place, Pool.instance.Transform);
        }
    }

    private IEnumerator<Wait> LongStreakEnd()
    {
        var isGrandJackpot = isJackpot && jackpotsPerformed >= 2;
        // From the second jackpot on the flash is stronger: 1.4 for two, 1.5 for three or more.
        // The same value sets the closing wait, 0.2 or 0.25 seconds; a single jackpot gets
        // applause and confetti without a wait.
        var alpha = isGrandJackpot ? Math.Min(1 + 0.2f * jackpotsPerformed, 1.5f) : 1;
        FlashGolden(alpha);
        bounceScript.SetBounceScale(BOUNCE_HIGH);
        CameraGame.Shake(isGrandJackpot ? Math.Min(jackpotsPerformed + 2.5f, 4) : 2);
        if (!isJackpot)
            yield break;
        Sound.Play("SoundSlotMachineApplause");
        confettiHolder.SetActive(true);
        if (alpha > 1)
            yield return Wait.Seconds(Math.Min((alpha - 1) * 0.5f, 0.5f));
    }
}
