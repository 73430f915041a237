/*
 * Fills the panel that describes hoveredPowerup: its texts, its buttons and its large model.
 * OpenBrowser prepares the screen on entering the navigation state; RefreshInspector then runs
 * whenever NavigationRoutine sees a change, while Decorate turns and blinks things each frame. The
 * model is the charm's own, so the one shown before is given back before the next is borrowed.
 * RefreshButtons redoes only the buttons and their prompt when the controls ask for new prompts.
 */
namespace Quarnvale;

/// <remarks>What the screen says of the chosen charm.</remarks>
public sealed partial class TerminalScript
{
    private const string Hidden = "<color=red>...</color>";
    private const float SizeOfChosen = 0.15f;

    /// <summary>Begins and ends an explanation in texts of charms. What they call small is too small for this glass.</summary>
    private const string Small = "<size=0.015>";

    // Set by the scene.
    public Transform? navigationInspectorMeshHolder;
    public Image? navigationGlobBehindInspectorPowerup;
    public Label? collectionTitleText;
    public Label? buyText;
    public Label? pageText;
    public Label? inspector_BuyAnnoyingText;
    public Label? inspector_BannedText;
    public Label? inspector_StateText;
    public BounceScript? inspector_StateTextBounceScr;
    public Label? inspector_TitleText;
    public Label? inspector_DescriptionText;
    public Label? inspector_UnlockInfosText;

    private static bool IsCompact => PlatformMaster.PlatformIsMobile() && MobileMaster.instance is { optimizeTerminalUI: true };

    private void OpenBrowser()
    {
        navigationHolder!.SetActive(true);
        PowerupMeshes_RestoreAll();
        // The page may be the old one, but its chosen charm has no model here any more.
        hoveredPowerupOld = null;
        // Whoever has walked here still pushes the stick.
        axisPrevious = ReadAxes();
        var owned = allPowerups.Count(static powerup => PowerupScript.IsUnlocked(powerup.identifier));
        // Compact screens drop the word and keep the count.
        collectionTitleText!.Text = $"{(IsCompact ? "" : Translation.Get("TERMINAL_COLLECTION_TITLE"))} ({owned}/{allPowerups.Count})";
        inspector_BuyAnnoyingText!.Text = Translation.Get("TEXT_BUY_ANNOYING_PROMPT");
        inspector_BannedText!.Text = Translation.Get("TEXT_BANNED_PROMPT");
    }

    /// <summary>Once a frame.</summary>
    private void Decorate()
    {
        navigationInspectorMeshHolder!.LocalEulerAngles = Sway.Now(WidestTurn);
        Blink(inspector_BuyAnnoyingText!);
        Blink(inspector_BannedText!);
        // The offer's glow changes colour at twice the pace of the blinking texts: 1440 degrees a
        // second are 4 rounds, each half yellow and half orange.
        navigationGlobBehindInspectorPowerup!.Color = !IsOffer(hoveredPowerup) ? C_ORANGE_FADED
            : Util.AngleSin(2 * BlinkingSpeed * Tick.PassedTime) > 0 ? C_YELLOW
            : C_ORANGE;

        static void Blink(Label text)
        {
            // The comparison with 0.5 comes first, then the inequality: the colour is only written
            // when the text must appear or vanish.
            if (text.Color.A > 0.5f != IsLit)
                text.Color = text.Color.WithAlpha(IsLit ? 1 : 0);
        }
    }

    /// <summary>
    /// Without HasOffer, an empty choice would equal an empty offer and pass for one.
    /// </summary>
    private bool IsOffer(PowerupScript? powerup) => HasOffer && powerup == offeredPowerup;

    private void RefreshInspector()
    {
        // Still the charm of the last frame, as NavigationRoutine updates hoveredPowerupOld only
        // afterwards. It may be the same charm again, when only the indices were reset, and is
        // then borrowed anew below.
        if (hoveredPowerupOld.Exists())
            PowerupMesh_Restore(hoveredPowerupOld);
        pageText!.Text = $"{pageIndex + 1}/{pagesCount}";
        if (hoveredPowerup is not { } powerup)
        {
            inspector_StateText!.Text = inspector_TitleText!.Text = inspector_DescriptionText!.Text = inspector_UnlockInfosText!.Text = buyText!.Text = "";
            navigationButton_Buy!.GameObject.SetActive(false);
            inspector_StateTextBounceScr!.additionalScaleDecay = 1;
            inspector_BuyAnnoyingText!.GameObject.SetActive(false);
            inspector_BannedText!.GameObject.SetActive(false);
            return;
        }
        var powerupState = PowerupState_Get(powerup);
        ShowTexts(powerup, powerupState);
        ShowButtons(powerup);
        PowerupMesh_Steal(powerup, navigationInspectorMeshHolder!, normalizeScale: true, SizeOfChosen);
        if (IsOffer(powerup))
            inspector_StateTextBounceScr!.SetBounceScale(0.1f);
        inspector_StateTextBounceScr!.additionalScaleDecay = IsOffer(powerup) ? 0 : 1;
        inspector_BuyAnnoyingText!.GameObject.SetActive(IsOffer(powerup));
        // The offer's own text takes precedence, so the two never show together.
        inspector_BannedText!.GameObject.SetActive(!IsOffer(powerup) && PowerupScript.IsBanned(powerup.identifier, powerup.archetype));
    }

