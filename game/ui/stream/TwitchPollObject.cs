/*
 * Shows the voting box while someone is logged in to a stream, and blinks it. Update compares the
 * wanted state with the holder's and calls Show only on a change, so the menu element is moved
 * once per change and not in each frame.
 */
namespace Quarnvale;

/// <summary>The thing in the room that calls for a vote; hidden without a stream.</summary>
public sealed class TwitchPollObject : Singleton<TwitchPollObject>
{
    /// <summary>
    /// The sine lies above this for about 36 of 360 degrees, so the box is bright for a tenth of
    /// each cycle.
    /// </summary>
    private const float BlinkLevel = 0.95f;

    // Set by the scene.
    public GameObject? holder;
    public Material? matDefault, matBright;

    private DiegeticMenuElement? myDiegeticMenuElement;
    private MeshRenderer? meshRend;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    protected override void Awake()
    {
        base.Awake();
        myDiegeticMenuElement = GameObject.GetInChildren<DiegeticMenuElement>();
        meshRend = GameObject.GetInChildren<MeshRenderer>();
    }

    protected override void Start() => holder!.SetActive(false);

    protected override void Update()
    {
        var isWanted = TwitchMaster.IsLoggedInAndEnabled();
        if (holder!.ActiveSelf != isWanted)
            Show(isWanted);
        if (isWanted)
            meshRend!.Material = Util.AngleSin(360 * Tick.PassedTime) > BlinkLevel ? matBright : matDefault;
    }

    private void Show(bool isShown)
    {
        holder!.SetActive(isShown);
        myDiegeticMenuElement!.MoveTo(isShown ? DiegeticMenuController.MainMenu : null);
    }
}
