/*
 * Lets a new player on a computer carry his unlocks from the demo into the current game data.
 * OfferDemoData asks, ImportDemoData reads the file through ReadDemoData, and TakeOver copies the
 * voucher and the charms into Data.game. The answers arrive through popupQuestionAnswer, which
 * each box sets anew.
 */
namespace Quarnvale;

/// <remarks>Whoever played the demo keeps what he unlocked there.</remarks>
public sealed partial class IntroScript
{
    /// <summary>The passwords of older game data, the newest first.</summary>
    private const int OldestPassword = 0, NewestPassword = 3;

    private static string DemoFile => Path.Combine(
        PlatformDataMaster.OutsideExecutablePath, "Quarnvale Demo", "SaveData", "GameData", PlatformDataMaster.GAME_DATA_NAME_DEMO + ".json");

    private IEnumerator<Wait> OfferDemoData()
    {
        // New means that there is no file for the current data index; with one, the question isn't
        // asked.
        var isNewPlayer = !File.Exists(PlatformDataMaster.PathGet_GameDataFile(Data.GameDataIndex));
        if (!PlatformMaster.PlatformIsComputer() || !isNewPlayer || !File.Exists(DemoFile))
            yield break;
        yield return AskAbout(
            "INTRO_POPUP_QUESTION_DO_YOU_WANT_TO_IMPORT_DEMO_DATA_TITLE", "INTRO_POPUP_QUESTION_DO_YOU_WANT_TO_IMPORT_DEMO_DATA_DESCR_NEW_1");
        // The question after a failure sets the answer again, so Yes tries once more and No ends
        // the loop.
        while (popupQuestionAnswer == Yes)
        {
            if (ImportDemoData())
            {
                yield return Tell("INTRO_POPUP_DEMO_DATA_SUCCESFULL_TITLE", "INTRO_POPUP_DEMO_DATA_SUCCESFULL_DESCR");
                yield break;
            }
            yield return AskAbout("INTRO_POPUP_QUESTION_DEMO_DATA_FAIL_TITLE", "INTRO_POPUP_QUESTION_DEMO_DATA_FAIL_DESCR_NEW_1");
        }
    }

    private static bool ImportDemoData()
    {
        try
        {
            // Looked for again, since the file may have gone while the question was open. False
            // makes the caller offer another try.
            if (!File.Exists(DemoFile) || ReadDemoData(File.ReadAllText(DemoFile)) is not { } demo)
                return false;
            demo.Loading_Prepare();
            TakeOver(demo, Data.game!);
            // Sets the flag and returns true in one go.
            return GameplayMaster.drawerFromDemoUnlocked = true;
        }
        catch (Exception failure)
        {
            var error = "Error while looking for Demo data. Error: " + failure.Message;
            ConsolePrompt.LogError(error);
            Log.Error(error);
            return false;
        }
    }

    /// <summary>Plain, or in any cipher that the game ever used.</summary>
    private static Data.GameData? ReadDemoData(string text)
    {
        // Plain text first, then passwords 3, 2, 1 and 0 until one gives readable data. Each try
        // decrypts the text from the file, not the result of the try before, and only the last
        // failure is logged.
        var demo = PlatformDataMaster.FromJsonExt<Data.GameData>(text, out var isBroken, out var message);
        for (var password = NewestPassword; isBroken && password >= OldestPassword; password--)
            demo = PlatformDataMaster.FromJsonExt<Data.GameData>(
                Data.Decrypt_Wrapped(text, Data.PGameDataGet_LastOne(password)), out isBroken, out message);
        if (isBroken)
            ConsolePrompt.LogWarning(message ?? "", "");
        return demo;
    }

    private static void TakeOver(Data.GameData demo, Data.GameData progress)
    {
        // Only adds: what the demo lacks stays as it is in the progress.
        if (demo.demoVoucherUnlocked)
            progress.demoVoucherUnlocked = progress.drawersUnlocked[0] = true;
        foreach (var charm in demo._UnlockedPowerups_GetList())
            if (charm is not (PowerupScript.Identifier.undefined or PowerupScript.Identifier.count))
                progress.LockedPowerups_Unlock(charm);
    }
}
