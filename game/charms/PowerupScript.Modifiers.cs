namespace Quarnvale;

/// <remarks>The modifier that a charm may carry, and what the equipped ones add up to.</remarks>
public sealed partial class PowerupScript
{
    private const int TicketsPerCharm = 3;
    private const int InterestPerCharm = 3;
    private const float SixSixSixChancePerCharm = 0.006f;

    /// <summary>Of a hundred; above the last row a charm gets none. With a modifier for sure, no draw goes beyond it.</summary>
    private const float ModifierForSure = 10.4999f;

    private const int RunsWithoutModifiers = 3;

#pragma warning disable format
    private static readonly (float UpTo, Modifier Modifier)[] ModifierDraws =
    [
        (2,     Modifier.thriskTicket),
        (3.5f,  Modifier.symbolMultiplier),
        (4.5f,  Modifier.patternMultiplier),
        (5.5f,  Modifier.obsessive),
        (7.5f,  Modifier.gambler),
        (9,     Modifier.speculative),
        (10.5f, Modifier.devious),
    ];

    /// <summary>Every modifier at the place of its value, but for the first: a plain charm has none of this.</summary>
    private static readonly ModifierTraits[] TraitsOfModifiers =
    [
        new(Modifier.symbolMultiplier,  +2, "[CMOD_NAME_SMULT]",       "POWERUP_CHARM_MODIFIER_SYMBOLS_MULT",  "MatPowerupMod SymbolMult"),
        new(Modifier.patternMultiplier, +3, "[CMOD_NAME_PMULT]",       "POWERUP_CHARM_MODIFIER_PATTERN_MULT",  "MatPowerupMod PatternMult"),
        new(Modifier.thriskTicket,      +1, "[CMOD_NAME_TICKET]",      "POWERUP_CHARM_MODIFIER_THRISK_TICKET", "MatPowerupMod ThriskTicket"),
        new(Modifier.obsessive,         +3, "[CMOD_NAME_OBSESSIVE]",   "POWERUP_CHARM_MODIFIER_OBSESSIVE",     "MatPowerupMod Obsessive"),
        new(Modifier.gambler,           +1, "[CMOD_NAME_GAMBLER]",     "POWERUP_CHARM_MODIFIER_GAMBLER",       "MatPowerupMod Gambler"),
        new(Modifier.speculative,       +2, "[CMOD_NAME_SPECULATIVE]", "POWERUP_CHARM_MODIFIER_SPECULATIVE",   "MatPowerupMod Speculative"),
        new(Modifier.devious,           -1, "[CMOD_NAME_DEVIOUS]",     "POWERUP_CHARM_MODIFIER_DEVIOUS",       "MatPowerupMod Devious"),
    ];
#pragma warning restore format

    /// <summary>Counts anew: charms come and go, and a charm on the table may get another modifier.</summary>
    public static void ModifiedPowerups_EquippedCounter_Refresh()
    {
        modifiedPowerups_EquippedCounter_SymbolMult = 0;
        modifiedPowerups_EquippedCounter_PatternMult = 0;
        modifiedPowerups_EquippedCounter_ThriskTicket = 0;
        modifiedPowerups_EquippedCounter_Obsessive = 0;
        modifiedPowerups_EquippedCounter_Gambler = 0;
        modifiedPowerups_EquippedCounter_Speculative = 0;
        modifiedPowerups_EquippedCounter_Devious = 0;
        CountModified(list_EquippedNormal);
        CountModified(list_EquippedSkeleton);
    }

    public static int ModifiedPowerups_GetCount(Modifier modifier)
    {
        switch (modifier)
        {
            case Modifier.symbolMultiplier: return modifiedPowerups_EquippedCounter_SymbolMult;
            case Modifier.patternMultiplier: return modifiedPowerups_EquippedCounter_PatternMult;
            case Modifier.thriskTicket: return modifiedPowerups_EquippedCounter_ThriskTicket;
            case Modifier.obsessive: return modifiedPowerups_EquippedCounter_Obsessive;
            case Modifier.gambler: return modifiedPowerups_EquippedCounter_Gambler;
            case Modifier.speculative: return modifiedPowerups_EquippedCounter_Speculative;
            case Modifier.devious: return modifiedPowerups_EquippedCounter_Devious;
            default:
                Log.Error($"PowerupScript: ModifiedPowerups_GetCount: Modifier not handled! Modifier: {modifier}");
                return 0;
        }
    }

    /// <summary>Thrisk tickets on top of a deadline's reward.</summary>
    public static int ModifiedPowerups_GetTicketsBonus() => TicketsPerCharm * modifiedPowerups_EquippedCounter_ThriskTicket;

    /// <summary>In percentage points.</summary>
    public static int ModifiedPowerups_GetInterestBonus() => InterestPerCharm * modifiedPowerups_EquippedCounter_Speculative;

    public static float ModifiedPowerups_Get666AdditionalChance() => SixSixSixChancePerCharm * modifiedPowerups_EquippedCounter_Devious;

