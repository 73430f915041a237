namespace Quarnvale;

/// <summary>Nobody walks with a finger: who touches the machine in the place of the ending is walked there.</summary>
public sealed class PlayerAutoWalk : Component
{
    /// <summary>Before the machine, as one comes towards it.</summary>
    private const float BeforeMachine = 4;

    /// <summary>Nearer than that there is nothing left to ask for.</summary>
    private const float Near = 0.5f;

    private const float Arrived = 0.25f;

    public float _walkDuration = 1;

    /// <summary>A finger on the screen keeps a long walk going.</summary>
    public bool _allowConstantMove;

    public float _longPressDuration = 0.3f;

    /// <summary>From there the walk always goes on to its end.</summary>
    public float _extendMoveBellowDistance = 3;

    /// <summary>The machine answers only so near the end of the walk, along the floor.</summary>
    public float _enableConsoleInteractionAtDistance = 1;

    private Vector3 _finalTargetPosition;

    /// <summary>The machine, or what stands in its place after a good ending.</summary>
    private DiegeticMenuElement? _slotMachineMenuElement;

    private bool _isWalking, _isTouchingTrigger;
    private double _walkingStartTime, _touchStartTime;

    static PlayerAutoWalk() => StaticState.OnReset(() => Instance = null);

    public static PlayerAutoWalk? Instance { get; private set; }

    private static Transform Player => PlayerScript.instanceP1!.Transform;

    /// <summary>Takes the place of the player's own movement, in the room's x and z; zero while it doesn't walk.</summary>
    public Vector2 GetMovementOverrideAxis()
    {
        if (!_isWalking)
            return default;
        var away = _finalTargetPosition - Player.Position;
        var floor = new Vector2(away.X, away.Z);
        return floor.Length() > 0.00001f ? Vector2.Normalize(floor) * (0.2f + 0.8f * Math.Min(away.Length(), 1)) : default;
    }

    protected override void Awake()
    {
        if (Instance.Exists())
        {
            GameObject.Destroy();
            return;
        }
        Instance = this;
    }

    protected override void OnEnable()
    {
        if (!EndingAreaScript.instance.Exists())
            Enabled = false;
    }

    protected override void Update()
    {
        if (!MobileMaster.DidLastUseTouchInput || !GameplayMaster.EndingFreeRoaming)
        {
            Rest();
            return;
        }
        FindMachine();
        var distance = Vector3.Distance(Player.Position, _finalTargetPosition);
        _slotMachineMenuElement!.Enabled = distance <= _enableConsoleInteractionAtDistance;
        ReadFinger(distance);
        if (_isWalking)
            _isWalking = distance > Arrived && (distance <= _extendMoveBellowDistance || Clock.Time < _walkingStartTime + _walkDuration
                || (_allowConstantMove && Input.Devices.Touches.Count > 0));
    }

    protected override void OnDisable() => Rest();

    protected override void OnDestroy()
    {
        if (Instance == this)
            Instance = null;
    }

    private void Rest()
    {
        _isWalking = _isTouchingTrigger = false;
        if (_slotMachineMenuElement.Exists())
            _slotMachineMenuElement.Enabled = true;
    }

    /// <summary>It sways with the lift.</summary>
    private void FindMachine()
    {
        foreach (var element in EndingAreaScript.instance!.wayOut)
            if (element.GameObject.ActiveInHierarchy)
                _slotMachineMenuElement = element;
        var machine = _slotMachineMenuElement!.Transform.Position;
        _finalTargetPosition = new(machine.X, Player.Position.Y, machine.Z - BeforeMachine);
    }

    private void ReadFinger(float distance)
    {
        var devices = Input.Devices;
        var (isDown, wasDown) = (devices.IsDown(MouseButton.Left), devices.WasDown(MouseButton.Left));
        if (distance <= Near)
        {
            _isTouchingTrigger = false;
        }
        else if (isDown && !wasDown && MobileMaster.instance!.CanSelectElementOnRelease() && IsPointerOverMachine())
        {
            (_isTouchingTrigger, _touchStartTime) = (true, Clock.Time);
        }
        else if (_isTouchingTrigger && (devices.Touches.Count > 1 || MobileMaster.instance!.IsDragging()))
        {
            _isTouchingTrigger = false;
        }
        else if (_isTouchingTrigger && (!isDown || Clock.Time >= _touchStartTime + _longPressDuration))
        {
            (_isTouchingTrigger, _isWalking, _walkingStartTime) = (false, true, Clock.Time);
        }
    }

    /// <summary>The farther away the machine, the more exactly it must be met.</summary>
    private bool IsPointerOverMachine()
    {
        var camera = CameraGame.firstInstance!.myCamera!;
        var point = MobileMaster.instance!.GetNormalizedPositionOnRenderTexture(normalizeWithinGameArea: true, centerIsZeroZero: false);
        var away = _slotMachineMenuElement!.Transform.Position - camera.Transform.Position;
        var distance = away.Length();
        return distance > 0.00001f
            && Vector3.Dot(camera.ViewportRay(point).Direction, away / distance) >= 0.7f + 0.15f * Math.Min(distance / 130, 1);
    }
}
