namespace Quarnvale.Engine;

/// <summary>
/// A behaviour or part of a <see cref="GameObject"/>. Hooks run in the order in which they stand here. An exception in
/// one is logged with the object's path, and the frame goes on.
/// </summary>
public abstract class Component
{
    private GameObject? gameObject;
    private bool enabled = true;
    private bool hasEnded;
    private bool isWaking;

    internal bool IsAwake { get; private set; }
    internal bool IsStarted { get; private set; }
    internal bool IsRunning { get; private set; }
    internal bool AwaitsStart { get; set; }
    internal int RoutineCount { get; set; }
    internal long Sequence { get; private set; }

    public GameObject GameObject => gameObject ?? throw new InvalidOperationException($"{GetType().Name} sits on no object yet.");

    public Transform Transform => GameObject.Transform;

    /// <summary>True from the moment in which it or its object is destroyed, so also within its own last hooks.</summary>
    public bool IsDestroyed => hasEnded || gameObject is { IsDestroyed: true };

    /// <summary>The component's own switch; <see cref="IsActiveAndEnabled"/> also asks the object.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            RefreshRunning();
        }
    }

    public bool IsActiveAndEnabled => enabled && !IsDestroyed && gameObject is { ActiveInHierarchy: true };

    /// <summary>When this component's updates run within a frame: lower numbers first, equal ones in order of creation.</summary>
    protected internal virtual int UpdateOrder => 0;

    /// <summary>When <see cref="Start"/> runs among the components that start in the same frame.</summary>
    protected internal virtual int StartOrder => UpdateOrder;

    /// <summary>Runs this routine's first stretch at once, then resumes it once a frame until it or this component ends.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    /// <summary>Removes this component alone; its object stays.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        hasEnded = true;
        gameObject?.Detach(this);
        SwitchOff();
        End();
    }

    /// <summary>Once, when the object first stands active in the world, even if this component is disabled. All other components of the tree exist.</summary>
    protected virtual void Awake() { }

    /// <summary>Each time the component becomes active and enabled. On the first time, right after its own <see cref="Awake"/>.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Once, before the first <see cref="Update"/>, when everything that came with this object is awake.</summary>
    protected virtual void Start() { }

    /// <summary>Every 0.02 s of game time, before the frame's updates.</summary>
    protected virtual void FixedUpdate() { }

    protected virtual void Update() { }

    /// <summary>After all updates, routines and animators, before drawing.</summary>
    protected virtual void LateUpdate() { }

    protected virtual void OnDisable() { }

    /// <summary>Never called on what never woke.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>
    /// A walking body entered this object's trigger box, or this body entered one: <paramref name="other"/> is the collider
    /// of the other side. Runs with the fixed steps, as do the next two.
    /// </summary>
    protected virtual void OnTriggerEnter(Collider other) { }

    /// <summary>In every fixed step that the body spends inside, the first one included.</summary>
    protected virtual void OnTriggerStay(Collider other) { }

    protected virtual void OnTriggerExit(Collider other) { }

    internal void AttachTo(GameObject owner)
    {
        if (gameObject is not null)
            throw new InvalidOperationException($"{GetType().Name} already sits on {gameObject.Path}.");
        gameObject = owner;
    }

    internal void WakeUp()
    {
        if (IsAwake || IsDestroyed)
            return;
        IsAwake = isWaking = true;
        Sequence = World.NextSequence();
        Guard(Hook.Awake);
        isWaking = false;
        if (IsDestroyed)
            return;
        RefreshRunning();
    }

    /// <summary>Brings OnEnable and OnDisable in line with the flags.</summary>
    internal void RefreshRunning()
    {
        var shouldRun = IsAwake && !isWaking && IsActiveAndEnabled;
        if (gameObject is { ActiveInHierarchy: false } && RoutineCount > 0)
            Routines.StopAll(this);
        if (shouldRun == IsRunning)
            return;
        IsRunning = shouldRun;
        if (!shouldRun)
        {
            Guard(Hook.OnDisable);
            return;
        }
        if (!IsStarted && !AwaitsStart)
        {
            AwaitsStart = true;
            World.AwaitStart(this);
        }
        Guard(Hook.OnEnable);
    }

    /// <summary>First half of the end: OnDisable, and no routine goes on.</summary>
    internal void SwitchOff()
    {
        if (RoutineCount > 0)
            Routines.StopAll(this);
        if (!IsRunning)
            return;
        IsRunning = false;
        Guard(Hook.OnDisable);
    }

    /// <summary>Second half, when everything of the tree is off.</summary>
    internal void End()
    {
        hasEnded = true;
        if (!IsAwake)
            return;
        IsAwake = false;
        World.Leave();
        Guard(Hook.OnDestroy);
    }

    internal void RunStart()
    {
        if (IsStarted)
            return;
        IsStarted = true;
        Guard(Hook.Start);
    }

    internal void RunUpdate() => Guard(Hook.Update);

    internal void RunFixedUpdate() => Guard(Hook.FixedUpdate);

    internal void RunLateUpdate() => Guard(Hook.LateUpdate);

    internal void RunTrigger(TriggerMoment moment, Collider other)
    {
        try
        {
            switch (moment)
            {
                case TriggerMoment.Enter: OnTriggerEnter(other); break;
                case TriggerMoment.Stay: OnTriggerStay(other); break;
                default: OnTriggerExit(other); break;
            }
        }
        catch (Exception exception)
        {
            Log.Exception($"{GetType().Name}.OnTrigger{moment} on {gameObject?.Path}", exception);
        }
    }

    private void Guard(Hook hook)
    {
        try
        {
            switch (hook)
            {
                case Hook.Awake: Awake(); break;
                case Hook.OnEnable: OnEnable(); break;
                case Hook.Start: Start(); break;
                case Hook.FixedUpdate: FixedUpdate(); break;
                case Hook.Update: Update(); break;
                case Hook.LateUpdate: LateUpdate(); break;
                case Hook.OnDisable: OnDisable(); break;
                default: OnDestroy(); break;
            }
        }
        catch (Exception exception)
        {
            Log.Exception($"{GetType().Name}.{hook} on {gameObject?.Path}", exception);
        }
    }

    private enum Hook
    {
        Awake,
        OnEnable,
        Start,
        FixedUpdate,
        Update,
        LateUpdate,
        OnDisable,
        OnDestroy,
    }
}
