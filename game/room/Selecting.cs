using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>How builders make a thing selectable.</summary>
/// <example><c>drawer.Selectable(GuideType.menuDrawer_Menu, GameplayMaster.FCall_MenuDrawer_MainMenu_OpenTry);</c></example>
public static class Selecting
{
    /// <summary>From where a run begins everything can be pointed at, so that a mouse alone is enough to play.</summary>
    public const float Reach = 10.5f;

    /// <summary>
    /// The player can point at this thing, reads what it does, and does it. Call it on the object whose meshes get the outline;
    /// what doesn't get a menu of its own belongs to the room's.
    /// </summary>
    /// <param name="block">What can be pointed at, as in <see cref="ModelParts.Solid"/>; otherwise all that its meshes cover.</param>
    public static DiegeticMenuElement Selectable(this GameObject thing, GuideType prompt, Action action, Vector3? block = null)
    {
        if (block is { } size)
            thing.Add(new BoxCollider { Center = new(0, size.Y / 2, 0), Size = size });
        else
            thing.Add<MeshCollider>();
        var element = new DiegeticMenuElement
        {
            myOutline = thing.Add(new Outline { Enabled = false, Color = Palette.Brass[5] }),
            promptGuideType = prompt,
            minimumMouseDistance = Reach,
            soundOnHover = AssetMaster.GetSound("SoundMenuSelectionChange"),
            audioPitchMin = 0.95f,
            audioPitchMax = 1.05f,
            onSelectCallback = action,
        };
        element.onHoverCallback = element.SetPromptGuide;
        return thing.Add(element);
    }

    /// <summary>The menu of a device that takes over while it is in use. Set its flags and listeners on the way.</summary>
    public static DiegeticMenuController Menu(this GameObject thing, DiegeticMenuController menu, params List<DiegeticMenuElement> elements)
    {
        menu.elements = elements;
        foreach (var element in elements)
            element.myController = menu;
        return thing.Add(menu);
    }

    /// <summary>The menu at the bottom of the stack: everything selectable in the room that has no menu yet and awaits none.</summary>
    public static void RootMenu(this GameObject room)
    {
        var elements = room.GetAllInChildren<DiegeticMenuElement>();
        elements.RemoveAll(static element => element.myController is not null || element.IllGiveYouAMenuLater);
        room.Menu(new() { isMainMenu = true }, elements);
    }
}
