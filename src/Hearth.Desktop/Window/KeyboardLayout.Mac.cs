/*
 * Asks the Mac's current keyboard layout which letter a key types, for shortcuts that follow the
 * letter and not the place. LetterOfMac takes the layout's data from the input source, has it
 * translate the key's number, and passes the sign through LatinOr. Without a source, layout data
 * or exactly one sign, the place itself is the answer.
 */
namespace Hearth.Desktop;

internal static partial class KeyboardLayout
{
    private const string Carbon = "/System/Library/Frameworks/Carbon.framework/Carbon";
    private const ushort ToDisplay = 3;
    private const uint NoModifiers = 0, WithoutDeadKeys = 1;

    /// <summary>The places in the order of their numbers on a Mac.</summary>
    private const string PlacesOfMac = "ASDFHGZXCV§BQWERYT123465=97-80]OU[IP\nLJ'K;\\,/NM.\t `";

    private static char LetterOfMac(char place)
    {
        nint source = CopyLayoutSource();
        if (source == 0) return place;
        // The export is the address of a variable that holds the key, so it has to be read once
        // more.
        nint kind = Marshal.ReadIntPtr(NativeLibrary.GetExport(NativeLibrary.Load(Carbon), "kTISPropertyUnicodeKeyLayoutData"));
        nint layout = GetProperty(source, kind);
        uint deadKeys = 0;
        ushort sign = 0;
        nuint length = 0;
        // The index is the key's number: 'Q' gives 12, which a French layout turns into 'a',
        // returned as 'A'.
        if (layout != 0)
            Translate(GetBytes(layout), (ushort)PlacesOfMac.IndexOf(place), ToDisplay, NoModifiers, GetKeyboardType(), WithoutDeadKeys,
                ref deadKeys, 1, ref length, ref sign);
        // Only the source is owned; the layout belongs to it, so this comes after the translation.
        Release(source);
        return length == 1 ? LatinOr(place, sign) : place;
    }

    [LibraryImport(Carbon, EntryPoint = "TISCopyCurrentKeyboardLayoutInputSource")]
    private static partial nint CopyLayoutSource();

    [LibraryImport(Carbon, EntryPoint = "TISGetInputSourceProperty")]
    private static partial nint GetProperty(nint source, nint kind);

    [LibraryImport(Carbon, EntryPoint = "CFDataGetBytePtr")]
    private static partial nint GetBytes(nint data);

    [LibraryImport(Carbon, EntryPoint = "CFRelease")]
    private static partial void Release(nint thing);

    [LibraryImport(Carbon, EntryPoint = "LMGetKbdType")]
    private static partial byte GetKeyboardType();

    [LibraryImport(Carbon, EntryPoint = "UCKeyTranslate")]
    private static partial int Translate(nint layout, ushort key, ushort action, uint modifiers, uint keyboardType, uint options,
        ref uint deadKeys, nuint longest, ref nuint length, ref ushort text);
}
