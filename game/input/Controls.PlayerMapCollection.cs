namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>A player's maps. A free slot holds <see cref="undefinedGameActionMap"/>, never nothing.</summary>
    public sealed class PlayerMapCollection
    {
        public InputActionMap[] maps = [];
        public int mapsCount;

        public void Init()
        {
            if (maps.Length != MAX_MAPS_PER_PLAYER)
                maps = new InputActionMap[MAX_MAPS_PER_PLAYER];
            Array.Fill(maps, undefinedGameActionMap);
        }

        public void DeserializationCheck() { }
    }
}
