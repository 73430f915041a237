/*
 * Offers three templates as builders, which run when a copy is wanted and not when the table is
 * made. Each gives a canvas with a stretched cover that lets the pointer through: black for the
 * transition, white for the two flashes, which differ in name and in where the canvas stands.
 */
namespace Quarnvale;

/// <summary>What lies over the whole picture for a moment.</summary>
internal static class ScreenTemplates
{
    private const float TransitionDistance = 0.3f;

    /// <summary>Size of a flash that stands in the room: more than any camera sees of it.</summary>
    private static readonly Vector2 WorldFlashSize = new(400, 225);

    internal static readonly ObjectTemplate[] All =
    [
        new("Transition", Transition),
        new("FlashScreenCamera", () => Flash("FlashScreenCamera", Canvas.Standing.AtCamera)),
        new("FlashScreenWorld", () => Flash("FlashScreenWorld", Canvas.Standing.InRoom)),
    ];

    private static GameObject Transition()
    {
        var thing = GameObject.NewRect("Transition");
        thing.Layer = Layers.CAMERA_UI_GLOBAL;
        // The camera is looked up while the tree is built, and is null if no global interface
        // camera exists at that moment.
        thing.Add(new Canvas
        {
            Where = Canvas.Standing.AtCamera,
            Camera = CameraUiGlobal.instance.Exists() ? CameraUiGlobal.instance.myCamera : null,
            PlaneDistance = TransitionDistance,
        });
        // Starts switched off; TransitionFade switches it on once 0.7 seconds have passed. As that
        // counts at most 0.05 a frame, it takes some 14 frames or more.
        var transition = thing.Add(new TransitionScript { Enabled = false });
        thing.Add(new TransitionFade(Cover(thing, Color.Black), transition));
        return thing;
    }

    /// <summary>Gets its camera, colour and distance when it is fired.</summary>
    private static GameObject Flash(string name, Canvas.Standing standing)
    {
        var thing = GameObject.NewRect(name);
        thing.Rect.SizeDelta = WorldFlashSize;
        thing.Add(new Canvas { Where = standing });
        thing.Add(new FlashScreen { burst = new(Textures.FlashBurst), alarm = new(Textures.FlashAlarm) });
        Cover(thing, Color.White);
        return thing;
    }

    private static Image Cover(GameObject thing, Color color)
    {
        var cover = GameObject.NewRect("Cover");
        cover.Rect.Stretch();
        thing.Transform.Hang(cover);
        return cover.Add(new Image { Color = color, IgnoresPointer = true });
    }
}
