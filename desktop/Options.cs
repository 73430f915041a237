using System.Globalization;

namespace Quarnvale.Desktop;

/// <summary>What was asked for on the command line.</summary>
internal sealed record Options
{
    public const string Help = """
        quarnvale [--phone]
          --shot FILE --after SECONDS   goes straight into the room, saves a picture of the window then,
                                        and ends after the last one; may be repeated
          --sheet WHAT                  shows all models, textures, sprites or charms; with --shot it saves that instead
                                        texts: every language in every size and font, some of them trembling;
                                        numbers: how evenly random numbers fall (R again, + other seed, I slowly, F one more)
          --page N                      a further page of the sheet, from 1
          --names                       writes the names under the charms of a sheet
          --modifier NAME               shows them in the colour of a modifier, such as SymbolMult
          --charms NAME,NAME            lays these on the table for a shot; on a sheet, shows them large and from all sides
          --full-table                  lays as many charms on the table as it holds, for a shot or to measure
          --deck-box                    opens the box of memory cards, for a shot or to measure
          --terminal                    logs in and leafs through all charms, for a shot or to measure
          --ending WHAT                 shows bad, good, bad-credits, good-credits or graft, for a shot or to measure
          --camera X,Y,Z,PITCH,YAW      starts in the room with a camera that flies freely from there; with --shot it stays,
                                        and only the room is drawn. W, A, S, D, Q, E and the mouse fly it, Shift hurries,
                                        the keypad's + and - change its speed, F1 to F4 follow tracks, F10 flies again
          --sounds FOLDER               saves every sound and track there as a WAV file, lists them and ends
          --phone                       plays as on a phone of 6.1 inches: the mouse is the finger; with the right Ctrl key
                                        held a second one rests on the screen, with the right Shift key three more
          --debug                       plays as developers do: frame rate, shortcuts in the menu; Ctrl and Tab open the console
          --measure SECONDS             plays so long as fast as it can, prints its figures and ends
          --windowless                  measures play without a window instead
        """;

    /// <summary>Pictures to save, with the seconds after which they are due.</summary>
    public List<(string File, double After)> Shots { get; } = [];

    public string? Sheet { get; private set; }

    public int Page { get; private set; } = 1;

    public bool HasNames { get; private set; }

    public string? Modifier { get; private set; }

    public List<PowerupScript.Identifier> Charms { get; } = [];

    public bool HasFullTable { get; private set; }

    public bool HasDeckBox { get; private set; }

    public string? Ending { get; private set; }

    /// <summary>Where the free camera starts, with pitch and yaw.</summary>
    public (Vector3 Place, Vector3 Angles)? Camera { get; private set; }

    public bool HasTerminal { get; private set; }

    public string? Sounds { get; private set; }

    public bool IsForDevelopers { get; private set; }

    public bool IsPhone { get; private set; }

    public double Measure { get; private set; }

    public bool IsWindowless { get; private set; }

    /// <summary>By a player, not just looked at or measured.</summary>
    public bool IsPlayed => Shots.Count == 0 && Sheet is null && Measure == 0;

    /// <exception cref="FormatException">Something isn't understood; the message says what.</exception>
    public static Options Read(string[] words)
    {
        var options = new Options();
        for (var i = 0; i < words.Length; i++)
        {
            switch (words[i])
            {
                case "--shot": options.Shots.Add((Next(), 0)); break;
                case "--after" when options.Shots.Count > 0: options.Shots[^1] = (options.Shots[^1].File, Seconds()); break;
                case "--sheet": options.Sheet = Next(); break;
                case "--page": options.Page = (int)Seconds(); break;
                case "--names": options.HasNames = true; break;
                case "--modifier": options.Modifier = Next(); break;
                case "--charms": options.Charms.AddRange(Next().Split(',').Select(Charm)); break;
                case "--full-table": options.HasFullTable = true; break;
                case "--deck-box": options.HasDeckBox = true; break;
                case "--terminal": options.HasTerminal = true; break;
                case "--ending": options.Ending = Next(); break;
                case "--camera": options.Camera = Pose(Next()); break;
                case "--sounds": options.Sounds = Next(); break;
                case "--debug": options.IsForDevelopers = true; break;
                case "--phone": options.IsPhone = true; break;
                case "--measure": options.Measure = Seconds(); break;
                case "--windowless": options.IsWindowless = true; break;
                default: throw new FormatException($"\"{words[i]}\" isn't understood here.");
            }

            string Next() => ++i < words.Length ? words[i] : throw new FormatException($"Something is missing after {words[i - 1]}.");

            double Seconds() => double.TryParse(Next(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= 0
                ? number
                : throw new FormatException($"\"{words[i]}\" is no number.");
        }
        if (options.Sheet is not (null or "models" or "textures" or "sprites" or "charms") && TestScenes.Find(options.Sheet) is null)
            throw new FormatException("There are sheets of models, textures, sprites, charms, texts and numbers.");
        if (options.Charms.Count > 0 && options.Sheet is null && options.Shots.Count == 0)
            throw new FormatException("Charms are laid on the table only for a shot.");
        if (options.HasFullTable && options.Shots.Count == 0 && options.Measure == 0)
            throw new FormatException("The table is filled only for a shot or to measure.");
        if ((options.HasDeckBox || options.HasTerminal) && options.Shots.Count == 0 && options.Measure == 0)
            throw new FormatException("The deck box and the terminal are opened only for a shot or to measure.");
        if (options.Ending is { } ending && !EndingOnShow.All.Contains(ending))
            throw new FormatException($"No ending is called {ending}.");
        if (options.Ending is not null && options.Shots.Count == 0 && options.Measure == 0)
            throw new FormatException("An ending is shown only for a shot or to measure.");
        return options;
    }

    private static (Vector3 Place, Vector3 Angles) Pose(string text)
    {
        var numbers = text.Split(',').Select(static word => float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : float.NaN).ToArray();
        return numbers.Length == 5 && numbers.All(float.IsFinite)
            ? (new(numbers[0], numbers[1], numbers[2]), new(numbers[3], numbers[4], 0))
            : throw new FormatException($"A camera needs five numbers, such as 0,6,-1.5,0,180, not \"{text}\".");
    }

    private static PowerupScript.Identifier Charm(string name) =>
        Enum.TryParse<PowerupScript.Identifier>(name, ignoreCase: true, out var charm) && Enum.IsDefined(charm)
            ? charm
            : throw new FormatException($"No charm is called {name}.");
}
