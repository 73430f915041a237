namespace Quarnvale;

/// <remarks>The symbols on the reels: their strips, their turning, and replacing one that stands.</remarks>
public sealed partial class SlotMachineScript
{
    private const float StaggerPerColumn = 0.1f;
    private const float SlowLastReel = 0.6666f;

    /// <summary>How far a reel has come when it clacks into place.</summary>
    private const float ArrivalOfReel = 0.95f;

    /// <summary>With their first four columns alike, the last reel decides.</summary>
    private static readonly PatternScript.Kind[] DecidedByLastReel =
    [
        PatternScript.Kind.horizontal5, PatternScript.Kind.pyramid, PatternScript.Kind.pyramidInverted,
        PatternScript.Kind.snakeUpDown, PatternScript.Kind.snakeDownUp, PatternScript.Kind.eye,
    ];

    // Set by the scene.

    /// <summary>The five reels, from the left. Symbols hang in them from y 0 downwards.</summary>
    public RectTransform[] columnsRectTr = [];

    /// <summary>Where the strip stands by the progress of its reel: 1 shows the old symbols, 0 the new ones.</summary>
    public Func<float, float> spinAnimationCurve = null!;

    public ButtonVisualizerScript leverButtonVisualizer = null!;

    private readonly float[] spinOffsetPerColumn = new float[MAX_COLUMNS];
    private readonly bool[] taTlakSoundPlayed = new bool[MAX_COLUMNS];
    private readonly List<Transform> elementsInColumn = new(39);
    private readonly List<SymbolScript.Kind> _symbolsAvailable = [];

    /// <summary>The machine hurries a little more with each spin since the game was started.</summary>
    private float overTheGameSpeedMult = 1;

    private IEnumerator<Wait> ReelsTurn()
    {
        TopTextSet_666Or999_ChancesShow();
        leverButtonVisualizer.Press();
        // Auto-spin has pulled it a moment ago: twice in a row it would rattle.
        if (!Sound.IsPlaying("SoundSlotLever"))
            Sound.Play("SoundSlotLever", 1, Chance.Range(0.9f, 1.1f));
        var lastWheelIsSlow = IsDecidedByLastReel();
        PlayHere("SoundSlotMachineRollingTick", 1, Chance.Range(0.95f, 1.05f));
        PlayHere("SoundSlotMachineFanfare", Math.Min((GameplayData.SpinsLeftGet() + 1) * 0.075f, 0.75f));

        var symbolsPerColumn = _SymbolsSpawn(onlyTheDataOnes: false, lastWheelIsSlow);
        Array.Clear(spinOffsetPerColumn);
        Array.Clear(taTlakSoundPlayed);
        for (var i = 0; i < SymbolScript.allEnabled.Count; i++)
            SymbolScript.allEnabled[i].SpinScalingSet(true);

        // Sixes come slowly, so that everybody sees them come.
        var hurry = GameplayMaster.SpinsDoneSinceStartup_Get() * SLOT_MACHINE_ANIM_SPEED_INCREMENT;
        overTheGameSpeedMult = _666Count == 3 ? 1 : Math.Min(1.5f + hurry, MAX_ANIM_SPEED);
        var speed = Math.Min(overTheGameSpeedMult, _666Count < 2 ? MAX_ANIM_SPEED : 1);
        while (spinOffsetPerColumn[^1] < 1)
        {
            for (var x = 0; x < MAX_COLUMNS; x++)
                ReelAdvance(x, lastWheelIsSlow && x == MAX_COLUMNS - 1 ? speed * SlowLastReel : speed, symbolsPerColumn);
            yield return Wait.NextFrame;
        }

        for (var i = 0; i < SymbolScript.allEnabled.Count; i++)
            SymbolScript.allEnabled[i].SpinScalingSet(false);
        Sound.Stop("SoundSlotMachineRollingTick");
        Sound.Stop("SoundSlotMachineFanfare");
    }

    private void ReelAdvance(int x, float speed, int symbolsPerColumn)
    {
        ref var offset = ref spinOffsetPerColumn[x];
        // All reels start together.
        var stagger = offset > 0.05f ? 1 - StaggerPerColumn * x : 1;
        offset += speed * stagger * Tick.Time * 0.5f;
        if (offset >= ArrivalOfReel && !taTlakSoundPlayed[x])
        {
            taTlakSoundPlayed[x] = true;
            ReelArrive(x);
        }
        offset = Math.Min(offset, 1);
        var height = spinAnimationCurve(offset) * (symbolsPerColumn - MAX_LINES) * COLUMN_VERTICAL_UNIT;
        columnsRectTr[x].AnchoredPosition = columnsRectTr[x].AnchoredPosition with { Y = height };
    }

