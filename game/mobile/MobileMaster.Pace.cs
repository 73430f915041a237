using FpsOption = Quarnvale.Data.SettingsData.FpsOption;
using VerticalResolution = Quarnvale.Data.SettingsData.VerticalResolution;

namespace Quarnvale;

/// <remarks>A phone that can't keep up draws the room with fewer pixels.</remarks>
public sealed partial class MobileMaster
{
    private const float ScaleStep = 0.05f;
    private const float SecondsBetweenSteps = 1;

    private float _currentScale = 1;
    private float _minScale = 0.4f;

    /// <summary>0: no frame yet.</summary>
    private float _fpsAverage;

    private float _changeCooldown;
    private bool wasReading;
    private VerticalResolution _previousResolutionSetting = VerticalResolution._4k;

    private void KeepPace()
    {
        var setting = Data.settings.verticalResolution;
        if (setting != _previousResolutionSetting)
        {
            _previousResolutionSetting = setting;
            var scale = setting == VerticalResolution._auto ? _currentScale : 1;
            if (RenderingMaster.instance!.RenderTextureDivision != scale)
                RenderingMaster.instance.RenderTextureDivision = scale;
        }
        if (setting != VerticalResolution._auto)
            return;
        // What is read on a screen in the room needs every pixel.
        var isReading = TerminalScript.IsLoggedIn() || SurgeryMachine.IsEnabled();
        if (isReading != wasReading)
            RenderingMaster.instance!.RenderTextureDivision = isReading ? 1 : _currentScale;
        wasReading = isReading;
        if (isReading)
            return;

        var rate = (float)(1 / Math.Max(Clock.UnscaledDelta, 1e-6));
        // From 0 the average would climb for a second, and every start look slow.
        _fpsAverage = _fpsAverage == 0 ? rate : _fpsAverage * 0.9f + rate * 0.1f;
        if (_changeCooldown > 0)
        {
            _changeCooldown -= (float)Clock.Delta;
            return;
        }
        var (low, high) = PaceLimits();
        var step = _fpsAverage < low && _currentScale > _minScale ? -ScaleStep : _fpsAverage > high && _currentScale < 1 ? ScaleStep : 0;
        if (step == 0)
            return;
        _currentScale = Math.Min(1, _currentScale + step);
        _changeCooldown = SecondsBetweenSteps;
        RenderingMaster.instance!.RenderTextureDivision = _currentScale;
    }

    /// <returns>Frames a second below which the picture shrinks, and above which it grows again.</returns>
    private static (float Low, float High) PaceLimits()
    {
        var host = Application.Host;
        switch (Data.settings.FpsOptionGet())
        {
            case FpsOption._60:
                return (30, 55);
            case FpsOption._Max:
                // 0 frames wanted are as many as the screen shows.
                var wanted = host.TargetFrameRate > 0 ? Math.Min(host.TargetFrameRate, host.DisplayRefreshRate) : host.DisplayRefreshRate;
                var target = Math.Max(wanted, 30);
                return (0.5f * target, 0.8f * target);
            default:
                return (20, 25);
        }
    }
}
