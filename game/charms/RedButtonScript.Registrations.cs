using System.Text;

namespace Quarnvale;

/// <remarks>
/// Charms fire in the order of registering, except that a new one takes the place that became free last. They come and go
/// while others fire: a pass over the list takes no notice of those that came after it began.
/// </remarks>
public sealed partial class RedButtonScript
{
    private readonly List<RegistrationCapsule?> registrations = [];
    private readonly Stack<int> freePlaces = [];
    private readonly List<RegistrationCapsule> registrationsPool = [];
    private readonly List<RegistrationCapsule> damagedRegistrations = [];
    private readonly HashSet<PowerupScript> noTimingCharms = [];
    private int newestRegistration;

    // Each query answers with its own list, which its next call fills anew.
    private readonly List<PowerupScript> _tempRegistrationsList = [];
    private readonly List<PowerupScript> _temp_AvailableRegistrations_List = [];
    private readonly List<PowerupScript> _temp_UntriggerableRegistrations_List = [];

    /// <summary>A charm that is registered already keeps its place.</summary>
    public static void PowerupRegistration_Add(
        PowerupScript powerup, ButtonCallback onPress, RegistrationCapsule.Timing timing, ButtonCallback? onReset)
    {
        if (!instance.Exists())
            return;
        var capsule = instance.CapsuleOf(powerup) ?? instance.Register(powerup);
        (capsule.onPressed, capsule.onReset, capsule.timing) = (onPress, onReset, timing);
        if (timing == RegistrationCapsule.Timing.noTiming)
            instance.noTimingCharms.Add(powerup);
    }

    public static void PowerupRegistration_Remove(PowerupScript powerup)
    {
        if (instance.Exists())
            CapsuleRemoveAndCleanUp(instance.CapsuleOf(powerup));
    }

    public static void CapsuleRemoveAndCleanUp(RegistrationCapsule? capsule)
    {
        if (!instance.Exists() || capsule is null || instance.registrations.IndexOf(capsule) is var place && place < 0)
            return;
        instance.registrations[place] = null;
        instance.freePlaces.Push(place);
        instance.registrationsPool.Add(capsule);
        if (capsule.powerup.Exists())
            GameplayData.Powerup_ButtonBurnedOut_Set(capsule.powerup.identifier, 0);
        (capsule.powerup, capsule.onPressed, capsule.onReset, capsule.timing) = (null, null, null, RegistrationCapsule.Timing.undefined);
    }

    /// <summary>Writes into the run who stands where, and which place was free last.</summary>
    public static void SavePlaces(GameplayData run)
    {
        if (!instance.Exists())
            return;
        run.redButtonPlaces = PlatformDataMaster.EnumListToString(
            instance.registrations.ConvertAll(static capsule => capsule?.powerup is { } powerup ? powerup.identifier : PowerupScript.Identifier.undefined), ',');
        run.redButtonFreePlaces = [.. instance.freePlaces];
    }

    /// <summary>The charms of a run that goes on have registered in the order of the table. Each goes back to its place.</summary>
    public static void RestorePlaces(GameplayData run)
    {
        if (!instance.Exists() || run.redButtonPlaces.Length == 0)
            return;
        var (places, freePlaces) = (instance.registrations, instance.freePlaces);
        var registered = places.OfType<RegistrationCapsule>().ToDictionary(static capsule => capsule.powerup!.identifier);
        places.Clear();
        foreach (var charm in PlatformDataMaster.EnumListFromString<PowerupScript.Identifier>(run.redButtonPlaces, ','))
            places.Add(registered.Remove(charm, out var capsule) ? capsule : null);
        places.AddRange(registered.Values);

        freePlaces.Clear();
        foreach (var place in Enumerable.Range(0, places.Count).OrderByDescending(place => (uint)Array.IndexOf(run.redButtonFreePlaces, place)))
            if (places[place] is null)
                freePlaces.Push(place);
    }

    /// <summary>A list that the next call fills anew; none without a red button.</summary>
    public static List<PowerupScript>? RegisteredPowerupsGet() =>
        instance.Exists() ? instance.List(instance._tempRegistrationsList, static _ => true) : null;

    /// <inheritdoc cref="RegisteredPowerupsGet"/>
    public static List<PowerupScript>? RegisteredPowerupsGet_OnlyTriggerables() =>
        instance.Exists() ? instance.List(instance._temp_AvailableRegistrations_List, static powerup => IsCharmTriggerableNow(powerup.identifier)) : null;

    /// <inheritdoc cref="RegisteredPowerupsGet"/>
    public static List<PowerupScript>? RegisteredPowerupsGet_ActivatedOnes() =>
        instance.Exists() ? instance.List(instance._temp_UntriggerableRegistrations_List, static powerup => instance!.ShownCounter(powerup) > 0) : null;

    public static bool HasPowerupsRegistered() => RegisteredPowerupsGet() is { Count: > 0 };

    public static void DamagedCapsules_Add(RegistrationCapsule capsule)
    {
        if (instance.Exists() && !instance.damagedRegistrations.Contains(capsule))
            instance.damagedRegistrations.Add(capsule);
    }

    /// <summary>Tells of all that a pass found, once, and takes them out.</summary>
    public static void DamagedCapsules_Clean()
    {
        if (!instance.Exists() || instance.damagedRegistrations.Count == 0)
            return;
        var message = new StringBuilder("Error! Red button has -Damaged Capsules-:\n");
        foreach (var capsule in instance.damagedRegistrations)
        {
            message.Append(capsule.powerup.Exists() ? capsule.powerup.GameObject.Name : " - Powerup is null");
            if (capsule.onPressed is null)
                message.Append(" - Callback is null");
            if (capsule.timing != RegistrationCapsule.Timing.undefined)
                message.Append(" - Timing: ").Append(capsule.timing);
            message.Append('\n');
            CapsuleRemoveAndCleanUp(capsule);
        }
        instance.damagedRegistrations.Clear();
        Log.Error(message.ToString());
        ConsolePrompt.LogError(message.ToString());
    }

    /// <summary>Nothing for a free place, a charm that came after the pass began, and a damaged registration, which is noted.</summary>
    /// <param name="newest">What <see cref="newestRegistration"/> was when the pass began.</param>
    private RegistrationCapsule? IntactRegistrationAt(int place, int newest)
    {
        if (registrations[place] is not { } capsule || capsule.number > newest)
            return null;
        if (!capsule.IsDamaged)
            return capsule;
        DamagedCapsules_Add(capsule);
        return null;
    }

    private RegistrationCapsule? CapsuleOf(PowerupScript powerup)
    {
        foreach (var capsule in registrations)
            if (capsule?.powerup == powerup)
                return capsule;
        return null;
    }

    private RegistrationCapsule Register(PowerupScript powerup)
    {
        var capsule = registrationsPool.Count > 0 ? registrationsPool[0] : new();
        registrationsPool.Remove(capsule);
        (capsule.powerup, capsule.number) = (powerup, ++newestRegistration);
        if (freePlaces.TryPop(out var place))
            registrations[place] = capsule;
        else
            registrations.Add(capsule);
        return capsule;
    }

    private List<PowerupScript> List(List<PowerupScript> list, Func<PowerupScript, bool> belongs)
    {
        list.Clear();
        foreach (var capsule in registrations)
            if (capsule is not null && capsule.powerup.Exists() && belongs(capsule.powerup))
                list.Add(capsule.powerup);
        return list;
    }
}
