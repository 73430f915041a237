using GuideType = Quarnvale.PromptGuideScript.GuideType;

namespace Quarnvale;

/// <summary>Makes a thing in the room selectable. The thing also has a collider, and mostly an outline.</summary>
public sealed partial class DiegeticMenuElement : Component
{
    private const int PLAYER_INDEX = 0;
    private const float VibrationForce = 0.25f;

    /// <summary>How long the outline stays after a selection.</summary>
    private const float JustSelectedSeconds = 0.2f;

    public DiegeticMenuController? myController;
    public Outline? myOutline;

    /// <summary>Its menu comes later, from code.</summary>
    public bool IllGiveYouAMenuLater;

    public bool vibration_Select = true;
    public bool vibration_Hover = true;
    public SoundClip? soundOnHover, soundOnSelect;
    public float audioPitchMin = 1, audioPitchMax = 1;
    public HoverVisualBehaviour hoverVisualBehaviour = HoverVisualBehaviour.onHover;
    public bool rainbowOutline;

    /// <summary>Everything else waits until the slot machine has finished its spin.</summary>
    public bool worksDuringSpin;

    /// <summary>Selects this element from anywhere in its menu.</summary>
    public Controls.InputAction directAction = Controls.InputAction._UNDEFINED;

    public GuideType promptGuideType = GuideType.Undefined;

    /// <summary>How far from the camera the pointer still counts.</summary>
    public float minimumMouseDistance = 8;

    /// <summary>What the cursor looks like over this.</summary>
    public FrameAnimation? cursorAnim;

    public DiegeticMenuElement? up, down, left, right;

    /// <summary>Hovered at the last update.</summary>
    public bool isHoveredOld;

    public Action? onSelectCallback, onBackCallback, onHoverCallback, onHoverStayCallback;

    /// <summary>Asked before each selection; a listener refuses it with <see cref="_ignoreConditionTriggered"/>.</summary>
    public Action? onIgnoreConditionCallback;

    public bool _ignoreConditionTriggered;

    private Controls.PlayerExt? player;
    private float justSelectedAnimationTimer;

    /// <summary>At once, without a question.</summary>
    public bool TakesMoney => SellsCharm || promptGuideType is GuideType.atm_insertCoin or GuideType.store_refresh;

    /// <summary>Through its glass the player sees the next charm, but the pointer still finds this one.</summary>
    public bool SellsCharm => promptGuideType
        is (>= GuideType.store_box0 and <= GuideType.store_box2)
        or (>= GuideType.store_speedyBox0 and <= GuideType.store_speedyBox2);

    protected override int UpdateOrder => FrameOrder.MenuElements;

    public void SetMyController(DiegeticMenuController? controller) => myController = controller;

    public DiegeticMenuController? GetMyController() => myController;

    /// <summary>Leaves every other menu for this one, or for none.</summary>
    public void MoveTo(DiegeticMenuController? menu)
    {
        foreach (var other in DiegeticMenuController.all)
        {
            if (other == menu)
                continue;
            other.elements.Remove(this);
            // Whoever plays by buttons would else select what is no longer there.
            if (other.HoveredElement == this)
                other.HoveredElement = null;
        }
        if (!menu.Exists())
            return;
        myController = menu;
        if (!menu.elements.Contains(this))
            menu.elements.Add(this);
    }

    public bool IsHovered() => isHoveredOld;

    public void DirectActionControl_Set(Controls.InputAction action) => directAction = action;

    public Controls.InputAction DirectActionControl_Get() => directAction;

    public void SetPromptGuide() => PromptGuideScript.SetGuideType(promptGuideType);

    /// <summary>Not while gambling.</summary>
    public void SetPromptGuide_Powerup()
    {
        if (GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.gambling)
            SetPromptGuide();
    }

    /// <summary>For <see cref="onIgnoreConditionCallback"/>.</summary>
    public void IgnoreOnSlotSpinning()
    {
        if (SlotMachineScript.IsSpinning())
            _ignoreConditionTriggered = true;
    }

    /// <inheritdoc cref="IgnoreOnSlotSpinning"/>
    public void IgnoreOnSlotAutoSpin()
    {
        if (SlotMachineScript.instance.Exists() && SlotMachineScript.instance.autoSpin)
            _ignoreConditionTriggered = true;
    }

    /// <summary>The next update sees a change of the hover state.</summary>
    public void RefreshHovering(bool desiredHoverState) => isHoveredOld = !desiredHoverState;

    /// <summary>Does what this thing is for, unless a listener refuses it or the slot machine spins.</summary>
    public void Select(DiegeticMenuController? controller)
    {
        _ignoreConditionTriggered = false;
        onIgnoreConditionCallback?.Invoke();
        if (_ignoreConditionTriggered || (SlotMachineScript.IsSpinning() && !worksDuringSpin))
            return;
        onSelectCallback?.Invoke();
        if (soundOnSelect is not null && !Sound.IsPlaying(soundOnSelect.Name))
            Play(soundOnSelect);
        justSelectedAnimationTimer = JustSelectedSeconds;
        if (vibration_Select)
            Controls.VibrationSet_PreferMax(player, VibrationForce);
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        gameCamera = CameraGame.firstInstance.Exists() ? CameraGame.firstInstance.myCamera : null;
        if (!myController.Exists() && !IllGiveYouAMenuLater)
        {
            Log.Error("DiegeticMenuElement: No menu controller found. Disabling.");
            Enabled = false;
        }
    }

    protected override void Update()
    {
        if (!myController.Exists())
            return;
        if (myController.IsRunning())
        {
            _mouseOver = IsMouseOver();
            FollowHover(myController.HoveredElement == this);
        }
        else
        {
            _mouseOver = isHoveredOld = false;
        }
        if (myOutline.Exists())
            UpdateOutline(myOutline);
        justSelectedAnimationTimer = Math.Max(justSelectedAnimationTimer - Tick.Time, -1);
    }

    /// <summary>What is switched off is neither pointed at nor hovered.</summary>
    protected override void OnDisable()
    {
        _mouseOver = isHoveredOld = false;
        if (myOutline.Exists())
            myOutline.Enabled = false;
    }

    private void FollowHover(bool isHovered)
    {
        if (isHovered == isHoveredOld)
            return;
        isHoveredOld = isHovered;
        if (!isHovered)
            return;
        onHoverCallback?.Invoke();
        if (soundOnHover is not null && !CameraDebug.IsEnabled())
            Play(soundOnHover);
        if (vibration_Hover)
            Controls.VibrationSet_PreferMax(player, VibrationForce);
    }

    private void Play(SoundClip sound) => Sound.Play(sound.Name, 1, Chance.Range(audioPitchMin, audioPitchMax));

    private void UpdateOutline(Outline outline)
    {
        var shows = ShowsOutline();
        if (outline.Enabled != shows)
            outline.Enabled = shows;
        if (rainbowOutline)
            outline.Color = Colors.GetRainbowColor_Unpausable();
    }

    private bool ShowsOutline()
    {
        if (MobileMaster.instance.Exists())
        {
            var isForced = MobileMaster.instance.forceOutlineOn == this;
            if (!isHoveredOld && !isForced)
                return false;
            if (isForced && PlatformMaster.PlatformIsMobile())
                return true;
        }
        return !CameraDebug.IsEnabled() && hoverVisualBehaviour switch
        {
            HoverVisualBehaviour.onHover => isHoveredOld,
            HoverVisualBehaviour.onSelectOrMouseHover => justSelectedAnimationTimer > 0 || (isHoveredOld && _mouseOver),
            _ => false,
        };
    }
}
