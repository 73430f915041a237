/*
 * Decides who is calling and what he offers, and shows it. DefinePhoneStuff keeps the order:
 * ChooseCaller sets the category, DrawOffer fills _phone_AbilitiesToPick from it, then ShowLine
 * and ShowOffer put both on the screen. The result lives in GameplayData and not here, so another
 * pickup shows the same offer as long as _phone_pickedUpOnceLastDeadline is set and no reroll asks
 * for new cards. PickTry later reads the same list by the number of the card.
 */
using static Quarnvale.AbilityScript;

namespace Quarnvale;

/// <remarks>Who calls, and what he offers. Each draw is the phone's, so a seeded run repeats it.</remarks>
public sealed partial class PhoneUiScript
{
    /// <summary>As many as the screen can show, whatever it does show.</summary>
    private const int AbilitiesDrawn = GameplayData.PHONE_ABILITIES_NUM_MAX;

    /// <summary>
    /// Bounds the search, for a category may have fewer favours to give than there are cards. The
    /// first 989 draws, from 999 down to 11, respect rarity; the last ten don't.
    /// </summary>
    private const int MostDraws = 999;

    /// <summary>The last draws take whatever can be had, however rare.</summary>
    private const int DrawsWithoutRarity = 10;

    private const int Questions = 5;
    private const int WelcomesBack = 3;

    private static readonly Color C_HOLY = Palette.Yellow;

    /// <summary>
    /// The previous offer without its last entry. DrawOffer fills it and then passes over what it
    /// holds.
    /// </summary>
    private readonly List<Identifier> sameAbilitiesRerollPreventionList = [];

    /// <summary>The call as it stands, or a new one where there is none yet or another offer is asked for.</summary>
    private void DefinePhoneStuff(bool refreshRequestedThis)
    {
        using var wholeCall = Data.HoldSaves();
        var run = GameplayData.Instance!;
        var isNewCall = !run._phone_pickedUpOnceLastDeadline;
        // Another offer doesn't change the caller; only a new call does.
        if (isNewCall)
            ChooseCaller(run);
        if (isNewCall || refreshRequestedThis)
            DrawOffer(run);
        ShowLine(run, isNewCall || refreshRequestedThis);
        ShowOffer(run);
        SecondaryButtonsRefresh();
        // From now on the call counts as picked up, and the next pickup finds it as it stands.
        run._phone_pickedUpOnceLastDeadline = true;
    }

    private void ChooseCaller(GameplayData run)
    {
        var debtIndex = GameplayData.DebtIndexGet();
        var isSpecial = run._phone_bookSpecialCall
            || GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier.Graft_ViciousCicle
            || debtIndex == GameplayData.SixSixSix_GetMinimumDebtIndex()
            || debtIndex == GameplayData.SuperSixSixSix_GetMinimumDebtIndex();
        // A booking is used up by this call, even if the call would have been special without it.
        run._phone_bookSpecialCall = false;
        // Set for each new call, so that no special category is left over from the last one.
        run._phone_lastAbilityCategory = Category.normal;
        if (!isSpecial)
            return;
        run._phone_SpecialCalls_Counter++;
        // A special call is holy once NineNineNine_IsTime holds, and evil otherwise. Only the
        // first holy one transforms the phone.
        var isHoly = GameplayData.NineNineNine_IsTime();
        run._phone_lastAbilityCategory = isHoly ? Category.good : Category.evil;
        if (isHoly && !run._phoneAlreadyTransformed)
            TransformTo999(run);
    }

