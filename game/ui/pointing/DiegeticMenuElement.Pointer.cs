namespace Quarnvale;

/// <remarks>Whether the cursor, the cross or a finger is on the thing.</remarks>
public sealed partial class DiegeticMenuElement
{
    private Camera? gameCamera;
    private bool _mouseOver;

    /// <summary>As of this frame.</summary>
    public bool IsMouseOnMe() => _mouseOver;

    /// <summary>A menu that wakes up asks for it before it chooses.</summary>
    public void RefreshPointer() => _mouseOver = IsActiveAndEnabled && IsMouseOver();

    public bool IsMouseOver()
    {
        if (MobileMaster.IsFingerUsed)
            return IsTouchOverMe();
        if (!gameCamera.Exists())
            return false;
        if (VirtualCursors.IsCursorVisible(PLAYER_INDEX))
            return IsPointedAt(VirtualCursors.CursorPositionPictureGet(PLAYER_INDEX), minimumMouseDistance);
        return AimCrossScript.IsEnabled() && IsPointedAt(AimCrossScript.Place, minimumMouseDistance);
    }

    public bool IsTouchOverMe()
    {
        var layer = MobileMaster.instance;
        if (!layer.Exists() || Input.Devices.Touches.Count != 1)
            return false;
        if (myController is not { isMainMenuMenu: true } && layer.IsDragging() && !layer.allowHighlightingWhileFreeLook)
            return false;
        if (layer.touchDownElement.Exists() && layer.touchDownElement != this)
            return false;
        // A finger rolls a little before it lifts, and a charm is small.
        if (layer.touchDownElement.Exists() && !layer.IsDragging() && !layer.IsInspecting)
            return true;
        // Whoever holds the phone has his thumbs on the black beside the picture.
        return gameCamera.Exists() && ScreenCoordinatesUtility.ScreenToPicture(Input.Devices.PointerPosition) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 }
            && FingerTip.IsOn(this, gameCamera, layer.GetMouseNormalized(normalizeWithingGameAreaOnly: true, centerIsZeroZero: false));
    }

    /// <summary>The mouse as a fraction of an area in the middle of the screen, a pixel away from its edges.</summary>
    public Vector2 GetMouseNormalizedInsideTargetRes(Vector2 size)
    {
        var margin = new Vector2(1 / Math.Max(Math.Max(size.X, size.Y), 1));
        return Vector2.Clamp((Input.Devices.PointerPosition - (Application.WindowSize - size) / 2) / size, margin, Vector2.One - margin);
    }

    /// <summary>Of the elements on the ray only the nearest counts. Other menus and plain things don't hide it.</summary>
    public static DiegeticMenuElement? ElementAt(Camera camera, Vector2 viewportPoint, out float distance)
    {
        foreach (var hit in Pointing.Point(camera.ViewportRay(viewportPoint), camera.Far))
        {
            if (!hit.Collider.Exists() || hit.Collider.GameObject.Get<DiegeticMenuElement>() is not { Enabled: true } element
                || element.myController is null || element.myController != DiegeticMenuController.ActiveMenu)
                continue;
            distance = hit.Distance;
            return element;
        }
        distance = float.MaxValue;
        return null;
    }

    private bool IsPointedAt(Vector2 viewportPoint, float reach) =>
        gameCamera.Exists() && ElementAt(gameCamera, viewportPoint, out var distance) == this && distance <= reach;
}
