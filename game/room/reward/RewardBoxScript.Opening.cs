/*
 * Plays the opening as a routine that Open starts after it has saved the box as opened. _isOpening
 * is true from the first step until the door rests, while _opened is set before it begins.
 */
namespace Quarnvale;

/// <remarks>Confetti, a click, and the door swings round until it has hit its stop three times.</remarks>
public sealed partial class RewardBoxScript
{
    private const float ConfettiSeconds = 1;
    private const float ClickSeconds = 0.5f;
    private const int Hits = 3;

    /// <summary>Degrees a second, also the fastest that the door turns.</summary>
    private const float SwingSpeed = 360;

    private IEnumerator<Wait> Opening()
    {
        _isOpening = true;
        effectScript!.GameObject.SetActive(true);
        PlayHere("SoundRewardBoxConfetti", Sound.DIST_MEDIUM);
        yield return Wait.Seconds(ConfettiSeconds);
        PlayHere("SoundRewardBoxTrigger", Sound.DIST_MEDIUM);
        yield return Wait.Seconds(ClickSeconds);

        var (angle, speed) = (doorClosedEulers.Y, 0f);
        // From rest the door needs about a second to reach -180; then it rebounds at 180 and 90
        // degrees a second, with hits at volume 0.8, 0.6 and 0.4. The third ends the loop.
        for (var hits = 0; hits < Hits;)
        {
            speed = Math.Clamp(speed - SwingSpeed * Tick.Time, -SwingSpeed, SwingSpeed);
            angle += speed * Tick.Time;
            if (angle < doorOpenedEulers.Y && speed < 0)
            {
                hits++;
                (angle, speed) = (doorOpenedEulers.Y, SwingSpeed / (2 * hits));
                PlayHere("SoundRewardBoxDoorHit", Sound.DIST_MEDIUM, 1 - 0.2f * hits);
            }
            doorTr!.LocalEulerAngles = new(0, angle, 0);
            yield return Wait.NextFrame;
        }
        SetModelAsOpened();
        _isOpening = false;
    }
}
