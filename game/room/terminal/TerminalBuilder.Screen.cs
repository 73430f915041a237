/*
 * Builds the interface on the glass of the terminal and stores its objects in the fields of
 * TerminalScript. AddScreen scales the layout to the glass, and the Add methods then build one
 * view or section each; the holder of the collection must exist before AddPages and AddChosen hang
 * their layers in it. Places are given from the middle of the parent, with y upwards. Model,
 * Button and Arrow make the pieces that several views share, and the models are real meshes
 * standing just before flat pictures.
 */
namespace Quarnvale;

/// <remarks>
/// The screen, 0.9 units wide: left the pedestals, right the chosen charm. What blinks or moves has a canvas of its own, so that
/// the texts aren't written anew.
/// </remarks>
public static partial class TerminalBuilder
{
    /// <summary>
    /// Must equal the width of the panel that Build draws as the screen, because the scale of the
    /// whole layout follows from it.
    /// </summary>
    private const float WidthOfGlass = 1.6f;
    /// <summary>
    /// Together they give the twelve nodes of a page. More of either needs smaller spacing in
    /// AddPages, as the stands already fill the left half.
    /// </summary>
    private const int Columns = 4, Rows = 3;

    /// <summary>Models on the screen are nearly flat, and stand so far before it.</summary>
    private const float ModelDepth = 0.2f, ModelDistance = 0.02f;

    /// <summary>From so far before the middle of the screen, models look by this part farther from it than what they stand on.</summary>
    private const float EyeDistance = 0.6f, Outwards = ModelDistance / EyeDistance;

    /// <summary>
    /// In layout units and, like the glass, four to three: the scale 1.6 / 0.9 turns the height of
    /// 0.675 into 1.2.
    /// </summary>
    private static readonly Vector2 Whole = new(0.9f, 0.675f);

    private static void AddScreen(GameObject terminal, TerminalScript script)
    {
        var glass = terminal.GlassForLayers(Screen, Whole, WidthOfGlass / Whole.X);

        AddIdle(glass, script);
        AddMail(glass, script);
        AddPrize(glass, script);
        AddOffer(glass, script);
        script.navigationHolder = glass.Hang("Collection", new(0.5f), Vector2.Zero, Whole);
        AddPages(script.navigationHolder, script);
        AddChosen(script.navigationHolder, script);
    }

    private static void AddIdle(GameObject glass, TerminalScript script)
    {
        script.offNothingHolder = glass.Layer("Idle");
        script.offNothingText = script.offNothingHolder.Print("Text", new(0, 0.16f), new(0.72f, 0.26f), 0.24f, TextAlignment.Left);
        script.offerPreviewHolder = glass.Layer("Advert");
        script.offerNotificationText = script.offerPreviewHolder.PrintLines("Text", Vector2.Zero, Whole * 0.85f, 0.12f);
    }

    private static void AddMail(GameObject glass, TerminalScript script)
    {
        script.mailHolder = glass.Layer("Mail");
        // A tenth larger than the screen, so that the glow reaches past its edges.
        script.mailHolder.Glow(Vector2.Zero, Whole * 1.1f, 0.35f);
        var envelope = script.mailHolder.Hang("Envelope", new(0.5f), Vector2.Zero, SizeOf(Textures.FatEnvelope, 0.0072f));
        envelope.Add(new Image { Sprite = new(Textures.FatEnvelope), IgnoresPointer = true });
        // It can hardly hold what is inside.
        envelope.Add(new BounceScript { additionalScale = 0.035f, bouncesPerSecond = 1.5f });
    }

    /// <summary>A new charm before a burst, the rest dark.</summary>
    private static void AddPrize(GameObject glass, TerminalScript script)
    {
        var prize = script.notificationsHolder = glass.Layer("Prize");
        prize.Glow(new(0, 0.03f), new(0.7f, 0.55f), 0.5f);
        // Just the burst hangs from this point and bounces with it; the model and the texts hang
        // from the layer and keep their size. As the burst is a child, the script can change its
        // transform without disturbing the scale of the bounce.
        var pop = prize.Hang("Pop", new(0.5f), new(0, 0.03f), Vector2.Zero);
        pop.Add(new BounceScript { additionalScale = 0.4f, additionalScaleDecay = 0.8f });
        var burst = pop.Hang("Burst", new(0.5f), Vector2.Zero, new(0.42f, 0.42f));
        burst.Add(new Image { Sprite = new(Textures.Burst), IgnoresPointer = true });
        script.notificationStarCutoutRectTr = burst.Transform;
        script.notificationMeshHolder = Model(prize, new(0, -0.07f));
        script.notificationTitle = prize.Print("Title", new(0, 0.275f), new(0.8f, 0.07f), 0.06f);
        script.notificationTitle.Color = TerminalScript.C_YELLOW;
        script.notificationBody = prize.PrintLines("Body", new(0, -0.235f), new(0.8f, 0.12f), 0.036f);
    }

