/*
 * Assembles the reward box from meshes, lights, text and effects, and hands the parts to its
 * scripts. Build makes the body first, then a RewardBoxScript with the door, the price text and
 * the confetti; AddPrizes fills in its keys, and Alarm builds the lamp on top with its own script
 * and animator. Prizes, holy glow and confetti are switched off here and wait for RewardBoxScript
 * to show them. The front looks to -z, and hinge, door and cheeks share DoorWidth, so they have to
 * fit together when it changes.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>A strongbox with the key of this run behind bars, and an alarm on top.</summary>
public static class RewardBoxBuilder
{
    private const float DoorWidth = 1;

    /// <summary>On each side of the door; it opens flat against the left one.</summary>
    private const float Cheek = 0.5f;

    /// <summary>
    /// The point where the prizes hang; hinge and halo are measured from it too.
    /// </summary>
    private static readonly Vector3 Niche = new(0, 4.3f, 0);
    /// <summary>
    /// The price is printed 0.04 before this, at z = -0.79, in an area of 1.2 by 0.42.
    /// </summary>
    private static readonly Vector3 Screen = new(0, 2.75f, -0.75f);
    private static readonly Vector2 ScreenSize = new(1.3f, 0.5f);
    private static readonly Color[] Festive = [Palette.Brass[5], Palette.Blood[3], Palette.Enamel[4], Palette.Water[3], Palette.Holy[3]];

    public static GameObject Build()
    {
        var thing = new GameObject("Reward Box").Solid(RoomPlan.RewardBox.Size);
        thing.Part("Body", Surfaces.Worn, Body);
        thing.Part("Tubes", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[5]).Box(new(0, 5.22f, -0.3f), new(0.9f, 0.07f, 0.14f)));
        thing.Part("Screen", Surfaces.Screen, static mesh => mesh.Paint(Palette.Brass[0]).Panel(Vector3.Zero, ScreenSize.X, ScreenSize.Y), Screen);
        thing.Halo(Palette.Brass[4] * 0.35f, Niche with { Z = -0.95f }, 2.6f, 3.2f);
        thing.Lamp(Palette.Brass[5], 0.7f, 5, new(0, 4.6f, -1.6f));

        // So far before the box that its outline doesn't cover the price.
        var text = thing.Glass(Screen - new Vector3(0, 0, 0.04f), ScreenSize).Print("Price", Vector2.Zero, ScreenSize - new Vector2(0.1f, 0.08f), 0.36f);
        text.GameObject.Add<CrtTextEffect>();
        var box = new RewardBoxScript
        {
            doorTr = AddDoor(thing),
            monitorText = text,
            effectScript = AddConfetti(thing),
            prizeFlashMaterial = new("Waiting prize", Material.Unlit) { Color = new(1.7f, 1.6f, 1.3f) },
        };
        // Fills the key fields and the prizes of the box, which therefore has to exist already.
        AddPrizes(thing.Anchor("Prizes", Niche), box);
        thing.Transform.Hang(Alarm());
        thing.Selectable(GuideType.rewardBox, GameplayMaster.FCall_RewardBoxPickTry, block: RoomPlan.RewardBox.Size);
        // Comes last: Awake looks for a DiegeticMenuElement among the children, and Update uses
        // the key's text and renderer without a null test.
        thing.Add(box);
        return thing;
    }

    /// <summary>Hinged on the left and upside down: so an angle that falls to -180 degrees swings it out, not in.</summary>
    private static Transform AddDoor(GameObject thing)
    {
        // The hinge stands at x = -0.5, the left edge of the opening, because the door's mesh runs
        // from x = 0 to 1. The half turn about x makes its y and z point the other way.
        var hinge = thing.Anchor("Hinge", Niche + new Vector3(-DoorWidth / 2, 0, -0.84f), new(180, 0, 0));
        return hinge.Part("Door", Surfaces.Worn, Door).Transform;
    }

    private static void AddPrizes(GameObject place, RewardBoxScript box)
    {
        var drawerKey = place.Anchor("Drawer Key", Vector3.Zero);
        drawerKey.Part("Model", Surfaces.Worn, KeyModels.DrawerKey);

        // RewardBoxScript compares these three to see whether the look has changed and whether the
        // glow belongs to it, so they must stay separate objects.
        box.doorKeyMaterial_Default = new("Door key") { Texture = Textures.Worn };
        box.doorKeyMaterial_Evil = new("Evil door key") { Texture = Textures.Worn, Color = new(0.6f, 0.16f, 0.14f), Emission = Palette.Blood[2] * 0.18f };
        box.doorKeyMaterial_Good = new("Holy door key") { Texture = Textures.Worn, Color = new(1.2f, 1.1f, 0.85f), Emission = Palette.Brass[4] * 0.15f };
        var doorKey = place.Anchor("Door Key", new(0, 0.12f, 0));
        box.doorKeyMeshRenderer = doorKey.Part("Model", box.doorKeyMaterial_Default, KeyModels.DoorKey).Get<MeshRenderer>();
        // CountBones writes these letters, and hides them unless the door's key is the prize and
        // still there.
        box.doorKeyBonesText = doorKey.Anchor("Bones", new(0, -0.76f, -0.55f)).Letters(0.175f, Palette.Bone[2]);
        box.doorKeyHolyEffect = HolyGlow(doorKey);

        // ShowPrize picks by index: 0 for the demo prize, 1 for all four drawer keys, 2 for the
        // door's key. A new order here needs the same change there.
        box.prizes = [place.Anchor("Nothing", Vector3.Zero), drawerKey, doorKey];
        foreach (var prize in box.prizes)
            prize.SetActive(false);
    }

    /// <summary>
    /// The motes hang under the halo, so that one switch governs both. It starts off because the
    /// key starts with its default material, and SkeletonKeyMaterialUpdate touches the glow only
    /// when the material changes.
    /// </summary>
    private static GameObject HolyGlow(GameObject key)
    {
        var glow = key.Halo(Palette.Brass[5] * 0.6f, new(0, 0, 0.3f), 1.5f, 1.9f);
        glow.Anchor("Motes", new(0, -0.3f, -0.3f)).Add(new ParticleEffect
        {
            Loop = true,
            PerSecond = 9,
            Most = 20,
            Lifetime = (0.9f, 1.7f),
            StartSpeed = (0.15f, 0.4f),
            Size = (0.02f, 0.05f),
            Spread = new(0.25f, 0.2f, 0.1f),
            Stray = 0.2f,
            StartColor = Palette.Brass[5],
            EndColor = Palette.Brass[4].WithAlpha(0),
        });
        glow.SetActive(false);
        return glow;
    }

    /// <summary>One colour each; the first switches all of them on.</summary>
    private static ParticleEffect AddConfetti(GameObject thing)
    {
        var parent = thing;
        ParticleEffect? first = null;
        foreach (var color in Festive)
        {
            var paper = new ParticleEffect
            {
                Burst = 26,
                PerSecond = 16,
                Duration = 0.8f,
                Most = 40,
                Lifetime = (1.4f, 2.8f),
                StartSpeed = (1.5f, 4.6f),
                Size = (0.05f, 0.11f),
                Spread = new(0.7f, 0.05f, 0.1f),
                Direction = new(0, 1, -0.25f),
                Stray = 0.4f,
                Pull = new(0, -4.2f, 0),
                StartColor = color,
                EndColor = color,
            };
            // The first place stands above the box; the others are its children at zero, and so
            // burst from the same point.
            var place = parent.Anchor("Confetti", first is null ? new(0, 5.7f, -0.7f) : Vector3.Zero);
            place.Add(paper);
            if (first is not null)
                continue;
            (first, parent) = (paper, place);
            // Switching off this one is enough, since its children are hidden with it. Opening
            // later activates the same object.
            place.SetActive(false);
        }
        return first!;
    }

    private static GameObject Alarm()
    {
        var alarm = new GameObject("Alarm");
        alarm.Transform.LocalPosition = new(0, 5.85f, 0);
        alarm.Part("Socket", Surfaces.Worn, static mesh => mesh.Paint(Palette.Iron[3]).Cylinder(Vector3.Zero, 0.36f, 0.16f, 8, 0.04f));
        alarm.Part("Bulb", Surfaces.Worn, static mesh => mesh.Paint(Palette.Blood[1], Palette.Blood[2]).Cylinder(new(0, 0.16f, 0), 0.24f, 0.38f, 8, 0.1f));

        var light = alarm.Lamp(Palette.Blood[3], 2.4f, 9, new(0, 0.4f, -0.5f));
        light.GameObject.Part("Glare", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Blood[3], Palette.Brass[5]).Cylinder(new(0, -0.25f, 0.5f), 0.25f, 0.4f, 8, 0.1f).Gleam());
        light.GameObject.Halo(Palette.Blood[3] * 0.9f, new(0, 0, 0.1f), 3.4f, 3);

        // Made before the animator, since the clip events below call it.
        var script = new AlarmRewardBox { light = light };
        script.myAnimator = alarm.Add(new Animator())
            .Add(new("Idle", 0, static (_, _) => { }) { Events = [(0, _ => script.LightFlashOff())] })
            .Add(new("Alarm", AlarmRewardBox.RING_SECONDS, static (_, _) => { })
            {
                // AlarmRing has lit the lamp already, so the clip begins with Off: dark from 0.2
                // to 0.35 and from 0.55 to 0.7, then out at 0.9. The last step calls LightFlashOff
                // directly, because Off does nothing with reduced flashing and the lamp would burn
                // on until Idle.
                Events = [(0.2f, Off), (0.35f, On), (0.55f, Off), (0.7f, On), (0.9f, _ => script.LightFlashOff())],
            })
            .OnTrigger(AlarmRewardBox.ANIM_IDLE, "Idle")
            .OnTrigger(AlarmRewardBox.ANIM_ALARM, "Alarm");
        alarm.Add(script);
        return alarm;

        void On(GameObject _) => script.LightFlashOn();

        // Where flashes disturb, it shines once.
        void Off(GameObject _)
        {
            if (!Data.settings.flashingLightsReducedEnabled)
                script.LightFlashOff();
        }
    }

    /// <summary>
    /// Built from the bottom up to the roof, apart from the studs and the stand in the niche. The
    /// ledge ends at 3.3 + 0.08 = 3.38 and the roof begins at 5.55 - 0.25 = 5.3, which bounds the
    /// space for the prizes.
    /// </summary>
    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[2]).Block(0, 0, 0, 2, 0.35f, 1.5f, 0.06f);
        mesh.Paint(Palette.Enamel[1], Palette.Enamel[3]).Block(0, 0.35f, 0, 1.8f, 2.9f, 1.35f, 0.08f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(0, 2.75f, -0.74f), 1.3f, 0.5f, 0.08f, 0.16f).Box(new(0, 3.3f, 0), new(2, 0.16f, 1.5f), 0.05f).Box(new(0, 5.55f, 0), new(2, 0.5f, 1.5f), 0.08f);
        mesh.Paint(Palette.Blood[1]).Box(new(0, 4.35f, 0.4f), new(1.1f, 2, 0.5f));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The centres lie at 0.75 on each side, so cheeks 0.5 wide reach from the door's edge
            // at 0.5 to the roof's edge at 1.
            var x = side * (DoorWidth + Cheek) / 2;
            mesh.Paint(Palette.Enamel[1], Palette.Enamel[3]).Box(new(x, 4.35f, 0), new(Cheek, 2, 1.36f), 0.05f);
            mesh.Studs(new(x + 0.1f * side, 3.65f, -0.7f), new(x + 0.1f * side, 5.05f, -0.7f), 4);
        }
        mesh.Paint(Palette.Blood[2]).Cylinder(new(0, 3.38f, -0.2f), 0.4f, 0.1f, 10, 0.04f);
        mesh.Studs(new(-0.7f, 0.7f, -0.7f), new(-0.7f, 2.1f, -0.7f), 4).Studs(new(0.7f, 0.7f, -0.7f), new(0.7f, 2.1f, -0.7f), 4);
        mesh.KeepFront().Hollow(0.5f).Fade(0, 2.5f, 0.5f);
    }

    /// <summary>
    /// Bars, since glass would hide the key in the glare. They reach from the ledge to the roof in a thin frame, so that whoever stands
    /// before it sees the whole key. The outside looks to +z here.
    /// </summary>
    private static void Door(MeshBuilder mesh)
    {
        const float height = 1.85f;
        // Upside down on its hinge, this lifts the middle to 4.3 + 0.075 = 4.375. With half of
        // 1.85 each way the door spans 3.45 to 5.3, where the roof begins.
        const float middle = -0.075f;
        const float bar = 0.05f;
        // The inner size leaves out a bar on each side, so that the whole frame is 1 by 1.85.
        mesh.Paint(Palette.Iron[5], Palette.Iron[7]).Frame(new(DoorWidth / 2, middle, 0), DoorWidth - 2 * bar, height - 2 * bar, bar, 0.08f, 0.015f);
        // Bars at 0.37 and 0.63 stand evenly about the middle at 0.5.
        for (var i = 0; i < 2; i++)
            mesh.Box(new(0.37f + i * 0.26f, middle, 0), new(0.045f, height - bar, 0.045f));
        // The handle sits near the free edge, since the hinge is at x = 0.
        mesh.Paint(Palette.Brass[4], Palette.Brass[5]).Box(new(DoorWidth - 0.07f, 0, 0.06f), new(0.2f, 0.34f, 0.1f), 0.03f);
    }
}
