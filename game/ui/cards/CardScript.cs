namespace Quarnvale;

/// <summary>A memory card that can be turned over. Taken from a pool and given back to it.</summary>
public sealed class CardScript : Component
{
    /// <summary>Every card that is switched on, in that order.</summary>
    public static readonly List<CardScript> cardsEnabled = [];

    public RunModifierScript.Identifier identifier = RunModifierScript.Identifier.undefined;

    /// <summary>Turns the card over in the next frame.</summary>
    public bool flipRequest;

    public bool forceHideOutline;
    public bool forceHideText;

    static CardScript() => StaticState.OnReset(cardsEnabled.Clear);

    public static CardScript? PoolSpawn(RunModifierScript.Identifier identifier, float scale, Transform? parent) => null;
    public static void PoolDestroy(CardScript? card) { }
    public void PoolDestroy() => PoolDestroy(this);
    public static bool IsAnyCardFoiling() => false;

    public void SetRenderingLayer(int layer) { }
    public void CardColorSet(Color c) { }
    public bool IsHovered() => false;
    public bool IsFaceDown() => false;
    public void FlipRequest() => flipRequest = true;
    public void ForceUnflipped() { }
    public void OutlineForceHidden(bool hide) => forceHideOutline = hide;
    public void TextForceHidden(bool hide) => forceHideText = hide;
    public void OutlineSetColor(Color c) { }
    public void Bounce() { }
    public void TextUpdate() { }
    public int DesiredFoilLevelGet() => Data.GameData.DesiredFoilLevelGet(identifier);
    public bool IsFoiling() => false;
    public void FlipVfxAndSfx() { }
    public void HideAllParticles() { }
    public void ApplyFoilingSilently(int level) { }

    /// <summary>Called by the foiling animation when the new finish must appear.</summary>
    public void AnimatorApplyFoiling() { }

    protected override void OnEnable() => cardsEnabled.Add(this);

    protected override void OnDisable() => cardsEnabled.Remove(this);
}
