/*
 * Turns the words of the command line into one Options object, by which Program chooses what to
 * start and Play how to run it. Read goes through the words once; its local functions Next and
 * Seconds share the loop's index, so an option takes its value along. Checks that concern several
 * options or other classes follow after the loop. Whatever isn't understood ends in a
 * FormatException, whose message Program prints before Help. The setters are private, but the
 * lists stay open: while the game runs, the Shots class takes each saved picture out of the very
 * list kept here.
 */
using System.Globalization;

namespace Quarnvale.Desktop;

/// <summary>What was asked for on the command line.</summary>
internal sealed record Options
{
    /// <summary>
    /// Program prints this for --help and after an error from Read. Nothing ties the text to the
    /// switch in Read, so an option added or renamed there has to be changed here by hand.
    /// </summary>
    public const string Help = """
        ./play [OPTIONS]                starts the game

        To play
          --phone                       plays as on a phone of 6.1 inches: the mouse is the finger; with the right Ctrl key
                                        held a second one rests on the screen, with the right Shift key three more
          --debug                       plays as developers do: frame rate, shortcuts in the menu; Ctrl and Tab open the console
          --camera X,Y,Z,PITCH,YAW      starts in the room with a camera that flies freely from there: W, A, S, D, Q, E and
                                        the mouse fly it, Shift hurries, the keypad's + and - change its speed, F1 to F4
                                        follow tracks, F10 flies again; with --shot it stays, and only the room is drawn

        To look
          --shot FILE --after SECONDS   goes straight into the room, saves a picture of the window then, and ends after the
                                        last one; may be repeated
          --sheet WHAT                  shows all models, textures, sprites or charms; texts: every language in every size
                                        and font, some of them trembling; letters: each one that the texts use, as headings
                                        and as texts show it; numbers: how evenly random numbers fall (R again, + other seed,
                                        I slowly, F one more); with --shot it saves that instead
          --page N                      shows a further page of a sheet, from 1
          --names                       writes the names under the charms of a sheet
          --modifier NAME               shows the charms of a sheet in the colour of a modifier, such as SymbolMult
          --charms NAME,NAME            shows these large and from all sides on a sheet; for a shot, lays them on the table
          --sounds FOLDER               saves every sound and track there as a WAV file, lists them and ends
          --icon FILE                   saves the program's icon there, for Windows, and ends

        To measure
          --measure SECONDS             plays so long as fast as it can, prints its figures and ends
          --windowless                  with it, plays without a window instead

        One of these, for a shot or to measure
          --full-table                  lays as many charms on the table as it holds
          --deck-box                    opens the box of memory cards
          --terminal                    logs in and leafs through all charms
          --ending WHAT                 plays up to the end: bad, good, bad-credits, good-credits or graft
        """;

    /// <summary>Pictures to save, with the seconds after which they are due.</summary>
    public List<(string File, double After)> Shots { get; } = [];

    /// <summary>
    /// Null for no sheet, which makes Program start the game. After Read it is one of the four
    /// names listed there or one that TestScenes.Find knows.
    /// </summary>
    public string? Sheet { get; private set; }

    public int Page { get; private set; } = 1;

    public bool HasNames { get; private set; }

    /// <summary>
    /// Kept as typed; Read doesn't compare it with the modifiers there are.
    /// </summary>
    public string? Modifier { get; private set; }

    /// <summary>
    /// Identifiers in the order given, repeated ones included. Empty means that none was asked for.
    /// </summary>
    public List<PowerupScript.Identifier> Charms { get; } = [];

    public bool HasFullTable { get; private set; }

    public bool HasDeckBox { get; private set; }

    /// <summary>
    /// Null or one of EndingOnShow.All; Read sees to that.
    /// </summary>
    public string? Ending { get; private set; }

    /// <summary>Where the free camera starts, with pitch and yaw.</summary>
    public (Vector3 Place, Vector3 Angles)? Camera { get; private set; }

    public bool HasTerminal { get; private set; }

    /// <summary>
    /// When set, Program saves the sounds and ends before a window is opened, even if Icon is set
    /// too.
    /// </summary>
    public string? Sounds { get; private set; }

    public string? Icon { get; private set; }

    public bool IsForDevelopers { get; private set; }

    /// <summary>
    /// Play then sets the platform to Android, and OpenWindow doesn't ask for full screen.
    /// </summary>
    public bool IsPhone { get; private set; }

    /// <summary>
    /// In seconds. 0 stands for not measuring, so "--measure 0" is the same as leaving it out.
    /// </summary>
    public double Measure { get; private set; }

