/*
 * Lays out one page of models, sprites or textures in a grid of 10 by 5 and writes the name under
 * each. Show picks the list, Page cuts it, and PlaceModels or PlacePictures puts the things into
 * the World and returns their names in the same order. That order is the link between the two: the
 * index of a name is also its cell, counted from the upper left. Models are placed in units of the
 * camera, pictures and names in pixels of the window, so a change to the grid must suit all three.
 */
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>Every model, texture or sprite of the game with its name, many on a picture, to be judged at a glance.</summary>
internal static class CatalogueSheet
{
    private const int Columns = 10;
    private const int Rows = 5;
    private const int OnPage = Columns * Rows;

    /// <summary>Of a cell's smaller side, what the thing itself may fill.</summary>
    private const float Filled = 0.8f;

    public static void Show(GameWindow window, Options options)
    {
        // Signs ask for their pictures by name.
        World.Add(AssetRegistries.Shared());
        // A sheet of any other name shows the textures.
        var names = options.Sheet switch
        {
            "models" => PlaceModels(Page(ModelCatalogue.Build(), options.Page)),
            "sprites" => PlacePictures(Page(SpriteCatalogue.All, options.Page)),
            _ => PlacePictures(Page(AllTextures(), options.Page)),
        };
        // Page answers with nothing beyond the last page, and also when the list itself is empty.
        if (names.Length == 0)
        {
            Log.Warning($"There is no page {options.Page}.");
            return;
        }
        SheetWindow.Run(window, options, () =>
        {
            for (var i = 0; i < names.Length; i++)
                DrawName(names[i], i, window);
        });
    }

    private static T[] Page<T>(IReadOnlyList<T> all, int page)
    {
        // Rounds up: 120 things make (120 + 49) / 50 = 3 pages, and the third skips 100 and takes
        // 20. A page below 1 shows the first.
        Log.Message($"Page {page} of {(all.Count + OnPage - 1) / OnPage}");
        return [.. all.Skip((Math.Max(1, page) - 1) * OnPage).Take(OnPage)];
    }

    /// <summary>The camera shows one unit for each cell; every model is scaled to fit its own, a little from above and the side.</summary>
    private static string[] PlaceModels(GameObject[] models)
    {
        Light.Ambient = new(0.42f, 0.42f, 0.45f);
        // Both lamps stand on the eye's side of the models, which lie around z = 0.
        AddLamp(new(-6, 9, -12), Color.Hex("ffe39a"));
        AddLamp(new(9, 1, -9), Color.Hex("7fd0cf") * 0.5f);

        var eye = new GameObject("Eye");
        eye.Transform.LocalPosition = new(0, 0, -20);
        // Half the height of the view: 2.5 units up and down from the middle make five rows of one
        // unit.
        eye.Add(new Camera { IsOrthographic = true, OrthographicSize = Rows / 2f, Background = Color.Hex("24292d") });
        World.Add(eye);
        for (var i = 0; i < models.Length; i++)
            World.Add(InCell(models[i], i));
        return Array.ConvertAll(models, static model => model.Name);
    }

