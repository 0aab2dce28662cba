/*
 * Gathers JSON as ASCII bytes in one rented buffer. The shapes call the writing methods in the
 * order of the text; Room gives them space behind what is written, and they move length on once it
 * is filled. Commas, colons and matching brackets are up to the caller, only the nesting is
 * counted here. Dispose gives the buffer back to the shared pool, so nothing may be written or
 * read through Written after it.
 */
using System.Buffers;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Kestrom.Engine.Serialize;

/// <summary>JSON text being written: compact and plain ASCII.</summary>
internal sealed class JsonText : IDisposable
{
    public const int MaxDepth = 100;

    private static readonly SearchValues<char> Plain = SearchValues.Create(
        Enumerable.Range(' ', '~' - ' ' + 1).Select(c => (char)c).Where(c => c is not ('"' or '\\')).ToArray());

    private byte[] buffer = ArrayPool<byte>.Shared.Rent(1024);
    private int length;
    private int depth;

    /// <summary>Whether times are written in UTC, so that the text is the same wherever the device is.</summary>
    public bool IsForAnyZone { get; init; }

    /// <summary>
    /// A view of the present buffer, not a copy: a later write may grow the text, and then the
    /// array behind this view goes back to the pool.
    /// </summary>
    public ReadOnlySpan<byte> Written => buffer.AsSpan(0, length);

    public override string ToString() => Encoding.ASCII.GetString(Written);

    public void Dispose() => ArrayPool<byte>.Shared.Return(buffer);

    /// <summary>Every object and array is written between this and <see cref="Leave"/>.</summary>
    public void Enter(char open, Type type)
    {
        // A record that holds itself ends here at level 101, with an exception instead of a stack
        // overflow.
        if (++depth > MaxDepth) throw new JsonException($"Max allowed object depth reached while trying to export from type {type}");
        Mark(open);
    }

    public void Leave(char close)
    {
        depth--;
        Mark(close);
    }

    public void Mark(char mark)
    {
        Room(1)[0] = (byte)mark;
        length++;
    }

    public void Raw(ReadOnlySpan<byte> ascii)
    {
        ascii.CopyTo(Room(ascii.Length));
        length += ascii.Length;
    }

    public void Null() => Raw("null"u8);

    public void Formatted<T>(T value, ReadOnlySpan<char> format = default) where T : IUtf8SpanFormattable
    {
        int written;
        // A try in too little room returns false, so 32, 64, 128 bytes and so on are asked for.
        // Length moves only after success, so a failed try leaves no trace.
        for (int size = 32; !value.TryFormat(Room(size), out written, format, CultureInfo.InvariantCulture); size *= 2) { }
        length += written;
    }

    public void Quoted(ReadOnlySpan<char> text)
    {
        // The longest escape makes 6 bytes of one char, and two quotes are added: 3 chars ask for
        // 20 bytes. Asking once for the worst case keeps this span valid through the loop.
        Span<byte> room = Room(text.Length * 6 + 2);
        room[0] = (byte)'"';
        int at = 1;
        while (!text.IsEmpty)
        {
            int plain = text.IndexOfAnyExcept(Plain);
            if (plain < 0) plain = text.Length;
            Ascii.FromUtf16(text[..plain], room[at..], out _);
            at += plain;
            if (plain == text.Length) break;
            at += Escape(text[plain], room[at..]);
            text = text[(plain + 1)..];
        }
        room[at] = (byte)'"';
        length += at + 1;
    }

    private static int Escape(char c, Span<byte> room)
    {
        room[0] = (byte)'\\';
        int letter = "\n\r\t\f\b\"\\".IndexOf(c);
        if (letter >= 0)
        {
            room[1] = "nrtfb\"\\"u8[letter];
            return 2;
        }
        room[1] = (byte)'u';
        // Four hex digits, the highest first: é is 00E9, and the shifts by 12, 8, 4 and 0 give 0,
        // 0, E and 9. Half of a surrogate pair is escaped by itself in the same way.
        for (int i = 0; i < 4; i++) room[2 + i] = "0123456789ABCDEF"u8[(c >> (12 - 4 * i)) & 15];
        return 6;
    }

    private Span<byte> Room(int size)
    {
        // Growing replaces the buffer, so a span from an earlier call must not be filled after
        // this one.
        if (buffer.Length - length < size) Grow(size);
        return buffer.AsSpan(length);
    }

    private void Grow(int size)
    {
        byte[] larger = ArrayPool<byte>.Shared.Rent(Math.Max(buffer.Length * 2, length + size));
        Written.CopyTo(larger);
        ArrayPool<byte>.Shared.Return(buffer);
        buffer = larger;
    }
}
