/*
 * Manages two kinds of text. Score labels move between scoreTextsActive and scoreTextsPool:
 * GetScoreTextFromPool takes one out or copies the template, and ScoreTextDestroy hides it and
 * puts it back. The spin total is a single label whose routine, held in spinWinTextCoroutine, also
 * tells whether it is showing; every way of ending it goes through SpinWinText_StopIfAny.
 */
namespace Quarnvale;

/// <remarks>The texts over scored patterns, and the total of a spin.</remarks>
public sealed partial class SlotMachineScript
{
    private const float SpinWinSeconds = 1;

    // Set by the scene.
    public GameObject spinWinScreenHolder = null!;
    public Label textSpinWin = null!;
    public Canvas slotMachineCanvas = null!;

    /// <summary>Makes a score text; each one is kept for later.</summary>
    public Label templateSlotScoreText = null!;

    public Material fontMaterial_ScoreYellow = null!;
    public Material fontMaterial_ScoreOrange = null!;

    /// <summary>
    /// ScoreTextDestroy removes from this list, so do not call it inside a foreach over it.
    /// </summary>
    public readonly List<Label> scoreTextsActive = [];

    private readonly List<Label> scoreTextsPool = [];
    private Routine? spinWinTextCoroutine;

    /// <param name="enable">Shows one from the pool at once. A fresh one always shows.</param>
    public Label GetScoreTextFromPool(string textStr, bool enable)
    {
        Label text;
        if (scoreTextsPool.Count > 0)
        {
            text = scoreTextsPool[^1];
            scoreTextsPool.RemoveAt(scoreTextsPool.Count - 1);
            // With enable false the label stays hidden until the caller activates it.
            text.GameObject.SetActive(enable);
        }
        else
        {
            var copy = templateSlotScoreText.GameObject.CopyLook();
            copy.Transform.LocalScale = Vector3.One;
            copy.SetActive(true);
            slotMachineCanvas.Transform.Hang(copy);
            text = copy.Get<Label>()!;
        }
        text.Text = textStr;
        scoreTextsActive.Add(text);
        return text;
    }

    /// <summary>
    /// Give a label back once and then let go of it: a second call would pool it twice, and two
    /// later texts would share one label.
    /// </summary>
    public void ScoreTextDestroy(Label text)
    {
        scoreTextsActive.Remove(text);
        scoreTextsPool.Add(text);
        text.GameObject.SetActive(false);
    }

    /// <summary>Shows what the whole spin has won, for a second.</summary>
    public void SpinWinSetText(BigInteger coins)
    {
        // The routine of an earlier total would otherwise run on and clear the new text too soon.
        SpinWinText_StopIfAny();
        spinWinScreenHolder.SetActive(true);
        textSpinWin.Text = $"{Translation.Get("SLOT_MAIN_TOTAL_SPIN_WIN")}\n{TotalGrow(coins.ToStringSmart())}";
        PlayHere("SoundSlotMachineSpinWin");
        bounceScript.SetBounceScale(BOUNCE_MEDIUM);
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_SLOT_FINALIZE);
        spinWinTextCoroutine = StartRoutine(SpinWinTextCoroutine());
    }

    public void SpinWinText_StopIfAny()
    {
        // Works with nothing showing as well, so callers need not ask first.
        spinWinTextCoroutine?.Stop();
        spinWinTextCoroutine = null;
        textSpinWin.Text = "";
        spinWinScreenHolder.SetActive(false);
        Sound.Stop("SoundSlotMachineSpinWin");
    }

    public bool IsSpinWinTextPlaying() => spinWinTextCoroutine is not null;

    private IEnumerator<Wait> SpinWinTextCoroutine()
    {
        yield return Wait.Seconds(SpinWinSeconds);
        // Ends the same way as a skip by the player, which sets the field to null and releases
        // whoever waits on IsSpinWinTextPlaying.
        SpinWinText_StopIfAny();
    }
}
