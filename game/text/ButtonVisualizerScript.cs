namespace Quarnvale;

/// <summary>Moves a real button or lever when it is pressed.</summary>
public sealed class ButtonVisualizerScript : Component
{
    public DiegeticMenuElement? myElement;
    public Transform? myButtonTransform;

    /// <summary>From the rest pose to the pressed one.</summary>
    public Vector3 targetLocalPosOffset, targetLocalEuler;

    /// <summary>Presses itself when its element is selected.</summary>
    public bool selfDetect = true;

    public void Press() { }
    public void AnimationReset(bool runningState) { }

    /// <param name="progress">0 is the rest pose, 1 the pressed one.</param>
    public void SetAnimationProgress(float progress) { }
    public void DeltaAnimationProgress(float delta) { }
    public float GetCurrentProgress() => 0;
}
