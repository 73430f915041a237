/*
 * Holds the scene objects of the graft ending and tells others whether it is showing. Awake
 * registers the component as the one instance, and OnDestroy withdraws it.
 */
namespace Quarnvale;

/// <summary>The window and the typing computer that end a run of the last graft charm.</summary>
public sealed class GraftEndingScript : Component
{
    public static GraftEndingScript? instance;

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
    public int strLen;
    public Routine? mainRoutine;

    static GraftEndingScript() => StaticState.OnReset(() => instance = null);

    public static void Open() { }

    public static void Close() { }

    /// <summary>
    /// Derived from the holder's active state instead of a separate flag, so switching the holder
    /// on or off is what changes the answer. Without an instance or a holder it is false.
    /// </summary>
    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;

    public void TextUpdate() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // Leaves the field alone if another instance has taken it over in the meantime.
        if (instance == this)
            instance = null;
    }
}
