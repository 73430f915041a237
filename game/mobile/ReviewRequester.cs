namespace Quarnvale;

/// <summary>Asks for a rating in the store: once a version, at a good moment.</summary>
public sealed class ReviewRequester : Component
{
    public const string REVIEW_VERSION_REQUESTED_KEY = "review-requested";
    public const string REVIEW_REQUEST_TIME_KEY = "popup-shown";

    public void RequestReview() { }
}
