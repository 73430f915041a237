using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>
/// The model of every charm: one mesh that stands on its foot, its front towards -z. A family's file shapes its charms in any
/// size; here they are brought to the measure of the table and get their painted light.
/// </summary>
public static class CharmModels
{
    /// <summary>Neighbours on the table stand only a little further apart.</summary>
    public static readonly Vector3 LargestSize = new(0.42f, 0.5f, 0.38f);

    private static readonly Vector3 LightFrom = Vector3.Normalize(new(-0.45f, 0.65f, -0.6f));

    /// <summary>Shadows are warm, so that colours stay colours in them.</summary>
    private static readonly Color Shadow = new(0.42f, 0.34f, 0.42f);

    private static readonly Dictionary<Identifier, (SoundClip Voice, Action<MeshBuilder> Shape)> Shapes = Gather(
        BoneCharms.All,
        LuckCharms.All,
        ValueCharms.All,
        MoneyCharms.All,
        PepperCharms.All,
        SymbolCharms.All,
        PuppetCharms.All,
        ReligiousCharms.All,
        SacredCharms.All,
        EvilCharms.All,
        GraftCharms.All);

    /// <summary>One that saved runs may name but that is never made.</summary>
    private static readonly (SoundClip Voice, Action<MeshBuilder> Shape) Unmade = (CharmVoices.Wood, Parcel);

    private static readonly Lazy<Dictionary<Identifier, Mesh>> Meshes = new(Make);

    /// <summary>So that the room needn't wait for them.</summary>
    public static void MakeAll() => _ = Meshes.Value;

    /// <summary>Made once for all games of a process.</summary>
    public static Mesh MeshOf(Identifier charm) => Meshes.Value[charm];

    /// <summary>What it says when it fires: it tells what the charm is made of, as its model does.</summary>
    public static SoundClip VoiceOf(Identifier charm) => Shapes.GetValueOrDefault(charm, Unmade).Voice;

    /// <summary>Each charm wears its own, so that one can be tinted alone. No lamp shines on it: light is painted on the mesh.</summary>
    public static Material NewMaterial(Identifier charm) => new(charm.ToString(), Material.Unlit) { Texture = Textures.SwatchesOfCharms };

    private static Dictionary<Identifier, (SoundClip, Action<MeshBuilder>)> Gather(params ReadOnlySpan<(Identifier, SoundClip, Action<MeshBuilder>)[]> families)
    {
        var shapes = new Dictionary<Identifier, (SoundClip, Action<MeshBuilder>)>();
        foreach (var family in families)
            foreach (var (charm, voice, shape) in family)
                shapes.Add(charm, (voice, shape));
        return shapes;
    }

    private static Dictionary<Identifier, Mesh> Make()
    {
        var charms = Enum.GetValues<Identifier>();
        var meshes = new Mesh[charms.Length];
        Parallel.For(0, charms.Length, i => meshes[i] = Make(charms[i]));
        return charms.Zip(meshes).ToDictionary();
    }

    private static Mesh Make(Identifier charm)
    {
        var mesh = new MeshBuilder();
        Shapes.GetValueOrDefault(charm, Unmade).Shape(mesh);
        return mesh.Settle().PaintFromTexture(Textures.PlaceOfSwatch, Textures.ToneOfSwatch).Tint(Light).Build(charm.ToString());
    }

    /// <summary>Stands it on its foot, in the middle, as large as its place allows.</summary>
    private static MeshBuilder Settle(this MeshBuilder mesh)
    {
        var (min, max) = mesh.Bounds;
        var room = LargestSize / (max - min);
        var scale = Math.Min(room.X, Math.Min(room.Y, room.Z));
        var foot = new Vector3((min.X + max.X) / 2, min.Y, (min.Z + max.Z) / 2);
        return mesh.Reshape(point => (point - foot) * scale);
    }

    /// <summary>Charms turn round when they are shown, so that light falls on their backs too.</summary>
    private static Color Light(Vector3 point, Vector3 normal)
    {
        var facing = Vector3.Dot(normal with { Z = -Math.Abs(normal.Z) }, LightFrom);
        return Color.Lerp(Shadow, Color.White, Math.Clamp(0.42f + 0.62f * facing + 0.3f * point.Y, 0, 1));
    }

    private static void Parcel(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[1], Palette.Bone[2]).Block(0, 0, 0, 0.36f, 0.32f, 0.3f, 0.02f)
        .Paint(Palette.Bone[0]).Block(0, -0.01f, 0, 0.05f, 0.345f, 0.325f).Block(0, -0.01f, 0, 0.385f, 0.345f, 0.05f)
        .Ball(new(-0.05f, 0.36f, 0), new Vector3(0.055f, 0.035f, 0.03f), 6).Ball(new(0.05f, 0.36f, 0), new Vector3(0.055f, 0.035f, 0.03f), 6);
}
