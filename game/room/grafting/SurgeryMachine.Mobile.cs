/*
 * Refits the machine for phones. MobileLayoutInit makes the extra buttons and the help screen,
 * remembers the camera pose, puts the phone's in its place and shifts the parts of the screen;
 * only then does _isMobileLayout turn on the phone branches in the rest of the class. From then on
 * Navigation asks IsHelpWanted and waits in ReadHelp, while Update calls UpdateOnPhone. A click on
 * the back button is only noted in _backButtonClicked, and IsLeaving acts on it.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <remarks>The machine on phones: nearer, and with buttons for fingers.</remarks>
public sealed partial class SurgeryMachine
{
    private const float SecondsAfterHelp = 0.1f;

    /// <summary>Two millimetres high in the hand.</summary>
    private const float LeastLetters = 0.036f;

    private const float ArrowsForFingers = 2.2f;

    public bool _isMobileLayout;
    public MobileConfig? _mobileConfig;
    public Vector3 _cameraPositionOriginal;
    public Quaternion _cameraRotationOriginal = Quaternion.Identity;
    public SurgeryMachineTutorialScreen? _tutorialScreen;
    public GameObject? _tutorialButton;
    public Label? _tutorialButtonText;
    public GameObject? _backButton;
    public Label? _backButtonText;
    public bool _backButtonClicked;
    public Controls.InputKind _lastInputKind;

    /// <summary>
    /// Belongs to the camera controller. What is written here stays until it is written again,
    /// which is why a graft has to swap the pose and swap it back.
    /// </summary>
    private static Transform ScreenPose => CameraController.instance!.surgeryMachineTransform!;

    /// <summary>Once, when the room stands.</summary>
    public void MobileLayoutInit()
    {
        // Must not run twice: the shifts are added to where the parts stand, and the phone's pose
        // would be remembered as the original one.
        _mobileConfig = MobileMaster.instance!.MobileSurgeryMachineConfig!;
        var screen = surgeryUIHolder!.Transform;
        _tutorialButton = _mobileConfig.TutorialButtonTemplate!();
        _tutorialButtonText = _tutorialButton.GetInChildren<Label>();
        _backButton = _mobileConfig.BackButtonTemplate!();
        _backButtonText = _backButton.GetInChildren<Label>();
        var help = _mobileConfig.TutorialScreenTemplate!();
        // Has to be known before LayOutForPhone, which compares the children of the screen with it
        // to leave the help in place.
        _tutorialScreen = help.Get<SurgeryMachineTutorialScreen>();
        screen.Hang(_tutorialButton);
        screen.Hang(_backButton);
        screen.Hang(help);
        _tutorialScreen!.Close();

        (_cameraPositionOriginal, _cameraRotationOriginal) = (ScreenPose.Position, ScreenPose.Rotation);
        // Overwrites the pose, so the original has to be stored by now.
        SetScreenCameraMobilePosition();
        text_DescrPrompt!.GameObject.SetActive(false);
        LayOutForPhone(screen);
        // Set last, because Update and TextAndMatsUpdate reach for the help screen and the buttons
        // as soon as it is true.
        _isMobileLayout = true;
    }

    /// <summary>
    /// The phone's rotation comes as Euler angles, the remembered one is a quaternion.
    /// </summary>
    public void SetScreenCameraMobilePosition() =>
        (ScreenPose.Position, ScreenPose.EulerAngles) = (_mobileConfig!.CameraPosition, _mobileConfig.CameraRotation);

    public void SetScreenCameraOriginalPosition() =>
        (ScreenPose.Position, ScreenPose.Rotation) = (_cameraPositionOriginal, _cameraRotationOriginal);

    public void HandleTutorialButtonClicked()
    {
        if (IsEnabled() && !surgeryIsInProgress)
            _tutorialScreen!.Open();
    }

    public void HandleBackButtonClicked()
    {
        // IsLeaving takes this note and clears it. A click while the machine is closed or at work
        // leaves none, so it can't close the machine later.
        if (IsEnabled() && !surgeryIsInProgress)
            _backButtonClicked = true;
    }

    public void UpdateBackButtonText() => _backButtonText!.Text = MobileMaster.DidLastUseTouchInput
        ? Translation.Get("MENU_OPTION_BACK")
        : $"{Translation.Get("MENU_OPTION_BACK")} {Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Action.menuBack)}";

    /// <summary>The line above goes, everything else moves up, and name and description get its room.</summary>
    private void LayOutForPhone(Transform screen)
    {
        // The moves further down are relative as well, so for a direct child of the screen they
        // come on top of this one.
        for (var i = 0; i < screen.ChildCount; i++)
            if (screen.Child(i) != _tutorialScreen!.Transform)
                Move(screen.Child(i), 0, 0.06f);
        Move(ecgScrollerImage!.Transform.Parent, 0, 0.06f);
        // MoveStrip changes only X of the strip, so the height given here lasts.
        Move(charmsHolderRectTr, 0, 0.03f);
        Move(text_CharmName!.Transform, 0, 0.05654f);
        text_CharmName.GameObject.Rect.SizeDelta = new(0.388f, 0.04031f);
        Move(text_CharmDescr!.Transform, 0, 0.02146f);
        text_CharmDescr.GameObject.Rect.SizeDelta = new(0.3885f, 0.2208394f);
        text_CharmDescr.Anchor = TextAnchor.Middle;
        var select = uiButton_Select!.Rect;
        select.SizeDelta = new(select.SizeDelta.X * 0.65f, 0.076f);
        // Follows the button's new size and so has to come after it: of a height of 0.076 the text
        // gets 0.06.
        text_ButtonText!.GameObject.Rect.SizeDelta = select.SizeDelta - new Vector2(0.04f, 0.016f);

        Move(texts_MaterialLabels[0].Transform, -0.02f);
        Move(texts_MaterialLabels[1].Transform, 0.02f);
        for (var i = 0; i < text_ReceiptNames.Length; i++)
        {
            // The first two ingredients go left and the others right: the name at index 1 moves by
            // -0.02, the one at index 2 by 0.02. Name, place and glow share the index.
            var side = i < 2 ? -1 : 1;
            Move(text_ReceiptNames[i].Transform, side * 0.02f);
            Move(charmsMaterialsSpawnPoints[i], side * 0.01f);
            Move(ingredientGlows[i].Transform, side * 0.01f);
        }
        var arrows = screen.FindDeepChild("Graft Arrows")!;
        Move(arrows, 0, 0.03f);
        // One line of letters and a little air: 1.4 * 0.036 = 0.0504 high.
        foreach (var label in texts_MaterialLabels)
            label.GameObject.Rect.SizeDelta = label.GameObject.Rect.SizeDelta with { Y = 1.4f * LeastLetters };
        foreach (var text in (ReadOnlySpan<Label>)[.. text_ReceiptNames, .. texts_MaterialLabels, text_CharmDescr])
            text.MaxFontSize = LeastLetters;
        Move(arrows.Child(0), -0.02f);
        Move(arrows.Child(1), 0.02f);
        arrows.Child(0).LocalScale *= ArrowsForFingers;
        arrows.Child(1).LocalScale *= ArrowsForFingers;
        // Looked up by name like the arrows. A name that isn't found gives null, which throws in
        // Move before the phone layout is switched on.
        Move(screen.FindDeepChild("Separator (2)"), -0.02f);
        Move(screen.FindDeepChild("Separator (3)"), 0.02f);

        static void Move(Transform? part, float right, float up = 0) => part!.LocalPosition += new Vector3(right, up, 0);
    }

    private void OpenOnPhone()
    {
        SetScreenCameraMobilePosition();
        // The help opens by itself as long as the game data says that the machine was never used.
        if (!Data.GameData.inst!.graftMachineUsedEver)
            _tutorialScreen!.Open();
    }

    /// <summary>
    /// Hands the presses to their handlers first and only then looks at the help, so one opened
    /// just now is already reported. A press on back is left for IsLeaving, which comes later in
    /// the same round.
    /// </summary>
    private bool IsHelpWanted()
    {
        if (Controls.IsPressed(Action.menuSocialButton) || (HasClicked && IsPointedAt(_tutorialButton!)))
            HandleTutorialButtonClicked();
        else if (HasClicked && IsPointedAt(_backButton!))
            HandleBackButtonClicked();
        return _tutorialScreen!.IsOpen;
    }

    /// <summary>The press that closed it mustn't do anything else.</summary>
    private IEnumerator<Wait> ReadHelp()
    {
        // Death ends the reading with the help still open; Navigation closes it on its way out.
        while (_tutorialScreen!.IsOpen && !forceClose_Death)
            yield return Wait.NextFrame;
        yield return Wait.For(Pause(SecondsAfterHelp));
    }

    private void UpdateOnPhone()
    {
        var showsCharms = !_tutorialScreen!.IsOpen;
        // Acts only in the frame in which the help opens or closes. The places of the ingredients
        // are switched along with the strip.
        if (charmsHolderRectTr!.GameObject.ActiveSelf != showsCharms)
        {
            charmsHolderRectTr.GameObject.SetActive(showsCharms);
            foreach (var place in charmsMaterialsSpawnPoints)
                place.GameObject.SetActive(showsCharms);
        }
        var kind = Controls.GetPlayerByIndex(PLAYER_INDEX)!.lastInputKindUsed;
        // The texts are made anew only for another kind of device. The length is asked for the
        // sake of the first call, when _lastInputKind may already equal the current kind although
        // the button is still empty.
        if (kind == _lastInputKind && _tutorialButtonText!.Text.Length > 0)
            return;
        _lastInputKind = kind;
        _tutorialButtonText!.Text = kind == Controls.InputKind.Joystick
            ? Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Action.menuSocialButton) + " ?"
            : "?";
        UpdateBackButtonText();
    }
}
