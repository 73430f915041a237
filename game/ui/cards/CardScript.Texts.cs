/*
 * Splits the upkeep of the card's labels by how often it is needed. TextUpdate builds the strings
 * and runs when the card is switched on or turned over, while ColorTexts runs from Update in each
 * frame and sets only colours. A text that may not be read keeps its string and gets an alpha of
 * zero.
 */
namespace Quarnvale;

/// <remarks>The three small texts on the card: copies owned, victories, and a mark for the card of this run.</remarks>
public sealed partial class CardScript
{
    private const int HolographicFoil = 2;
    /// <summary>
    /// At 1440 degrees a second the sine goes round four times a second, so each blinking colour
    /// lasts 0.125 seconds.
    /// </summary>
    private const float BlinkingDegrees = 1440;

    private const string Hardcore = " " + Strings.TEXT_SPRITE_SKULL_ORANGE_64;

    /// <summary>Such a card can be played for ever, without copies.</summary>
    public bool IsHolographic =>
        DesiredFoilLevelGet() >= HolographicFoil || Data.GameData.RunModifier_FoilLevel_Get(identifier) >= HolographicFoil;

    public void TextUpdate()
    {
        var copies = Data.GameData.RunModifier_OwnedCount_Get(identifier);
        textVictories!.Text = DeckBoxScript.CanActuallyCountVictoriesForCards()
            ? $"{Strings.TEXT_SYMBOL_CARD_VICTORY}{Data.GameData.RunModifier_WonTimes_Get(identifier)}"
            : "";
        // A negative count stands for endless copies, just as the foil does.
        textCopies!.Text = (copies < 0 || IsHolographic ? Strings.TEXT_SPRITE_INFINITE : $"{copies}") + Strings.TEXT_SYMBOL_CARD_COPIES;
        textActive!.Text = GameplayData.RunModifier_GetCurrent() == identifier && !DeckBoxUI.IsPickingCard() && !MemoryPackDealUI.IsDealRunnning()
            ? Translation.Get("CARD_PICKED") + (Data.GameData.RunModifier_HardcoreMode_Get(identifier) ? Hardcore : "")
            : "";
    }

    private void ColorTexts(bool isReadable)
    {
        var isBright = Util.AngleSin(BlinkingDegrees * Tick.PassedTime) > 0;
        var opacity = isReadable ? 1 : 0;
        textActive!.Color = (isBright ? Yellow : C_ORANGE).WithAlpha(opacity);
        // Only a count of exactly zero blinks; a negative one is endless and stays white like a
        // positive one.
        textCopies!.Color = (Data.GameData.RunModifier_OwnedCount_Get(identifier) != 0 ? Color.White : isBright ? Color.Red : Yellow).WithAlpha(opacity);
        textVictories!.Color = textVictories.Color.WithAlpha(opacity);
    }
}
