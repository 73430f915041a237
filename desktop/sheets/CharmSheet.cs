/*
 * Lays charm models out as a grid of icons and keeps the picture in the window. Show picks the
 * charms and the cell size, puts a camera and one object per view into the world, then hands over
 * to SheetWindow.Run, which calls back after each painted frame to write the names. Models and
 * names work out their places separately from the same cell sizes, so a change to one needs the
 * same change in the other.
 */
using Raylib_cs;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Desktop;

/// <summary>Charms as the icons that players see, up to 200 on a picture; those that are named show all their sides.</summary>
internal static class CharmSheet
{
    private const int IconSize = 64;

    /// <summary>An icon's own cell, and one with a name below.</summary>
    private const int CellSize = 70;
    private const int NamedCellWidth = 128;
    private const int NamedCellHeight = 79;

    /// <summary>Large ones, seen from the front, both sides and behind.</summary>
    private const int CloseUpSize = 120;

    private static readonly float[] Sides = [25, 0, -50, 100, 180];

    public static void Show(GameWindow window, Options options)
    {
        // Charms that were asked for are taken as given; only the full list is filtered by IsMade.
        var charms = options.Charms.Count > 0 ? [.. options.Charms] : Enum.GetValues<Identifier>().Where(PowerupScript.IsMade).ToArray();
        var isCloseUp = options.Charms.Count > 0;
        // Without names the cells widen to share out the window: at 1000 pixels 15 columns fit,
        // each 1000 / 15 = 66 wide.
        var (width, height) = isCloseUp ? (CloseUpSize + 8, CloseUpSize + 16)
            : options.HasNames ? (NamedCellWidth, NamedCellHeight)
            : (window.WindowWidth / (window.WindowWidth / IconSize), CellSize);
        var (columns, rows) = (window.WindowWidth / width, window.WindowHeight / height);
        // A close-up charm takes five neighbouring columns: 1280 / 128 = 10 columns hold two
        // charms.
        var charmsAcross = isCloseUp ? Math.Max(1, columns / Sides.Length) : columns;
        // Pages count from 1, and lower numbers show the first; a page past the end is empty.
        var page = charms.Skip((Math.Max(1, options.Page) - 1) * charmsAcross * rows).Take(charmsAcross * rows).ToArray();

        var eye = new GameObject("Eye");
        eye.Transform.LocalPosition = new(0, 0, -500);
        // One unit is one pixel.
        eye.Add(new Camera { IsOrthographic = true, OrthographicSize = window.WindowHeight / 2f, Far = 1000, Background = Palette.Iron[2] });
        World.Add(eye);
        // One material shared by all icons; null leaves each charm its own.
        var modified = options.Modifier is null ? null : ModifierMaterial(options.Modifier);
        for (var i = 0; i < page.Length; i++)
            for (var side = 0; side < (isCloseUp ? Sides.Length : 1); side++)
            {
                var column = i % charmsAcross * (isCloseUp ? Sides.Length : 1) + side;
                // The world's origin is the window's middle and y points up, so rows are
                // subtracted. The first plain icon at 1280 x 720 lies at (-608, 325).
                var middle = new Vector3(
                    (column + 0.5f) * width - window.WindowWidth / 2f, window.WindowHeight / 2f - i / charmsAcross * height - IconOf(isCloseUp) / 2f - 3, 0);
                World.Add(Icon(page[i], middle, IconOf(isCloseUp) * 0.86f, Sides[side], modified));
            }

        SheetWindow.Run(window, options, () =>
        {
            for (var i = 0; i < page.Length && (options.HasNames || isCloseUp); i++)
            {
                var across = isCloseUp ? Sides.Length * width : width;
                var left = i % charmsAcross * across + (across - Raylib.MeasureText(page[i].ToString(), 10)) / 2;
                Raylib.DrawText(page[i].ToString(), left, i / charmsAcross * height + IconOf(isCloseUp) + 3, 10, Raylib_cs.Color.RayWhite);
            }
        });
    }

    private static int IconOf(bool isCloseUp) => isCloseUp ? CloseUpSize : IconSize;

    /// <summary>Its longest side fills the size; it is turned round its own middle and seen a little from above.</summary>
    private static GameObject Icon(Identifier charm, Vector3 middle, float size, float turned, Material? material)
    {
        var mesh = CharmModels.MeshOf(charm);
        var icon = new GameObject(charm.ToString());
        icon.Add(new MeshRenderer { Mesh = mesh, Material = material ?? CharmModels.NewMaterial(charm) });
        var extent = mesh.BoundsMax - mesh.BoundsMin;
        var scale = size / Math.Max(extent.X, Math.Max(extent.Y, extent.Z));
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, turned * MathF.PI / 180);
        // The right-hand turn applies first, so the tilt stays towards the viewer whichever side
        // is shown.
        turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.2f) * turn;
        icon.Transform.LocalScale = new(scale);
        icon.Transform.LocalRotation = turn;
        // Meshes needn't be centred on their origin: taking away the scaled and turned centre
        // brings the mesh's own middle to the asked place.
        icon.Transform.LocalPosition = middle - Vector3.Transform((mesh.BoundsMin + mesh.BoundsMax) / 2 * scale, turn);
        return icon;
    }

    private static Material? ModifierMaterial(string name)
    {
        foreach (var recipe in GenericCatalogue.All)
            if (recipe.Name.Equals($"MatPowerupMod {name}", StringComparison.OrdinalIgnoreCase))
                return recipe.Build() as Material;
        Log.Warning($"No modifier is called {name}.");
        return new Material(name, Material.Unlit) { Color = Palette.Brass[4] };
    }
}
