using Kestrom.Engine.Files;

namespace Quillmoor.Server.Storage;

/// <summary>
/// Keeps a second server out of a saved game. Of two that come at once exactly one gets in, which SQLite's own lock doesn't promise.
/// The system opens it when a process is killed.
/// </summary>
internal static class SaveLock
{
    public static FileStream Take(string path)
    {
        try { return Patience.Long.Try(() => PrivateFiles.Open(path + ".lock", FileMode.OpenOrCreate, FileShare.None)); }
        catch (IOException error) when (Patience.IsHeld(error)) { throw SavedGameException.InUse(path, error); }
    }
}
