namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        public VerticalResolution VerticalResolutionGet() => verticalResolution;

        /// <summary>Refuses what the platform doesn't support.</summary>
        public void VerticalResolutionSet(VerticalResolution vRes) { }
        public void VerticalResolutionSetNext() { }
        public void VerticalResolutionSetPrevious() { }
        public string VerticalResolutionGetDebugName() => "";

        public WidthAspectRatio WidthAspectRatioGet() => widthAspectRatio;
        public void WidthAspectRatioSet(WidthAspectRatio aspectRatio) { }
        public void WidthAspectRatioSetNext() { }
        public void WidthAspectRatioSetPrevious() { }
        public string WidthAspectRatioGetDebugName() => "";

        /// <summary>The size of the rendered picture.</summary>
        public int ResolutionDesiredHeightGet() => 720;
        public int ResolutionDesiredWidthGet() => 1280;

        public FpsOption FpsOptionGet() => fpsOption;
        public void FpsOptionSet(FpsOption option) => fpsOption = option;
        public void FpsOptionSetNext() => fpsOption = (FpsOption)(((int)fpsOption + 1) % (int)FpsOption._count);
        public void FpsOptionSetPrevious() => fpsOption = (FpsOption)(((int)fpsOption + 2) % (int)FpsOption._count);

        public string FpsOptionTranslationEntryGet() => fpsOption switch
        {
            FpsOption._Max => "Max",
            FpsOption._60 => "60",
            _ => "30",
        };

        public int FpsOptionIntGet() => fpsOption switch
        {
            FpsOption._Max => 666,
            FpsOption._60 => 60,
            _ => 30,
        };

        public KeyboardLayout KeyboardLayoutGet() => keyboardLayout;
        public void KeyboardLayoutSet(KeyboardLayout layout) => keyboardLayout = layout;

        /// <summary>The setting alone; <see cref="Controls.KeyboardLayoutNext"/> also rebinds the keys.</summary>
        public void KeyboardLayourNext() => keyboardLayout = (KeyboardLayout)(((int)keyboardLayout + 1) % (int)KeyboardLayout.count);
        public void KeyboardLayourPrevious() => keyboardLayout = (KeyboardLayout)(((int)keyboardLayout + 3) % (int)KeyboardLayout.count);
    }
}
