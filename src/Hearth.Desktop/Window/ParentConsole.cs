using System.Runtime.InteropServices;

namespace Hearth.Desktop;

/// <summary>
/// The console that the game was started from. On Windows a program with windows has none, unless it joins that; then it is ended together with it.
/// </summary>
public static partial class ParentConsole
{
    private const int OfParent = -1;
    private const uint ErrorIcon = 0x10;

    /// <summary>Nobody is there to close a message box.</summary>
    public static bool IsUnwatched { get; set; }

    public static void Join()
    {
        if (!OperatingSystem.IsWindows() || !AttachConsole(OfParent)) return;
        Console.SetOut(Writer(Console.OpenStandardOutput()));
        Console.SetError(Writer(Console.OpenStandardError()));

        static StreamWriter Writer(Stream stream) => new(stream, Console.OutputEncoding) { AutoFlush = true };
    }

    /// <summary>Says why the game can't start: in a message box where there is no console.</summary>
    public static void Report(string problem)
    {
        Join();
        Console.Error.WriteLine(problem);
        if (OperatingSystem.IsWindows() && !IsUnwatched && Console.OpenStandardError() == Stream.Null) _ = ShowMessage(0, problem, null, ErrorIcon);
    }

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowMessage(nint owner, string text, string? title, uint look);
}
