using System.Buffers.Binary;
using Kestrom.Engine.Files;
using Microsoft.Win32.SafeHandles;

namespace Quillmoor.Server.Storage;

/// <summary>
/// What SQLite has written last lies in a journal beside the saved game until it is brought into the file. A killed server leaves it there, and
/// the next one would write it into whatever then has the file's name, also into a copy that the player has put back.
/// So each start leaves a mark in the file, which every entry of the journal repeats.
/// </summary>
internal static class Journal
{
    public const string Suffix = "-wal";
    private const string OfAnother = Suffix + ".other-";

    // As SQLite's file format has them; numbers have their highest byte first.
    private const int MarkOffset = 68, HeaderSize = 32, PageSizeOffset = 8, SaltOffset = 16, FrameHeaderSize = 24, FrameSaltOffset = 8, SaltSize = 8;

    private static ReadOnlySpan<byte> Magic => "SQLite format 3\0"u8;

    /// <summary>Puts the journal of another saved game out of the way, and brings back this one's, if that had to make room before.</summary>
    public static void Match(string game)
    {
        if (HasEntries(game) && Belongs(game + Suffix, game) == false) SetAside(game);
        if (HasEntries(game) || IsEmpty(game)) return;
        string[] others = Directory.GetFiles(Path.GetDirectoryName(game)!, Path.GetFileName(game) + OfAnother + "*");
        if (Array.Find(others, other => Belongs(other, game) == true) is { } own) Patience.Long.Move(own, game + Suffix, overwrite: true);
    }

    /// <summary>There it waits for its own game.</summary>
    public static void SetAside(string game) => Patience.Long.Move(game + Suffix, game + OfAnother + Path.GetRandomFileName());

    public static bool HasEntries(string game) => !IsEmpty(game + Suffix);

    /// <summary>Fails when the disk does: asked for the one file alone, it would call it missing.</summary>
    public static bool IsEmpty(string path) => Patience.Long.Try(() =>
        Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path)) is [] || new FileInfo(path).Length == 0);

    /// <summary>False if the journal's entries name other marks only; nothing if there is no telling, as with games that never got a mark.</summary>
    private static bool? Belongs(string path, string game)
    {
        using SafeFileHandle file = Open(game), journal = Open(path);
        // A first page that was being written when the power failed is in the journal, whole.
        Span<byte> start = stackalloc byte[Magic.Length];
        if (!Read(file, 0, start) || !start.SequenceEqual(Magic) || ReadNumber(file, MarkOffset) is not { } mark) return null;

        Span<byte> header = stackalloc byte[HeaderSize], frame = stackalloc byte[FrameHeaderSize];
        if (!Read(journal, 0, header)) return null;
        uint pageSize = BinaryPrimitives.ReadUInt32BigEndian(header[PageSizeOffset..]);
        bool isMarked = false;
        for (long at = HeaderSize; Read(journal, at, frame); at += FrameHeaderSize + pageSize)
        {
            // What follows is left of earlier entries.
            if (!frame.Slice(FrameSaltOffset, SaltSize).SequenceEqual(header.Slice(SaltOffset, SaltSize))) break;
            bool isFirstPage = BinaryPrimitives.ReadUInt32BigEndian(frame) == 1;
            if (!isFirstPage) continue;
            // Cut off in the middle of the last one.
            if (ReadNumber(journal, at + FrameHeaderSize + MarkOffset) is not { } named) break;
            if (named == mark) return mark == 0 ? null : true;
            isMarked = true;
        }
        return isMarked ? false : null;
    }

    private static SafeFileHandle Open(string path) => Patience.Long.Try(() => File.OpenHandle(path));

    private static uint? ReadNumber(SafeFileHandle file, long offset)
    {
        Span<byte> bytes = stackalloc byte[sizeof(uint)];
        return Read(file, offset, bytes) ? BinaryPrimitives.ReadUInt32BigEndian(bytes) : null;
    }

    private static bool Read(SafeFileHandle file, long offset, Span<byte> bytes) => Patience.Fill(bytes, file, offset);
}
