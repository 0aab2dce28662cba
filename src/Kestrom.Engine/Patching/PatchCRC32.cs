/*
 * Folds in eight bytes at a time, then up to seven singly; reading little-endian makes this equal
 * to going byte by byte.
 */
using System.Buffers.Binary;
using System.Numerics;

namespace Kestrom.Engine.Patching;

/// <summary>The checksum (CRC-32C) of the files in a patch.</summary>
public class PatchCRC32
{
    public static PatchCRC32 Instance { get; } = new();

    public uint ComputeChecksum(byte[] bytes)
    {
        ReadOnlySpan<byte> rest = bytes;
        uint value = uint.MaxValue;
        for (; rest.Length >= 8; rest = rest[8..]) value = BitOperations.Crc32C(value, BinaryPrimitives.ReadUInt64LittleEndian(rest));
        foreach (byte b in rest) value = BitOperations.Crc32C(value, b);
        // An empty array gives 0.
        return ~value;
    }
}
