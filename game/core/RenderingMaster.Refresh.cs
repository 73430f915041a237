/*
 * Applies the player's resolution, full screen, rotation and CRT settings in one pass through
 * _RenderingRefresh. When the game draws to a texture, RefreshTexture renews the whole picture and
 * the room's smaller one, sets the window mode and fits the picture to the window; otherwise
 * RefreshWindow sizes the window itself. Split screen, rotation, filter and cameras follow in both
 * cases. Textures are replaced only when their size no longer matches, and firstBootUpdated is set
 * at the very end because RefreshTexture reads it to recognise the first pass.
 */
using CrtFilter = Quarnvale.Data.SettingsData.CrtFilter;
using TateMode = Quarnvale.Data.SettingsData.TateMode;

namespace Quarnvale;

/// <remarks>Brings texture, window and picture in line with the player's settings.</remarks>
public sealed partial class RenderingMaster
{
    /// <summary>With fewer no language can be read.</summary>
    private const float LinesForLetters = 720;

    /// <param name="applyScreenRes">Also changes the window. The first refresh of all always does.</param>
    public static void RenderingRefresh(bool applyScreenRes) => instance!._RenderingRefresh(applyScreenRes);

    public void _RenderingRefresh(bool applyScreenRes)
    {
        var settings = Data.SettingsData.inst;
        var (width, height) = (settings.ResolutionDesiredWidthGet(), settings.ResolutionDesiredHeightGet());
        var toTexture = Master.instance!.RENDER_TO_TEXTURE;
        if (toTexture)
            RefreshTexture(width, height, applyScreenRes);
        else
            RefreshWindow(width, height, applyScreenRes);

        renderingBackgroundImage!.GameObject.SetActive(toTexture);
        renderingRawImage!.GameObject.SetActive(toTexture);
        SplitScreenUpdate();
        // With a texture every mode is applied; without one only none is, which puts the transform
        // back to scale 1 and angle 0.
        if (toTexture || settings.tateMode == TateMode.none)
            Turn(settings.tateMode);
        // Border and effects are separate switches: full turns on both, border and scanlines one
        // each, and any other value neither.
        crtMaterial!.SetFloat("_TVBorder", settings.crtFilter is CrtFilter.border or CrtFilter.full ? 1 : 0);
        crtMaterial.SetFloat("_TVEffects", settings.crtFilter is CrtFilter.scanlines or CrtFilter.full ? 1 : 0);
        // Comes after the textures may have been replaced, so that the cameras are updated against
        // the present ones.
        if (Master.instance.REND_AUTO_UPDATE_CAMERAS)
            RetargetCameras();
        firstBootUpdated = true;
    }

    private void RefreshTexture(int width, int height, bool applyScreenRes)
    {
        // Enlarges low resolutions in proportion until they have 720 lines: 640 by 360 gets the
        // factor 2 and becomes 1280 by 720. At 1080 lines the quotient is below 1, so the factor
        // stays 1.
        var detail = Math.Max(1, LinesForLetters / height);
        var (wholeWidth, wholeHeight) = ((int)MathF.Round(detail * width), (int)MathF.Round(detail * height));
        var isNew = !HasSize(renderTextureCurrent, wholeWidth, wholeHeight);
        if (isNew)
        {
            // The image has to be given the new target as well, or it would go on pointing at the
            // released one.
            renderTextureCurrent?.Release();
            renderTextureCurrent = new("Screen", wholeWidth, wholeHeight);
            renderingRawImage!.Target = renderTextureCurrent;
        }
        // Takes the size asked for, not the enlarged one: with a division of 1, 640 by 360 leaves
        // the room at that size inside a whole of 1280 by 720.
        RefreshRoom((int)(_renderTextureDivision * width), (int)(_renderTextureDivision * height));

        var appliesScreen = applyScreenRes || !firstBootUpdated;
        // The last argument is applyScreenRes itself, so a first refresh without it can leave full
        // screen but not enter it.
        if (appliesScreen && PlatformMaster.PlatformIsComputer())
            ApplyWindowMode(wholeWidth, wholeHeight, applyScreenRes);
        else if (appliesScreen)
            Log.Message("RenderingMaster: While resolution cannot be changed on this platform, we are scaling the render texture and its raw image up to the max resolution available!");
        if (isNew || appliesScreen)
            Fit(wholeWidth, wholeHeight);
    }

    /// <summary>Where it is as large as the whole it needs no picture of its own.</summary>
    private static void RefreshRoom(int width, int height)
    {
        var whole = renderTextureCurrent!;
        var isSmaller = !HasSize(whole, width, height);
        // With equal sizes the old room picture is released and the field becomes null, which also
        // clears the backdrop below. With different sizes a new one is made only if the present
        // one doesn't match.
        if (!isSmaller || !HasSize(roomTexture, width, height))
        {
            // Smoothing depends on whether the heights divide evenly: 720 over 360 leaves no rest
            // and stays sharp, 720 over 480 leaves 240 and is smoothed.
            roomTexture?.Release();
            // Pixels of uneven sizes would crawl over the room whenever the view turns.
            roomTexture = isSmaller ? new("Room", width, height) { IsSmooth = whole.Height % height != 0 } : null;
        }
        whole.Backdrop = roomTexture;
    }

