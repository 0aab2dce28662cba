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

    /// <summary>To be called before anything is written.</summary>
    public static bool Join() => OperatingSystem.IsWindows() && AttachConsole(OfParent);

    /// <summary>Says why the game can't start: in a message box where there is no console.</summary>
    public static void Report(string problem)
    {
        // What was written before, to nobody, has left a writer that leads nowhere.
        if (Join()) Console.SetError(new StreamWriter(Console.OpenStandardError()) { AutoFlush = true });
        Console.Error.WriteLine(problem);
        if (OperatingSystem.IsWindows() && !IsUnwatched && Console.OpenStandardError() == Stream.Null) _ = ShowMessage(0, problem, null, ErrorIcon);
    }

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowMessage(nint owner, string text, string? title, uint look);
}
