namespace Quarnvale;

public sealed partial class SurgeryMachine
{
    /// <summary>Between two charms on the strip, in metres of the screen.</summary>
    public const float NAVIGATION_SPACE = 0.15f;

    public const float ECG_SPD_DEF = 2.4f;

    public BounceScript? bounceScript;
    public Label? text_idleTitle;
    public Label? text_DescrPrompt;
    public Label? text_ButtonText;
    public Image? buttonImage;
    public Label? text_CharmName;
    public Label? text_CharmDescr;
    public Label[] texts_MaterialLabels = [];
    public Label[] text_ReceiptNames = [];
    public RectTransform? charmsHolderRectTr;
    public Transform[] charmsMaterialsSpawnPoints = [];
    public RawImage? ecgScrollerImage;

    public List<CharmUiRenderer> graftCharmsRenderers = [];
    public List<CharmUiRenderer> charmMaterials = [];
    public float itchTimer;
    public float ecgSpeed = ECG_SPD_DEF;
    public int ecgShowTimes;

    public Vector3 AudioPosition => Transform.Position + new Vector3(0, 4, 0);

    public void TextAndMatsUpdate() { }

    public float CharmScaleMult(PowerupScript charm) => 1;
}
