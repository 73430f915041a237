/*
 * Plays the ending as one routine: Open starts Show, which lifts the screen out of black, lets
 * Type write the text letter by letter, darkens again and calls Close. TextUpdate must run before
 * Type, for it fills bodyStr and sets strLen back to zero, and Type counts strLen up until both
 * lengths agree. Close can also break the routine off from outside at any moment.
 */
namespace Quarnvale;

/// <summary>The window and the typing computer that end a run of the last graft charm.</summary>
public sealed class GraftEndingScript : Singleton<GraftEndingScript>
{
    private const string Key = "SoundKeyboardType";

    public GameObject? holder;
    public RawImage? seaImage;
    public RawImage? cloudsImage;
    public RawImage? fadeImg;
    public Label? pcText_Top;
    public Label? pcText_Body;
    public GameObject? flickerer;
    public GameObject? cameraWindow;
    public Camera? roomCamera;
    public string bodyStr = "";
    /// <summary>
    /// How many letters of bodyStr are visible. ShowTyped sets it together with the label, so that
    /// the two can't drift apart.
    /// </summary>
    public int strLen;
    public Routine? mainRoutine;

    public static void Open()
    {
        // A second call during the ending is ignored: two routines would both write the fade and
        // strLen.
        if (!instance.Exists() || instance.mainRoutine is { IsRunning: true })
            return;
        if (instance.roomCamera.Exists())
            instance.roomCamera.Enabled = true;
        instance.mainRoutine = instance.StartRoutine(instance.Show());
    }

    public static void Close()
    {
        if (!instance.Exists())
            return;
        // Show ends by calling this itself, so nothing in Show may be placed after that call.
        // Stopped earlier, the routine doesn't reach the line that allows skipping.
        instance.mainRoutine?.Stop();
        instance.mainRoutine = null;
        instance.holder!.SetActive(false);
        if (instance.roomCamera.Exists())
            instance.roomCamera.Enabled = false;
    }

    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;

    public void TextUpdate()
    {
        var progress = Data.GameData.inst!;
        pcText_Top!.Text = Translation.Get("VARIOUS_GRAFT_ENDING_PC_TEXT_TOP");
        // The numbers go in before anything is typed, because Type measures this string and reads
        // its letters. A counter of 7 becomes "07"; runsDone isn't padded.
        bodyStr = Translation.Get("VARIOUS_GRAFT_ENDING_PC_TEXT").Replace("[L_N]", $"{progress.runsDone}").Replace("[P_N]", $"{progress.goodEndingCounter:00}");
        // The whole text is there from the start, so that no word jumps to the next line while it is typed.
        pcText_Body!.Text = bodyStr;
        ShowTyped(0);
    }

    protected override void Awake()
    {
        base.Awake();
        GameObject.Get<Canvas>()!.Camera = CameraUiGlobal.instance!.myCamera;
        if (PlatformMaster.PlatformIsMobile())
            LayOutForPhones();
    }

    protected override void Start()
    {
        holder!.SetActive(false);
        cameraWindow!.SetActive(false);
        if (roomCamera.Exists())
            roomCamera.Enabled = false;
    }

    protected override void Update()
    {
        var time = Tick.PassedTime;
        seaImage!.UvRect = seaImage.UvRect with { X = 0.15f + 0.0025f * Util.AngleSin(45 * time) };
        cloudsImage!.UvRect = cloudsImage.UvRect with { X = -0.32f + 0.01f * Util.AngleSin(-5 * time) };
        // Off only near the peak of the sine, which makes a short blink and not an even on and
        // off.
        flickerer!.SetActive(Util.AngleSin(90 * time) < 0.99f);
    }

    private IEnumerator<Wait> Show()
    {
        // Close leaves the window as it is, so a repeated ending has to hide it here first.
        cameraWindow!.SetActive(false);
        holder!.SetActive(true);
        Fade(1);
        TextUpdate();
        Music.StopAll();
        // Silent at once, then rising, so that the new track doesn't start at full volume.
        Music.SetVolumeFadeInstant(0);
        Music.SetVolumeFade(1, 0.5f);
        Music.PlayOnce("SoundtrackEndingSeaAndSeagulls");
        yield return Wait.Seconds(2);
        for (var passed = 0f; passed < 1; passed += Tick.Time)
        {
            Fade(1 - passed);
            yield return Wait.NextFrame;
        }
        // The loop stops a little before full light, at perhaps 0.01 of darkness. This sets a true
        // zero, which also turns the image off.
        Fade(0);
        cameraWindow.SetActive(true);
        yield return Wait.Seconds(2);
        yield return Wait.For(Type());

        Music.SetVolumeFade(0, 0.5f);
        yield return Wait.Seconds(3);
        for (var passed = 0f; passed < 1; passed += Tick.Time)
        {
            Fade(passed);
            yield return Wait.NextFrame;
        }
        Fade(1);
        // Set only after a complete showing. Until then Type ignores the key, so the first ending
        // has to be watched to its end.
        Data.GameData.inst!.canSkipGraftEnding = true;
        Music.StopAll();
        Close();
    }

    private IEnumerator<Wait> Type()
    {
        while (strLen < bodyStr.Length)
        {
            ShowTyped(strLen + 1);
            Sound.Play(Key, 0.1f, Chance.Range(0.8f, 1.1f));
            // strLen has just been raised, so strLen - 1 is the letter that now appeared. After a
            // full stop the pause is 0.275 to 0.3 seconds, after a line break 0.525 to 0.55.
            var pause = Chance.Range(0.025f, 0.05f) + bodyStr[strLen - 1] switch { '\n' => 0.5f, '.' => 0.25f, _ => 0 };
            // A press counts in every frame, also between two letters.
            for (; pause > 0; pause -= Tick.Time)
            {
                if (Data.GameData.inst!.canSkipGraftEnding && Controls.IsPressed(Controls.InputAction.menuSelect))
                {
                    Sound.Play(Key);
                    // Shows the rest in one go; Show then carries on as after normal typing.
                    ShowTyped(bodyStr.Length);
                    yield break;
                }
                yield return Wait.NextFrame;
            }
        }
    }

    private void ShowTyped(int letters) => pcText_Body!.VisibleLetters = strLen = letters;

    private void Fade(float darkness)
    {
        fadeImg!.Color = Color.Black.WithAlpha(darkness);
        fadeImg.Enabled = darkness > 0;
    }

    /// <summary>Small screens come nearer to the tube.</summary>
    private void LayOutForPhones()
    {
        (holder!.Transform.LocalPosition, holder.Transform.LocalScale) = (new(60.6f, 74.6f, 0), new(1.356f));
        if (holder.FindChild("Mesh_decor_Ashtray") is not { } ashtray || holder.FindChild("Good Ending Backgrounds") is not { } view)
        {
            Log.Error("GraftEndingScript.LayOutForPhones: the ashtray or the view is missing.");
            return;
        }
        // Before the tube and turned round, so that its smoke rises beside the text.
        (ashtray.Rect.AnchoredPosition, ashtray.Transform.LocalEulerAngles) = (new(204.1f, -246), new(0, 180, 0));
        ashtray.Transform.SetLocalZ(-6.5f);
        (view.Transform.LocalPosition, view.Transform.LocalScale) = (new(-46.3f, -53.7f, 0), new(0.7523f));
    }
}
