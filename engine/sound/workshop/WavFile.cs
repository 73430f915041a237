/*
 * Writes a clip as uncompressed 16-bit WAV, with the sizes in the header worked out from the
 * sample count before any sample is written.
 */
using System.Text;

namespace Quarnvale.Engine;

/// <summary>Writes sounds as files that every player opens.</summary>
public static class WavFile
{
    public static void Save(string path, SoundClip clip)
    {
        const int HeaderSize = 36;
        var samples = clip.Samples;
        using var file = new BinaryWriter(File.Create(path), Encoding.ASCII);
        file.Write("RIFF"u8);
        // Counts the bytes after this field: 36 of header and two for each sample, so 1000 samples
        // give 2036.
        file.Write(HeaderSize + samples.Length * sizeof(short));
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)clip.Channels);
        file.Write(SoundClip.Rate);
        file.Write(SoundClip.Rate * clip.Channels * sizeof(short));
        file.Write((short)(clip.Channels * sizeof(short)));
        file.Write((short)(8 * sizeof(short)));
        file.Write("data"u8);
        file.Write(samples.Length * sizeof(short));
        foreach (var sample in samples)
            file.Write(sample);
    }
}
