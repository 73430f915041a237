namespace Quarnvale;

/// <summary>The walking body of a player. The camera stands on it.</summary>
public sealed class PlayerScript : Component
{
    /// <summary>On the body's object, for trigger boxes that wait for it.</summary>
    public const string TAG = "Player";

    /// <summary>On trigger boxes over floors of stone.</summary>
    public const string CONCRETE_TAG = "SoundConcrete";

    private const float Acceleration = 128;
    private const float MaxSpeed = 6;
    private const float MaxSpeedAfterEnding = 12;
    private const float DeadZone = 0.1f;
    private const float Braking = 50;

    private static readonly string[] Steps = ["SoundStep1", "SoundStep2", "SoundStep3"];
    private static readonly string[] StepsOnConcrete = ["SoundStepConcrete1", "SoundStepConcrete2", "SoundStepConcrete3"];

    public static readonly List<PlayerScript> list = [];

    public static PlayerScript? instanceP1;
    public static PlayerScript? instanceP2;
    public static PlayerScript? instanceP3;
    public static PlayerScript? instanceP4;

    public int playerIndex;
    public Controls.PlayerExt? _myPlayerExtChached;
    public Body? rb;

    /// <summary>Seconds of walking at full speed to the next footstep.</summary>
    public float stepTimer;

    public float stepTimerMax = 0.5f;
    public float stepTimerRnd = 0.05f;
    public bool onConcrete;

    static PlayerScript() => StaticState.OnReset(() =>
    {
        list.Clear();
        instanceP1 = null;
        instanceP2 = null;
        instanceP3 = null;
        instanceP4 = null;
    });

    public Controls.PlayerExt? MyPlayerExt => _myPlayerExtChached;

    public Controls.PlayerExt? GetMyPlayerExt() => Controls.GetPlayerByIndex(playerIndex);

    public void PlayerExtChacheIt() => _myPlayerExtChached = GetMyPlayerExt();

    public string GetStepSound() => Util.Choose(onConcrete ? StepsOnConcrete : Steps);

    protected override void Awake()
    {
        switch (playerIndex)
        {
            case 0: instanceP1 = this; break;
            case 1: instanceP2 = this; break;
            case 2: instanceP3 = this; break;
            case 3: instanceP4 = this; break;
        }
        list.Add(this);
        rb = GameObject.Get<Body>();
    }

    protected override void Start() => PlayerExtChacheIt();

    /// <summary>Set again by each concrete floor on which the body still stands.</summary>
    protected override void FixedUpdate() => onConcrete = false;

    protected override void OnTriggerStay(Collider other)
    {
        if (other.GameObject.Tag == CONCRETE_TAG)
            onConcrete = true;
    }

    protected override void Update()
    {
        if (CanWalk())
            Walk();
        else
            rb!.Velocity = Vector3.Zero;
    }

    protected override void OnDestroy()
    {
        list.Remove(this);
        if (instanceP1 == this)
            instanceP1 = null;
        if (instanceP2 == this)
            instanceP2 = null;
        if (instanceP3 == this)
            instanceP3 = null;
        if (instanceP4 == this)
            instanceP4 = null;
    }

    private bool CanWalk()
    {
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized())
            return false;
        if (GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.preparation && !GameplayMaster.EndingFreeRoaming)
            return false;
        // Else the player would walk unseen while choosing in a menu or reading.
        if (!CameraController.CanFreeLook() || CameraController.HasDisabledReasons())
            return false;
        PlayerExtChacheIt();
        return GameplayMaster.GetGamePhase() is not (GameplayMaster.GamePhase.intro or GameplayMaster.GamePhase.tutorialObsolete)
            && !PowerupTriggerAnimController.HasAnimations() && !MemoryPackDealUI.IsDealRunnning() && !CameraDebug.IsEnabled();
    }

    private void Walk()
    {
        var (input, yaw) = ReadInput();
        var force = input.Length();
        var maxSpeed = GameplayMaster.EndingFreeRoaming ? MaxSpeedAfterEnding : MaxSpeed;

        var velocity = rb!.Velocity + Util.AxisToFpsVec3(input, yaw) * (Acceleration * Tick.Time);
        var (speed, limit) = (velocity.Length(), maxSpeed * Math.Min(force, 1));
        if (speed > limit)
            velocity *= limit / speed;

        if (force < DeadZone)
        {
            rb.Velocity = velocity * (1 - Util.PartThisFrame(Braking));
            return;
        }
        rb.Velocity = velocity;
        stepTimer -= velocity.Length() / maxSpeed * Tick.Time;
        if (stepTimer > 0)
            return;
        stepTimer = stepTimerMax + Chance.Range(-stepTimerRnd, stepTimerRnd);
        Sound.Play3D(GetStepSound(), Transform.Position, Sound.DIST_SMALL, 1, Chance.Range(0.9f, 1.1f));
    }

    private (Vector2 Input, float Yaw) ReadInput()
    {
        if (MobileMaster.IsFingerUsed && PlayerAutoWalk.Instance.Exists())
            return (PlayerAutoWalk.Instance.GetMovementOverrideAxis(), 0);
        var input = ConsolePrompt.ConsoleIsEnabled() ? Vector2.Zero : new(
            Controls.ActionAxisPair_GetValue(MyPlayerExt, Controls.InputAction.moveRight, Controls.InputAction.moveLeft),
            Controls.ActionAxisPair_GetValue(MyPlayerExt, Controls.InputAction.moveUp, Controls.InputAction.moveDown));
        // From the door it is far to the lift, and a mouse may be all there is: its button held down walks, too.
        if (input == Vector2.Zero && GameplayMaster.EndingFreeRoaming && Controls.MouseButton_HoldGet(MyPlayerExt, Controls.MouseElement.LeftButton))
            input.Y = 1;
        return (input, CameraController.GetTargetTransform()!.EulerAngles.Y);
    }
}
