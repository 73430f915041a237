using AnimationKind = Quarnvale.PowerupTriggerAnimController.AnimationCapsule.AnimationKind;

namespace Quarnvale;

/// <remarks>How a charm looks now, and lending its model to screens that show it.</remarks>
public sealed partial class PowerupScript
{
    private const float GlowSeconds = 60;

    /// <summary>A modified charm shows its plain look while the sine of the second is above this: a fifth of the time.</summary>
    private const float PlainLookFrom = 0.8f;

    /// <summary>Every charm that the player can see. Once a frame.</summary>
    public static void UpdateAllVisibles()
    {
        UpdateVisibles(list_EquippedNormal);
        UpdateVisibles(list_EquippedSkeleton);
        UpdateVisibles(StoreCapsuleScript.storePowerups);
        UpdateVisibles(array_InDrawer);
    }

    public static void PlayTriggeredAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.normalTrigger);

    public static void PlayRechargeAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.recharge_RedButton);

    public static void PlayPowerDownAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.powerDown);

    public static void PlayDiscardedAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.discard);

    public static void PlayUnlockedAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.unlock);

    public void UpdateVisible()
    {
        MaterialRefresh();
        if (!IsRedButtonCharm() || !redButtonUiHolder.Exists())
            return;
        redButtonUiHolder.SetActive(equippedChached && !InspectorScript.IsEnabled());
        if (_redButton_TextUpdateRequest)
        {
            _redButton_TextUpdateRequest = false;
            redButtonUiText!.Text = _redButton_TextString ?? "";
        }
    }

    /// <summary>Helps the player find what just came to the table.</summary>
    public void JustEquippedGlowSet()
    {
        if (category == Category.skeleton || isInstantPowerup || !glowHolder.Exists())
            return;
        glowHolder.SetActive(true);
        glowHolder.Transform.LocalScale = Vector3.One;
        justEquippedGlowTimer = GlowSeconds;
    }

    /// <summary>In the world; none without a model.</summary>
    public (Vector3 Min, Vector3 Max)? GetBoundingBox() =>
        meshRenderer.Exists() ? meshRenderer.WorldBounds : skinnedMeshRenderer.Exists() ? skinnedMeshRenderer.WorldBounds : null;

    public Vector3 GetBoundingBoxCenter() => GetBoundingBox() is { } box ? (box.Min + box.Max) / 2 : Transform.Position;

    public Vector3 GetBoundingBoxSize() => GetBoundingBox() is { } box ? box.Max - box.Min : new(0.5f);

    /// <summary>The scale that fits the model into a cube of one unit, wherever the charm stands and however large it is there.</summary>
    public Vector3 GetBoundingBoxSizeNormalized()
    {
        var size = _boundsSize ??= MeshGet() is { } mesh ? mesh.BoundsMax - mesh.BoundsMin : GetBoundingBoxSize();
        return new(1 / Math.Max(size.X, Math.Max(size.Y, size.Z)));
    }

    /// <summary>Lends the model to another screen until <see cref="MeshRestore"/>.</summary>
    /// <param name="normalizeScale">Its longest side becomes <paramref name="scaleMult"/>.</param>
    public void MeshSteal(Transform targetParent, bool normalizeScale, float scaleMult)
    {
        meshIsStolen = true;
        HangModel(targetParent, (normalizeScale ? GetBoundingBoxSizeNormalized() : Vector3.One) * scaleMult);
    }

    public void MeshRestore(bool resetMaterial)
    {
        if (!meshIsStolen)
            return;
        meshIsStolen = false;
        HangModel(Transform, Vector3.One);
        if (resetMaterial)
            MaterialColorReset();
    }

    public bool MeshIsStolen() => meshIsStolen;

    public void MaterialColor(Color color)
    {
        if (meshRenderer.Exists())
            meshRenderer.Material?.Color = color;
        if (skinnedMeshRenderer.Exists())
            skinnedMeshRenderer.Material?.Color = color;
    }

    /// <summary>Charms that are still to be earned are grey, those that the player shouldn't know yet are black.</summary>
    public void MaterialColorReset()
    {
        if (GameplayData.Powerup_Modifier_Get(identifier) == Modifier.none)
            MaterialColor(IsKnown() ? Color.White : Data.GameData.IsPowerupSecret(identifier) ? Color.Black : colorGrayedOut);
        else if (IsKnown())
            // Not what it wears now: all charms with this modifier share that.
            materialDefault?.Color = Color.White;
    }

    /// <summary>Shows what the charm is modified with, and now and then its plain look.</summary>
    public void MaterialRefresh()
    {
        var modifier = GameplayData.Powerup_Modifier_Get(identifier);
        if (!sacredPropertyApplied)
        {
            materialDefault?.SetFloat("_Sacred", archetype == Archetype.sacred ? 1 : 0);
            sacredPropertyApplied = true;
        }
        var isPlain = Util.AngleSin(360 * Tick.PassedTimePausable) >= PlainLookFrom;
        var material = isPlain ? materialDefault : MaterialModifier_Get(modifier);
        var hidesSigns = meshIsStolen || TerminalScript.IsLoggedIn() || PowerupTriggerAnimController.HasAnimations();
        ApplyModifierEffects(hidesSigns ? Modifier.none : modifier);
        if (meshRenderer.Exists())
            meshRenderer.Material = material;
        if (skinnedMeshRenderer.Exists())
            skinnedMeshRenderer.Material = material;
        MaterialColorReset();
    }

    /// <summary>On phones: a finger that rests on one charm and then moves to another reads both.</summary>
    public void MobileHover()
    {
        if (!MobileMaster.DidLastUseTouchInput || SlotMachineScript.IsSpinning() || MobileMaster.instance is not { IsInspecting: true })
            return;
        if (mobileHovering)
            InspectorScript.Close();
        InspectorScript.Open_AsPowerup(this);
        mobileHovering = true;
    }

    private static void UpdateVisibles(List<PowerupScript> charms)
    {
        for (var i = 0; i < charms.Count; i++)
            charms[i].UpdateVisible();
    }

    private static void UpdateVisibles(PowerupScript?[] charms)
    {
        foreach (var charm in charms)
            if (charm.Exists())
                charm.UpdateVisible();
    }

    private static void PlayAnimation(Identifier identifier, AnimationKind kind)
    {
        if (GetPowerup_Quick(identifier) is { } powerup)
            PowerupTriggerAnimController.AddAnimation(powerup, RunModifierScript.Identifier.undefined, kind);
    }

    private void HangModel(Transform parent, Vector3 scale)
    {
        var model = meshHolder!.Transform;
        model.SetParent(parent, keepWorldPosition: false);
        (model.LocalPosition, model.LocalEulerAngles, model.LocalScale) = (Vector3.Zero, Vector3.Zero, scale);
    }
}
