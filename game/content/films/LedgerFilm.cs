/*
 * Works out each frame of an eleven-second film from the time alone; only finished pictures are
 * kept between frames. Paint lays the office or darkness first, which also marks the screen's
 * picture as changed, then the coin or the name, and the stamp last, since later shapes cover
 * earlier ones. The methods share one set of times in seconds: the coin gives way to the name at
 * the moment the stamp's plate lies over that place.
 */
namespace Quarnvale;

/// <summary>The publishers' sign: somebody drops a coin, and they take it.</summary>
public sealed class LedgerFilm : Film
{
    private const float Middle = FilmScreen.Width / 2f;
    /// <summary>
    /// The line on which the coin's lower edge rests and from which name and stamp are measured.
    /// The painted table begins higher, at 186.
    /// </summary>
    private const float Desk = 226;
    private const float CoinRadius = 26;
    private const float NameWidth = 384;

    // The sound of the same name follows these.
    private const float Settled = 4.6f, Stamped = 5.5f, Lifted = 6.2f, Typing = 7.4f, Typed = 8.6f, Fading = 10.2f;

    /// <summary>When the coin touches the desk, and how high it jumps after that.</summary>
    private static readonly (float At, float Height)[] Bounces = [(0.9f, 74), (1.6f, 30), (2.05f, 10), (2.35f, 0)];

    private readonly Picture name = Heading("SLUICE & LEDGER", Palette.Blood[3]);
    private readonly Picture nameDried = Heading("SLUICE & LEDGER", Palette.Brass[4]);

    /// <summary>Painted when it is needed: on the first start the player picks a language after this film was made.</summary>
    private Picture Motto => field ??= Heading(Translation.Get("INTRO_PUBLISHER_MOTTO"), Palette.Iron[6]);

    private static Picture Office => field ??= PaintOffice();

    public override double Length => 11;

    public override string SoundName => "SoundLogoPublisher";

    public override void Paint(float time)
    {
        // A blow shakes the desk.
        var shake = time >= Stamped ? MathF.Round(5 * MathF.Exp(-9 * (time - Stamped)) * MathF.Sin(70 * time)) : 0;
        // At the end the lamp over the desk goes out, not at the first try, and the letters after it.
        if (time is < Fading or (> Fading + 0.08f and < Fading + 0.2f))
            Screen.Lay(Office, (int)shake);
        else
            Screen.Clear(Palette.Iron[0]);
        if (time < Stamped)
            Coin(time);
        else
            Name(time, shake);
        Stamp(time, shake);
    }

    private void Coin(float time)
    {
        // The fall gains speed: at 0.45 s, half its time, the coin has lost only a quarter of the
        // 260 pixels.
        var height = time < Bounces[0].At ? 260 * (1 - MathF.Pow(time / Bounces[0].At, 2)) : 0;
        // Between two touches the height follows half a sine: at 1.25 s, midway from 0.9 to 1.6,
        // it is the full 74. The last entry only ends the third jump; from then on the height
        // stays 0.
        for (var i = 0; i + 1 < Bounces.Length; i++)
            if (time >= Bounces[i].At && time < Bounces[i + 1].At)
                height = Bounces[i].Height * MathF.Sin(MathF.PI * Part(time, Bounces[i].At, Bounces[i + 1].At));

        // It turns on its edge, then lies down faster and faster.
        var lying = MathF.Pow(Part(time, 2.35f, Settled), 2);
        var turn = MathF.Abs(MathF.Cos(time * (7 + 2 * lying)));
        var (wide, high) = (float.Lerp(2 + turn * (CoinRadius - 2), CoinRadius, lying), float.Lerp(CoinRadius, 8, lying));
        // The rattle grows with lying and stops dead at 1. By then the turn has no more say in the
        // width either, and a still oval of 26 by 8 remains.
        high += lying < 1 ? 3 * lying * MathF.Sin(time * 40) : 0;
        var y = Desk - high - height;
        if (height < 60)
            Screen.Oval(Middle, Desk + 2, wide * 0.9f, 4, Palette.Iron[0]);
        Screen.Oval(Middle, y + 2, wide, high, Palette.Brass[1]);
        Screen.Oval(Middle, y, wide, high, Palette.Brass[4]);
        Screen.Oval(Middle, y, wide * 0.76f, high * 0.76f, Palette.Brass[3]);
        Screen.Oval(Middle, y, wide * 0.34f, high * 0.5f, Palette.Brass[5]);
    }

