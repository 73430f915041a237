/*
 * Adds passing changes to the player's field of view. Callers set a value under a tag, which makes
 * an entry at first use; FieldOfViewUpdate then fades the entries towards 0, reduces them to one
 * extra and writes the default plus that extra to the camera.
 */
namespace Quarnvale;

/// <remarks>The field of view: the player's own, and what moments of the game add to it for a while, each under a tag.</remarks>
public sealed partial class CameraGame
{
    /// <summary>
    /// Dictionary and list hold the same entries: one finds them by tag, the other is walked at
    /// each update, so both must grow together.
    /// </summary>
    private readonly Dictionary<string, FovEntry> fovExtraEntries = [];
    private readonly List<FovEntry> _fovExtraEntriesList = [];
    private float fovExtraTotal;

    /// <summary>Of all extras only the largest counts, or the most negative when their sum is below 0.</summary>
    public static void FieldOfViewExtraSet(string tag, float extra) => firstInstance!.FovExtraEntryEnsure(tag).value = extra;

    public static void FieldOfViewExtraDecaySpeedSet(string tag, float speed) => firstInstance!.FovExtraEntryEnsure(tag).decaySpeed = speed;

    /// <summary>
    /// Asking for an unknown tag also creates it, with a decay speed of 1.
    /// </summary>
    public static float FieldOfViewExtraDecaySpeedGet(string tag) => firstInstance!.FovExtraEntryEnsure(tag).decaySpeed;

    public static void FieldOfViewExtraPausableSet(string tag, bool pausable) => firstInstance!.FovExtraEntryEnsure(tag).pausable = pausable;

    public static bool FieldOfViewExtraPausableGet(string tag) => firstInstance!.FovExtraEntryEnsure(tag).pausable;

    public static float FieldOfViewExtraGet() => firstInstance!.fovExtraTotal;

    public void FieldOfViewDefaultUpdate() => fieldOfViewDefault = Data.SettingsData.inst.FovGet(CameraIndex());

    public FovEntry FovExtraEntryEnsure(string tag)
    {
        if (fovExtraEntries.TryGetValue(tag, out var entry))
            return entry;
        entry = new();
        fovExtraEntries.Add(tag, entry);
        _fovExtraEntriesList.Add(entry);
        return entry;
    }

    public void FieldOfViewUpdate()
    {
        foreach (var entry in _fovExtraEntriesList)
        {
            if (entry.pausable && !Tick.IsGameRunning)
                continue;
            var fade = entry.decaySpeed * Tick.Time;
            // Both branches stop at 0 instead of crossing it: -3 with a fade of 0.5 becomes -2.5.
            entry.value = entry.value > 0 ? Math.Max(0, entry.value - fade) : Math.Min(0, entry.value + fade);
        }
        fovExtraTotal = _FovExtraCompute();
        myCamera!.FieldOfView = fieldOfViewDefault + FieldOfViewExtraGet();
    }

    /// <summary>
    /// With 10 and -4 the sum is 6 and the result 10; with 3 and -8 the sum is -5 and the result
    /// -8.
    /// </summary>
    public float _FovExtraCompute()
    {
        var (sum, least, most) = (0f, 0f, 0f);
        foreach (var entry in _fovExtraEntriesList)
        {
            sum += entry.value;
            least = Math.Min(least, entry.value);
            most = Math.Max(most, entry.value);
        }
        return sum >= 0 ? most : least;
    }
}
