namespace Quarnvale;

/// <summary>What can be seen in the room, to be looked over: each thing that stands there, and the symbols of the reels.</summary>
public static class ModelCatalogue
{
    /// <summary>Fresh, sleeping trees, their fronts towards a viewer who looks along +z.</summary>
    public static GameObject[] Build() => [.. RoomScenery.Pieces.Select(static build => build()), .. SymbolModels.All.Select(static symbol => symbol.Build())];
}
