using System.Reflection;
using System.Runtime.CompilerServices;

namespace Quarnvale.Engine;

/// <summary>Has code compiled before it runs for the first time, so that the frame in which it does isn't long.</summary>
public static class EarlyCompiler
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Runs none of it, and may work beside the frame loop, to which it leaves half of the processors.</summary>
    public static void Compile(params Assembly[] assemblies) => Parallel.ForEach(
        assemblies.SelectMany(static assembly => assembly.GetTypes()),
        new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) },
        Compile);

    private static void Compile(Type type)
    {
        // What is generic is compiled for each use, and the runtime itself writes the methods of delegates.
        if (type.ContainsGenericParameters || type.IsSubclassOf(typeof(Delegate)))
            return;
        foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
            if (!method.IsAbstract && !method.ContainsGenericParameters)
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
