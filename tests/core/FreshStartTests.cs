/*
 * Loads a second copy of the engine and the game, plays one game in it and reports static fields
 * that look different afterwards. Read turns the fields into text before and after, Play starts,
 * runs and disposes the game between the two, and the test compares the texts by field name. Types
 * of the copy are not the ones this class is compiled against, so they are reached by reflection
 * and compared by name. Fields listed in Kept and those that hold content are left out.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

namespace Quarnvale.Tests;

/// <summary>One process plays many games, and each must be as fresh as the first.</summary>
public sealed class FreshStartTests
{
    /// <summary>What may stay: caches and counters that change nothing in a game.</summary>
    private static readonly string[] Kept =
    [
        "ComponentHooks.Known",
        "ModelCopy.Properties",
        "StaticState.Resets",
        "Graphic.changes",
        "Material.made",
        "Transform.changes",
        "DrawList.builds",
        "TextCatalogue.Languages",
    ];

    /// <summary>Content is made once and never changes, so it may stay too. Materials do change.</summary>
    private static readonly string[] Content = [nameof(Picture), nameof(Mesh), nameof(SoundClip), nameof(Font), nameof(Sprite), nameof(FrameAnimation)];

    /// <summary>
    /// Bounds how far Describe follows members, so that things that point at each other come to an
    /// end. A change below this depth goes unnoticed.
    /// </summary>
    private const int Depth = 4;
    /// <summary>
    /// Of a longer collection only the first 64 members are compared, but its count always is.
    /// </summary>
    private const int MostMembers = 64;

    [Fact]
    public void No_static_state_is_left_for_the_next_game()
    {
        // A copy of the game of its own, so that it is as untouched as in a new process.
        var copy = new Copy();
        var types = copy.Load("Quarnvale.Engine").Concat(copy.Load("Quarnvale.Game"))
            .Where(type => !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .ToArray();
        var first = Read(types);
        Play(types);
        // Read runs once, here; only the comparison is put off until left is asked for. Both
        // readings cover the same types, so each key is in the first one too.
        var left = Read(types).Where(state => !first[state.Key].Equals(state.Value)).Select(state => $"{state.Key}: {first[state.Key]} -> {state.Value}");

        Assert.True(!left.Any(), "Register with StaticState.OnReset what puts these back:\n" + string.Join('\n', left));
        copy.Unload();
    }

    private static void Play(Type[] types)
    {
        var gameType = types.Single(type => type.Name == nameof(HeadlessGame));
        // Start is static, hence no target, and its one argument is null.
        var game = gameType.GetMethod(nameof(HeadlessGame.Start))!.Invoke(null, [null])!;
        gameType.GetMethod(nameof(HeadlessGame.Run))!.Invoke(game, [5.0]);
        ((IDisposable)game).Dispose();
    }

    private static Dictionary<string, string> Read(Type[] types)
    {
        var state = new Dictionary<string, string>();
        foreach (var type in types)
        {
            // Runs static constructors before the first reading, so that a type first used during
            // play does not count as changed just for having been set up.
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                // Cuts off the namespace and its dot, which leaves names in the form that Kept
                // uses, such as Material.made.
                var name = $"{type.FullName![(type.Namespace!.Length + 1)..]}.{field.Name}";
                if (!field.IsLiteral && !Kept.Contains(name) && !IsContent(field.FieldType))
                    state[name] = Describe(field.GetValue(null), Depth);
            }
        }
        return state;
    }

    /// <summary>Values as they are, things by type and members, so that a new one in its first state looks the same.</summary>
    private static string Describe(object? value, int depth)
    {
        switch (value)
        {
            case null:
                return "nothing";
            case string or IFormattable or bool or char or Type:
                return value.ToString()!;
            // Listeners are compared by number only: one that is left over shows, one exchanged
            // for another does not.
            case Delegate listeners:
                return $"{listeners.GetInvocationList().Length} listeners";
        }
        var type = value.GetType();
        // Classes from outside the game that are not collections are given by type alone, so
        // changes within them are not seen.
        if (depth == 0 || IsContent(type) || (value is not IEnumerable && !type.IsValueType && type.Namespace?.StartsWith("Quarnvale") != true))
            return type.Name;
        // A sequence that is not a collection is not run through, since that could do work or
        // never end.
        if (value is IEnumerable and not ICollection)
            return type.Name;
        var members = value is ICollection many
            ? many.Cast<object?>().Take(MostMembers).Select(member => Describe(member, depth - 1)).Append($"{many.Count} members")
            : type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                .Where(field => field.Name != "<Number>k__BackingField")
                .Select(field => $"{field.Name}: {Describe(field.GetValue(value), depth - 1)}");
        return $"{type.Name} ({string.Join(", ", members)})";
    }

    /// <summary>
    /// Looks into type arguments and array elements as well, so a list of pictures or an array of
    /// meshes counts as content too.
    /// </summary>
    private static bool IsContent(Type type) =>
        Content.Contains(type.Name) || type.GetGenericArguments().Any(IsContent) || (type.IsArray && IsContent(type.GetElementType()!));

    private sealed class Copy() : AssemblyLoadContext("Second copy", isCollectible: true)
    {
        internal Type[] Load(string name) => LoadFromAssemblyPath(PathOf(name)).GetTypes();

        /// <summary>
        /// Null hands the request to the default context, so the framework is shared with the test.
        /// That is why the cast to IDisposable in Play works on an object of the copy.
        /// </summary>
        protected override Assembly? Load(AssemblyName name) =>
            name.Name!.StartsWith("Quarnvale.") ? LoadFromAssemblyPath(PathOf(name.Name)) : null;

        private static string PathOf(string name) => Path.Combine(AppContext.BaseDirectory, name + ".dll");
    }
}