    private static GameObject InCell(GameObject model, int place)
    {
        // What moves things would miss the game.
        foreach (var part in model.GetAllInChildren<Component>())
            if (part is not (Renderer or Light))
                part.Destroy();
        // The cell is neither turned nor scaled until the bounds are taken, so they are measured
        // in its own space. Setting its scale or rotation earlier would spoil the centring below.
        var cell = new GameObject("Cell");
        cell.Transform.Hang(model);
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var renderer in model.GetAllInChildren<MeshRenderer>(includeInactive: false))
            (min, max) = (Vector3.Min(min, renderer.WorldBounds.Min), Vector3.Max(max, renderer.WorldBounds.Max));
        // The diagonal, because no turn makes the box longer than that. The floor keeps a model
        // without extent from dividing by zero. With no active mesh renderer the size overflows to
        // infinity, the scale becomes 0 and the cell stays empty.
        var size = Math.Max(0.001f, (max - min).Length());
        // The right factor acts first: about 29 degrees around the upright axis, then a tilt of
        // 20.
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.35f) * Quaternion.CreateFromAxisAngle(Vector3.UnitY, 0.5f);
        // A diagonal of 2 gives 0.8 * 1.15 / 2 = 0.46, so it ends up 0.92 units long.
        var scale = Filled * 1.15f / size;
        cell.Transform.LocalScale = new(scale);
        cell.Transform.LocalRotation = turn;
        // Columns are as wide as a picture of 16 : 9 makes them.
        var center = new Vector3((place % Columns + 0.5f - Columns / 2f) * Rows * 16 / 9f / Columns, Rows / 2f - 0.45f - place / Columns, 0);
        // A model's origin needn't be its middle, so the middle, scaled and turned like the cell,
        // is taken off. The first cell's center is (-4, 2.05), a little above the middle of its
        // row to leave room for the name.
        cell.Transform.LocalPosition = center - Vector3.Transform((min + max) / 2 * scale, turn);
        return cell;
    }

    private static void AddLamp(Vector3 place, Color color)
    {
        var lamp = new GameObject("Lamp");
        lamp.Transform.LocalPosition = place;
        lamp.Add(new Light { Color = color, Range = 60, Intensity = 0.9f });
        World.Add(lamp);
    }

    /// <summary>
    /// Wrapped as recipes for sprites, textures can go through PlacePictures too. The building sits
    /// inside the function, so that listing them all needn't build those on other pages.
    /// </summary>
    private static Recipe<Sprite>[] AllTextures() =>
        [.. TextureCatalogue.All.Select(texture => new Recipe<Sprite>(texture.Name, () => new(texture.Name, texture.Build())))];

    private static string[] PlacePictures(Recipe<Sprite>[] recipes)
    {
        var sheet = new GameObject("Sheet");
        sheet.Add(new PictureGrid(Array.ConvertAll(recipes, recipe => recipe.Build())));
        World.Add(sheet);
        return Array.ConvertAll(recipes, static recipe => recipe.Name);
    }

    private static void DrawName(string name, int place, GameWindow window)
    {
        var (width, height) = (window.WindowWidth / Columns, window.WindowHeight / Rows);
        // Centred in the column; a name wider than its cell sticks out equally on both sides. Here
        // y counts downwards: in a window of 1600 by 900, place 12 is column 2 of row 1, and its
        // text begins 14 pixels above that row's lower edge, at 346.
        var left = place % Columns * width + (width - Raylib.MeasureText(name, 10)) / 2;
        Raylib.DrawText(name, left, (place / Columns + 1) * height - 14, 10, Raylib_cs.Color.RayWhite);
    }

    /// <summary>Pictures in the cells of the window, at whole multiples of their size where they fit.</summary>
    private sealed class PictureGrid(Sprite[] pictures) : Component, IQuadSource
    {
        private readonly QuadBatch quads = new();

        public int Layer => 0;

        public void AddQuads(QuadList list, Camera? camera)
        {
            var cell = new Vector2(Application.Host.WindowWidth / Columns, Application.Host.WindowHeight / Rows);
            // The batch is kept from call to call, so without this the quads of earlier calls
            // would pile up.
            quads.Clear();
            for (var i = 0; i < pictures.Length; i++)
            {
                var size = new Vector2(pictures[i].Width, pictures[i].Height);
                // Leaves 8 pixels free across and 22 down, where the name goes. In a cell of 160
                // by 180, a picture of 32 by 32 would fit 4.75 times and is drawn 4 times as
                // large, which keeps its pixels even; one 200 wide and 100 high shrinks to 0.76.
                var fit = Math.Min((cell.X - 8) / size.X, (cell.Y - 22) / size.Y);
                size *= fit >= 1 ? MathF.Floor(fit) : fit;
                // Here y counts upwards, unlike in DrawName, so the first row gets the highest
                // place. The 7 pixels lift the picture off the name.
                var corner = new Vector2(i % Columns + 0.5f, Rows - i / Columns - 0.5f) * cell - size / 2 + new Vector2(0, 7);
                // Whole pixels, or the edges would fall between two.
                var (x, y) = (MathF.Floor(corner.X), MathF.Floor(corner.Y));
                quads.Use(pictures[i].Picture);
                // A sprite may be a part of a larger picture, so its corners are given as
                // fractions of the whole: 16 pixels from x = 32 in a picture 64 wide run from 0.5
                // to 0.75.
                var whole = new Vector2(pictures[i].Picture.Width, pictures[i].Picture.Height);
                var (partX, partY) = (pictures[i].X, pictures[i].Y);
                quads.Add(
                    new(x, y, 0), new(x, y + size.Y, 0), new(x + size.X, y + size.Y, 0), new(x + size.X, y, 0),
                    new Vector2(partX, partY) / whole, new Vector2(partX + pictures[i].Width, partY + pictures[i].Height) / whole, uint.MaxValue);
            }
            list.Add(quads, Matrix4x4.Identity);
        }

        protected override void OnEnable() => Drawing.Add(this);

        protected override void OnDisable() => Drawing.Remove(this);
    }
}
