namespace Quarnvale;

/// <summary>
/// Every object template by its name: what <see cref="Pool"/> and <see cref="Spawn"/> make copies of. Add yours as a table beside
/// what it belongs to, and name that table here.
/// </summary>
/// <remarks>
/// A template is a builder: each call gives a fresh, sleeping tree with all fields and listeners assigned. Whatever plays when
/// it is switched on may simply stand in it; the copy wakes when it is handed out.
/// </remarks>
/// <example><c>new("Effect Sparks", () => Sparks(Palette.Brass[4])),</c></example>
public static class TemplateCatalogue
{
    public static IReadOnlyList<ObjectTemplate> All { get; } =
    [
        .. ScreenTemplates.All,
        .. SymbolTemplates.All,
        .. SlotEffectTemplates.All,
        new(CharmUiRenderer.TemplateName, CharmUiRendererBuilder.Build),
        .. CardTemplates.All,
        .. PowerupBuilder.All,
    ];
}
