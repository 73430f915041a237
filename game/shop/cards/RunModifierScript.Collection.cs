namespace Quarnvale;

public static partial class RunModifierScript
{
    /// <summary>Sorts the collection: lowest first.</summary>
    public static int OrderWeightGet(Identifier identifier) => 0;

    /// <summary><see cref="Identifier.undefined"/> when no card can be drawn.</summary>
    public static Identifier CardGetFromPack() => Identifier.undefined;
}