    private void ShowTexts(PowerupScript powerup, TerminalPowerupState powerupState)
    {
        var isOutOfStock = powerupState == TerminalPowerupState.outOfStock;
        // Only a charm that can't be had yet keeps its secret; one on offer shows its name.
        var isSecret = Data.GameData.IsPowerupSecret(powerup.identifier) && (isOutOfStock || powerupState == TerminalPowerupState.locked) && !powerup.IsKnown();
        inspector_StateText!.Text = StateTextOf(powerup, powerupState);
        inspector_TitleText!.Text = isSecret ? "???" : powerup.NameGet(includeModTag: false, includeGraftIcon: true, sanitize: true) ?? "";
        // An out of stock charm that is no secret still shows its name, but not what it does or
        // needs.
        if (isSecret || isOutOfStock)
        {
            inspector_DescriptionText!.Text = inspector_UnlockInfosText!.Text = Hidden;
            return;
        }
        var description = powerup.DescriptionGet(includeRarity: true, includeBaseCost: true, includeModifier: false, 0.01f) ?? "";
        inspector_DescriptionText!.Text = IsCompact ? MobileMaster.AddSpaceBetweenSprites(description) : WithLegibleExplanations(description);
        var mission = powerup.UnlockMissionGet() ?? "";
        // The mission is struck out once the charm is unlocked; charms of the base set keep it
        // plain. The pattern takes both states together before the base set is asked.
        var isDone = powerupState is TerminalPowerupState.owned or TerminalPowerupState.justUnlocked && !powerup.IsBaseSet();
        inspector_UnlockInfosText!.Text = isDone ? $"<s>{mission}</s>" : mission;
    }

    private static string WithLegibleExplanations(string description)
    {
        var parts = description.Split(Small);
        // The same mark opens and closes, so the parts with odd numbers lie inside: a text of a,
        // mark, b, mark, c splits into three, and only b gets the larger size. Without a mark
        // there is one part and nothing changes.
        for (var i = 1; i < parts.Length; i += 2)
            parts[i] = $"<size=0.02>{parts[i]}</size>";
        return string.Concat(parts);
    }

    private static string StateTextOf(PowerupScript powerup, TerminalPowerupState powerupState)
    {
        switch (powerupState)
        {
            case TerminalPowerupState.owned: return Translation.Get("TERMINAL_POWERUP_STATE_OWNED");
            case TerminalPowerupState.offered: return $"<color=white>{powerup.UnlockPriceGet().ToStringSmart()}</color>{Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64}";
            case TerminalPowerupState.locked: return $"<color=#b48a6a>{Translation.Get("TERMINAL_POWERUP_STATE_LOCKED")}</color>";
            case TerminalPowerupState.outOfStock: return $"<color=red>{Translation.Get("TERMINAL_POWERUP_STATE_OUT_OF_STOCK")}</color>";
            case TerminalPowerupState.justUnlocked: return Translation.Get("TERMINAL_POWERUP_STATE_JUST_UNLOCKED");
            default:
                // PowerupState_Get gives undefined only for null, and RefreshInspector returns
                // before that, so a new state without a case here is what would end up in this
                // branch.
                Log.Error($"TerminalScript: PowerupState not handled. State: {powerupState}");
                return "Error!";
        }
    }

    /// <summary>For whoever takes another device while a charm is shown.</summary>
    public void RefreshButtons(Controls.InputActionMap? map = null)
    {
        // In other states, or with nothing chosen, the next RefreshInspector sets the buttons
        // itself.
        if (state == State.navigation && hoveredPowerup is { } powerup)
            ShowButtons(powerup);
    }

    private void ShowButtons(PowerupScript powerup)
    {
        var isOffer = IsOffer(powerup);
        // On a gamepad this line also has to tell how to leave, because the logout button is
        // hidden; otherwise it is empty for whatever isn't on offer.
        buyText!.Text = isOffer ? OfferTextOf(powerup) : UsesGamepad ? CloseText : "";
        // Whoever holds a gamepad needs no buttons, and has their room for the text.
        var (right, width) = UsesGamepad ? (0.348f, 0.4f) : (0.194f, 0.25f);
        var rect = buyText.GameObject.Rect;
        (rect.AnchoredPosition, rect.SizeDelta) = (rect.AnchoredPosition with { X = right }, rect.SizeDelta with { X = width });
        // On a gamepad menuSelect buys instead, as read in NavigationRoutine.
        navigationButton_Buy!.GameObject.SetActive(isOffer && !UsesGamepad);
        navigationButton_Buy.FlashState_Set(isOffer);
        navigationButton_Logout!.GameObject.SetActive(!UsesGamepad);
    }

    private string OfferTextOf(PowerupScript powerup)
    {
        var suffix = UsesGamepad ? $"   {CloseText}" : "";
        // The same comparison decides in BuyOffer, so the prompt announces the refusal that a
        // press would get.
        if (GameplayData.CoinsGet() < powerup.UnlockPriceGet())
            return $"<color=red>{Translation.Get("TEXT_PROMPT_NOT_ENOUGH_MONEY")}</color>{suffix}";
        var sign = UsesGamepad
            ? Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Controls.InputAction.menuSelect)
            : Strings.TEXT_SPRITE_FINGER_POINTER_ORANGE_32;
        return $"{Translation.Get("TEXT_PROMPT_BUY")} <color=white>(-{PriceTextOf(powerup)})</color> {sign}{suffix}";
    }

    private static string CloseText => $"{Translation.Get("TEXT_PROMPT_CLOSE")} "
        + Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Controls.InputAction.menuBack);
}
