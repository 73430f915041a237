/*
 * Runs the open boards as routines. Show redraws the texts, starts Sync, then reads input once a
 * frame until ReadInput reports that the screen closes. ReadInput treats cursor and stick apart:
 * with a cursor shown, tabs are chosen by pointing, otherwise Step moves by the axis. Both end in
 * Choose, which sets tabIndex and redraws. The flags for pressed buttons and lastAxis carry over
 * from frame to frame, so they have to be kept current while the screen is open.
 */
using Action = Quarnvale.Controls.InputAction;
using Mouse = Quarnvale.Controls.MouseElement;

namespace Quarnvale;

/// <remarks>What the player does while the boards are open.</remarks>
public sealed partial class LeaderboardsUIScript
{
    /// <summary>Of the axes: from here on they count as pressed.</summary>
    private const float Pushed = 0.35f;

    private const float RefreshSeconds = 1;

    private float lastAxis;
    private bool _backButtonPressedDown, _nativeLeaderboardsButtonPressedDown, _notSignedInTextPressedDown;

    private static bool IsTouchUsed => MobileMaster.DidLastUseTouchInput;

    private static bool WentDown => Controls.MouseButton_PressedGet(PLAYER_INDEX, Mouse.LeftButton);

    private static bool WentUp => Controls.MouseButton_ReleasedGet(PLAYER_INDEX, Mouse.LeftButton);

    private IEnumerator<Wait> Show()
    {
        UpdateText();
        syncRoutine = StartRoutine(Sync());
        // A stick already held at opening counts as old, so it moves nothing until it has come
        // back within Pushed.
        lastAxis = ReadAxis();
        var refresh = RefreshSeconds;
        do
        {
            yield return Wait.NextFrame;
            refresh -= Tick.Time;
            if (refresh <= 0)
            {
                // Adds instead of resetting, so the overshoot carries over: -0.02 becomes 0.98.
                refresh += RefreshSeconds;
                UpdateText();
            }
        }
        while (!ReadInput());
        // The boards stay enabled for the rest of the closing frame, so whoever asks IsEnabled
        // then still gets true.
        yield return Wait.NextFrame;
        Close();
    }

    private IEnumerator<Wait> Sync()
    {
        // The bill may still be sending the last run's score.
        yield return Wait.Until(static () => !PlatformAPI.Leaderboards_SyncingInProgress());
        PlatformAPI.LeaderboardsSync(uploadPlayerScore: false, downloadTopScores: true);
        UpdateText();
        yield return Wait.Until(static () => !PlatformAPI.Leaderboards_SyncingInProgress());
        UpdateText();
        syncRoutine = null;
    }

    /// <returns>Whether the screen closes.</returns>
    private bool ReadInput()
    {
        var isCursorShown = VirtualCursors.IsCursorVisible(PLAYER_INDEX);
        var isOnBack = isCursorShown && _backButtonActive && IsPointedAt(_backButtonRectTransform!);
        var leaves = Clicks(isOnBack, ref _backButtonPressedDown);
        _backButtonHoverBackgroundRectTransform!.GameObject.SetActive(isOnBack && IsHoverSeen());
        if (PlatformMaster.PlatformIsMobile())
            ReadServiceButtons(isCursorShown);
        if (leaves || ForceClose || Controls.IsPressed(Action.menuSocialButton) || Controls.IsPressed(Action.menuBack))
            return true;

        // On touch the last finger may already be gone from the list in the frame of its release,
        // so WentUp keeps the tab findable there.
        var hovered = isCursorShown && (WentUp || IsHoverSeen()) ? TabAtCursor() : -1;
        if (!isCursorShown)
            Step();
        else if (hovered >= 0 && (IsTouchUsed ? WentUp : Controls.IsPressed(Action.menuSelect)))
            Choose(hovered + 1);
        lastAxis = ReadAxis();
        // A hovered index of -1 matches no lamp, and neither does tabIndex 0, the service button.
        for (var i = 0; i < tabsCursRct.Length; i++)
            tabsCursRct[i].GameObject.SetActive(i == tabIndex - 1 || i == hovered);
        return false;
    }

    /// <summary>The service has a screen of its own, for those who are signed in; all others are asked to.</summary>
    private void ReadServiceButtons(bool isCursorShown)
    {
        var isOnService = isCursorShown && IsPointedAt(_nativeLeaderboardsButtonRectTransform!);
        // Clicks stands first so that it runs on each call and keeps its flag current. The select
        // button opens the service only from place 0.
        var opens = Clicks(isOnService, ref _nativeLeaderboardsButtonPressedDown) || (tabIndex == 0 && !isCursorShown && Controls.IsPressed(Action.menuSelect));
        _nativeLeaderboardsButtonHoverBackgroundRectTransform!.GameObject.SetActive((isOnService && IsHoverSeen()) || tabIndex == 0);

        var isOnText = isCursorShown && _notSignedInText!.GameObject.ActiveSelf && IsPointedAt(_notSignedInText.GameObject.Rect);
        var signsIn = Clicks(isOnText, ref _notSignedInTextPressedDown);
        if (PlatformAPI.instance is not PlatformAPI_Android service || !(opens || signsIn))
            return;
        if (!service.IsAuthenticated())
            service.TryReSignIn();
        else if (opens)
            service.OpenPlayGamesLeaderboards();
    }

    /// <summary>A mouse clicks when it is pressed. A finger has to come down and to leave on the same thing.</summary>
    private static bool Clicks(bool isPointedAt, ref bool pressedDown)
    {
        // Reads the flag before the next line clears it on release. For a finger, down on the
        // thing and up elsewhere gives no click, and neither does the reverse.
        var clicks = isPointedAt && (IsTouchUsed ? WentUp && pressedDown : WentDown);
        pressedDown = (pressedDown || (isPointedAt && WentDown)) && !WentUp;
        return clicks;
    }

    private static bool IsHoverSeen() => !IsTouchUsed || Input.Devices.Touches.Count > 0;

    private static bool IsPointedAt(RectTransform thing) => CameraUiGlobal.IsPointedAt(thing, PLAYER_INDEX);

    private int TabAtCursor()
    {
        // Undoes the shrinking by FitWidth, since the tabs' places are in the holder's own units:
        // at scale 0.8 a cursor at 160 is compared as 200.
        var cursor = VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(PLAYER_INDEX, holder!.Rect.Size) / holder.Transform.LocalScale.X;
        for (var i = 0; i < tabsRct.Length; i++)
            if (tabsRct[i].IsUnder(cursor))
                return i;
        return -1;
    }

    private void Step()
    {
        var axis = ReadAxis();
        // Only crossing the threshold counts, so a held stick steps once.
        var step = axis < -Pushed && lastAxis >= -Pushed ? -1 : axis > Pushed && lastAxis <= Pushed ? 1 : 0;
        if (step == 0)
            return;
        var first = PlatformMaster.PlatformIsMobile() ? 0 : 1;
        var places = tabsRct.Length + 1 - first;
        // Adding places keeps the remainder from going negative. Off phones there are 4 places
        // from 1 on: tab 1 and step -1 give 1 + 3 % 4 = 4. On phones there are 5 from 0 on: tab 4
        // and step 1 give 10 % 5 = 0.
        Choose(first + (tabIndex - first + step + places) % places);
    }

    private void Choose(int tab)
    {
        tabIndex = tab;
        Sound.Play("SoundMenuSelectionChange");
        UpdateText();
    }

    private static float ReadAxis() =>
        Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveRight, Action.menuMoveLeft)
        + Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuTabRight, Action.menuTabLeft);
}