    private void Name(float time, float shake)
    {
        var y = Desk + 6 + shake;
        // 1 until 10.4 s and 0 from 10.8 s. The plate's left edge stays put, so the sign vanishes
        // from right to left: at 10.6 s the plate is 192 wide.
        var left = 1 - Part(time, Fading + 0.2f, Fading + 0.6f);
        Screen.Rect(Middle - NameWidth / 2, y - 30, NameWidth * left, 60, Palette.Brass[2]);
        // At the end this width sinks to -6, which Rect paints as nothing.
        Screen.Rect(Middle - NameWidth / 2 + 3, y - 27, NameWidth * left - 6, 54, Palette.Iron[0]);
        Screen.Draw(time < Lifted + 0.5f ? name : nameDried, Middle, y, 3, left);
        if (time >= Typing)
            Screen.Draw(Motto, Middle, Desk + 72, 2, Part(time, Typing, Typed) * left);
    }

    private void Stamp(float time, float shake)
    {
        var fall = MathF.Pow(Part(time, Stamped - 0.3f, Stamped), 2);
        var lift = MathF.Pow(Part(time, Lifted, Lifted + 0.5f), 2);
        // Landed, the foot is at 268 plus the shake, so the lowest part spans 194 to 268 and hides
        // the name's plate at 202 to 262. Before the fall and after the lift it is 340 higher, out
        // of the picture.
        var bottom = Desk + 42 + shake - 340 * (1 - fall + lift);
        if (fall == 0 || lift == 1)
            return;
        Screen.Rect(Middle - 24, bottom - 260, 48, 190, Palette.Brass[1]);
        Screen.Rect(Middle - 20, bottom - 260, 14, 190, Palette.Brass[3]);
        Screen.Rect(Middle - 60, bottom - 100, 120, 26, Palette.Brass[2]);
        Screen.Rect(Middle - 60, bottom - 100, 120, 5, Palette.Brass[4]);
        Screen.Rect(Middle - 204, bottom - 74, 408, 74, Palette.Iron[2]);
        Screen.Rect(Middle - 204, bottom - 74, 408, 6, Palette.Iron[4]);
        Screen.Rect(Middle - 204, bottom - 12, 408, 12, Palette.Blood[1]);
        for (var rivet = -3; rivet <= 3; rivet++)
            Screen.Oval(Middle + rivet * 60, bottom - 42, 5, 5, Palette.Iron[5]);
    }
    /// <summary>A desk under a lamp, and before the wall behind it everybody's debts, bound and shelved.</summary>
    private static Picture PaintOffice()
    {
        const float tableTop = 186, tableEnd = 334, shade = 30;
        return new PictureBuilder(FilmScreen.Width, FilmScreen.Height, 5).Each(Paint).Quantise(Palette.All, dither: 0.035f).Build("Office", repeats: false);

        static Color Paint(int x, int y, Color old)
        {
            var aside = MathF.Abs(x + 0.5f - Middle);
            if (y < shade && aside < 26 + 1.5f * y)
                return y > shade - 5 ? Palette.Brass[4] : Color.Lerp(Palette.Enamel[3], Palette.Enamel[0], aside / 60);
            if (y >= tableTop)
            {
                var (right, down) = (aside / 300, (y - Desk - 8) / 74);
                var light = Math.Clamp(1.15f - MathF.Sqrt(right * right + down * down), 0, 1);
                return y > tableEnd ? Palette.Brass[1] * (y < tableEnd + 4 ? 1.2f : 0.4f) * light
                    : Color.Lerp(Palette.Iron[0], Palette.Enamel[2], light * 0.85f);
            }
            var beam = Math.Clamp((40 + 1.15f * y - aside) / 50, 0, 1) * 0.16f;
            var wall = Books(x, y) * Math.Clamp(0.75f - aside / 420, 0.06f, 1);
            return Color.Lerp(wall, Palette.Brass[4], beam);
        }

        static Color Books(int x, int y)
        {
            const int shelf = 62, thickness = 17;
            // Here high counts up from the shelf's bottom, 1 to 62. The table starts at 186,
            // exactly three shelves down, so the third board ends right on it.
            var (row, high) = (y / shelf, shelf - y % shelf);
            if (high <= 5)
                return high == 5 ? Palette.Brass[2] : Palette.Brass[0];
            var book = (x + row * 7) / thickness;
            var across = (x + row * 7) % thickness;
            // Mixes the books the same way each time: book 3 in row 1 gives 26 % 11 = 4, so it is
            // 40 high with the last cover. Kind 10 leaves a gap.
            var kind = (book * 7 + row * 5) % 11;
            if (high > 40 + kind % 4 * 4 || across == 0 || kind == 10)
                return Palette.Iron[0];
            Color[] covers = [Palette.Blood[1], Palette.Enamel[1], Palette.Brass[1], Palette.Water[1], Palette.Holy[1]];
            return high is 14 or 15 or 34 ? Palette.Brass[3] : covers[kind % covers.Length] * (across < 4 ? 1.3f : 0.9f);
        }
    }
}
