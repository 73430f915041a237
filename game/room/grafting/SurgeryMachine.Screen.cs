/*
 * Writes the screen for the shown graft. TextAndMatsUpdate runs after a turn of the strip and
 * after a graft: it fills in name and description, then ShowRecipe lists the ingredients, coloured
 * by what lies in the drawers, and ShowButton gives the price or the obstacle. ShowButton also
 * keeps in buttonIsRed whether the graft would be refused. PaintButton, which ReadButtons calls in
 * each round for the light under the mouse, only reads that, so the colour is as current as the
 * last ShowButton.
 */
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>What the screen says of the shown graft.</remarks>
public sealed partial class SurgeryMachine
{
    private const string Unknown = "???";

    private static readonly Color Yellow = Palette.Yellow;

    public Label? text_idleTitle;
    public Label? text_DescrPrompt;
    public Label? text_ButtonText;
    public Image? buttonImage;
    public Label? text_CharmName;
    public Label? text_CharmDescr;
    public Label[] texts_MaterialLabels = [];
    public Label[] text_ReceiptNames = [];
    public Transform[] charmsMaterialsSpawnPoints = [];

    /// <summary>Behind the places of the ingredients.</summary>
    public Image[] ingredientGlows = [];

    public List<CharmUiRenderer> charmMaterials = [];

    private bool buttonIsRed;

    /// <summary>Shows another graft, or the same one as things stand now.</summary>
    public void TextAndMatsUpdate()
    {
        // With no graft to show, the screen keeps what it had.
        if (GetCurrentlyInspectedPowerup() is not { } charm)
            return;
        // Replaces the words that a graft in progress puts there. The title is hidden right after,
        // but reads correctly when it is next switched on.
        ShowIdleText();
        text_idleTitle!.GameObject.SetActive(false);
        foreach (var label in texts_MaterialLabels)
            label.Text = Translation.Get("SURGERY_MACHINE_LABEL_MATERIALS");
        text_DescrPrompt!.Text = Strings.Translated(Strings.SantizationKind.uiAndMenus, "SURGERY_MACHINE_GRAFT_DESCR");

        // Hides only name and description; the recipe of a graft that isn't known yet is shown all
        // the same.
        var isHidden = !charm.IsKnown();
        text_CharmName!.Text = isHidden ? Unknown : charm.NameGet(includeModTag: false, includeGraftIcon: true, sanitize: true) ?? "";
        text_CharmDescr!.Text = isHidden
            ? $"<color=yellow>{Translation.Get("SURGERY_MACHINE_NAME_LOCKED")}</color>"
            : charm.DescriptionGet(includeRarity: false, includeBaseCost: false, includeModifier: false, 0.01f) ?? "";

        ShowRecipe(charm);
        ShowButton(charm);
        // Only if the graft could be made this moment; turning past it without coins or
        // ingredients sets nothing off.
        if (CanGraft(charm) && charm.identifier == _Graft_Apocalypse)
            Foretell();
        if (_isMobileLayout)
            UpdateBackButtonText();
    }

    private void ShowIdleText() => text_idleTitle!.Text = Translation.Get("SURGERY_MACHINE_IDLE_TEXT");

    private void ShowRecipe(PowerupScript charm)
    {
        // The icons of the recipe shown before have to go, or they would stand among the new ones.
        CharmUiRenderer.PoolDestroy(charmMaterials);
        var occupied = PowerupScript.array_InDrawer.Count(static inDrawer => inDrawer is not null);
        for (var i = 0; i < text_ReceiptNames.Length; i++)
        {
            // A row beyond the recipe gets a dash. A row for any charm takes it that each row
            // above uses up one drawer: with two drawers occupied it counts as there at index 1
            // and as missing at index 2. Only a named ingredient gets an icon.
            var (text, color) = i >= charm.receiptCharms.Count ? ("-", ORANGE)
                : charm.receiptCharms[i] == PowerupScript.AnyCharm ? (Translation.Get("SURGERY_MACHINE_ANY_MATERIAL"), ColorOf(i < occupied))
                : ShowIngredient(charm.receiptCharms[i], charmsMaterialsSpawnPoints[i]);
            ingredientGlows[i].Enabled = i < charm.receiptCharms.Count;
            (text_ReceiptNames[i].Text, text_ReceiptNames[i].Color) = (text, color);
        }
    }

    private (string Name, Color Color) ShowIngredient(PowerupScript.Identifier identifier, Transform place)
    {
        // The icon appears even if the name is withheld below.
        if (CharmUiRenderer.PoolSpawn(identifier, 0, place, normalizeScale: true, IngredientScale(identifier), 0, false, false, null, null) is { } icon)
            charmMaterials.Add(icon);
        // The name is withheld if the charm isn't found, or if it is both secret and not known
        // yet; one that is merely not known is named. A withheld one is red even if it lies in a
        // drawer.
        return PowerupScript.GetPowerup_Quick(identifier) is not { } ingredient || (!ingredient.IsKnown() && Data.GameData.IsPowerupSecret(identifier))
            ? (Unknown, Color.Red)
            : (ingredient.NameGet(includeModTag: false, includeGraftIcon: true, sanitize: true) ?? "", ColorOf(ingredient.inDrawerChached));
    }