    /// <summary>
    /// The model, the title and the lower text take the same places as in AddPrize, so a change to
    /// one layout has to be repeated here if both are to match.
    /// </summary>
    private static void AddOffer(GameObject glass, TerminalScript script)
    {
        var offer = script.offerNotificationHolder = glass.Layer("Offer");
        offer.Glow(new(0, 0.03f), new(0.5f, 0.4f), 0.8f);
        script.offerNotification_MeshHolder = Model(offer, new(0, -0.07f));
        script.offerNotification_TitleText = offer.Print("Title", new(0, 0.275f), new(0.8f, 0.07f), 0.06f);
        script.offerNotification_PriceText = offer.Print("Price", new(0, -0.235f), new(0.8f, 0.12f), 0.05f);
    }

    private static void AddPages(GameObject collection, TerminalScript script)
    {
        var page = collection.Layer("Pages");
        script.collectionTitleText = page.Print("Collection Title Text", new(-0.225f, 0.297f), new(0.42f, 0.036f), 0.03f, TextAlignment.Right);
        script.pageText = page.Print("Page", new(-0.215f, -0.285f), new(0.13f, 0.045f), 0.036f);
        script.navigationButton_PageDown = Arrow(page, "Page Down", -1);
        script.navigationButton_PageUp = Arrow(page, "Page Up", 1);
        page.Hang("Line", new(0.5f), new(0.015f, 0), new(0.003f, 0.63f)).Add(new Image { Color = TerminalScript.C_ORANGE_FADED, IgnoresPointer = true });

        var stands = collection.Layer("Stands");
        // Filled row by row from the top left. Stand 6 is column 2 of row 1, so x is -0.377 + 2 *
        // 0.108 = -0.161 and y is 0.19 - 0.168 = 0.022. The last column ends at about 0, just left
        // of the dividing line at 0.015.
        script.navigationButtons_PowerupNodes = new TerminalNodeScript[Rows * Columns];
        for (var i = 0; i < script.navigationButtons_PowerupNodes.Length; i++)
            script.navigationButtons_PowerupNodes[i] = Stand(stands, i, new(-0.377f + i % Columns * 0.108f, 0.19f - i / Columns * 0.168f));
    }

    /// <summary>
    /// Nests the model in a holder and the holder in a fixed place, so that the node can move the
    /// two inner ones separately while the flattening stays put. One image serves as both
    /// ImageRenderer and nodeImage, so a change through either field shows on the same picture.
    /// </summary>
    private static TerminalNodeScript Stand(GameObject stands, int index, Vector2 place)
    {
        var stand = stands.Hang($"Stand ({index})", new(0.5f), place, new(0.105f, 0.15f));
        var image = stand.Add(new Image { Sprite = new(Textures.CharmStand), IgnoresPointer = true });
        // Starts disabled and without a sprite; the node is given the four that it can show.
        var icon = stand.Hang("Mark", new(0.5f), new(0.037f, 0.055f), new(0.024f, 0.027f));
        var model = new GameObject("Model");
        var foot = new Vector2(0, -0.043f);
        // Outwards is 0.02 / 0.6, a thirtieth. The foot of stand 0 is at (-0.377, 0.147) from the
        // middle of the screen, so its model is shifted by about (0.0126, -0.0049), towards the
        // middle. Without this, models near the edges would seem to slip off their stands.
        var holder = Model(stand, foot - Outwards * (place + foot));
        holder.Hang(model);
        return stand.Add(new TerminalNodeScript
        {
            ImageRenderer = image,
            hoveredColor = Palette.Brass[5],
            nodeImage = image,
            nodeSprite_Off = new(Textures.CharmStand),
            nodeSprite_On = new(Textures.CharmStandLit),
            // These two move. The place that holds them stays: it is before the picture of the stand, whose glow would cover the model.
            MeshShifter = holder,
            MeshHolder = model.Transform,
            model = model.Add(new MeshRenderer()),
            extraIconImage = icon.Add(new Image { Enabled = false, IgnoresPointer = true }),
            extraSprite_Locked = new(Textures.Padlock),
            extraSprite_JustUnlocked = new(Textures.NewStar),
            extraSprite_Offer = AssetMaster.GetSprite("CoinSymbolOrange64"),
            extraSprite_OutOfStock = AssetMaster.GetSprite("RedLock"),
        });
    }