    /// <summary>
    /// Program looks at this before sounds, icon and sheets, and hands on nothing but Measure.
    /// </summary>
    public bool IsWindowless { get; private set; }

    /// <summary>By a player, not just looked at or measured.</summary>
    public bool IsPlayed => Shots.Count == 0 && Sheet is null && Measure == 0;

    /// <exception cref="FormatException">Something isn't understood; the message says what.</exception>
    public static Options Read(string[] words)
    {
        var options = new Options();
        for (var i = 0; i < words.Length; i++)
        {
            // An option given twice keeps its last value, while --shot and --charms add to their
            // lists.
            switch (words[i])
            {
                case "--shot": options.Shots.Add((Next(), 0)); break;
                // Belongs to the latest --shot, which is due at 0 seconds until this changes it.
                // "--shot a.png --after 3 --shot b.png" gives a.png at 3 and b.png at 0. Before
                // any --shot the guard fails, and the word falls through to the error below.
                case "--after" when options.Shots.Count > 0: options.Shots[^1] = (options.Shots[^1].File, Seconds()); break;
                case "--sheet": options.Sheet = Next(); break;
                // Fractions are cut off: 2.7 gives page 2.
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
                case "--icon": options.Icon = Next(); break;
                case "--debug": options.IsForDevelopers = true; break;
                case "--phone": options.IsPhone = true; break;
                case "--measure": options.Measure = Seconds(); break;
                case "--windowless": options.IsWindowless = true; break;
                default: throw new FormatException($"\"{words[i]}\" isn't understood here.");
            }

            // Moves the loop's own index, so the loop doesn't read the value as an option. Past
            // the end, words[i - 1] is the option that lacks its value. A value that starts with
            // dashes is taken like any other.
            string Next() => ++i < words.Length ? words[i] : throw new FormatException($"Something is missing after {words[i - 1]}.");

            // The point is the decimal sign in every country. Negative numbers are refused, and so
            // is NaN, for which the comparison is false. Next has moved the index by then, so the
            // message quotes the value and not the option.
            double Seconds() => double.TryParse(Next(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= 0
                ? number
                : throw new FormatException($"\"{words[i]}\" is no number.");
        }
        // Four sheets are known by name here; any other name has to be a scene of TestScenes.
        // Checked now, a wrong name fails before a window opens.
        if (options.Sheet is not (null or "models" or "textures" or "sprites" or "charms") && TestScenes.Find(options.Sheet) is null)
            throw new FormatException("There are sheets of models, textures, sprites, charms, texts, letters and numbers.");
        if (options.Ending is { } ending && !EndingOnShow.All.Contains(ending))
            throw new FormatException($"No ending is called {ending}.");
        // --full-table and --charms both fill the table and count as one, so they may be given
        // together; --charms with --deck-box makes two and is refused.
        bool[] shows = [options.HasFullTable || options.Charms.Count > 0, options.HasDeckBox, options.HasTerminal, options.Ending is not null];
        if (shows.Count(static isWanted => isWanted) > 1)
            throw new FormatException("Table, deck box, terminal and endings are shown one at a time.");
        // Without a shot or a measurement the game would be played by someone. A sheet is let
        // through as well, since --charms also chooses what a sheet shows.
        if (shows.Contains(true) && options.Sheet is null && options.Shots.Count == 0 && options.Measure == 0)
            throw new FormatException("Table, deck box, terminal and endings are shown only for a shot or to measure.");
        return options;
    }

    /// <summary>
    /// "0,6,-1.5,0,180" gives the place (0, 6, -1.5) and the angles (0, 180, 0): pitch, then yaw,
    /// with no roll.
    /// </summary>
    private static (Vector3 Place, Vector3 Angles) Pose(string text)
    {
        // A word that is no number becomes NaN, so that the one check for finite numbers below
        // refuses it together with infinite ones.
        var numbers = text.Split(',').Select(static word => float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : float.NaN).ToArray();
        return numbers.Length == 5 && numbers.All(float.IsFinite)
            ? (new(numbers[0], numbers[1], numbers[2]), new(numbers[3], numbers[4], 0))
            : throw new FormatException($"A camera needs five numbers, such as 0,6,-1.5,0,180, not \"{text}\".");
    }

    /// <summary>
    /// Upper and lower case are the same. TryParse also takes plain numbers, even those that no
    /// charm has, hence the question whether the result is defined.
    /// </summary>
    private static PowerupScript.Identifier Charm(string name) =>
        Enum.TryParse<PowerupScript.Identifier>(name, ignoreCase: true, out var charm) && Enum.IsDefined(charm)
            ? charm
            : throw new FormatException($"No charm is called {name}.");
}
