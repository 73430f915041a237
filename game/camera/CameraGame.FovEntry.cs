namespace Quarnvale;

public sealed partial class CameraGame
{
    /// <summary>Degrees that one owner adds to the field of view; they fade by themselves.</summary>
    public sealed class FovEntry
    {
        public float value;
        public float decaySpeed = 1;
        public bool pausable = true;
    }
}
