using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The phone on the wall.</summary>
public static class PhoneBuilder
{
    private const float RattleSeconds = 4;
    private const float SecondBurst = 0.62f;
    private const float MemoSeconds = 4;

    private static readonly Vector3 Hook = new(-0.38f, 0.95f, -0.38f);
    private static readonly Vector3 Bulb = new(0, 1.84f, -0.05f);

    /// <summary>What was black iron looks like bone and gold.</summary>
    /// <param name="shine">How much of it is light of its own.</param>
    public static Material HolyLook(float shine) => new("Holy telephone")
    {
        Texture = Textures.Worn,
        Color = new(1.45f, 1.3f, 1.05f),
        Emission = Palette.Bone[2] * shine,
    };

    public static GameObject Build()
    {
        var phone = new GameObject("Phone");
        var meshes = phone.Anchor("Meshes", Vector3.Zero);
        var whole = meshes.Part("With Receiver", Surfaces.Worn, WithReceiver);
        var lifted = meshes.Part("Without Receiver", Surfaces.Worn, Body);
        meshes.Part("Bulb", Surfaces.Worn, static mesh => mesh.Paint(Palette.Blood[1], Palette.Blood[2]).Cylinder(Bulb, 0.11f, 0.16f, 7, 0.04f));
        phone.Lamp(Palette.Bone[2], 0.8f, 4.5f, new(0, 1.9f, -1.1f));
        phone.Selectable(GuideType.pickupPhone, GameplayMaster.FCall_Phone_Pickup, block: RoomPlan.Phone.Size);

        var light = CallLight(phone);
        var script = new PhoneScript
        {
            mesheHolder = meshes,
            holderWithCornetta = whole,
            holderWithoutCornetta = lifted,
            meshRendererWithCornetta = whole.Get<MeshRenderer>(),
            meshRendererWithoutCornetta = lifted.Get<MeshRenderer>(),
            material_999 = HolyLook(0.26f),
            effectsHolder999 = HolyEffects(phone),
            lightSprite = light,
            lightOnWall = light.GameObject.GetInChildren<Light>(),
        };
        // The phone is hidden while the title shows; a call that waits goes on ringing afterwards.
        meshes.Add(new Animator { KeepStateWhileDisabled = true })
            .Add(new("Nothing", 0, static (meshes, _) => Tilt(meshes, 0)))
            .Add(new("Ringing", RattleSeconds, Rattle, Loop: true) { Events = [(0, _ => script.Sound_PhoneWaits()), (SecondBurst, _ => script.Sound_PhoneWaits())] })
            .Add(new("Memo", MemoSeconds, Twitch, Loop: true) { Events = [(0, _ => script.Sound_PhoneMemo())] })
            .OnInteger(PhoneScript.ANIMATION_INDEX, PhoneScript.ANIMATION_NOTHING, "Nothing")
            .OnInteger(PhoneScript.ANIMATION_INDEX, PhoneScript.ANIMATION_RINGING, "Ringing")
            .OnInteger(PhoneScript.ANIMATION_INDEX, PhoneScript.ANIMATION_MEMO, "Memo");
        phone.Add(script);
        return phone;
    }

    /// <summary>The toy phone has one of the same shape.</summary>
    internal static void Receiver(MeshBuilder mesh) => mesh
        .Box(new(0, 0, 0), new(0.2f, 1.1f, 0.2f), 0.05f)
        .Box(new(0, 0.52f, 0.07f), new(0.3f, 0.32f, 0.34f), 0.07f)
        .Box(new(0, -0.52f, 0.07f), new(0.3f, 0.32f, 0.34f), 0.07f);

    /// <summary>A red glow in the air and on the bulb, whose light just reaches the opposite wall.</summary>
    private static SpriteRenderer CallLight(GameObject phone)
    {
        const float brightness = 0.8f / PhoneScript.BRIGHTEST_LIGHT;
        var light = phone.Anchor("Call Light", Bulb + new Vector3(0, 0.08f, -0.2f));
        light.Lamp(Palette.Blood[3], 3, 25, new(0, 0.1f, -0.9f));
        return light.Add(new SpriteRenderer
        {
            Sprite = new(Textures.Halo),
            Color = Palette.Blood[3],
            UnitsPer32Pixels = 4.5f * 32 / Textures.Halo.Width,
            Material = new("Call light", Material.Unlit) { Color = Color.White.WithAlpha(brightness), IsAdditive = true, IsTransparent = true },
        });
    }

    private static GameObject HolyEffects(GameObject phone)
    {
        var glow = phone.Halo(Palette.Brass[5] * 0.55f, new(0, 0.95f, 0.2f), 3.4f, 4);
        glow.Anchor("Motes", new(0, -0.2f, -0.8f)).Add(new ParticleEffect
        {
            Loop = true,
            PerSecond = 8,
            Most = 20,
            Lifetime = (1.2f, 2.4f),
            StartSpeed = (0.15f, 0.45f),
            Size = (0.02f, 0.05f),
            Spread = new(0.3f, 0.2f, 0.1f),
            Stray = 0.3f,
            StartColor = Palette.Brass[5],
            EndColor = Palette.Brass[4].WithAlpha(0),
        });
        return glow;
    }

    /// <summary>Two bursts, as the bell has them, and a long rest.</summary>
    private static void Rattle(GameObject meshes, float time) =>
        Tilt(meshes, time is < 0.5f or > SecondBurst and < SecondBurst + 0.5f ? 2.2f * Util.AngleSin(time * 360 * 12) : 0);

    /// <summary>While a call waits to be answered.</summary>
    private static void Twitch(GameObject meshes, float time) => Tilt(meshes, time < 0.2f ? 3.5f * Util.AngleSin(time * 360 * 10) * (1 - time / 0.2f) : 0);

    private static void Tilt(GameObject meshes, float degrees) => meshes.Transform.LocalEulerAngles = new(0, 0, degrees);

    private static void WithReceiver(MeshBuilder mesh)
    {
        Body(mesh);
        Receiver(mesh.At(Hook).Paint(Palette.Iron[2], Palette.Iron[4]));
    }

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(0, 0.95f, 0), new(1.2f, 1.8f, 0.45f), 0.09f);
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).At(new(0.22f, 1.05f, -0.26f), new(90, 0, 0)).Cylinder(new(0, -0.06f, 0), 0.32f, 0.12f, 10);
        mesh.Paint(Palette.Iron[0]);
        for (var hole = 0; hole < 8; hole++)
        {
            var (sin, cos) = MathF.SinCos(hole * MathF.Tau / 9);
            mesh.At(new(0.22f + sin * 0.22f, 1.05f + cos * 0.22f, -0.33f)).Box(Vector3.Zero, new(0.08f, 0.08f, 0.03f));
        }
        mesh.At(Vector3.Zero).Paint(Palette.Iron[2]).Tube([new(-0.38f, 0.3f, -0.4f), new(-0.42f, -0.2f, -0.35f), new(-0.2f, -0.5f, -0.25f), new(0.1f, -0.3f, -0.15f), new(0.1f, 0.1f, -0.1f)], 0.04f, 5);
        mesh.Paint(Palette.Bone[2]).Box(new(0.22f, 0.42f, -0.23f), new(0.56f, 0.26f, 0.04f));
        // What the receiver hangs on, and what shows when it is gone.
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Box(new(Hook.X, 1.2f, -0.27f), new(0.26f, 0.07f, 0.16f), 0.02f).Box(new(Hook.X, 0.68f, -0.27f), new(0.26f, 0.07f, 0.16f), 0.02f);
    }
}
