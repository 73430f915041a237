namespace Quarnvale;

/// <summary>A blinking button in the corner: the line is over and waits to be pressed away.</summary>
public sealed partial class DialogueScript
{
    private const float BlinkSeconds = 1;
    private const float LitPart = 0.65f;

    // Set by the scene.
    public Label? goOnPrompt;

    private float goOnTimer;

    private void ShowGoOn()
    {
        var isWaiting = allDialoguesInputDelay <= 0 && autoProgressTimer < 0 && autoCloseTimer < 0
            && linePlayer!.AllLettersShown && !(IsAskingQuestion() && IsOnLastLine);
        goOnTimer = isWaiting ? (goOnTimer + Tick.Time) % BlinkSeconds : 0;
        var isLit = isWaiting && goOnTimer < BlinkSeconds * LitPart;
        if (isLit == goOnPrompt!.GameObject.ActiveSelf)
            return;
        if (isLit)
            goOnPrompt.Text = MobileMaster.IsFingerUsed
                ? Strings.TEXT_SYMBOL_TAP
                : Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(playerIndex, Controls.InputAction.menuSelect) ?? "";
        goOnPrompt.GameObject.SetActive(isLit);
    }
}