    private void TransformTo999(GameplayData run)
    {
        // One mark stays in the run and prevents a second time; the other waits in this object for
        // the closing remark.
        run._phoneAlreadyTransformed = closeDialogueFlag_JustTransformedTo999 = true;
        Sound.Play("SoundPhoneHolyTransformation");
        FlashScreen.SpawnCamera(Color.White, 1, 2, CameraGame.firstInstance!.myCamera!);
        CameraGame.Shake(2);
        CameraGame.ChromaticAberrationIntensitySet(1);
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_SELECT_STRONG);
        PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.TheRighteousPath);
    }

    private void DrawOffer(GameplayData run)
    {
        var offer = run._phone_AbilitiesToPick;
        sameAbilitiesRerollPreventionList.Clear();
        // After an offer of A, B, C, D the first three are barred and D may come again. An empty
        // offer gives Take(-1), which yields nothing.
        sameAbilitiesRerollPreventionList.AddRange(offer.Take(offer.Count - 1));
        offer.Clear();
        if (!dict_ListsByCategory.TryGetValue(run._phone_lastAbilityCategory, out var abilities) || abilities.Count == 0)
        {
            // ShowOffer shows this single entry as a slot without a favour, and PickTry refuses
            // it.
            offer.Add(Identifier.undefined);
            return;
        }
        for (var draws = MostDraws; offer.Count < AbilitiesDrawn; draws--)
        {
            // Out of draws: one place goes to the first favour of the category, untested and
            // perhaps a duplicate, and the offer may stay shorter than AbilitiesDrawn.
            if (draws <= 0)
            {
                offer.Add(abilities[0].identifier);
                return;
            }
            var ability = abilities[R.Rng_Phone.Range(0, abilities.Count)];
            // Rarity comes last and is asked only for a favour that passed the other tests.
            if (!offer.Contains(ability.identifier) && ability.CanBePicked() && !sameAbilitiesRerollPreventionList.Contains(ability.identifier)
                && !(draws > DrawsWithoutRarity && ability.RarityRerollEvaluate()))
                offer.Add(ability.identifier);
        }
    }

    private void ShowLine(GameplayData run, bool isNewOffer)
    {
        var (caller, color) = run._phone_lastAbilityCategory switch
        {
            Category.normal => ("NORMAL", Color.White),
            Category.evil => ("EVIL", Color.Red),
            Category.good => ("HOLY", C_HOLY),
            _ => ("", default),
        };
        // An unknown category is logged and leaves the old text and colour standing.
        if (caller.Length == 0)
        {
            LogUndefinedCategory();
            return;
        }
        // An evil caller with a new offer and a drawn 3 gives PHONE_QUESTION_EVIL_3. The number
        // comes from Chance and not from R.Rng_Phone, which draws the offer.
        var key = isNewOffer
            ? $"PHONE_QUESTION_{caller}_{Chance.Range(0, Questions)}"
            : $"PHONE_PICKING_BACK_UP_{caller}_{Chance.Range(0, WelcomesBack)}";
        dialogueText!.ShowText(Translation.Get(key));
        dialogueText.GameObject.Get<Label>()!.Color = color;
        DialogueSound(run, useReplyVersion: false);
    }

    private void ShowOffer(GameplayData run)
    {
        var cards = PhoneAbilityUiScript.allAbilities;
        // SetAbility switches on only the cards in use, so all go off first.
        foreach (var card in cards)
            card.GameObject.SetActive(false);
        // Must come to at least 1, since the last shown card is read below.
        var shown = Math.Min(GameplayData.PhoneAbilitiesNumber_Get(), cards.Count);
        for (var i = 0; i < shown; i++)
        {
            // Where the list is shorter than the number of cards shown, the rest appear as slots
            // without a favour.
            var offered = i < run._phone_AbilitiesToPick.Count ? run._phone_AbilitiesToPick[i] : Identifier.undefined;
            PhoneAbilityUiScript.SetAbility(i, offered == Identifier.undefined ? null : AbilityGet(offered));
        }
        // The cards fill from the left, so the row moves right by half the width that is missing.
        // With one card hidden that is half of a card and its gap, which centres the others.
        var missing = cards[^1].GameObject.Rect.AnchoredPosition.X - cards[shown - 1].GameObject.Rect.AnchoredPosition.X;
        cardsHolder!.AnchoredPosition = new(missing / 2, 0);
    }

    private void SecondaryButtonsRefresh()
    {
        rerollButtonText!.Text = Strings.Translated(Strings.SantizationKind.menus, "PHONE_REROLL_PROMPT");
        backButtonText!.Text = Strings.Translated(Strings.SantizationKind.menus, "PHONE_BACK_PROMPT");
    }

    /// <summary>
    /// The voice follows the category of the caller; a category without one is logged and stays
    /// silent.
    /// </summary>
    private static void DialogueSound(GameplayData gpDataInst, bool useReplyVersion)
    {
        var voice = gpDataInst._phone_lastAbilityCategory switch
        {
            Category.normal => "SoundVoiceNormal",
            Category.evil => "SoundVoiceEvil",
            Category.good => "SoundVoiceGood",
            _ => null,
        };
        if (voice is null)
            LogUndefinedCategory();
        else
            Sound.Play(useReplyVersion ? $"{voice}_Reply" : voice, 1, Chance.Range(0.9f, 1.1f));
    }

    private static void LogUndefinedCategory() => Log.Error("PhoneUiScript: Undefined category for abilities.");
}
