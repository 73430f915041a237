/*
 * Start decides from the stored version and time whether a request is due, and only then
 * subscribes to two events: a locker unlock and the magazine's own rate-us request. Either one
 * leads to RequestReview, which unsubscribes, stores the version and time, and starts AskStore to
 * talk to the host over several frames. Both values are stored before the host answers, so a
 * failed request also uses up its version.
 */
#pragma warning disable RS0030 // Days between two requests are real days.
using System.Globalization;

namespace Quarnvale;

/// <summary>Asks for a rating in the store: once a version, never twice within 30 days, and at a good moment.</summary>
public sealed class ReviewRequester : Component
{
    public const string REVIEW_VERSION_REQUESTED_KEY = "review-requested";
    public const string REVIEW_REQUEST_TIME_KEY = "popup-shown";

    /// <summary>The same whatever language the phone speaks now or at the next start.</summary>
    private const string TimeForm = "s";

    public int _requestCooldownInDays = 30;

    /// <summary>
    /// Also true when Start finds that no request is due, so that a direct call of RequestReview
    /// then ends at its first check.
    /// </summary>
    private bool _reviewRequested;
    private Routine? _runningRoutine;

    public void RequestReview()
    {
        if (_reviewRequested)
        {
            Log.Error("Review Request was already sent - we don't want to annoy the player");
            return;
        }
        Log.Message("Review Requested");
        UnsubscribeFromEvents();
        _reviewRequested = true;
        StoredValues.Set(REVIEW_VERSION_REQUESTED_KEY, Application.Version);
        StoredValues.Set(REVIEW_REQUEST_TIME_KEY, DateTime.Now.ToString(TimeForm, CultureInfo.InvariantCulture));
        if (_runningRoutine is not { IsRunning: true })
            _runningRoutine = StartRoutine(AskStore());
    }

    protected override void Start()
    {
        var version = StoredValues.Get(REVIEW_VERSION_REQUESTED_KEY);
        _reviewRequested = version == Application.Version;
        // With no stored version the request is due at once. With another version it depends on
        // the days: 12 days after the last request it isn't due, after 30 it is. An unreadable
        // time counts as DateTime.MinValue, which is long past.
        if (version is null || (!_reviewRequested && RequestTime() is var time && DateTime.Now >= time.AddDays(_requestCooldownInDays)))
            SubscribeToEvents();
        else
            _reviewRequested = true;
    }

    protected override void OnDestroy() => UnsubscribeFromEvents();

    /// <returns>The first of all days where none can be read.</returns>
    private static DateTime RequestTime() =>
        DateTime.TryParseExact(StoredValues.Get(REVIEW_REQUEST_TIME_KEY), TimeForm, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)
            ? time
            : DateTime.MinValue;

    private void SubscribeToEvents()
    {
        GameplayMaster.OnLockerUnlocked += GameplayMasterOnLockerUnlocked;
        MagazineUiScript.OnMobileRateUsRequest += RequestReview;
    }

    private void UnsubscribeFromEvents()
    {
        GameplayMaster.OnLockerUnlocked -= GameplayMasterOnLockerUnlocked;
        MagazineUiScript.OnMobileRateUsRequest -= RequestReview;
    }

    private void GameplayMasterOnLockerUnlocked(int drawers)
    {
        if (drawers == 1)
            RequestReview();
    }

    private static IEnumerator<Wait> AskStore()
    {
        // Two steps, each waited for across frames; a failed preparation ends the routine before
        // anything is shown.
        var question = Application.Host.PrepareReview();
        yield return Wait.Until(() => question.IsCompleted);
        if (Error(question) is { } error)
        {
            Log.Error(error);
            yield break;
        }
        var answer = Application.Host.ShowReview();
        yield return Wait.Until(() => answer.IsCompleted);
        if (Error(answer) is { } failure)
            Log.Error(failure);
        else
            Log.Message("Successfully sent a Review");

        // Null means success. A step can fail by its own result text or by an exception; a
        // canceled task carries no exception, hence the last fallback.
        static string? Error(Task<string?> step) => step.IsCompletedSuccessfully ? step.Result : step.Exception?.InnerException?.Message ?? "Canceled";
    }
}
