/*
 * Leaves room for a header, streams samples behind it and fills the header in on Dispose, when the
 * file's length shows how much was written. Until then the header is all zeros.
 */
using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>A sound file of sixteen-bit samples, written as they come.</summary>
public sealed class WaveFile : IDisposable
{
    private const int HeaderSize = 44;

    private readonly FileStream file;
    private readonly int rate, channels;

    public WaveFile(string path, int rate, int channels)
    {
        (this.rate, this.channels) = (rate, channels);
        file = File.Create(path);
        file.Write(new byte[HeaderSize]);
    }

    public void Write(ReadOnlySpan<short> samples) => file.Write(MemoryMarshal.AsBytes(samples));

    /// <summary>Only the end knows the length that stands at the beginning.</summary>
    public void Dispose()
    {
        // Two channels make a frame of 4 bytes, so a rate of 44100 gives 176400 bytes a second
        // below.
        int size = (int)file.Length - HeaderSize, frame = channels * sizeof(short);
        file.Position = 0;
        using BinaryWriter header = new(file);
        header.Write("RIFF"u8);
        // Counts what follows this field: 36 bytes of header and the samples.
        header.Write(HeaderSize - 8 + size);
        header.Write("WAVEfmt "u8);
        header.Write(16);
        header.Write((short)1);
        header.Write((short)channels);
        header.Write(rate);
        header.Write(rate * frame);
        header.Write((short)frame);
        header.Write((short)(8 * sizeof(short)));
        header.Write("data"u8);
        header.Write(size);
    }
}
