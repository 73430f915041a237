namespace Quarnvale;

public sealed partial class SlotMachineScript
{
    /// <summary>One scored occurrence of a pattern. Pooled: whoever keeps one sees it change at the next search.</summary>
    public sealed class PatternInfos
    {
        /// <summary>Belongs to the result of the last search.</summary>
        public bool enabled;
        public PatternScript.Kind patternKind = PatternScript.Kind.undefined;

        /// <summary>What its first cell showed when it was found.</summary>
        public SymbolScript.Kind symbolKind = SymbolScript.Kind.undefined;
        public BigInteger coins;

        /// <summary>The pattern's cells, column and line, in the order of its mask.</summary>
        public readonly List<(int x, int y)> positions = new(16);

        public int repeatingNChached = 1;

        private ulong orderWeight;

        /// <summary><see cref="positions"/> as bits, one for each cell of the grid.</summary>
        internal int CellBits { get; private set; }

        /// <summary>Copies the cells; the caller may go on using its list.</summary>
        public void Setup(PatternScript.Kind patternKind, BigInteger coins, List<(int x, int y)> positionsToCopy)
        {
            if (positionsToCopy.Count == 0)
            {
                Log.Error("PatternInfos.Setup() - Cannot setup a pattern with 0 positions!");
                return;
            }
            (this.patternKind, this.coins) = (patternKind, coins);
            if (positionsToCopy != positions)
            {
                positions.Clear();
                positions.AddRange(positionsToCopy);
            }
            CellBits = BitsOf(positions);
            symbolKind = instance!.Symbol_GetAtPosition(positions[0].x, positions[0].y);
            orderWeight = SymbolScript.SymbolsOrderWeightMask(symbolKind) | PatternScript.PatternOrderWeightMask(patternKind);
        }

        /// <summary>The same symbol on the same cells, whatever the kind of pattern.</summary>
        public bool IsEqualToOtherPattern(PatternInfos otherPattern)
        {
            if (symbolKind != otherPattern.symbolKind || positions.Count != otherPattern.positions.Count)
                return false;
            foreach (var cell in otherPattern.positions)
                if (!positions.Contains(cell))
                    return false;
            return true;
        }

        /// <summary>Patterns score from the lowest to the highest: by kind, then by symbol.</summary>
        public ulong GetOrderWeight() => orderWeight;

        /// <summary>Where its score text belongs.</summary>
        public Vector3 GetScoringPosition_World()
        {
            switch (patternKind)
            {
                case PatternScript.Kind.jackpot or PatternScript.Kind.eye:
                case PatternScript.Kind.pyramid or PatternScript.Kind.pyramidInverted:
                case PatternScript.Kind.triangle or PatternScript.Kind.triangleInverted:
                case PatternScript.Kind.snakeUpDown or PatternScript.Kind.snakeDownUp:
                    return PlaceOf((2, 1));
                case PatternScript.Kind.horizontal2 or PatternScript.Kind.vertical2 or PatternScript.Kind.diagonal2:
                    return (PlaceOf(positions[0]) + PlaceOf(positions[1])) / 2;
                case PatternScript.Kind.horizontal3 or PatternScript.Kind.vertical3 or PatternScript.Kind.diagonal3:
                    return PlaceOf(positions[1]);
                case PatternScript.Kind.horizontal4:
                    return (PlaceOf(positions[2]) + PlaceOf(positions[1])) / 2;
                case PatternScript.Kind.horizontal5:
                    return PlaceOf(positions[2]);
                default:
                    Log.Error($"PatternInfos.GetScoringPosition_World() - Pattern kind not implemented yet! Pattern kind: {patternKind}");
                    return Vector3.Zero;
            }
        }

        /// <summary>The middle of its cells, in columns and lines.</summary>
        public Vector3 GetMedianPlatePosition()
        {
            var sum = Vector3.Zero;
            foreach (var (x, y) in positions)
                sum += new Vector3(x, y, 0);
            return positions.Count == 0 ? sum : sum / positions.Count;
        }

        internal static int BitsOf(List<(int x, int y)> cells)
        {
            var bits = 0;
            foreach (var (x, y) in cells)
                bits |= 1 << (x + y * MAX_COLUMNS);
            return bits;
        }

        /// <summary>A cell without its symbol counts as the middle of the screen.</summary>
        private static Vector3 PlaceOf((int x, int y) cell)
        {
            var symbol = instance!.Symbol_GetInstanceAtPosition(cell.x, cell.y);
            return symbol.Exists() ? symbol.Transform.Position : instance.slotMachineCanvas.Transform.Position;
        }
    }
}
