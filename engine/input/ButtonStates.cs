namespace Quarnvale.Engine;

/// <summary>A row of keys or buttons, as they are in this frame and as they were in the last.</summary>
public sealed class ButtonStates(int count)
{
    private readonly bool[] now = new bool[count];
    private readonly bool[] last = new bool[count];

    public int Count => now.Length;

    public bool IsDown(int button) => now[button];

    public bool WasDown(int button) => last[button];

    public void Set(int button, bool isDown) => now[button] = isDown;

    /// <summary>Down now and up just before, even when it was down in the last frame: let go and pressed again between two frames.</summary>
    public void Strike(int button) => (last[button], now[button]) = (false, true);

    public void BeginFrame() => now.CopyTo(last, 0);

    public void ReleaseAll() => Array.Clear(now);
}
