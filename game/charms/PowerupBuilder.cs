using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>
/// The template of every charm: one mesh, which stands on the charm's own place, and round it the light and the signs that
/// such a charm can show. These are hidden until the charm is equipped.
/// </summary>
public static class PowerupBuilder
{
    /// <summary>So that the pointer finds thin things too.</summary>
    private const float LeastThickness = 0.2f;

    /// <summary>Charms breathe with a sixth of their light; it takes more to be seen beside the lamps.</summary>
    private static readonly Material Glow = new("Glow of a charm", Material.Unlit)
    {
        IsAdditive = true,
        IsTransparent = true,
        Color = Color.White.WithAlpha(4),
    };

    public static IReadOnlyList<ObjectTemplate> All { get; } =
        [.. PowerupScript.dict_IdentifierToTemplateName.Select(static name => new ObjectTemplate(name.Value, () => Build(name.Key, name.Value)))];

    private static GameObject Build(Identifier identifier, string name)
    {
        var charm = new GameObject(name);
        // Nobody sees it before it has been given its place.
        charm.Transform.Position = new(0, 0, PowerupScript.FAR_AWAY_Z);
        var mesh = CharmModels.MeshOf(identifier);
        charm.Add(new BoxCollider
        {
            Center = (mesh.BoundsMin + mesh.BoundsMax) / 2,
            Size = Vector3.Max(mesh.BoundsMax - mesh.BoundsMin, new(LeastThickness)),
        });
        charm.Add(new Outline { Enabled = false });

        var holder = charm.Anchor("Model", Vector3.Zero);
        var model = holder.Anchor("Mesh", Vector3.Zero);
        model.Add(new MeshRenderer { Mesh = mesh, Material = CharmModels.NewMaterial(identifier) });
        if (identifier == Identifier.Cross)
            model.Add(Pivot(mesh.BoundsMin.Y + mesh.BoundsMax.Y));
        else if (identifier == Identifier._999_HolySpirit)
            model.Add(new IdleMotion { Height = 0.09f });
        else if (identifier is Identifier._999_OphanimWheels or Identifier._Graft_BlackHole)
            model.Add(new IdleMotion { TurnsPerMinute = 5 });
        var signs = charm.Anchor("Modifier", Vector3.Zero);
        var (glow, glowTransform, glowSprites) = Shine(charm, "Glow", Palette.Brass[5], 1);
        var powerup = new PowerupScript
        {
            triggerSpecificSound = CharmModels.VoiceOf(identifier),
            meshHolder = holder,
            modEffetctsHolder = signs.Transform,
            modHolder_OutlineSwitcher = signs.Anchor("Signs", Vector3.Zero).Transform,
            glowHolder = glow,
            glowTransform = glowTransform,
            glowSprites = glowSprites,
        };
        if (identifier is >= Identifier._999_AngelHand and <= Identifier._999_OphanimWheels)
            (powerup.sacredGlowHolder, powerup.sacredGlowTransform, powerup.sacredGlowSprites) = Shine(charm, "Sacred Glow", Palette.Brass[4], 0.9f);
        if (GameplayData.Powerup_RedButtonMaxUses_Init(identifier) > 0)
            AddCharges(charm, powerup);
        charm.Add(powerup);
        return charm;
    }

    /// <summary>Lets a model stand on its head, on the same spot.</summary>
    private static Animator Pivot(float height) => new Animator { KeepStateWhileDisabled = true }
        .Add(new(PowerupScript._CROSS_ANIM_TURN_UP, 0, static (model, _) =>
            (model.Transform.LocalPosition, model.Transform.LocalEulerAngles) = (Vector3.Zero, Vector3.Zero)))
        .Add(new(PowerupScript._CROSS_ANIM_TURN_DOWN, 0, (model, _) =>
            (model.Transform.LocalPosition, model.Transform.LocalEulerAngles) = (new(0, height, 0), new(0, 0, 180))))
        .OnTrigger(PowerupScript._CROSS_ANIM_TURN_UP, PowerupScript._CROSS_ANIM_TURN_UP)
        .OnTrigger(PowerupScript._CROSS_ANIM_TURN_DOWN, PowerupScript._CROSS_ANIM_TURN_DOWN);

    /// <summary>A soft light round the charm, and behind it, so that the charm itself stays clear.</summary>
    private static (GameObject Holder, Transform Turning, SpriteRenderer[] Sprites) Shine(GameObject charm, string name, Color color, float size)
    {
        // No higher: from above, it would seem to shine on the next row of the table.
        var holder = charm.Anchor(name, new(0, 0.22f, 0));
        holder.SetActive(false);
        var turning = holder.Anchor("Turning", Vector3.Zero);
        var light = turning.Anchor("Light", new(0, 0, 0.2f)).Add(new SpriteRenderer
        {
            Sprite = new(Textures.Halo),
            Material = Glow,
            Color = color,
            UnitsPer32Pixels = size,
        });
        return (holder, turning.Transform, [light]);
    }

    /// <summary>On its stand: how full it is.</summary>
    private static void AddCharges(GameObject charm, PowerupScript powerup)
    {
        var holder = charm.Anchor("Charges", Vector3.Zero);
        holder.SetActive(false);
        var canvas = GameObject.NewRect("Canvas");
        canvas.Rect.SizeDelta = new(0.4f, 0.11f);
        holder.Transform.Hang(canvas);
        powerup.redButtonUiHolder = holder;
        powerup.redButtonUiCanvas = canvas.Add(new Canvas { Where = Canvas.Standing.InRoom });
        powerup.redButtonUiBackgruondImage = canvas.Filling("Plate").Add(new Image { Color = Palette.Iron[0], IgnoresPointer = true });
        var charges = powerup.redButtonUiText = canvas.Filling("Text").Letters(0.1f, Color.White);
        // A dozen of them must fit, too.
        (charges.AutoSize, charges.MaxFontSize, charges.MinFontSize) = (true, 0.1f, 0.03f);
    }
}
