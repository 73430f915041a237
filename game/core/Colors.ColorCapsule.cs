using System.Buffers.Binary;

namespace Quarnvale;

public sealed partial class Colors
{
    /// <summary>A named colour with the forms in which texts use it.</summary>
    public sealed record ColorCapsule(Color color)
    {
        /// <summary>RRGGBBAA.</summary>
        public string colorHTML { get; } = BinaryPrimitives.ReverseEndianness(color.Packed).ToString("X8");

        public string colorRichTextString => field ??= $"<color=#{colorHTML}>";
    }
}
