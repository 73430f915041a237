namespace Quarnvale;

/// <summary>Every model by its name. A recipe gives a fresh, sleeping tree, its front towards a viewer who looks along +z.</summary>
public static class ModelCatalogue
{
    public static IReadOnlyList<Recipe<GameObject>> All { get; } =
    [
        .. RoomModels.All,
        .. SymbolModels.All,
    ];
}
