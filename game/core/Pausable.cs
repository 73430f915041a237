namespace Quarnvale;

/// <summary>Freezes the bodies and animators of its object while the game doesn't run, or while its own timer does.</summary>
public sealed class Pausable : Component
{
    /// <summary>Above 0 it pauses although the game runs.</summary>
    public float localPauseTimer;

    /// <summary>Takes in everything below its object, not only the object itself.</summary>
    public bool canPauseChilds = true;

    public Ev? onPause, onResume;

    private bool isPausable = true;

    public delegate void Ev();

    public bool PausedGet() => false;

    public void PausableSet(bool value) => isPausable = value;

    public bool PausableGet() => isPausable;
}
