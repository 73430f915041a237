/*
 * Shows a turning key while the player has taken one from the reward box and not used it yet.
 * Update derives this each frame from the state of the game, and ChooseModel picks the model only
 * when the holder goes from hidden to shown. UIGlobalScript reads IsEnabled to make room.
 */
using Kind = Quarnvale.RewardBoxScript.RewardKind;

namespace Quarnvale;

/// <summary>The key that the player carries, turning in a corner.</summary>
public sealed class RewardUIScript : Singleton<RewardUIScript>
{
    /// <summary>Degrees a second.</summary>
    private const float ROT_SPD = 180;

    // Set by the scene.
    public GameObject? holder;
    public GameObject? drawerKeyHolder;
    public GameObject? doorKeyHolder;

    /// <summary>Of the door key: a bone, whose colour tells what waits outside.</summary>
    public MeshRenderer? skeletonKeyRenderer;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    /// <summary>
    /// Starting hidden makes the first showing pass through ChooseModel.
    /// </summary>
    protected override void Start() => holder!.SetActive(false);

    protected override void Update()
    {
        // An open box without a prize means that the prize has been taken out.
        var isShown = GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation
            && !DialogueScript.IsEnabled() && !ScreenMenuScript.IsEnabled()
            && RewardBoxScript.IsOpened() && !RewardBoxScript.HasPrize() && !GameplayData.PrizeWasUsedGet();
        if (isShown && !holder!.ActiveSelf)
            ChooseModel();
        holder!.SetActive(isShown);
        if (!isShown)
            return;
        // Both keys turn, so neither needs a check for which is active; a full turn takes two
        // seconds.
        drawerKeyHolder!.Transform.AddLocalYAngle(ROT_SPD * Tick.Time);
        doorKeyHolder!.Transform.AddLocalYAngle(ROT_SPD * Tick.Time);
    }

    private void ChooseModel()
    {
        var kind = RewardBoxScript.GetRewardKind();
        // For a reward that is no key both models stay off, though the holder is active.
        drawerKeyHolder!.SetActive(kind is >= Kind.DrawerKey0 and <= Kind.DrawerKey3);
        doorKeyHolder!.SetActive(kind == Kind.DoorKey);
        // Without a desired material the present one stays.
        if (kind == Kind.DoorKey)
            skeletonKeyRenderer!.Material = RewardBoxScript.DoorKeyDesiredMaterial_Get() ?? skeletonKeyRenderer.Material;
    }
}
