namespace Quarnvale;

/// <summary>A charm as a small swaying model on a screen. Taken from a pool and given back to it.</summary>
public sealed class CharmUiRenderer : Component
{
    public const string TemplateName = "Charms Ui Renderer";

    /// <summary>Icons also stand far from the picture's middle, and are seen from the side there.</summary>
    private const float WidestTurn = 25;

    /// <summary>Those in use.</summary>
    private static readonly Dictionary<PowerupScript.Identifier, List<CharmUiRenderer>> dictionary = [];

    /// <summary>Those that wait to be shown again.</summary>
    private static readonly Dictionary<PowerupScript.Identifier, List<CharmUiRenderer>> dictionaryDisabled = [];

    // Set by the template.
    public Transform? sizeHolder;
    public Transform? meshRotatorTr;
    public MeshRenderer? myMeshRenderer;
    public Label? text;
    public Label? textCounter;
    public BounceScript? bounceScript;
    public GameObject? drawerIconObj;

    public PowerupScript.Identifier powerupIdentifier = PowerupScript.Identifier.undefined;

    private bool considerModifier;
    private Material? defaultMaterial, modifierMaterial;

    static CharmUiRenderer() => StaticState.OnReset(() =>
    {
        dictionary.Clear();
        dictionaryDisabled.Clear();
    });

    /// <summary>
    /// An icon of a charm in the middle of its parent; nothing for a charm that doesn't exist. On a plate, move it forward by half its
    /// size: what lies behind the plate isn't seen.
    /// </summary>
    /// <param name="normalizeScale">The longest side of the model gets the length <paramref name="scaleMult"/>.</param>
    /// <param name="considerModifier">The charm wears the colours of its modifier.</param>
    public static CharmUiRenderer? PoolSpawn(
        PowerupScript.Identifier identifier, int targetLayer, Transform? desiredParent, bool normalizeScale, float scaleMult,
        float bounceEntryForce, bool considerModifier, bool showDrawerImg, string? textString, string? textCounterString)
    {
        if (PowerupScript.GetPowerup_Quick(identifier) is not { } powerup)
        {
            Log.Error($"CharmUiRenderer.PoolSpawn(): there is no charm {identifier}");
            return null;
        }
        var icon = TakeParked(identifier) ?? Make(identifier);
        if (icon is null)
            return null;
        ListOf(dictionary, identifier).Add(icon);
        icon.Show(powerup, considerModifier);
        icon.Resize(normalizeScale, scaleMult);
        icon.text!.Text = textString ?? "";
        icon.textCounter!.Text = textCounterString ?? "";
        icon.drawerIconObj!.SetActive(showDrawerImg);
        if (icon.GameObject.Layer != targetLayer)
            icon.GameObject.SetLayerOfTree(targetLayer);
        icon.Place(desiredParent);
        icon.Bounce(bounceEntryForce);
        return icon;
    }

    public static void PoolDestroy(CharmUiRenderer? charmInstance)
    {
        if (!charmInstance.Exists())
        {
            Log.Error("CharmUiRenderer.PoolDestroy(): cannot pool-destroy instance as charmInstance is null!");
            return;
        }
        ListOf(dictionary, charmInstance.powerupIdentifier).Remove(charmInstance);
        var parked = ListOf(dictionaryDisabled, charmInstance.powerupIdentifier);
        if (!parked.Contains(charmInstance))
            parked.Add(charmInstance);
        charmInstance.GameObject.SetActive(false);
        charmInstance.Transform.SetParent(null, keepWorldPosition: false);
    }

    /// <summary>Gives back all that still stand, and empties the list.</summary>
    public static void PoolDestroy(List<CharmUiRenderer> icons)
    {
        foreach (var icon in icons)
            if (icon.Exists())
                PoolDestroy(icon);
        icons.Clear();
    }

    public PowerupScript.Identifier GetIdentifier() => powerupIdentifier;

    public void Bounce(float force) => bounceScript!.SetBounceScale(force);

    protected override void Update()
    {
        meshRotatorTr!.LocalEulerAngles = Sway.Now(WidestTurn);
        if (considerModifier)
            myMeshRenderer!.Material = Util.AngleSin(Tick.PassedTimePausable * 360) < 0.8f ? modifierMaterial : defaultMaterial;
    }

    /// <summary>The lists outlast the scene, and an icon in them would keep all of it in memory.</summary>
    protected override void OnDestroy()
    {
        ListOf(dictionary, powerupIdentifier).Remove(this);
        ListOf(dictionaryDisabled, powerupIdentifier).Remove(this);
    }

    private static CharmUiRenderer? TakeParked(PowerupScript.Identifier identifier)
    {
        var parked = ListOf(dictionaryDisabled, identifier);
        while (parked.Count > 0)
        {
            var last = parked[^1];
            parked.RemoveAt(parked.Count - 1);
            // Others went with their scene.
            if (last.Exists())
                return last;
        }
        return null;
    }

    private static CharmUiRenderer? Make(PowerupScript.Identifier identifier)
    {
        var icon = AssetMaster.GetPrefab(TemplateName)?.Build().Get<CharmUiRenderer>();
        if (icon is null)
            Log.Error("CharmUiRenderer.Spawn(): return instance is null. Seems like the prefab is not well setup");
        else
            icon.powerupIdentifier = identifier;
        return icon;
    }

    private static List<CharmUiRenderer> ListOf(Dictionary<PowerupScript.Identifier, List<CharmUiRenderer>> lists, PowerupScript.Identifier identifier)
    {
        if (!lists.TryGetValue(identifier, out var list))
            lists[identifier] = list = [];
        list.RemoveAll(static icon => !icon.Exists());
        return list;
    }

    private void Show(PowerupScript powerup, bool inModifierColors)
    {
        considerModifier = inModifierColors;
        defaultMaterial = powerup.MaterialDefault_Get();
        modifierMaterial = powerup.MaterialModifier_Get(GameplayData.Powerup_Modifier_Get(powerupIdentifier)) ?? defaultMaterial;
        (myMeshRenderer!.Mesh, myMeshRenderer.Material) = (powerup.MeshGet(), defaultMaterial);
    }

    /// <summary>Charms stand on their feet; here they turn round their middle.</summary>
    private void Resize(bool normalizeScale, float scaleMult)
    {
        var (min, max) = myMeshRenderer!.Mesh is { } mesh ? (mesh.BoundsMin, mesh.BoundsMax) : default;
        var size = max - min;
        var longest = Math.Max(size.X, Math.Max(size.Y, size.Z));
        var scale = normalizeScale && longest > 0 ? 1 / longest : 1;
        sizeHolder!.LocalScale = new(scaleMult);
        (myMeshRenderer.Transform.LocalScale, myMeshRenderer.Transform.LocalPosition) = (new(scale), (min + max) / -2 * scale);
    }

    /// <summary>Last of all, for a new icon wakes here.</summary>
    private void Place(Transform? parent)
    {
        if (parent.Exists())
            Transform.SetParent(parent, keepWorldPosition: false);
        else
            World.Add(GameObject);
        (Transform.LocalPosition, Transform.LocalEulerAngles, Transform.LocalScale) = (Vector3.Zero, Vector3.Zero, Vector3.One);
        GameObject.SetActive(true);
    }
}
