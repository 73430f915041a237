/*
 * Holds the seed as one uint and shows it digit by digit on the wheels. Open shows the holder and
 * picks a first button, SetSeed spreads each new number over the wheels, and ConfirmSeed hands the
 * result to GameplayMaster before it closes the menu. Close sets both the number and the wheels
 * back to 0, so that they agree at the next opening.
 */
namespace Quarnvale;

/// <summary>Wheels on which a player sets the seed of the next run. Together they are one number: each carries into the next.</summary>
public sealed partial class SeedMenuScript : Singleton<SeedMenuScript>
{
    public const int PLAYER_INDEX = 0;

    // Set by the scene.
    public GameObject? holder;
    public Label? titleText, descriptionText;
    public SeedMenuButton[] buttons = [];
    public SeedMenuButton[] cypherButtonsInDecimalOrder = [];

    /// <summary>The highest wheel: whoever types begins there.</summary>
    public SeedMenuButton? initialButton;

    public SeedMenuButton? okButton, backButton;

    private SeedMenuButton? currentSeedMenuButton;
    /// <summary>
    /// The wheels must always show this number; change it through SetSeed, or set the wheels along
    /// with it as Close does.
    /// </summary>
    private uint seedInputNum;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public static void Open()
    {
        if (!instance.Exists())
            return;
        instance.holder!.SetActive(true);
        instance.TextUpdate();
        Sound.Play_Unpausable("SoundMenuPopUp");
        foreach (var button in instance.buttons)
            button.HoveredSet(false);
        // After touch nothing is chosen until a finger comes down. Otherwise the first wheel is
        // marked here already, so that the first Update finds it hovered and plays no sound for
        // it.
        instance.currentSeedMenuButton = MobileMaster.DidLastUseTouchInput ? null : instance.initialButton;
        instance.currentSeedMenuButton?.HoveredSet(true);
    }

    public static void Close()
    {
        if (!instance.Exists())
            return;
        // The holder goes first: wheels that are no longer active take their 0 without sound or
        // roll.
        instance.holder!.SetActive(false);
        instance.seedInputNum = 0;
        foreach (var wheel in instance.cypherButtonsInDecimalOrder)
            wheel.SetNumber(0);
    }

    public bool Back()
    {
        Sound.Play_Unpausable("SoundMenuBack");
        Close();
        return true;
    }

    public void ConfirmSeed()
    {
        Sound.Play_Unpausable("SoundMenuSelect");
        // The digits have to be read before Close sets them to 0.
        var seed = 0u;
        foreach (var wheel in cypherButtonsInDecimalOrder)
            seed += wheel.decimalPlaceN * wheel.GetNumber();
        // The upper half of the uint range turns negative in an unchecked cast: 4294967295 is
        // handed on as -1.
        GameplayMaster.specificSeedRequest_ForNewGame = (int)seed;
        Close();
    }

    public void TextUpdate()
    {
        titleText!.Text = Translation.Get("MENU_SEED_INPUT_TITLE");
        descriptionText!.Text = Translation.Get("MENU_SEED_INPUT_DESCRIPTION");
    }

    protected override void OnEnable() => TextUpdate();

    protected override void Start() => holder!.SetActive(false);

    /// <summary>What would pass the ends stops there; at the upper one all wheels blink.</summary>
    private void SetSeed(long number)
    {
        // 4294967295 + 1 stays at 4294967295 and blinks, 0 - 1 stays at 0 without blinking.
        seedInputNum = (uint)Math.Clamp(number, 0, uint.MaxValue);
        foreach (var wheel in cypherButtonsInDecimalOrder)
        {
            // For 1750 the wheel of 100 gets 1750 / 100 = 17, and 17 % 10 = 7. The place of a
            // wheel must not be 0.
            wheel.SetNumber(seedInputNum / wheel.decimalPlaceN % 10);
            if (number > uint.MaxValue)
                wheel.FlashRed();
        }
    }
}
