namespace Quarnvale;

/// <summary>Called by the animation of the pack that bursts open.</summary>
public sealed class CardsPackScript : Component
{
    public void Animator_PackPunch() { }
    public void Animator_ShowCards() { }
    public void Animator_HidePack() { }
}
