using System.Reflection;

namespace Quarnvale.Engine;

/// <summary>
/// Which per-frame hooks a component class really has. Thousands of components stand in the room and few of them do
/// something each frame; only those are walked. Looked up once a class.
/// </summary>
internal static class ComponentHooks
{
    private static readonly Dictionary<Type, Kinds> Known = [];

    [Flags]
    internal enum Kinds
    {
        None = 0,
        Update = 1,
        FixedUpdate = 2,
        LateUpdate = 4,
    }

    internal static Kinds Of(Type type)
    {
        if (Known.TryGetValue(type, out var kinds))
            return kinds;
        kinds = (Overrides(type, "Update") ? Kinds.Update : 0)
            | (Overrides(type, "FixedUpdate") ? Kinds.FixedUpdate : 0)
            | (Overrides(type, "LateUpdate") ? Kinds.LateUpdate : 0);
        Known[type] = kinds;
        return kinds;
    }

    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, [])?.DeclaringType != typeof(Component);
}
