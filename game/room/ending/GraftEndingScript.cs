namespace Quarnvale;

/// <summary>The window and the typing computer that end a run of the last graft charm.</summary>
public sealed class GraftEndingScript : Singleton<GraftEndingScript>
{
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

    public static void Open() { }

    public static void Close() { }

    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;

    public void TextUpdate() { }
}
