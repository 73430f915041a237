namespace Quarnvale;

public sealed partial class SlotMachineScript
{
    /// <summary>One scored occurrence of a pattern. Pooled: whoever keeps one sees it change at the next search.</summary>
    public sealed class PatternInfos
    {
        public bool enabled;
        public PatternScript.Kind patternKind = PatternScript.Kind.undefined;
        public SymbolScript.Kind symbolKind = SymbolScript.Kind.undefined;
        public BigInteger coins;

        /// <summary>The pattern's cells, column and line, in the order of its mask.</summary>
        public readonly List<(int x, int y)> positions = new(16);

        public int repeatingNChached = 1;

        public void Setup(PatternScript.Kind patternKind, BigInteger coins, List<(int x, int y)> positionsToCopy) { }

        public bool IsEqualToOtherPattern(PatternInfos otherPattern) => false;

        public ulong GetOrderWeight() => 0;

        public Vector3 GetScoringPosition_World() => Vector3.Zero;

        public Vector3 GetMedianPlatePosition() => Vector3.Zero;
    }
}
