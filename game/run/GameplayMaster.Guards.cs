namespace Quarnvale;

/// <remarks>One charm or device that fails must not end the run for all.</remarks>
public sealed partial class GameplayMaster
{
    public static void Raise(Event? handlers, string name) =>
        Listeners.Call(handlers, name, argument: 0, static (handler, _) => handler());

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
