/*
 * Works on whole pictures: effects over a camera's finished picture, passes through a material,
 * and plain copies. The steps begin with BeginPictures, bind their source textures, fill the first
 * rows of the shared item array and let DrawWhole send one large triangle through a program. A
 * picture can't be read while it is drawn into, so steps that need the old one call Turn on the
 * target and read the face it gives back. The glow and last targets stay between calls and are
 * replaced when their size no longer fits.
 */
using Raylib_cs;

namespace Quarnvale.Desktop;

internal sealed partial class Painter
{
    private const int GlowDivision = 4;

    /// <summary>What a bloom of strength 1 adds of the glow.</summary>
    private const float MostGlow = 1.6f;

    /// <summary>The factor by which less light is laid on what is bright already.</summary>
    private const int OneMinusPicture = 0x0307;

    /// <summary>How far red and blue part at the picture's edge, as a part of its size, at strength 1.</summary>
    private const float MostParting = 0.02f;

    /// <summary>What stays of the last picture in the next.</summary>
    private const float TracePart = 0.35f;

    private readonly GpuProgram copy = new("copy");
    private readonly GpuProgram light = new("light");
    private readonly GpuProgram bright = new("bright");
    private readonly GpuProgram blur = new("blur");
    private readonly GpuProgram tubeScreen = new("tubescreen");
    private readonly GpuProgram streaks = new("streaks");
    private readonly GpuProgram?[] finishes = new GpuProgram?[16];

    /// <summary>
    /// One triangle that reaches beyond the picture: its long side runs through (1, 1), so the
    /// square from -1 to 1 lies wholly inside, without a seam across the middle.
    /// </summary>
    private readonly Mesh whole = new Mesh("whole picture")
    {
        Positions = [new(-1, -1, 0), new(-1, 3, 0), new(3, -1, 0)],
        Triangles = [0, 1, 2],
    }.Finish();

    private GpuTarget? glow;
    private GpuTarget? last;

    [Flags]
    private enum Effects
    {
        None = 0,
        Glow = 1,
        Parting = 2,
        Trace = 4,
        Steps = 8,
    }

    /// <summary>All effects over a camera's finished picture, in one pass if there are several.</summary>
    private void Finish(GpuTarget target, PostProcessing? processing, RetroEffect? retro)
    {
        var bloom = processing is { Bloom.Active: true } ? processing.Bloom.Intensity : 0;
        var parting = processing is { ChromaticAberration.Active: true } ? processing.ChromaticAberration.Intensity : 0;
        var hasTrace = processing is { MotionBlur.Active: true };
        var colorDepth = retro is null ? 24 : retro.ColorDepth;
        var effects = (bloom > 0 ? Effects.Glow : 0) | (parting > 0 ? Effects.Parting : 0) | (colorDepth < 24 ? Effects.Steps : 0);
        // The first time, or after a change of size, no last picture fits: this one is only kept
        // below, and the trace can show from the next call on.
        if (hasTrace && Fits(last, target))
            effects |= Effects.Trace;
        if (effects != Effects.None)
        {
            BeginPictures();
            if (bloom > 0)
                DrawGlow(target);
            // DrawGlow uses item[0] for itself, so this must come after it. The last number is the
            // highest step of a colour channel: a depth of 15 gives 2^5 - 1 = 31, and a depth of 0
            // is held at 1.
            item[0] = new(MostGlow * bloom, parting * MostParting, TracePart, Math.Max(1, MathF.Pow(2, colorDepth / 3f) - 1));
            if (effects == Effects.Glow)
                LayGlow(target);
            else
                DrawAnew(target, effects);
        }
        if (hasTrace)
            KeepTrace(target);
    }

