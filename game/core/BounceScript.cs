namespace Quarnvale;

/// <summary>
/// Makes its object throb: the scale wobbles round a base, and settles. Things of the game get theirs from <see cref="Bounces"/>.
/// </summary>
public sealed class BounceScript : Component
{
    /// <summary>The scale at rest: the object's real one.</summary>
    public Vector3 baseScale = Vector3.One;

    /// <summary>How much each axis takes part.</summary>
    public Vector3 applicationMultiplier = Vector3.One;

    public bool pausable = true;

    /// <summary>Switching it on brings back the amplitude with which it was made, whatever force is asked for then.</summary>
    public bool resetOnEnable = true;

    /// <summary>All that have it throb together.</summary>
    public bool syncTime;

    /// <summary>The amplitude, and how much of it goes in a second.</summary>
    public float additionalScale = 0.1f;

    public float additionalScaleDecay;

    public float bouncesPerSecond = 4;
    public bool frequencyResets = true;
    public float frequencyDecay;

    private double passedTime;
    private float _additionalScaleResetValue;
    private float _bouncesPerSecondResetValue;
    private float calculationAng, calculationCos, calculationSin;

    /// <summary>At least this strong; switches the component on.</summary>
    public void SetBounceScale(float force)
    {
        Enabled = true;
        additionalScale = Math.Max(additionalScale, force);
    }

    public void SetBounceScaleDecaySpeed(float decaySpeed) => additionalScaleDecay = decaySpeed;

    public void SetBouncesPerSecond(float value)
    {
        Enabled = true;
        bouncesPerSecond = value;
    }

    public void SetBouncesPerSecondDecaySpeed(float decaySpeed) => frequencyDecay = decaySpeed;

    public void ResetBounceFrequency() => bouncesPerSecond = _bouncesPerSecondResetValue;

    protected override void Awake() => (_additionalScaleResetValue, _bouncesPerSecondResetValue) = (additionalScale, bouncesPerSecond);

    protected override void OnEnable()
    {
        if (resetOnEnable)
        {
            additionalScale = _additionalScaleResetValue;
            _bouncesPerSecondResetValue = bouncesPerSecond;
            Transform.LocalScale = baseScale;
        }
        if (syncTime)
            passedTime = pausable ? Tick.PassedTimePausable : Tick.PassedTime;
    }

    protected override void OnDisable()
    {
        if (frequencyResets)
            ResetBounceFrequency();
    }

    protected override void Update()
    {
        if (pausable && !Tick.IsGameRunning)
            return;
        passedTime += Tick.Time;
        additionalScale = Math.Max(0, additionalScale - additionalScaleDecay * Tick.Time);
        bouncesPerSecond = Math.Max(0, bouncesPerSecond - frequencyDecay * Tick.Time);

        calculationAng = (float)(passedTime * bouncesPerSecond % 1 * 360);
        calculationCos = Util.AngleCos(calculationAng);
        calculationSin = Util.AngleSin(calculationAng);
        Transform.LocalScale = baseScale + additionalScale * applicationMultiplier * new Vector3(calculationCos, -calculationSin, calculationSin);

        if (additionalScale <= 0 && bouncesPerSecond <= 0)
            Enabled = false;
    }
}
