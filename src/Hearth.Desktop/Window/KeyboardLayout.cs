namespace Hearth.Desktop;

/// <summary>The letter that a key types in its owner's layout. The window's library knows keys only by their places on an American one.</summary>
internal static partial class KeyboardLayout
{
    private const string X11 = "libX11.so.6";
    private const int ToVirtualKey = 1, CoreKeyboard = 0x100, StateSize = 32, FirstKeyOfX11 = 8, FirstSignBeyondLatin = 0x100;

    /// <summary>The rows of letters, each with the number that the hardware gives its first key.</summary>
    private static readonly (int First, string Places)[] Rows = [(16, "QWERTYUIOP[]"), (30, "ASDFGHJKL;'`"), (44, "ZXCVBNM,./")];

    /// <summary>The keys that may have a letter, by what an American keyboard types there.</summary>
    public static string Places { get; } = string.Concat(Rows.Select(row => row.Places));

    public static char LetterAt(char place)
    {
        if (OperatingSystem.IsMacOS()) return LetterOfMac(place);
        (int first, string places) = Rows.First(row => row.Places.Contains(place));
        int key = first + places.IndexOf(place);
        if (OperatingSystem.IsWindows()) return (char)MapVirtualKey((uint)key, ToVirtualKey);
        return OperatingSystem.IsLinux() ? LetterOfX11(key + FirstKeyOfX11, place) : place;
    }

    private static char LetterOfX11(int key, char place)
    {
        // A connection of its own for each look, since one that stays open wouldn't notice a change of the layout.
        nint display = OpenDisplay(null);
        if (display == 0) return place;
        Span<byte> state = stackalloc byte[StateSize];
        GetState(display, CoreKeyboard, ref state[0]);
        nint sign = SignOf(display, (uint)key, group: state[0], level: 0);
        CloseDisplay(display);
        return LatinOr(place, sign);
    }

    /// <summary>Who writes Greek or Russian finds the shortcuts at their usual places.</summary>
    private static char LatinOr(char place, nint sign) => sign < FirstSignBeyondLatin ? char.ToUpperInvariant((char)sign) : place;

    [LibraryImport("user32", EntryPoint = "MapVirtualKeyW")]
    private static partial uint MapVirtualKey(uint code, uint kind);

    [LibraryImport(X11, EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint OpenDisplay(string? name);

    [LibraryImport(X11, EntryPoint = "XCloseDisplay")]
    private static partial int CloseDisplay(nint display);

    [LibraryImport(X11, EntryPoint = "XkbGetState")]
    private static partial int GetState(nint display, uint device, ref byte state);

    [LibraryImport(X11, EntryPoint = "XkbKeycodeToKeysym")]
    private static partial nint SignOf(nint display, uint key, int group, int level);
}