    /// <summary>Nothing but glow comes over most pictures: laid on them, it takes less time than drawing them anew.</summary>
    private void LayGlow(GpuTarget target)
    {
        target.Bind();
        Rlgl.EnableColorBlend();
        // Gives light * (1 - picture) + picture: 0.4 on 0.5 makes 0.7, and on 1 nothing is added.
        // Alpha is replaced by the light program's. raylib only stores the factors here and
        // applies them in SetBlendMode, so the order matters.
        Rlgl.SetBlendFactorsSeparate(OneMinusPicture, Rlgl.ONE, Rlgl.ONE, Rlgl.ZERO, Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
        Bind(0, glow!.Texture);
        DrawWhole(light, 1);
    }

    private void DrawAnew(GpuTarget target, Effects effects)
    {
        var before = target.Turn();
        // Without a last picture or a glow, the old picture fills the slot. Slot 0 comes last so
        // that it stays the active one.
        Bind(2, last?.Texture ?? before);
        Bind(1, glow?.Texture ?? before);
        Bind(0, before);
        DrawWhole(finishes[(int)effects] ??= NewFinish(effects), 1);
    }

    /// <summary>Each mix of effects has its own program: without a graphics card, what is switched off would still take time.</summary>
    private static GpuProgram NewFinish(Effects effects)
    {
        var program = new GpuProgram("finish", Switches(effects));
        program.SetSlot("glow", 1);
        program.SetSlot("last", 2);
        return program;
    }

    /// <summary>
    /// Runs after the other effects, so what is kept includes them. It ends by binding the target
    /// again, or later drawing would land in last.
    /// </summary>
    private void KeepTrace(GpuTarget target)
    {
        BeginPictures();
        if (!Fits(last, target))
            last = New(last, target.Width, target.Height);
        last!.Bind();
        Bind(0, target.Texture);
        DrawWhole(copy, 1);
        target.Bind();
    }

    /// <summary>The camera's whole picture once through a material.</summary>
    private void Pass(GpuTarget target, Material hook)
    {
        if (hook.Shader == Material.Streaks)
        {
            BeginPictures();
            item[0] = new(hook.GetFloat("_Column0"), hook.GetFloat("_Column1"), hook.GetFloat("_Column2"), hook.GetFloat("_Column3"));
            item[1] = new(hook.GetFloat("_Column4"), 0, 0, 0);
            Bind(0, target.Turn());
            DrawWhole(streaks, 2);
            return;
        }
        var (border, lines) = (hook.GetFloat("_TVBorder"), hook.GetFloat("_TVEffects"));
        if (hook.Shader != Material.TubeScreen || (border <= 0 && lines <= 0))
            return;
        BeginPictures();
        // The remainder keeps the time below 3600, where a float still tells fine steps apart.
        item[0] = new(target.Width, target.Height, (float)(Clock.Time % 3600), 0);
        item[1] = new(border, lines, 0, 0);
        Bind(0, target.Turn());
        DrawWhole(tubeScreen, 2);
    }

    /// <summary>
    /// Draws into whatever is bound, so the caller must bind the goal first.
    /// </summary>
    private void Copy(GpuTarget from)
    {
        BeginPictures();
        Bind(0, from.Texture);
        DrawWhole(copy, 1);
    }

    private void DrawGlow(GpuTarget target)
    {
        var (width, height) = (target.Width / GlowDivision, target.Height / GlowDivision);
        // GpuTarget is never smaller than 1 by 1. Without the same bound here, a target 3 pixels
        // wide would ask for 0 and get a new glow at every call.
        if (glow is null || (glow.Width, glow.Height) != (Math.Max(1, width), Math.Max(1, height)))
            glow = New(glow, width, height);
        item[0] = new(1f / target.Width, 1f / target.Height, 0, 0);
        glow.Bind();
        Bind(0, target.Texture);
        DrawWhole(bright, 1);
        item[0] = new(1f / glow.Width, 0, 0, 0);
        // The bright parts lie on one face, the blur across goes to the other, and the blur down
        // returns to the first, which is then glow.Texture.
        Bind(0, glow.Turn());
        DrawWhole(blur, 1);
        item[0] = new(0, 1f / glow.Height, 0, 0);
        Bind(0, glow.Turn());
        DrawWhole(blur, 1);
    }

    /// <summary>
    /// Changes the card's state without telling blend or cullMode, so BeginMeshes has to forget
    /// those before meshes are drawn again.
    /// </summary>
    private static void BeginPictures()
    {
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
    }

    private void DrawWhole(GpuProgram program, int rows)
    {
        program.Use();
        program.SetItem(item.AsSpan(0, rows));
        GpuMesh.Of(whole).Draw();
        // Clearing the depth obeys this mask too, so it is left on. Further passes still write no
        // depth, as the depth test is off.
        Rlgl.EnableDepthMask();
    }

    private static void Bind(int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
    }

    private static bool Fits(GpuTarget? known, GpuTarget target) =>
        known is not null && (known.Width, known.Height) == (target.Width, target.Height);

    /// <summary>
    /// Nothing is carried over from the old target, and the new one starts with undefined pixels:
    /// draw all of it before reading it.
    /// </summary>
    private static GpuTarget New(GpuTarget? old, int width, int height)
    {
        old?.Dispose();
        return new(width, height, hasDepth: false);
    }
}
