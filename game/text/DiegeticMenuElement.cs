namespace Quarnvale;

/// <summary>Makes a thing in the room selectable. The thing also has a collider, and mostly an outline.</summary>
public sealed partial class DiegeticMenuElement : Component
{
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

    /// <summary>Selects this element from anywhere in its menu.</summary>
    public Controls.InputAction directAction = Controls.InputAction._UNDEFINED;

    public PromptGuideScript.GuideType promptGuideType = PromptGuideScript.GuideType.Undefined;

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

    protected override int UpdatePlace => Place.MenuElements;

    public void SetMyController(DiegeticMenuController? controller) => myController = controller;
    public DiegeticMenuController? GetMyController() => myController;
    public bool IsHovered() => isHoveredOld;
    public bool IsMouseOnMe() => false;
    public bool IsMouseOver() => false;
    public bool IsTouchOverMe() => false;
    public void DirectActionControl_Set(Controls.InputAction action) => directAction = action;
    public Controls.InputAction DirectActionControl_Get() => directAction;
    public void SetPromptGuide() => PromptGuideScript.SetGuideType(promptGuideType);

    /// <summary>Not while gambling.</summary>
    public void SetPromptGuide_Powerup() { }
    public void IgnoreOnSlotSpinning() { }
    public void IgnoreOnSlotAutoSpin() { }

    /// <summary>The next update sees a change of the hover state.</summary>
    public void RefreshHovering(bool desiredHoverState) => isHoveredOld = !desiredHoverState;
    public void Select(DiegeticMenuController? controller) { }
}
