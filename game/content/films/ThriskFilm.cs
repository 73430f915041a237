/*
 * Paints a four-second film, each frame anew from the time. Paint works from back to front: marsh,
 * glow, rear blade, bud, front blades, name, and lastly the dark bars that close over it all. One
 * value, light, chooses the marsh, the size of the glow and the colour of the bud's core. The
 * screen's shapes are opaque, so growing light shows as larger rings and not as a fade.
 */
namespace Quarnvale;

/// <summary>The makers' sign: a thrisk comes up in the dark, and its bud lights the name.</summary>
public sealed class ThriskFilm : Film
{
    private const float Middle = FilmScreen.Width / 2f;
    private const float Ground = 238;
    private const float BladeHeight = 172;
    private const float BudHeight = 100;
    private const int Steps = 90;

    // The sound of the same name follows these.
    private const float Grown = 1.5f, Lit = 1.6f, Named = 2.4f, Fading = 3.6f;

    private static readonly Color[] Glow = [Palette.Water[0], Color.Lerp(Palette.Water[0], Palette.Water[1], 0.5f), Palette.Water[1]];

    private readonly Picture name = Heading("THRISK WORKS", Palette.Bone[2]);

    private static Picture Marsh => field ??= PaintMarsh(light: 0.2f);

    private static Picture LitMarsh => field ??= PaintMarsh(light: 1);

    public override double Length => 4;

    public override string SoundName => "SoundLogoDeveloper";

    public override void Paint(float time)
    {
        // Full at 1.85 s and back to 0 at 4 s, so the lit marsh shows from about 1.73 s to 3.8 s.
        var light = Part(time, Lit, Lit + 0.25f) * (1 - Part(time, Fading, 4));
        Screen.Lay(light > 0.5f ? LitMarsh : Marsh);
        for (var ring = 0; ring < Glow.Length && light > 0; ring++)
            Screen.Oval(Middle, Ground - BudHeight, light * (92 - 24 * ring), light * (92 - 24 * ring), Glow[ring]);

        // The root makes the start quick: at 0.45 s, a quarter of the time, the blades have half
        // their height.
        var growth = MathF.Sqrt(Part(time, 0.1f, Grown));
        Blade(0, growth, Palette.Water[1]);
        var bud = 17 * Part(time, 1, Lit);
        Screen.Oval(Middle, Ground - BudHeight, bud, bud, Palette.Bone[1]);
        Screen.Oval(Middle, Ground - BudHeight, bud * 0.8f, bud * 0.8f, light > 0 ? Palette.Iron[7] : Palette.Bone[2]);
        Blade(-1, growth, Palette.Water[2]);
        Blade(1, growth, Palette.Water[3]);
        Screen.Draw(name, Middle, 290, 3, Part(time, Lit, Named));
        if (time > Fading)
            Shutter(Part(time, Fading, 4));
    }

    /// <param name="side">-1 and 1 curl round the bud, 0 stands behind it.</param>
    private void Blade(int side, float growth, Color color)
    {
        // Overlapping ovals from the ground up make the blade. At growth 0 the loop doesn't run,
        // so the division by growth below never meets 0.
        for (var step = 0; step < Steps * growth; step++)
        {
            var along = step / (float)Steps;
            // An outer blade is about 45 pixels aside at half height and back near the middle at
            // its tip. Beside the bud it is about 42 out, clear of the bud's radius of 17.
            var x = Middle + side * 46 * MathF.Sin(MathF.PI * MathF.Pow(along, 0.85f)) * (1.1f - 0.2f * along) + (side == 0 ? 10 * along * along : 0);
            var thickness = 7.5f * (1 - along / growth * 0.85f);
            Screen.Oval(x, Ground - BladeHeight * along, thickness, thickness, color);
        }
    }

    /// <summary>Still water at night, with reeds on both sides.</summary>
    /// <param name="light">Of the bud.</param>
    private static Picture PaintMarsh(float light)
    {
        return new PictureBuilder(FilmScreen.Width, FilmScreen.Height, 9).Each(Paint).Quantise([.. Palette.Iron[..3], .. Palette.Water], dither: 0.05f).Build("Marsh", repeats: false);

        Color Paint(int x, int y, Color old)
        {
            var (aside, up) = (MathF.Abs(x + 0.5f - Middle), Ground - BudHeight - y);
            if (y > Ground)
            {
                // The light lies on the water in broken lines.
                var line = 0.5f + 0.5f * MathF.Sin(y * 37 % 17 + 1.5f * MathF.Sin(x * 0.06f + y * 23 % 13));
                var mirror = Math.Clamp(1 - aside / (70 + 0.9f * (y - Ground)), 0, 1) * line * light;
                // There are 122 lines from Ground to the lower edge, over which the water darkens
                // from 0.9 to about 0.3.
                return Color.Lerp(Palette.Water[0] * (0.9f - 0.6f * (y - Ground) / 122), Palette.Water[2], mirror * 0.55f);
            }
            var glow = Math.Clamp(1 - MathF.Sqrt(aside * aside + up * up) / 300, 0, 1) * light;
            // Taller towards the edges.
            var reed = (int)((x + 4 * MathF.Sin(y * 0.02f + x / 23)) / 9);
            // Within 120 pixels of the middle this is Ground itself, so no reed stands there. At
            // the screen's edges reeds are about 70 to 142 high.
            var top = Ground - Math.Max(0, aside - 120) * (0.35f + 0.4f * (reed * 37 % 10) / 10);
            return y > top && x % 9 < 5 ? Palette.Iron[0] : Color.Lerp(Palette.Iron[0], Palette.Water[1], 0.08f + glow * glow * 0.9f);
        }
    }

    /// <summary>Closes from above and below.</summary>
    private void Shutter(float part)
    {
        Screen.Rect(0, 0, FilmScreen.Width, part * FilmScreen.Height / 2, Palette.Iron[0]);
        Screen.Rect(0, FilmScreen.Height * (1 - part / 2), FilmScreen.Width, FilmScreen.Height, Palette.Iron[0]);
    }
}