    private void ReelArrive(int x)
    {
        var pitch = 1 + 0.05f * x;
        Sound.Play("SoundSlotMachineTaTlak", 1 - (overTheGameSpeedMult - 1) * 0.5f, pitch);
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_SLOT_KATLAK);
        if (lines[1][x] != SymbolScript.Kind.six)
            return;
        FlashScreenSlot.Flash(Color.Red, 1, 4);
        Sound.Play("SoundSlotMachineSymbolShowUp_6", 1, pitch);
    }

    private bool IsDecidedByLastReel()
    {
        foreach (var kind in DecidedByLastReel)
        {
            var mask = PatternScript.GetPatternMask(kind, false);
            var lastLine = kind == PatternScript.Kind.horizontal5 ? MAX_LINES - 1 : 0;
            for (var y = 0; y <= lastLine; y++)
                if (ShowsOneSymbolInFirstFour(mask, y))
                    return true;
        }
        return false;
    }

    private bool ShowsOneSymbolInFirstFour(bool[][] mask, int line)
    {
        var symbol = SymbolScript.Kind.undefined;
        for (var y = 0; y + line < MAX_LINES; y++)
        {
            for (var x = 0; x < MAX_COLUMNS - 1; x++)
            {
                if (!mask[y][x])
                    continue;
                if (symbol == SymbolScript.Kind.undefined)
                    symbol = lines[y + line][x];
                else if (symbol != lines[y + line][x])
                    return false;
            }
        }
        return true;
    }

    /// <summary>
    /// Makes the strips anew. From the top each holds the grid's symbols, filler, and what the machine showed before.
    /// </summary>
    /// <param name="onlyTheDataOnes">No more than the grid's symbols.</param>
    /// <returns>The length of a strip.</returns>
    public int _SymbolsSpawn(bool onlyTheDataOnes, bool lastWheelIsSlow)
    {
        GameplayData.SymbolModifiersChancesRecomputeAll();
        _symbolsAvailable.Clear();
        _symbolsAvailable.AddRange(GameplayData.SymbolsAvailable_GetAll(false));
        var fillers = GARBAGE_SYMBOLS_PER_COLUMN + (lastWheelIsSlow ? GARBAGE_SYMBOLS_PER_COLUMN_EXTRA : 0);
        var longest = 0;
        for (var x = 0; x < MAX_COLUMNS; x++)
        {
            ReelClear(columnsRectTr[x]);
            elementsInColumn.Clear();
            for (var y = 0; y < MAX_LINES; y++)
                SpawnNext(true, lines[y][x], x);
            if (!onlyTheDataOnes)
            {
                for (var i = 0; i < fillers; i++)
                    SpawnNext(false, _symbolsAvailable[R.Rng_SymbolsChance.Range(0, _symbolsAvailable.Count)], x);
                for (var y = 0; y < MAX_LINES; y++)
                    elementsInColumn.Add(SymbolTake(linesOld[y][x], x, elementsInColumn.Count).Transform);
            }
            longest = Math.Max(longest, elementsInColumn.Count);
        }
        return longest;
    }

    private void SpawnNext(bool isScoringSymbol, SymbolScript.Kind kind, int x) => elementsInColumn.Add(
        Symbol_SpawnInstance(isScoringSymbol, kind, SymbolScript.Modifier.none, x, elementsInColumn.Count, true).Transform);

    /// <param name="lineY">Place on the strip, from the top.</param>
    /// <param name="pickRandomModifier">Rolls for a modifier. A given one counts more, but costs its roll too.</param>
    public SymbolScript Symbol_SpawnInstance(
        bool isScoringSymbol, SymbolScript.Kind kind, SymbolScript.Modifier modifier, int columnX, int lineY, bool pickRandomModifier)
    {
        var symbol = SymbolTake(kind, columnX, lineY);
        if (isScoringSymbol)
            symbol.MarkAsScoringSymbol(columnX, lineY);
        if (modifier != SymbolScript.Modifier.none || pickRandomModifier)
        {
            var rolled = GameplayData.Symbol_Modifier_GetRandom(kind);
            if (modifier == SymbolScript.Modifier.none)
                modifier = rolled;
        }
        symbol.ModifierSet(modifier);
        symbol.MaterialUpdate();
        return symbol;
    }

    private SymbolScript SymbolTake(SymbolScript.Kind kind, int columnX, int lineY)
    {
        var symbol = Spawn.FromPool(SymbolScript.GetPrefabName(kind)!, Vector3.Zero, columnsRectTr[columnX])!;
        symbol.Transform.LocalPosition = new(0, -lineY * COLUMN_VERTICAL_UNIT, 0);
        symbol.Transform.LocalScale = Vector3.One;
        return symbol.Get<SymbolScript>()!;
    }

    private static void ReelClear(Transform column)
    {
        for (var i = column.ChildCount - 1; i >= 0; i--)
            SymbolGiveBack(column.Child(i));
    }

    private static void SymbolGiveBack(Transform symbol)
    {
        Pool.Destroy(symbol.GameObject);
        symbol.SetParent(Pool.instance!.Transform, keepWorldPosition: false);
    }

    /// <summary>
    /// Lasts as long as its sound. Replacements that begin together share it, and their symbols then appear in the order of the
    /// calls, which is the order of their rolls for modifiers.
    /// </summary>
    private IEnumerator<Wait> _SymbolReplacementAnimationCoroutine(
        SymbolScript.Kind newKind, SymbolScript.Modifier modifier, int columnX, int lineY, bool pickRandomModifier)
    {
        const string sound = "SoundSlotMachineSymbolReplacement";
        var cell = columnX + SCORE_SQUARES_WIDTH * lineY;
        var square = replacementSquaresRectTr[cell];
        replaceVisibleSymbolsCallN++;
        square.GameObject.SetActive(true);
        if (!Sound.IsPlaying(sound))
            Sound.Play(sound);
        CellClear(columnX, lineY);
        while (Sound.IsPlaying(sound))
        {
            square.AnchoredPosition = replacementSquaresStartingAnchoredPosition[cell]
                + new Vector2(Chance.Range(-0.01f, 0.01f), Chance.Range(-0.01f, 0.01f));
            yield return Wait.NextFrame;
        }

        // Another replacement of the same cell may have been faster.
        CellClear(columnX, lineY);
        Symbol_SpawnInstance(true, newKind, modifier, columnX, lineY, pickRandomModifier);
        square.GameObject.SetActive(false);
        yield return Wait.Seconds(0.1);
        replaceVisibleSymbolsCallN--;
    }

    private void CellClear(int columnX, int lineY)
    {
        var symbol = Symbol_GetInstanceAtPosition(columnX, lineY);
        if (symbol.Exists())
            SymbolGiveBack(symbol.Transform);
    }
}
