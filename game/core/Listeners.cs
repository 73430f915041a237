namespace Quarnvale;

/// <summary>Calls the listeners of an event, each on its own: one that fails is logged, and the others have their turn.</summary>
public static class Listeners
{
    /// <param name="name">The event, for the log.</param>
    /// <param name="call">A static lambda, so that an event that is raised takes no memory.</param>
    public static void Call<TListener, TArgument>(TListener? listeners, string name, TArgument argument, Action<TListener, TArgument> call)
        where TListener : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener, argument);
            }
            catch (Exception failure)
            {
                Log.Exception($"{listener.Method.Name}, called by {name}", failure);
            }
        }
    }
}
