namespace Quarnvale;

/// <summary>Moves a real button or lever when it is pressed.</summary>
public sealed class ButtonVisualizerScript : Component
{
    /// <summary>Ways a second: an eighth of a second in, another one out.</summary>
    private const float ANIM_SPEED = 8;

    /// <summary>Of the way to the pressed pose. It takes as long as a press.</summary>
    private const float NodDepth = 0.3f;

    public DiegeticMenuElement? myElement;
    public Transform? myButtonTransform;

    /// <summary>From the rest pose to the pressed one. Once awake, they are the pressed pose itself.</summary>
    public Vector3 targetLocalPosOffset, targetLocalEuler;

    /// <summary>Presses itself when its element is selected.</summary>
    public bool selfDetect = true;

    private Vector3 buttonStartingLocalPosition, buttonStartingLocalEuler;
    private bool runningAnimation;
    private float animTimer;
    private float animDirection;
    private float animDepth = 1;

    /// <summary>It goes down and up by itself.</summary>
    public bool IsPressed => runningAnimation;

    /// <summary>A running press isn't begun anew.</summary>
    public void Press()
    {
        if (!runningAnimation || animDepth < 1)
            AnimationReset(runningState: true);
    }

    /// <summary>Shows that this is what wants to be pressed.</summary>
    public void Nod()
    {
        if (runningAnimation)
            return;
        AnimationReset(runningState: true);
        animDepth = NodDepth;
    }

    public void AnimationReset(bool runningState) => (runningAnimation, animTimer, animDirection, animDepth) = (runningState, 0, 1, 1);

    /// <param name="progress">0 is the rest pose, 1 the pressed one.</param>
    public void SetAnimationProgress(float progress)
    {
        animTimer = Math.Clamp(progress, 0, 1);
        Pose();
    }

    public void DeltaAnimationProgress(float delta) => SetAnimationProgress(animTimer + delta);

    public float GetCurrentProgress() => animTimer;

    protected override void Awake()
    {
        myButtonTransform ??= Transform;
        myElement = GameObject.GetInParents<DiegeticMenuElement>();
        (buttonStartingLocalPosition, buttonStartingLocalEuler) = (myButtonTransform.LocalPosition, myButtonTransform.LocalEulerAngles);
        targetLocalPosOffset += buttonStartingLocalPosition;
        targetLocalEuler += buttonStartingLocalEuler;
        if (selfDetect && myElement.Exists())
            myElement.onSelectCallback += Press;
    }

    protected override void Update()
    {
        if (!runningAnimation || !Tick.IsGameRunning)
            return;
        animTimer += animDirection * animDepth * ANIM_SPEED * Tick.Time;
        if (animTimer >= animDepth && animDirection > 0)
            (animTimer, animDirection) = (animDepth, -1);
        else if (animTimer <= 0 && animDirection < 0)
            AnimationReset(runningState: false);
        Pose();
    }

    private void Pose()
    {
        var part = Math.Clamp(animTimer, 0, 1);
        myButtonTransform!.LocalPosition = Vector3.Lerp(buttonStartingLocalPosition, targetLocalPosOffset, part);
        myButtonTransform.LocalEulerAngles = Vector3.Lerp(buttonStartingLocalEuler, targetLocalEuler, part);
    }
}
