using System.Diagnostics;
using Kestrom.Engine.Files;

namespace Quillmoor.Server.Storage;

/// <summary>
/// Keeps a second server out of a saved game. Of two that come at once exactly one gets in, which SQLite's own lock doesn't promise.
/// The system opens it when a process is killed.
/// </summary>
internal static class SaveLock
{
    /// <summary>A game that is being closed needs a moment.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    /// <summary>Another process has the file: as Linux, macOS and Windows say it.</summary>
    private static readonly int[] heldCodes = [11, 35, unchecked((int)0x80070020)];

    public static FileStream Take(string path)
    {
        for (long begun = Stopwatch.GetTimestamp(); ; Thread.Sleep(20))
        {
            try { return PrivateFiles.Open(path + ".lock", FileMode.OpenOrCreate, FileShare.None); }
            catch (IOException error) when (heldCodes.Contains(error.HResult))
            {
                if (Stopwatch.GetElapsedTime(begun) > Patience) throw SavedGameException.InUse(path, error);
            }
        }
    }
}
