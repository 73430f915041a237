/*
 * Puts the playable slot machine together. Build takes the bare cabinet, finds its parts by name,
 * fills a SlotMachineScript with them and has helpers add screen, effects, coins, controls and
 * bulbs. The cabinet then hangs under an anchor that also carries the script, and the object
 * holding that anchor is handed back. The names looked up must match those the cabinet gives its
 * parts, or the lookup ends in a null reference.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The slot machine with everything in it that plays.</summary>
public static class SlotMachineBuilder
{
    /// <summary>
    /// One more than the script's highest level, 7: the level is an index into these materials, so
    /// with fewer of them a hot spin would run past the end.
    /// </summary>
    public const int BurningLevels = 8;

    /// <summary>
    /// The machine's own place, before the coin plate and not at its foot: what it plays comes from here, and fades within a
    /// few steps.
    /// </summary>
    private static readonly Vector3 Heart = new(0, 4.4f, -3.2f);

    public static GameObject Build()
    {
        var thing = SlotMachineBody.Build();
        var machine = new SlotMachineScript
        {
            bounceScript = Bounces.OfSlotMachine(thing),
            insertCoinHolder = CoinSlot(thing),
            meshRendererSlotMachine = thing.FindChild("Body")!.Get<MeshRenderer>()!,
            meshRendererLever = thing.FindChild("Lever")!.Get<MeshRenderer>()!,
            goldenLever = ModelParts.MeshOf("Golden Lever", Surfaces.Worn, SlotMachineBody.GoldenLever),
            materialBurningSlotMachine = Burning("Burning", Color.White),
            materialBurningSlotMachine_GoldenKnobAlt = Burning("Burning golden", new(1.25f, 1.1f, 0.7f)),
        };
        SlotScreenBuilder.AddTo(thing, machine);
        SlotEffectsBuilder.AddTo(thing, machine);
        CoinVisualizerBuilder.AddTo(thing.FindChild("Coin Plate")!);
        AddControls(thing, machine);
        AddLights(thing);

        var place = new GameObject("Slot Machine");
        var heart = place.Anchor("Heart", Heart);
        heart.Transform.Hang(thing);
        // Cancels the heart's own offset: (0, 4.4, -3.2) and (0, -4.4, 3.2) add up to zero, so the
        // cabinet's foot stays at the origin of the place.
        thing.Transform.LocalPosition = -Heart;
        heart.Add(machine);
        return place;
    }

    /// <summary>From cold to glowing: the heat comes from inside, and leaves its edges to be seen.</summary>
    private static Material[] Burning(string name, Color tint)
    {
        var levels = new Material[BurningLevels];
        for (var level = 0; level < BurningLevels; level++)
        {
            // Runs from 0 at level 0 to 1 at level 7. The root below lifts the low levels: level 1
            // has heat 0.14 and glows with 0.62 x 0.38 = 0.23, over a third of the full strength,
            // while level 0 doesn't glow at all.
            var heat = level / (BurningLevels - 1f);
            levels[level] = new($"{name} {level}")
            {
                Texture = Textures.Worn,
                Color = tint,
                Emission = Color.Lerp(Palette.Blood[2], Palette.Brass[3], heat) * (0.62f * MathF.Sqrt(heat)),
            };
        }
        return levels;
    }

    /// <summary>A coin sticks out as far as the holder's z says, and slides into the deck.</summary>
    private static Transform CoinSlot(GameObject thing)
    {
        // Half a turn about y points the mouth's z to the front, so a growing z of the holder
        // moves the coin outwards. The coin's middle lies at -0.5 when that z is 0 and at 0.5 when
        // it is 1, both halved by the mouth's scale.
        var mouth = thing.Anchor("Coin Mouth", new(-1.5f, 3.85f, -1.2f), new(-43, 180, 0));
        mouth.Transform.LocalScale = new(0.5f);
        var holder = mouth.Anchor("Coin Slot", Vector3.Zero);
        holder.Part("Coin", Surfaces.Worn, Coin, new(0, 0, -0.5f));
        return holder.Transform;

        static void Coin(MeshBuilder mesh) => mesh
            .At(Vector3.Zero, new(0, 0, 90)).Paint(Palette.Brass[4], Palette.Brass[5])
            .Cylinder(new(0, -0.05f, 0), 0.42f, 0.1f, 12, 0.03f);
    }

    private static void AddControls(GameObject thing, SlotMachineScript machine)
    {
        thing.Selectable(GuideType.slot_Play, GameplayMaster.FCall_SlotMachineTurnOnTry, block: RoomPlan.SlotMachine.Size);

        var lever = thing.FindChild("Lever")!;
        machine.leverMenuElement = lever.Selectable(
            GuideType.slot_Spin, static () => GameplayMaster.FCall_SlotSpinTry(calledByAutoSpin: false), block: new(1.5f, 3.2f, 0.9f));
        machine.leverButtonVisualizer = lever.Add(new ButtonVisualizerScript { targetLocalEuler = new(-72, 0, 0) });

        machine.redButtonElement = RedButtonBuilder.AddTo(thing);

        var key = thing.FindChild("Auto Spin Key")!;
        machine.autoSpinElement = key.Selectable(GuideType.slot_AutoSpin, () =>
        {
            machine.AutoSpinToggle();
            PromptGuideScript.SetGuideType(GuideType.slot_AutoSpin);
        });
        // Between two spins there is hardly time to stop the lever.
        machine.autoSpinElement.worksDuringSpin = true;
        // The key stands on the leaning deck, so the press is turned to go along the key's own y.
        key.Add(new ButtonVisualizerScript { targetLocalPosOffset = key.Transform.Direction(new(0, -0.07f, 0)) });

        machine.myMenuController = thing.Anchor("Menu", Vector3.Zero).Menu(
            new()
            {
                isSlotMenu = true,
                goBackWithButton = false,
                firstElement = machine.leverMenuElement,
                onBack = GameplayMaster.FCall_StopPlaying,
            },
            machine.leverMenuElement, machine.redButtonElement, machine.autoSpinElement);
    }

    private static void AddLights(GameObject thing)
    {
        var chains = new Material[SlotMachineBody.BulbChains];
        // Each chain gets its own copy, because SlotLightsScript colours the chains separately in
        // every frame; with one shared material they would all show the last colour written.
        for (var i = 0; i < chains.Length; i++)
            thing.FindChild($"Bulbs {i}")!.Get<MeshRenderer>()!.Material = chains[i] = Surfaces.Glowing.Copy();
        var glow = thing.FindChild("Knob Glow")!.Get<MeshRenderer>()!;
        // Copied too, so that colouring the knob's glow leaves other halos alone.
        glow.Material = glow.Material!.Copy();
        thing.Add(new SlotLightsScript
        {
            bulbs = chains,
            bulbOn = Palette.Brass[5],
            bulbOff = Palette.Brass[2],
            bulbBurning = Palette.Blood[3],
            knobGlow = glow.Material,
            knobColor = Palette.Blood[3] * 0.8f,
            goldenKnobColor = Palette.Brass[3] * 0.3f,
            lamp = thing.FindChild("Lamp")!.Get<Light>()!,
            glow = thing.FindChild("Glow")!.Transform,
        });
    }
}
