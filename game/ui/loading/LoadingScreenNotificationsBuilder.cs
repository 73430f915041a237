/*
 * Builds the plate and wrapping text that LoadingScreenNotifications fills, and hands both over in
 * its fields.
 */
namespace Quarnvale;

/// <summary>A few words between one run and the next.</summary>
public static class LoadingScreenNotificationsBuilder
{
    private const float Width = 560;

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Loading Notifications");
        thing.Rect.Stretch();
        // The height of 100 is provisional: NotificationShow replaces it with the text's preferred
        // height plus 60.
        var holder = thing.Hang("Holder", new(0.5f), Vector2.Zero, new(Width, 100));
        holder.MenuPlate();
        var text = holder.Hang("Text", new(0.5f), Vector2.Zero, new(Width - 60, 0)).Line();
        text.Wraps = true;
        thing.Add(new LoadingScreenNotifications { notifHolder = holder, notifText = text });
        return thing;
    }
}
