namespace Quarnvale;

public static partial class Data
{
    private const string RESOLUTION_UPDATE_COMPLETED_KEY = "RESOLUTION_UPDATE_COMPLETED";

    /// <summary>Older builds chose a fixed resolution for phones. Once for each installation it goes back to the phone's own.</summary>
    private static void CheckResolution()
    {
        if (StoredValues.Get(RESOLUTION_UPDATE_COMPLETED_KEY) is not null)
            return;
        Log.Message("Detected Update to 1.3.2 (and Up) Set Resolution to Auto");
        StoredValues.Set(RESOLUTION_UPDATE_COMPLETED_KEY, "1");
        settings.VerticalResolutionSet(SettingsData.VerticalResolution._auto);
    }
}
