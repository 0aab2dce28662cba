using System.Buffers.Binary;

namespace Quillmoor.Server.Storage;

/// <summary>
/// What SQLite has written last lies in a journal beside the saved game until it is brought into the file. A killed server leaves it there, and
/// the next one would write it into whatever then has the file's name, also into a copy that the player has put back.
/// So each start leaves a mark in the file, which every entry of the journal repeats.
/// </summary>
internal static class Journal
{
    private const string Suffix = "-wal";

    // As SQLite's file format has them; numbers have their highest byte first.
    private const int MarkOffset = 68, HeaderSize = 32, PageSizeOffset = 8, SaltOffset = 16, FrameHeaderSize = 24, FrameSaltOffset = 8, SaltSize = 8;

    private static ReadOnlySpan<byte> Magic => "SQLite format 3\0"u8;

    /// <summary>Puts the journal out of the saved game's way, and keeps it for whoever can read it.</summary>
    public static void SetAside(string game)
    {
        FileInfo journal = new(game + Suffix);
        if (journal is { Exists: true, Length: > 0 }) journal.MoveTo(journal.FullName + ".damaged", overwrite: true);
    }

    /// <summary>False if the game is yet to begin, or if the journal's entries name other marks only.</summary>
    public static bool BelongsTo(string game)
    {
        if (!File.Exists(game + Suffix)) return true;
        using FileStream file = File.OpenRead(game), journal = File.OpenRead(game + Suffix);
        if (file.Length == 0) return false;
        // A first page that was being written when the power failed is in the journal, whole.
        Span<byte> start = stackalloc byte[Magic.Length];
        if (!Read(file, 0, start) || !start.SequenceEqual(Magic) || ReadNumber(file, MarkOffset) is not { } mark) return true;

        Span<byte> header = stackalloc byte[HeaderSize], frame = stackalloc byte[FrameHeaderSize];
        if (!Read(journal, 0, header)) return true;
        uint pageSize = BinaryPrimitives.ReadUInt32BigEndian(header[PageSizeOffset..]);
        bool isMarked = false;
        for (long at = HeaderSize; Read(journal, at, frame); at += FrameHeaderSize + pageSize)
        {
            // What follows is left of earlier entries.
            if (!frame.Slice(FrameSaltOffset, SaltSize).SequenceEqual(header.Slice(SaltOffset, SaltSize))) break;
            bool isFirstPage = BinaryPrimitives.ReadUInt32BigEndian(frame) == 1;
            if (!isFirstPage) continue;
            if (ReadNumber(journal, at + FrameHeaderSize + MarkOffset) == mark) return true;
            isMarked = true;
        }
        return !isMarked;
    }

    private static uint? ReadNumber(FileStream file, long offset)
    {
        Span<byte> bytes = stackalloc byte[sizeof(uint)];
        return Read(file, offset, bytes) ? BinaryPrimitives.ReadUInt32BigEndian(bytes) : null;
    }

    private static bool Read(FileStream file, long offset, Span<byte> bytes)
    {
        file.Position = offset;
        return file.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false) == bytes.Length;
    }
}