    /// <summary>Rolls the charm's modifier. Nine charms of ten get none.</summary>
    /// <param name="canForceNone">Spares new players: no modifiers before their fourth run, their first drawer or their first deadline.</param>
    /// <param name="forceSomeModifier">None only where the devil's would come before the first drawer is open.</param>
    public void ModifierReEvaluate(bool canForceNone, bool forceSomeModifier)
    {
        if (isInstantPowerup)
            return;
        var modifier = canForceNone && IsPlayerNew() ? Modifier.none : DrawModifier(forceSomeModifier);
        GameplayData.Powerup_Modifier_Set(identifier, modifier, true);
    }

    /// <summary>The plain look for a plain charm.</summary>
    public Material? MaterialModifier_Get(Modifier modifier)
    {
        switch (modifier)
        {
            case Modifier.none: return materialDefault;
            case Modifier.symbolMultiplier: return materialMod_SymbolMult ??= Load();
            case Modifier.patternMultiplier: return materialMod_PatternMult ??= Load();
            case Modifier.thriskTicket: return materialMod_ThriskTicket ??= Load();
            case Modifier.obsessive: return materialMod_Obsessive ??= Load();
            case Modifier.gambler: return materialMod_Gambler ??= Load();
            case Modifier.speculative: return materialMod_Speculative ??= Load();
            case Modifier.devious: return materialMod_Devious ??= Load();
            default:
                Log.Error($"PowerupScript: MaterialModifier_Get: Modifier not handled! Modifier: {modifier}");
                return materialDefault;
        }

        Material? Load() => AssetMaster.GetGeneric<Material>(TraitsOf(modifier)!.Material);
    }

    /// <summary>Shows the sign that floats beside a modified charm.</summary>
    public void ApplyModifierEffects(Modifier modifier)
    {
        if (modifier == _modifierEffects_LastModifier)
            return;
        _modifierEffects_LastModifier = modifier;
        if (modifier != Modifier.none && TraitsOf(modifier) is null)
        {
            Log.Error($"PowerupScript: ApplyModifierEffects: Modifier not handled! Modifier: {modifier}");
            return;
        }
        Show(ref modEffect_SymbolMult, Modifier.symbolMultiplier);
        Show(ref modEffect_PatternMult, Modifier.patternMultiplier);
        Show(ref modEffect_ThriskTicket, Modifier.thriskTicket);
        Show(ref modEffect_Obsessive, Modifier.obsessive);
        Show(ref modEffect_Gambler, Modifier.gambler);
        Show(ref modEffect_Speculative, Modifier.speculative);
        Show(ref modEffect_Devious, Modifier.devious);

        // Most charms never carry a modifier, so a sign is made when it is first shown.
        void Show(ref GameObject? sign, Modifier meaning)
        {
            if (!sign.Exists() && modifier == meaning && modHolder_OutlineSwitcher.Exists() && MeshGet() is { } mesh)
                modHolder_OutlineSwitcher.Hang(sign = ModifierSigns.Build(meaning, mesh));
            if (sign.Exists())
                sign.SetActive(modifier == meaning);
        }
    }

    private static void CountModified(List<PowerupScript> charms)
    {
        foreach (var charm in charms)
        {
            switch (GameplayData.Powerup_Modifier_Get(charm.identifier))
            {
                case Modifier.symbolMultiplier: modifiedPowerups_EquippedCounter_SymbolMult++; break;
                case Modifier.patternMultiplier: modifiedPowerups_EquippedCounter_PatternMult++; break;
                case Modifier.thriskTicket: modifiedPowerups_EquippedCounter_ThriskTicket++; break;
                case Modifier.obsessive: modifiedPowerups_EquippedCounter_Obsessive++; break;
                case Modifier.gambler: modifiedPowerups_EquippedCounter_Gambler++; break;
                case Modifier.speculative: modifiedPowerups_EquippedCounter_Speculative++; break;
                case Modifier.devious: modifiedPowerups_EquippedCounter_Devious++; break;
            }
        }
    }

    private static bool IsPlayerNew() =>
        Data.GameData.inst!.runsDone <= RunsWithoutModifiers && DrawersScript.GetDrawersUnlockedNum() == 0 && GameplayData.DebtIndexGet() == 0;

    private static Modifier DrawModifier(bool isForSure)
    {
        // The first draw is taken even where the second one decides: later draws of a seed hang on it.
        var draw = R.Rng_PowerupsMod.Value * 100;
        if (isForSure)
            draw = R.Rng_PowerupsMod.Value * ModifierForSure;
        foreach (var (upTo, modifier) in ModifierDraws)
            if (draw <= upTo)
                return modifier == Modifier.devious && DrawersScript.GetDrawersUnlockedNum() == 0 ? Modifier.none : modifier;
        return Modifier.none;
    }

    private static ModifierTraits? TraitsOf(Modifier modifier) =>
        modifier is > Modifier.none and < Modifier.count ? TraitsOfModifiers[(int)modifier - 1] : null;

    /// <param name="ExtraPrice">In thrisk tickets.</param>
    /// <param name="NameTag">What becomes its coloured name.</param>
    private sealed record ModifierTraits(Modifier Modifier, int ExtraPrice, string NameTag, string DescriptionKey, string Material);
}
