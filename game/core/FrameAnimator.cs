namespace Quarnvale;

/// <summary>Plays a <see cref="FrameAnimation"/> on the sprite, image or material of its object.</summary>
public sealed class FrameAnimator : Component
{
    public bool autoPause = true;
    public FrameAnimation? frameAnimationCurrent;

    /// <summary>Pictures a second; below 0 it runs backwards.</summary>
    public float frameSpeed = 12;

    public float frameSpeedMult = 1;
    public FrameAnimation? defaultAnimation;
    public FrameAnimation[] animations = [];
    public Ev? onRendererUpdate, onAnimationEnd, onAnimationChange, onAnimationFrameChange;

    public delegate void Ev(FrameAnimator animator);

    public int FrameIndex { get; set; }

    public FrameAnimation? Animation { get => frameAnimationCurrent; set => frameAnimationCurrent = value; }

    /// <summary>Chooses among <see cref="animations"/>.</summary>
    public string AnimationName { get; set; } = "";

    /// <summary>-1 when the present one isn't among <see cref="animations"/>.</summary>
    public int AnimationIndex { get; set; } = -1;

    public Sprite? GetCurrentSprite() => null;
}
