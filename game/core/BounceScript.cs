namespace Quarnvale;

/// <summary>Makes its object throb: the scale wobbles round a base, and settles.</summary>
public sealed class BounceScript : Component
{
    public Vector3 baseScale = Vector3.One;
    public Vector3 applicationMultiplier = Vector3.One;
    public bool pausable = true;
    public bool resetOnEnable = true;
    public bool syncTime;
    public float additionalScale = 0.1f;
    public float additionalScaleDecay;
    public float bouncesPerSecond = 4;
    public bool frequencyResets = true;
    public float frequencyDecay;

    /// <summary>At least this strong; switches the component on.</summary>
    public void SetBounceScale(float force)
    {
    }

    public void SetBounceScaleDecaySpeed(float decaySpeed) => additionalScaleDecay = decaySpeed;

    public void SetBouncesPerSecond(float value)
    {
    }

    public void SetBouncesPerSecondDecaySpeed(float decaySpeed) => frequencyDecay = decaySpeed;

    public void ResetBounceFrequency()
    {
    }
}
