namespace Quarnvale;

/// <remarks>One charm or device that fails must not end the run for all.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>Calls handlers of this controller or of the slot machine, each on its own.</summary>
    public static void Raise(Delegate? handlers, string name)
    {
        if (handlers is null)
            return;
        foreach (var handler in handlers.GetInvocationList())
        {
            try
            {
                switch (handler)
                {
                    case Event ofTheRun: ofTheRun(); break;
                    case SlotMachineScript.Event ofTheMachine: ofTheMachine(); break;
                }
            }
            catch (Exception exception)
            {
                Log.Exception($"{handler.Method.Name}, called by {name}", exception);
            }
        }
    }

    /// <summary>Part of the way into the next deadline; whatever happens in it, the rest follows.</summary>
    /// <param name="what">For the log: "restocking the store".</param>
    public static void TryAfterDebtIncrease(string what, Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            var error = $"Error while {what} after debt increase. SOURCE: {exception.Source}\nMESSAGE: {exception.Message}\nSTACK TRACE: {exception.StackTrace}";
            Log.Error(error);
            ConsolePrompt.LogError(error);
        }
    }
}