    /// <summary>
    /// Null and a released target both count as not matching, so either leads to a new texture.
    /// </summary>
    private static bool HasSize(RenderTarget? texture, int width, int height) =>
        texture is { IsReleased: false } && (texture.Width, texture.Height) == (width, height);

    /// <summary>Touches the window only where it differs: a refresh follows every change of its size.</summary>
    private void ApplyWindowMode(int width, int height, bool mayGoFullScreen)
    {
        var host = Application.Host;
        var wantsFullScreen = Data.SettingsData.inst.fullscreenEnabled;
        // Only the change between window and full screen counts here; a window that merely has
        // another size is left as the player made it.
        if (wantsFullScreen == host.IsFullScreen)
            return;
        ownChangeTimer = SecondsAfterChange;
        if (!wantsFullScreen)
            host.SetWindow(width, height, fullScreen: false);
        else if (mayGoFullScreen)
            host.SetWindow(host.DisplayWidth, host.DisplayHeight, fullScreen: true);
    }

    /// <summary>
    /// The largest picture that fits the window. Where just a few pixels are missing for a whole multiple, the edge loses them:
    /// that keeps all the others sharp.
    /// </summary>
    private void Fit(int width, int height)
    {
        // The smaller ratio decides, so that both sides fit: 1280 by 720 in a window of 1920 by
        // 1200 gives 1.5 by width and 1.67 by height, hence 1.5.
        var scale = Math.Min(Application.Host.WindowWidth / (float)width, Application.Host.WindowHeight / (float)height);
        var whole = MathF.Ceiling(scale);
        // Where the width decides, 1280 in a window of 2556 gives about 1.997; going up to 2 costs
        // 4 pixels, and is done if UnnoticedDifference allows that many.
        if ((whole - scale) * width <= UnnoticedDifference)
            scale = whole;
        var rect = renderingRawImage!.GameObject.Rect;
        (rect.SizeDelta, rect.LocalScale) = (new(width, height), new(scale, scale, 1));
    }

    /// <summary>Without a texture the window itself has the size that the player asked for.</summary>
    private static void RefreshWindow(int width, int height, bool applyScreenRes)
    {
        if (!PlatformMaster.PlatformIsComputer())
        {
            Log.Warning("RenderingMaster: Resolution cannot be changed on this platform.");
            return;
        }
        if (!applyScreenRes)
            return;
        var host = Application.Host;
        var shape = width / (float)height;
        var displayShape = host.DisplayWidth / (float)host.DisplayHeight;
        // A shape wider than the display is made smaller but kept: 2560 by 1080 on a display of
        // 1920 by 1080 becomes 1920 by 810. The height is worked out from the width already
        // reduced, so the order matters.
        if (shape > displayShape)
        {
            width = (int)MathF.Round(displayShape * height);
            height = (int)MathF.Round(width / shape);
        }
        var isFullScreen = Data.SettingsData.inst.fullscreenEnabled;
        // A window gets half of each side, so 1920 by 1080 opens as 960 by 540; full screen takes
        // the whole.
        var part = isFullScreen ? 1 : 0.5f;
        var (newWidth, newHeight) = ((int)(part * width), (int)(part * height));
        if ((host.WindowWidth, host.WindowHeight, host.IsFullScreen) != (newWidth, newHeight, isFullScreen))
            host.SetWindow(newWidth, newHeight, isFullScreen);
    }

    private void Turn(TateMode mode)
    {
        var picture = GetRawImageSize();
        // On its side the picture's long edge has to fit into its former height: 1280 by 720 gets
        // 0.5625, which brings 1280 down to 720. Upside down it covers the same area and keeps
        // scale 1.
        var fitted = mode is TateMode.horizontalLeft or TateMode.horizontalRight ? picture.Y / picture.X : 1;
        tateModeTransform!.LocalScale = new(fitted, fitted, 1);
        tateModeTransform.LocalEulerAngles = new(0, 0, mode switch
        {
            TateMode.horizontalLeft => 90,
            TateMode.horizontalRight => -90,
            TateMode.upsideDown => 180,
            _ => 0,
        });
    }

    private static void RetargetCameras()
    {
        foreach (var camera in CameraGame.list)
            camera.UpdateRenderingTexture();
        foreach (var camera in CameraUi.list)
            camera.UpdateRenderingTexture();
        // Unlike the lists, which may simply be empty, this is a single instance that has to be
        // checked before use.
        if (CameraUiGlobal.instance.Exists())
            CameraUiGlobal.instance.UpdateRenderingTexture();
    }
}
