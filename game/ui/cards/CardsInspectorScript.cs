namespace Quarnvale;

/// <summary>
/// The panel that tells what a memory card does. While it shows no card, or one that lies on its face, it says what the screen
/// that opened it wants to say.
/// </summary>
public sealed partial class CardsInspectorScript : Singleton<CardsInspectorScript>
{
    // Set by the scene.
    public GameObject? holder;

    /// <summary>Hidden while the leaderboards lie over it.</summary>
    public GameObject? subHolder_4Leaderboards;

    public LetterPlayer? titleText, descriptionText, promptsText;
    public Image? textImage;

    private Vector2 imageStartingPos;
    private PromptKind promptKind;
    private string titleKey = "", descrKey = "";
    private CardScript? inspectedCard;
    private bool cardIsHidden;

    public static void Open(string titleKeyString, string descrKeyString, PromptKind promptKind)
    {
        if (!instance.Exists())
            return;
        instance.holder!.SetActive(true);
        (instance.titleKey, instance.descrKey, instance.promptKind) = (titleKeyString, descrKeyString, promptKind);
        (instance.inspectedCard, instance.cardIsHidden) = (null, true);
        instance.Write();
    }

    public static void Close()
    {
        if (!instance.Exists())
            return;
        instance.holder!.SetActive(false);
        (instance.inspectedCard, instance.cardIsHidden) = (null, true);
    }

    /// <summary>The inspected card gets its outline, and its foil when it has earned one.</summary>
    /// <param name="cardIsHidden">It lies on its face: its texts would tell too much.</param>
    public static void InspectCard_Set(CardScript? cardToInspect, bool cardIsHidden)
    {
        if (!instance.Exists() || (instance.inspectedCard == cardToInspect && instance.cardIsHidden == cardIsHidden))
            return;
        (instance.inspectedCard, instance.cardIsHidden) = (cardToInspect, cardIsHidden);
        instance.Write();
    }

    public static CardScript? InspectedCard_Get() => instance.Exists() ? instance.inspectedCard : null;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public static bool IsInspectingCard() =>
        InspectedCard_Get() is { identifier: not (RunModifierScript.Identifier.count or RunModifierScript.Identifier.undefined) };

    protected override void Awake()
    {
        base.Awake();
        imageStartingPos = textImage!.GameObject.Rect.AnchoredPosition;
    }

    protected override void Start() => Close();

    protected override void Update()
    {
        if (IsEnabled())
            textImage!.GameObject.Rect.AnchoredPosition = imageStartingPos + Jitter.Next();
    }

    private void Write()
    {
        if (inspectedCard.Exists() && !cardIsHidden)
        {
            titleText!.ShowText(RunModifierScript.TitleGet(inspectedCard.identifier));
            // Only the description warns of the numbers that bite.
            Strings.SetTemporaryFlag_Sanitize666And999(1);
            descriptionText!.ShowText(RunModifierScript.DescriptionGet(inspectedCard.identifier));
        }
        else
        {
            titleText!.ShowText(Text(titleKey));
            descriptionText!.ShowText(Text(descrKey));
        }
        promptsText!.ShowText(PromptStringGet());
    }

    private static string Text(string key) => Strings.Translated(Strings.SantizationKind.powerupKeywords, key);

    private string PromptStringGet()
    {
        if (promptKind != PromptKind.none)
            Log.Error($"CardsInspectorScript.PromptStringGet(): Prompt kind not handled: {promptKind}");
        return "";
    }
}
