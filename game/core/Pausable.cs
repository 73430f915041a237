/*
 * Freezes bodies and animators by saving their motion and setting it to rest, and later writes the
 * saved values back. Awake gathers them once and makes one backup slot for each, so a part and its
 * backup share an index. Update chooses between Pause and Resume by the state of the game and the
 * local timer. The flag _isPaused makes the two alternate, which keeps a second Pause from saving
 * the frozen values over the real ones.
 */
namespace Quarnvale;

/// <summary>Freezes the bodies and animators of its object while the game doesn't run, or while its own timer does.</summary>
public sealed class Pausable : Component
{
    /// <summary>Above 0 it pauses although the game runs.</summary>
    public float localPauseTimer;

    /// <summary>Takes in everything below its object, not only the object itself.</summary>
    public bool canPauseChilds = true;

    public Ev? onPause, onResume;

    private Body[] myRbs = [];
    private Body2D[] myRbs2D = [];
    private Animator[] myAnimators = [];
    private bool _isPaused;
    private bool isPausable = true;
    private (Vector3 Velocity, Vector3 Angular, bool IsSimulated)[] velBackup = [];
    private (Vector2 Velocity, float Angular, bool IsSimulated)[] velBackup2D = [];
    private float[] animatorSpeedBackup = [];

    public delegate void Ev();

    public bool PausedGet() => _isPaused;

    /// <summary>
    /// False only bars new pauses; one that is already on still ends in the usual way.
    /// </summary>
    public void PausableSet(bool value) => isPausable = value;

    public bool PausableGet() => isPausable;

    /// <summary>
    /// What is added to the object after this is not gathered and so doesn't freeze.
    /// </summary>
    protected override void Awake()
    {
        (myRbs, myRbs2D, myAnimators) = (Gather<Body>(), Gather<Body2D>(), Gather<Animator>());
        velBackup = new (Vector3, Vector3, bool)[myRbs.Length];
        velBackup2D = new (Vector2, float, bool)[myRbs2D.Length];
        animatorSpeedBackup = new float[myAnimators.Length];
        foreach (var animator in myAnimators)
            animator.KeepStateWhileDisabled = true;
    }

    protected override void Update()
    {
        localPauseTimer -= Tick.Time;
        // The timer runs on below 0 and is not stopped there. At exactly 0 it neither starts a
        // pause nor lets one end.
        if (_isPaused && Tick.IsGameRunning && localPauseTimer < 0)
            Resume();
        else if (!_isPaused && isPausable && (!Tick.IsGameRunning || localPauseTimer > 0))
            Pause();
    }

    /// <summary>Nothing stays frozen while its object is hidden.</summary>
    protected override void OnDisable()
    {
        // Without the check, Resume would write stale or still empty backups over bodies that are
        // moving.
        if (_isPaused)
            Resume();
    }

    private T[] Gather<T>() where T : Component => canPauseChilds
        ? [.. GameObject.GetAllInChildren<T>()]
        : [.. GameObject.Components.OfType<T>()];

    private void Pause()
    {
        // Changes before the event is raised, so a listener that asks PausedGet gets the new
        // state.
        _isPaused = true;
        for (var i = 0; i < myRbs.Length; i++)
        {
            // IsSimulated is saved too, because a body that was already off before the pause has
            // to be off after it.
            velBackup[i] = (myRbs[i].Velocity, myRbs[i].AngularVelocity, myRbs[i].IsSimulated);
            (myRbs[i].Velocity, myRbs[i].AngularVelocity) = (default, default);
            (myRbs[i].IsSimulated, myRbs[i].Collides) = (false, false);
        }
        for (var i = 0; i < myRbs2D.Length; i++)
        {
            velBackup2D[i] = (myRbs2D[i].Velocity, myRbs2D[i].AngularVelocity, myRbs2D[i].IsSimulated);
            (myRbs2D[i].Velocity, myRbs2D[i].AngularVelocity, myRbs2D[i].IsSimulated) = (default, 0, false);
        }
        // The right side is read before anything is assigned, so the backup gets the old speed and
        // not the 0.
        for (var i = 0; i < myAnimators.Length; i++)
            (animatorSpeedBackup[i], myAnimators[i].Speed) = (myAnimators[i].Speed, 0);
        onPause?.Invoke();
    }

    private void Resume()
    {
        _isPaused = false;
        for (var i = 0; i < myRbs.Length; i++)
        {
            (myRbs[i].Velocity, myRbs[i].AngularVelocity, myRbs[i].IsSimulated) = velBackup[i];
            myRbs[i].Collides = true;
        }
        for (var i = 0; i < myRbs2D.Length; i++)
            (myRbs2D[i].Velocity, myRbs2D[i].AngularVelocity, myRbs2D[i].IsSimulated) = velBackup2D[i];
        for (var i = 0; i < myAnimators.Length; i++)
            myAnimators[i].Speed = animatorSpeedBackup[i];
        onResume?.Invoke();
    }
}
