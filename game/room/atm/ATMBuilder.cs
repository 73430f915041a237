/*
 * Builds the ATM's model and fills in the ATMScript that runs it. Build makes the cabinet, screen
 * and sign, creates the script, and lets AddTexts and AddCounter store in it the labels, coin
 * holder and button it works with; only then is the script added to the object. The counter pays
 * in and the tray pays out, each with its own block to point at. Measures are in the model's
 * space, with the front at -z, and RoomScenery puts the finished object in its place.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>Takes the debt's coins and gives back interest: a squat green bank in one cabinet.</summary>
public static class ATMBuilder
{
    /// <summary>
    /// Just before the recess in Body's profile, which is 0.65 deep there and runs from 3.75 to
    /// 5.6; the glass covers 3.83 to 5.53. Move one and the other has to follow.
    /// </summary>
    private static readonly Vector3 Screen = new(0, 4.68f, -0.73f);
    public static readonly Vector2 ScreenSize = new(2.08f, 1.7f);
    /// <summary>
    /// The same for the upper recess: the sign covers 5.725 to 6.375, between the profile's edges
    /// at 5.68 and 6.43.
    /// </summary>
    private static readonly Vector3 Sign = new(0, 6.05f, -0.93f);
    private static readonly Vector2 SignSize = new(1.95f, 0.65f);
    /// <summary>
    /// Shared by the keys and the coin mouth, which lie on the same slanted desk.
    /// </summary>
    private static readonly Vector3 SlopeAngles = new(-40, 0, 0);

    public static GameObject Build()
    {
        var thing = new GameObject("ATM").Solid(RoomPlan.Atm.Size);
        thing.Part("Body", Surfaces.Worn, Body);
        thing.Part("Lights", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Brass[4]).Box(new(0, 2.72f, -1.06f), new(1.5f, 0.07f, 0.05f))
            .Paint(Palette.Enamel[4]).Box(new(0.85f, 3.38f, -0.98f), new(0.3f, 0.1f, 0.06f)));
        thing.Part("Screen", Surfaces.Screen, static mesh => mesh.Paint(Palette.Brass[0]).Panel(Vector3.Zero, ScreenSize.X, ScreenSize.Y), Screen);
        thing.Part("Sign", Surfaces.Sign(Textures.CoinSign), static mesh => mesh.Panel(Vector3.Zero, SignSize.X, SignSize.Y), Sign);
        thing.Halo(Palette.Brass[3] * 0.25f, new(0, 4.9f, -1.15f), 4, 4.2f);
        thing.Lamp(Palette.Brass[3], 1.2f, 6, new(0, 4.6f, -2.4f));

        // Crown and skull lie before what they cover: the crown 0.03 before the coin sign, the
        // skull 0.06 before the screen and so also before the texts, which hang only 0.02 from it.
        // The sound's offset is a difference of two points in the room, so the ATM's yaw is
        // already in it: 4.7 up and 2.5 out from its foot.
        var atm = new ATMScript
        {
            crownImageObject = thing.Part("Crown", Surfaces.Sign(Textures.CrownSign), static mesh => mesh.Panel(Vector3.Zero, SignSize.X, SignSize.Y), Sign - new Vector3(0, 0, 0.03f)),
            skullImageObject = thing.Part("Skull", Surfaces.Sign(Textures.SkullScreen), static mesh => mesh.Panel(Vector3.Zero, ScreenSize.X, ScreenSize.Y), Screen - new Vector3(0, 0, 0.06f)),
            // Before its screen: from its foot, coins would hardly be heard.
            sound3dOffset = RoomPlan.Atm.Before(1.5f) - RoomPlan.Atm.Position,
        };
        AddTexts(thing.Glass(Screen, ScreenSize), atm);
        AddCounter(thing, atm);
        AddTray(thing);
        // Goes on last, when its labels, button and coin holder are set.
        thing.Add(atm);
        return thing;
    }

    /// <summary>They find their places when they are written.</summary>
    private static void AddTexts(GameObject glass, ATMScript atm)
    {
        atm.textRoundsLeft = Text("Rounds Left", TextAlignment.Center);
        atm.textLabelsReachDepositInterest = Text("Labels", TextAlignment.Left);
        atm.textReachCoins = Text("Debt", TextAlignment.Right);
        atm.textDeposited = Text("Deposit", TextAlignment.Right);
        atm.textInterest = Text("Interest", TextAlignment.Right);

        // Starts as a box over the whole screen, with letters between 0.25 and 1 high to fit into
        // it.
        Label Text(string name, TextAlignment alignment) => glass.Print(name, Vector2.Zero, ScreenSize, 1, alignment);
    }

    /// <summary>Whoever points at the keys, the screen or the sign above pays in: the sign is at eye height.</summary>
    private static void AddCounter(GameObject thing, ATMScript atm)
    {
        // Selectable sets the block on this anchor's height, so it reaches from 2.9 to 6.6, the
        // top of the cabinet. The tray's block ends at 2.83: the two don't overlap, and each point
        // means either paying in or fetching.
        var counter = thing.Anchor("Counter", new(0, 2.9f, -0.5f));
        counter.Selectable(GuideType.atm_insertCoin, GameplayMaster.FCall_DepositTry, block: new(2.5f, 3.7f, 1.2f));

        // Counted from the counter, this comes to a height of 3.63 and a depth of -0.86, the same
        // as the middle of the keys in Body.
        var mouth = counter.Part("Coin Mouth", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[3], Palette.Brass[5]).Box(Vector3.Zero, new(0.2f, 0.1f, 0.5f), 0.03f)
            .Paint(Palette.Iron[0]).Box(new(0, 0.05f, 0), new(0.06f, 0.03f, 0.38f)), new(0.05f, 0.73f, -0.36f));
        mouth.Transform.LocalEulerAngles = SlopeAngles;
        atm.insertCoinHolderTr = CoinSlot(mouth);

        var button = counter.Part("Button", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Iron[5]).Box(Vector3.Zero, new(0.62f, 0.2f, 0.5f), 0.05f), new(0.6f, 0.72f, -0.38f));
        // A part of its own, so that the script can give it another material while the rim keeps
        // its own.
        var cap = button.Part("Cap", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[4], Palette.Brass[5]).Box(new(0, 0.14f, 0), new(0.44f, 0.16f, 0.32f), 0.05f));
        atm.buttonMeshRend = cap.Get<MeshRenderer>();
        atm.buttonDefaultMaterial = Surfaces.Worn;
        atm.buttonDealMaterial_0 = new("Deal on", Material.Unlit) { Color = new(1.4f, 1.3f, 1) };
        atm.buttonDealMaterial_1 = new("Deal off") { Texture = Textures.Worn, Color = Palette.Blood[3] };
        // Hangs 0.3 over the button; its 24 sparks start together, sink and fade out.
        atm.buttonParticles = button.Anchor("Sparks", new(0, 0.3f, 0));
        atm.buttonParticles.Add(new ParticleEffect
        {
            AllAtOnce = 24,
            Lifetime = (0.3f, 0.9f),
            StartSpeed = (0.8f, 2.4f),
            Size = (0.03f, 0.07f),
            Stray = 0.7f,
            Pull = new(0, -3, 0),
            StartColor = Palette.Brass[5],
            EndColor = Palette.Blood[3].WithAlpha(0),
        });
    }

    /// <summary>The coin sticks out as far as the holder's z says, and slides into the mouth.</summary>
    private static Transform CoinSlot(GameObject mouth)
    {
        // Turned by 90 degrees, so that the way's z runs through the mouth and a coin slides by a
        // change of the holder's z alone. At half size the coin is 0.04 thick and passes the slot,
        // which is 0.06 wide.
        var way = mouth.Anchor("Coin Way", Vector3.Zero, new(90, 0, 0));
        way.Transform.LocalScale = new(0.5f);
        var holder = way.Anchor("Coin Slot", Vector3.Zero);
        holder.Part("Coin", Surfaces.Worn, static mesh => mesh
            .At(Vector3.Zero, new(0, 0, 90)).Paint(Palette.Brass[4], Palette.Brass[5]).Cylinder(new(0, -0.04f, 0), 0.3f, 0.08f, 12, 0.02f), new(0, 0, 0.4f));
        return holder.Transform;
    }

    /// <summary>The front is low: whoever stands by the slot machine sees that there is something to fetch.</summary>
    private static void AddTray(GameObject thing)
    {
        var tray = thing.Part("Coin Tray", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[2], Palette.Brass[4])
            .Box(new(0, -0.05f, 0), new(1.9f, 0.1f, 0.6f), 0.03f).Box(new(0, 0.01f, -0.28f), new(1.9f, 0.2f, 0.08f), 0.03f)
            .Box(new(-0.92f, 0.09f, 0), new(0.08f, 0.34f, 0.6f), 0.03f).Box(new(0.92f, 0.09f, 0), new(0.08f, 0.34f, 0.6f), 0.03f), new(0, 2.13f, -1.08f));
        tray.Selectable(GuideType.atm_GetRevenue, GameplayMaster.FCall_InterestsGetTry, block: new(2.1f, 0.7f, 0.8f));
        var pile = tray.Anchor("Pile", new(0, 0, 0.12f));
        // Shrinks the whole pile to fit the tray, so sizes inside it are not those of the room.
        pile.Transform.LocalScale = new(0.72f);
        CoinVisualizerBuilder.AddTo(pile);
    }

    /// <summary>
    /// Everything that never moves or changes goes into one mesh. At stays in force for what is
    /// drawn after it, so each use has to be undone.
    /// </summary>
    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3]).Block(0, 0, 0, 2.6f, 0.4f, 1.9f, 0.07f);
        // Points are distance to the front and height, from the foot at 0.4 up to 6.6. The steps
        // back to 0.65 and 0.85 are the beds of screen and sign.
        mesh.Paint(Palette.Enamel[2], Palette.Enamel[4]).Profile(0, 2.4f, 0.09f,
            new(-0.9f, 0.4f), new(0.8f, 0.4f), new(0.8f, 2), new(0.95f, 2.9f), new(0.95f, 3.4f), new(0.65f, 3.75f),
            new(0.65f, 5.6f), new(0.85f, 5.68f), new(0.85f, 6.43f), new(0.6f, 6.6f), new(-0.9f, 6.6f));
        mesh.Paint(Palette.Iron[4]).Frame(Screen + new Vector3(0, 0, 0.01f), ScreenSize.X, ScreenSize.Y, 0.13f, 0.24f, 0.05f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(Sign + new Vector3(0, 0, 0.01f), SignSize.X, SignSize.Y, 0.08f, 0.16f, 0.03f);
        mesh.At(new(-0.55f, 3.63f, -0.86f), SlopeAngles);
        // Three rows of three: key 5 has column 2 and row 1, so it sits at x 0.24 and z 0, in the
        // middle row on the right.
        for (var key = 0; key < 9; key++)
            mesh.Paint(Palette.Bone[2]).Box(new(key % 3 * 0.24f - 0.24f, 0.04f, key / 3 * 0.16f - 0.16f), new(0.18f, 0.1f, 0.11f), 0.02f);
        // Back to the cabinet's own axes, or all that follows would lie on the slant.
        mesh.At(Vector3.Zero);
        // Where the interest comes from.
        mesh.Paint(Palette.Iron[0]).Box(new(0, 2.4f, -0.86f), new(1.6f, 0.55f, 0.1f));
        // The safe's door below.
        mesh.Paint(Palette.Enamel[1], Palette.Enamel[3]).Box(new(0, 1.15f, -0.82f), new(1.9f, 1.2f, 0.12f), 0.05f);
        mesh.Paint(Palette.Iron[5]).At(new(0.5f, 1.15f, -0.95f), new(90, 0, 0)).Ring(Vector3.Zero, 0.24f, 0.05f, 8, 4).At(Vector3.Zero);
        mesh.Studs(new(-0.85f, 0.65f, -0.89f), new(-0.85f, 1.65f, -0.89f), 4);
        mesh.KeepFront().Hollow().Fade(0, 2.5f, 0.5f);
    }
}
