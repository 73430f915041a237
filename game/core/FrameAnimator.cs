/*
 * Plays animations by stepping a frame index through a countdown in Update and showing the picture
 * on the renderer that Awake found. Awake, Update and the setters for frame and animation all end
 * in UpdateRenderer, which brings the index back into range, raises the end event and writes the
 * picture. Index and animation are shared between these paths, so play goes on from whatever index
 * a caller sets. The events are raised inside those calls, so a listener may change the animation
 * in the middle of one.
 */
namespace Quarnvale;

/// <summary>Plays a <see cref="FrameAnimation"/> on the sprite, image or material of its object, from creation on.</summary>
public sealed class FrameAnimator : Component
{
    /// <summary>Holds the picture while the game doesn't run.</summary>
    public bool autoPause = true;

    public FrameAnimation? frameAnimationCurrent;

    /// <summary>Pictures a second; below 0 it runs backwards.</summary>
    public float frameSpeed = 12;

    public float frameSpeedMult = 1;

    /// <summary>None: the first of <see cref="animations"/>.</summary>
    public FrameAnimation? defaultAnimation;

    public FrameAnimation[] animations = [];
    public Ev? onRendererUpdate, onAnimationEnd, onAnimationChange, onAnimationFrameChange;

    private SpriteRenderer? mySpriteRenderer;
    private Image? myImageRenderer;
    private Renderer? myGenericRenderer;
    private int _frameIndex;
    private float _actualframeSpd;
    /// <summary>
    /// Counts in frames, not in seconds: it loses time multiplied by speed, so at 12 a second one
    /// whole frame is used up in 1/12 of a second.
    /// </summary>
    private float _frameTimer = 1;

    public delegate void Ev(FrameAnimator animator);

    /// <summary>Beyond either end it goes on at the other.</summary>
    public int FrameIndex
    {
        get => _frameIndex;
        set
        {
            _frameIndex = value;
            UpdateRenderer();
        }
    }

    /// <summary>A new one begins at the present frame, if it is that long.</summary>
    public FrameAnimation? Animation
    {
        get => frameAnimationCurrent;
        set
        {
            frameAnimationCurrent = value;
            UpdateRenderer();
            onAnimationChange?.Invoke(this);
        }
    }

    /// <summary>Chooses among <see cref="animations"/>.</summary>
    public string AnimationName
    {
        get => frameAnimationCurrent?.Name ?? "";
        set
        {
            if (Array.Find(animations, animation => animation.Name == value) is { } found)
                Animation = found;
            else
                Log.Warning(NotFound(value));
        }
    }

    /// <summary>-1 when the present one isn't among <see cref="animations"/>.</summary>
    public int AnimationIndex
    {
        get => Array.IndexOf(animations, frameAnimationCurrent);
        set => Animation = animations[value];
    }

    /// <summary>
    /// The index isn't checked here; it relies on UpdateRenderer having brought it into the range
    /// of this animation.
    /// </summary>
    public Sprite? GetCurrentSprite() => frameAnimationCurrent?.frames[_frameIndex];

    protected override void Awake()
    {
        // The first kind found wins, in the order sprite, image, any other renderer; the later
        // ones are not even looked for.
        mySpriteRenderer = GameObject.Get<SpriteRenderer>();
        if (mySpriteRenderer is null)
            myImageRenderer = GameObject.Get<Image>();
        if (mySpriteRenderer is null && myImageRenderer is null)
            myGenericRenderer = GameObject.Get<Renderer>();

        defaultAnimation ??= animations.FirstOrDefault();
        if (defaultAnimation is null)
        {
            Log.Error(NotFound(""));
            return;
        }
        // Goes to the field and not through Animation, so the first animation doesn't raise
        // onAnimationChange.
        frameAnimationCurrent = defaultAnimation;
        UpdateRenderer();
    }

    protected override void Update()
    {
        if ((autoPause && !Tick.IsGameRunning) || frameAnimationCurrent is null)
            return;
        _actualframeSpd = frameSpeed * frameSpeedMult;
        // The absolute value lets the countdown fall when playing backwards too; the sign matters
        // only for the step below.
        _frameTimer -= Tick.Time * MathF.Abs(_actualframeSpd);
        if (_frameTimer > 0)
            return;
        _frameIndex += _actualframeSpd >= 0 ? 1 : -1;
        // Adding 1 instead of setting it keeps the overshoot: -0.2 becomes 0.8. An update takes
        // one step at most, so after a long frame the timer stays at or below 0 and the next
        // updates catch up.
        _frameTimer++;
        UpdateRenderer();
        onAnimationFrameChange?.Invoke(this);
    }

    private void UpdateRenderer()
    {
        if (frameAnimationCurrent is not { frames: var frames })
            return;
        // With 4 frames, -1 becomes 3 and 4 becomes 0. The end is raised only if the last speed
        // points the same way; before the first counted update that speed is 0, so setting the
        // index then raises none.
        if (_frameIndex < 0)
        {
            _frameIndex = frames.Length - 1;
            if (_actualframeSpd < 0)
                onAnimationEnd?.Invoke(this);
        }
        else if (_frameIndex >= frames.Length)
        {
            _frameIndex = 0;
            if (_actualframeSpd > 0)
                onAnimationEnd?.Invoke(this);
        }

        // A listener may have chosen another animation.
        var sprite = GetCurrentSprite();
        if (mySpriteRenderer is not null)
            mySpriteRenderer.Sprite = sprite;
        else if (myImageRenderer is not null)
            myImageRenderer.Sprite = sprite;
        else if (myGenericRenderer is { Material: { } material })
            material.Texture = sprite?.Picture;
        else
            return;
        onRendererUpdate?.Invoke(this);
    }

    private static string NotFound(string name) =>
        $"<color=red>Cannot find any frameAnimation inside the animator. You searched for the frameAnimation called: {name}</color>";
}
