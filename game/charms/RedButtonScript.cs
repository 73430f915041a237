namespace Quarnvale;

/// <summary>
/// The button on the slot machine that fires every charged charm. Charms register while they are equipped. Each charm's
/// charges are kept with the run.
/// </summary>
public sealed partial class RedButtonScript : Singleton<RedButtonScript>
{
    public DiegeticMenuElement? myMenuElement;
    public MeshRenderer? buttonRenderer;
    public MeshRenderer? buttonBaseRenderer;
    public Material? buttonMaterial_Off;
    public Material? buttonMaterial_On;
    public BounceScript? twitchBounceScript;
    public GameObject? baloonHolder;
    public Transform? uiBaloonShakerTransform;
    public RawImage? uiBaloonImage;
    public Transform? stackTransform;
    public List<CharmUiRenderer> charmUiRenderers = [];
    public List<CharmUiRenderer> charmUiRenderers_ActiveOnes = [];

    public List<RegistrationCapsule> registrationsPool = [];

    /// <summary>In the order of registering, except that a new one takes the place of the last removed.</summary>
    public Dictionary<PowerupScript, RegistrationCapsule> registrations = [];

    // Each query answers with its own list, which its next call fills anew.
    public List<PowerupScript> _tempRegistrationsList = [];
    public List<PowerupScript> _temp_AvailableRegistrations_List = [];
    public List<PowerupScript> _temp_UntriggerableRegistrations_List = [];

    public List<RegistrationCapsule> damagedRegistrations = [];
    public List<RegistrationCapsule> tempRegistrations = [];
    public bool buttonHasTriggers;
    public bool flashing;
    public int powerupsEquippedCountOld;
    public float buttonTwitchTimer;
    public bool stackRequestUpdate;
    public bool _uiIsShowing;
    public Dictionary<PowerupScript, bool> noTimingCharmsDictionary = [];

    /// <summary>After a press that fired at least one charm.</summary>
    public RedButtonEvent? onButtonActivatedSomething;

    public delegate void ButtonCallback(PowerupScript powerup);

    public delegate void RedButtonEvent();

    /// <summary>Fires the charms that are ready.</summary>
    public void Press() { }
}
