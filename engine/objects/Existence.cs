using System.Diagnostics.CodeAnalysis;

namespace Quarnvale.Engine;

/// <summary>The one test for engine objects: neither null nor destroyed. <c>== null</c> and <c>?.</c> don't see a destroyed one.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this GameObject? thing) => thing is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? thing) => thing is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Transform? thing) => thing is { GameObject.IsDestroyed: false };
}
