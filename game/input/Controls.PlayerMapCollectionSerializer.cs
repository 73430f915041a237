namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>The root of the saved control maps.</summary>
    public sealed class PlayerMapCollectionSerializer
    {
        public PlayerMapCollection[] mapsToSerialize = [];
    }
}
