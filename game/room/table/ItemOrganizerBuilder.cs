namespace Quarnvale;

/// <summary>Tells the charms where they can lie: on the table, on the doll, in the drawers and in the store.</summary>
public static class ItemOrganizerBuilder
{
    /// <summary>After everything stands in the room.</summary>
    public static void AddTo(GameObject room)
    {
        var table = room.FindChild("Charm Table")!;
        room.FindChild("Charms")!.Add(new ItemOrganizerScript
        {
            organizerTransforms = Places(ItemOrganizerScript.MAX_CHARMS_EQUIPPED, i => room.FindChild($"Charm {i}")),
            dollTransforms = Places(ItemOrganizerScript.MAX_SKELETONS_EQUIPPED, i => room.FindChild($"Bone {i}")),
            drawerTransforms = Places(ItemOrganizerScript.MAX_DRAWERS, i => room.FindChild($"Drawer {i}")?.FindChild("Charm")),
            storeTransforms = Places(ItemOrganizerScript.MAX_STORE_SLOTS, i => room.FindChild($"Capsule {i}")?.FindChild("Charm")),
            alarmText = table.FindChild("Counter")!.Letters(0.39f, Palette.Brass[0]),
            titleText = table.FindChild("Title")!.Letters(0.25f, Palette.Brass[0]),
        });
    }

    private static Transform[] Places(int count, Func<int, GameObject?> find)
    {
        var places = new Transform[count];
        for (var i = 0; i < count; i++)
            places[i] = find(i)!.Transform;
        return places;
    }
}
