namespace Quarnvale;

/// <remarks>Deals with two halves: a charm and its price, ingredients and what is grafted of them.</remarks>
public static partial class Data
{
    private static int saveHolds;
    private static (GameSavingReason Reason, int Slot)? heldSave;
    private static TaskCompletionSource<bool>? heldAnswer;

    /// <summary>
    /// Until this is disposed the game isn't saved, so that no half of a deal reaches the disk alone. Whatever asks for a save
    /// meanwhile gets one at the end, together. The end of the program waits a little for it, too.
    /// </summary>
    /// <example><c>using (Data.HoldSaves()) { … hand over, pay, also over several frames … }</c></example>
    public static IDisposable HoldSaves() => new SaveHold();

    public static bool AreSavesHeld() => saveHolds > 0;

    private static Task<bool> SaveGameLater(GameSavingReason reason, int slot)
    {
        heldSave = (reason, slot);
        heldAnswer ??= new();
        return heldAnswer.Task;
    }

    private static async Task SaveHeld()
    {
        if (heldSave is not { } save || heldAnswer is not { } answer)
            return;
        (heldSave, heldAnswer) = (null, null);
        answer.SetResult(await SaveGame(save.Reason, save.Slot));
    }

    private sealed class SaveHold : IDisposable
    {
        private bool isOver;

        internal SaveHold() => saveHolds++;

        public void Dispose()
        {
            if (isOver)
                return;
            isOver = true;
            if (--saveHolds == 0)
                SaveHeld().Forget("Data.HoldSaves");
        }
    }
}