    private static Color ColorOf(bool isThere) => isThere ? Colors.GetColor("olive") : Color.Red;

    /// <summary>The first thing that forbids the graft, or else its price.</summary>
    private void ShowButton(PowerupScript charm)
    {
        var price = $"{GameplayData.GraftCost.ToStringSmart()}{Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_32}";
        // The first match wins: without ingredients and without coins it speaks of the ingredients
        // and adds the price. The words come from here but the colour from CanGraft, so both have
        // to test the same things, down to a cost that just equals the coins.
        text_ButtonText!.Text =
            charm.GraftIsAlreadyCreated() ? Translation.Get("SURGERY_MACHINE_PROMPT_ALREADY_CREATED")
            : PowerupScript.IsBanned(charm.identifier, charm.archetype) ? Translation.Get("SURGERY_MACHINE_PROMPT_BANNED")
            : !charm.IsRecepyReady() ? $"{Translation.Get("SURGERY_MACHINE_PROMPT_NO_MATERIAL")} +{price}"
            : GameplayData.GraftCost > GameplayData.CoinsGet() ? $"{Translation.Get("SURGERY_MACHINE_PROMPT_NOT_ENOUGH_COINS")} ({price})"
            : $"{PromptOfGamepad()}{Translation.Get("SURGERY_MACHINE_PROMPT_DO_SURGERY")}<color=white> ({price})</color>";
        buttonIsRed = !CanGraft(charm);
        text_ButtonText.Color = buttonIsRed ? Color.Red : Yellow;
        // Reads buttonIsRed, so it has to come after it is set.
        PaintButton();
    }

    /// <summary>A gamepad is told which of its buttons grafts.</summary>
    private void FollowDevice(Controls.InputActionMap? map)
    {
        // The prompt is part of the button's text, so the whole text is made anew. A closed
        // machine is passed over.
        if (IsEnabled() && GetCurrentlyInspectedPowerup() is { } charm)
            ShowButton(charm);
    }

    /// <summary>Red whenever a press would be refused.</summary>
    private void PaintButton() => buttonImage!.Color =
        (buttonIsRed ? Color.Red : ORANGE).WithAlpha(IsMouseShown ? buttonAlpha_Mouse : 1);

    /// <summary>
    /// Empty for other devices and also if there is no such player. The space at the end parts the
    /// symbol from the words that follow.
    /// </summary>
    private static string PromptOfGamepad() => Controls.GetPlayerByIndex(PLAYER_INDEX)?.lastInputKindUsed == Controls.InputKind.Joystick
        ? Controls.MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(PLAYER_INDEX, Controls.InputAction.menuSelect) + " "
        : "";

    private static void Foretell()
    {
        // The screen may be refreshed while the sound still plays, and it isn't started a second
        // time then.
        if (!Sound.IsPlaying(ApocalypseSound))
            Sound.Play(ApocalypseSound);
        CameraGame.ChromaticAberrationIntensitySet(4);
        CameraGame.FieldOfViewExtraSet("Apoc", -5);
    }

    /// <summary>Thin and small things are shown larger.</summary>
    private static float IngredientScale(PowerupScript.Identifier ingredient) => ingredient switch
    {
        Skeleton_Arm1 or Skeleton_Arm2 or Skeleton_Leg1 or Skeleton_Leg2 or SuperCapacitor or GoldenHand_MidasTouch or ConsolationPrize
            or PotatoPower or LocomotiveSteam or LocomotiveDiesel => 0.35f,
        Ankh or HorseShoe or HouseContract or Button2X or DearDiary or ExpiredMedicines or FideltyCard or DarkLotus or DiscA or DiscB
            or DiscC or CatTreats or HolyBible or Boardgame_C_Dealer or GoldenKingMida or Boardgame_M_Capitalist or _Graft_Sacrifice
            or _Graft_Sin or _Graft_EternalRest or _Graft_Resurrection => 0.3f,
        CrankGenerator or GrattaEVinci_ScratchAndWin or Sardines or TheCollector or ShoppingCart or ElectricityCounter or FakeCoin
            or PuppetPersonalTrainer or PuppetElectrician or PuppetFortuneTeller or PlayingCard_HeartsAce or PlayingCard_ClubsAce
            or PlayingCard_DiamondsAce or PlayingCard_SpadesAce or Jimbo or Dice_20 => 0.25f,
        _ => 0.2f,
    };
}
