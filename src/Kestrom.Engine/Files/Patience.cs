using System.Diagnostics;
using Microsoft.Win32.SafeHandles;

namespace Kestrom.Engine.Files;

/// <summary>
/// Virus scanners, indexers and cloud clients hold a file for a moment, and so does a game that is being closed: whoever needs it waits a little.
/// Disks fail once and then give what they have: they are asked again at once.
/// </summary>
public sealed class Patience(double seconds)
{
    private const int Attempts = 3;

    public static readonly Patience Long = new(2);

    /// <summary>For whoever keeps the next picture waiting.</summary>
    public static readonly Patience Short = new(.2);

    /// <summary>For whoever has waited in vain before.</summary>
    public static readonly Patience None = new(0);

    /// <summary>Another program has the file, or a part of it: as Linux, macOS and Windows say it.</summary>
    private static readonly int[] heldCodes = [11, 35, unchecked((int)0x80070020), unchecked((int)0x80070021)];

    public static bool IsHeld(Exception error) => heldCodes.Contains(error.HResult);

    /// <returns>False if the disk won't give the bytes, or the file ends before.</returns>
    public static bool Fill(Span<byte> bytes, SafeFileHandle file, long offset)
    {
        for (int attempt = 0; attempt < Attempts; attempt++)
        {
            try { return RandomAccess.Read(file, bytes, offset) == bytes.Length; }
            catch (IOException) { }
        }

        return false;
    }

    /// <summary>All that is in a file, or nothing if there is none.</summary>
    public byte[]? Read(string path) => Try(() =>
    {
        try { return File.ReadAllBytes(path); }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException) { return null; }
    });

    public void Delete(string path) => Try(() =>
    {
        File.Delete(path);
        return true;
    });

    /// <summary>Makes the folder, or takes its files away.</summary>
    public void Empty(string folder) => Array.ForEach(Directory.GetFiles(Directory.CreateDirectory(folder).FullName), Delete);

    /// <summary>Where somebody holds the target, Windows says that it is forbidden.</summary>
    public void Move(string from, string to, bool overwrite = false) => Try(() =>
    {
        File.Move(from, to, overwrite);
        return true;
    }, error => error is UnauthorizedAccessException);

    /// <param name="isHeldOnWindows">What else says there that another program has the file.</param>
    public T Try<T>(Func<T> work, Predicate<Exception>? isHeldOnWindows = null)
    {
        long begun = Stopwatch.GetTimestamp();
        for (int attempt = 1; ; attempt++)
        {
            try { return work(); }
            catch (Exception error) when ((IsHeld(error) || (OperatingSystem.IsWindows() && isHeldOnWindows?.Invoke(error) == true))
                && Stopwatch.GetElapsedTime(begun).TotalSeconds < seconds)
            {
                Thread.Sleep(20);
            }
            catch (IOException error) when (attempt < Attempts && !IsHeld(error)) { }
        }
    }
}
