/*
 * Holds the one ATM's labels, materials, timers and last shown values, and answers questions about
 * its state. Awake registers the machine in the static instance and OnDestroy takes it out again.
 * The static questions go through that instance, so they can be asked at any time and answer false
 * while no ATM exists.
 */
namespace Quarnvale;

/// <summary>Shows the debt, takes deposits, and pays interest. Once a debt is paid it leads into the next deadline.</summary>
public sealed partial class ATMScript : Component
{
    public const int PLAYER_INDEX = 0;

    public static readonly Color C_ORANGE = new(1, 0.5f, 0);
    public static readonly Color C_WHITISH_YELLOW = new(1, 1, 0.9f);

    public static ATMScript? instance;
    /// <summary>
    /// Static, so it outlasts any single ATM and goes back to false only with the reset in the
    /// static constructor or by an explicit write.
    /// </summary>
    public static bool deadlineBonusDialogueShowedSinceStartup;
    public static bool costIncreaseMessageShown;

    public Label? textRoundsLeft;
    public Label? textLabelsReachDepositInterest;
    public Label? textReachCoins;
    public Label? textDeposited;
    public Label? textInterest;
    public Transform? insertCoinHolderTr;
    public GameObject? crownImageObject;
    public GameObject? skullImageObject;
    public CoinVisualizerScript[] coinVisualizerChildren = [];
    public MeshRenderer? buttonMeshRend;
    public Material? buttonDefaultMaterial;
    public Material? buttonDealMaterial_0;
    public Material? buttonDealMaterial_1;
    public GameObject? buttonParticles;
    /// <summary>
    /// Relative to the machine. The property that differs only in its capital S adds the machine's
    /// position: at (3, 0, 1) it gives (3, 2, 1).
    /// </summary>
    public Vector3 sound3dOffset = new(0, 2, 0);

    // What the screen shows now; -1 is nothing yet.
    public BigInteger roundsLeftOld = -1;
    /// <summary>
    /// Real amounts start at 0, so -1 differs from each of them, even from an empty deposit.
    /// </summary>
    public BigInteger debtOld = -1;
    public BigInteger depositedOld = -1;
    public float interestOld = -1;
    public BigInteger hypoteticalInterestOld = -1;
    public BigInteger interestAccumulatedOld = -1;

    public bool debtClearCutscenePlaying;
    public int dealsProposalCounter;
    public float flashDepositTextTimer;
    public float depositButtonDelay;
    public Routine? buttonDealRoutine;

    /// <summary>
    /// Runs once, before the class is first used, and hands over what to clear; the clearing itself
    /// happens at each reset.
    /// </summary>
    static ATMScript() => StaticState.OnReset(() =>
    {
        instance = null;
        deadlineBonusDialogueShowedSinceStartup = false;
        costIncreaseMessageShown = false;
    });

    /// <summary>Where its sounds play.</summary>
    public Vector3 Sound3dOffset => Transform.Position + sound3dOffset;

    public static bool DebtClearCutsceneIsPlaying() => instance.Exists() && instance.debtClearCutscenePlaying;

    public static bool IsDepositButtonDelayed() => instance.Exists() && instance.depositButtonDelay > 0;

    /// <summary>The button flashes: a deal is on offer.</summary>
    public static void Button_SetDeal() { }

    /// <summary>
    /// No routine and a finished one both count as not running, so the field needn't be emptied
    /// when the routine ends.
    /// </summary>
    public static bool Button_DealIsRunning() => instance.Exists() && instance.buttonDealRoutine is { IsRunning: true };

    public static void Initialize() { }

    public void InsertCoinAnimation() { }

    public void UpdateStrings(bool forceUpdate) { }

    public void UpdateTextColor() { }

    public void DebtTextFlash() { }

    public void DepositFlashUpdate() { }

    public void OnLanguageChange() => UpdateStrings(true);

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // Only the registered machine may clear the field. If a second one has woken before the
        // first is destroyed, the field already points to the second and has to stay.
        if (instance == this)
            instance = null;
    }
}