    private static void AddChosen(GameObject collection, TerminalScript script)
    {
        var page = collection.Layer("Chosen Charm");
        // Charms that nobody may know yet are black.
        page.Glow(new(0.112f, 0.215f), new(0.28f, 0.28f), 0.7f);
        script.navigationGlobBehindInspectorPowerup = page.Hang("Glow", new(0.5f), new(0.112f, 0.215f), new(0.24f, 0.24f)).Add(
            new Image { Sprite = new(Textures.Halo), IgnoresPointer = true });
        // A model is placed by its foot, so this is 0.08 below the middle of the glow behind it.
        script.navigationInspectorMeshHolder = Model(page, new(0.112f, 0.135f));
        script.inspector_TitleText = page.PrintLines("Title Text", new(0.328f, 0.25f), new(0.215f, 0.095f), 0.042f);
        script.inspector_TitleText.Color = Palette.Iron[7];
        script.inspector_StateText = page.Print("State Text", new(0.328f, 0.178f), new(0.215f, 0.034f), 0.03f);
        script.inspector_StateTextBounceScr = Bounces.OfInterface(script.inspector_StateText.GameObject);
        script.inspector_DescriptionText = page.PrintLines("Description Text", new(0.236f, -0.015f), new(0.404f, 0.235f), 0.03f);
        script.inspector_DescriptionText.Color = Palette.Iron[7];
        script.inspector_UnlockInfosText = page.PrintLines("Unlock Infos Text", new(0.236f, -0.19f), new(0.404f, 0.09f), 0.026f);

        // They hang from a point, so that their left edge stays when they grow.
        var foot = page.Hang("Foot", new(0.5f), new(0.09f, -0.285f), Vector2.Zero);
        // The foot has no size, so the place is simply measured from its point. With the pivot at
        // the right edge, the button covers -0.068 to 0.2 from there.
        script.navigationButton_Buy = Button(foot.Hang("Buy Button", new(1, 0.5f), new(0.2f, 0), new(0.268f, 0.05f)));
        script.buyText = foot.Print("Buy Text", Vector2.Zero, new(0.25f, 0.036f), 0.03f, TextAlignment.Left);
        var rect = script.buyText.GameObject.Rect;
        // The same pivot as the button has: the label covers -0.056 to 0.194 from the foot, which
        // keeps it inside the button. If the width of one changes, the other must follow.
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(1, 0.5f);
        rect.AnchoredPosition = new(0.194f, 0);
        script.navigationButton_Logout = Button(page.Hang("Log Out Button", new(0.5f), new(0.392f, -0.285f), new(0.085f, 0.05f)));
        script.navigationButton_Logout.GameObject.Hang("Sign", new(0.5f), Vector2.Zero, SizeOf(Textures.LogOut, 0.0022f)).Add(
            new Image { Sprite = new(Textures.LogOut), Color = TerminalScript.C_ORANGE, IgnoresPointer = true });

        var notes = collection.Layer("Notes");
        script.inspector_BuyAnnoyingText = Note("Offer Text", TerminalScript.C_YELLOW);
        script.inspector_BannedText = Note("Banned Text", Palette.Blood[3]);

        // Both notes get the same place, so if both held text at once they would lie over each
        // other.
        Label Note(string name, Color color)
        {
            var note = notes.Print(name, new(0.328f, 0.138f), new(0.215f, 0.03f), 0.026f);
            note.Color = color;
            return note;
        }
    }

    /// <summary>A place for a model that turns about its upright axis. Its parent moves and flattens it.</summary>
    private static Transform Model(GameObject page, Vector2 foot)
    {
        // The outer object does the flattening, so the holder turns the model in full depth and
        // the result is then pressed against the screen. Were the scale on the holder itself, the
        // thin side would turn along with the model.
        var place = page.Hang("Place", new(0.5f), foot, Vector2.Zero);
        place.Transform.LocalPosition = new(0, 0, -ModelDistance);
        place.Transform.LocalScale = new(1, 1, ModelDepth);
        var holder = new GameObject("Holder");
        place.Transform.Hang(holder);
        return holder.Transform;
    }

    /// <summary>
    /// The side must be -1 or 1, as it both places the button and mirrors its picture: -0.215 -
    /// 0.13 = -0.345 is left of the page number, and -0.085 is right of it.
    /// </summary>
    private static TerminalButton Arrow(GameObject page, string name, int side)
    {
        var button = Button(page.Hang(name, new(0.5f), new(-0.215f + side * 0.13f, -0.285f), new(0.085f, 0.05f)));
        var arrow = button.GameObject.Hang("Arrow", new(0.5f), Vector2.Zero, new(0.015f, 0.03f));
        arrow.Add(new Image { Sprite = new(Textures.GraftArrow), Color = TerminalScript.C_ORANGE, IgnoresPointer = true });
        // The picture points to the right.
        arrow.Transform.LocalScale = new(side, 1, 1);
        return button;
    }

    /// <summary>
    /// Turns an object that already has its place and size into a button, with the new image as its
    /// renderer. The border of 3 pixels at 0.002 takes 0.006 units.
    /// </summary>
    private static TerminalButton Button(GameObject thing) => thing.Add(new TerminalButton
    {
        ImageRenderer = thing.Add(new Image { Sprite = new(Textures.GraftButton), Border = 3, BorderPixelSize = 0.002f, IgnoresPointer = true }),
    });

    /// <summary>
    /// A pixel becomes the same number of layout units in both directions, so a picture keeps its
    /// proportions; a picture with more pixels grows on the screen.
    /// </summary>
    private static Vector2 SizeOf(Picture picture, float pixel) => new Vector2(picture.Width, picture.Height) * pixel;
}
