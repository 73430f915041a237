namespace Quarnvale;

/// <summary>Brings the game's cursor and actions to the buttons of the interface.</summary>
public sealed class QuarnvaleInputModule : Component
{
    public const float REPEAT_DELAY = 0.5f;
    public const float INPUT_ACTIONS_PER_SECOND = 10;

    /// <summary>Ignores all input for so many frames.</summary>
    public static void Mute(int framesDuration) { }
}
