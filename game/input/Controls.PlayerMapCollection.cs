namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>A player's maps, from the first slot on. A free slot holds <see cref="undefinedGameActionMap"/>, never nothing.</summary>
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

        /// <summary>Brings a stored collection in order: another version or another hand may have written it.</summary>
        public void DeserializationCheck()
        {
            if (maps?.Length != MAX_MAPS_PER_PLAYER)
            {
                Array.Resize(ref maps, MAX_MAPS_PER_PLAYER);
                Log.Warning("PlayerMapCollection array was resized! Seems like we changed the MAX MAPS PER PLAYER");
            }
            mapsCount = 0;
            for (var i = 0; i < maps.Length; i++)
            {
                if (maps[i] is not { myGameAction: >= 0 and < InputAction._COUNT } map)
                {
                    maps[i] = undefinedGameActionMap;
                    continue;
                }
                map.Repair();
                map.ResetState(forcePreviousValueToZero: true);
                mapsCount = i + 1;
            }
            AddMissingActions();
        }

        internal void Add(InputActionMap map)
        {
            if (mapsCount < MAX_MAPS_PER_PLAYER)
                maps[mapsCount++] = map;
            else
                Log.Error($"Can't add more maps to this player map collection. Action: {map.myGameAction} - Player: {map.myPlayerIndex}");
        }

        /// <summary>An action without a map could never be done again.</summary>
        private void AddMissingActions()
        {
            foreach (var standard in mapsPerPlayerCollection_Default[0]!.maps)
                if (MapFindInArray(maps, standard.myGameAction) is null)
                    standard.Copy(this).MapChangeableSet(standard.myGameAction > InputAction.menuSocialButton);
        }
    }
}
