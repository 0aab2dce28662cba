using System.Collections.Concurrent;
using System.Text;
using Kestrom.Engine.Files;

namespace Quillmoor;

/// <summary>
/// The client's files. They are replaced whole, so that none is ever half written. Trouble with the disk is logged, and the game goes on
/// with what it has in memory. Only the player may read them.
/// </summary>
public static class LocalFile
{
    private const string Unfinished = ".new", Damaged = ".damaged";

    /// <summary>
    /// Whether others held a file when it was last to be read. It is whole, and comes back with the next start. Until then nobody waits for it again.
    /// </summary>
    private static readonly ConcurrentDictionary<string, bool> held = [];

    /// <summary>All of it is in memory, so a player needn't see the game stand still for long.</summary>
    private static Patience Patience => GameInstance.Exists && Game.IsGameStarted ? Patience.Short : Patience.Long;

    public static string PathOf(string name) => Path.Combine(Host.Current.DataFolder, name);

    /// <summary>A file of which each account on this machine has its own.</summary>
    public static string PathForAccount(string name) =>
        PathOf(string.Create(CultureInfo.InvariantCulture, $"{name}_{Game.PlayerData.AccountData.UserID}.dat"));

    /// <summary>
    /// What a JSON file holds. One that makes no sense as a whole is set aside, and the rest of it counts: another version of the game may know
    /// names that this one doesn't. So is one that can't be read: whoever gets nothing writes a new one.
    /// </summary>
    public static T? Read<T>(string path) where T : class
    {
        if (ReadText(path) is not { } text)
        {
            if (!held[path] && File.Exists(path)) SetAside(path);
            return null;
        }

        try
        {
            return JsonSerializer.Deserialize<T>(text);
        }
        catch (Exception error)
        {
            List<string> losses = [];
            T? rest = JsonSalvage.Read<T>(text, losses);
            string missing = rest is null ? "everything" : string.Join(", ", losses);
            LoggerQM.Error($"{Path.GetFileName(path)} can't be read whole, and is set aside. The game goes on without {missing}: {error.Message}");
            SetAside(path);
            if (rest is not null) Write(path, rest);
            return rest;
        }
    }

    /// <summary>Without its byte-order mark; nothing for a file that is missing or can't be read.</summary>
    public static string? ReadText(string path) => ReadBytes(path) is { } bytes ? Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF') : null;

    public static byte[]? ReadBytes(string path)
    {
        byte[]? bytes = null;
        Patience patience = held.GetValueOrDefault(path) ? Patience.None : Patience;
        held[path] = Try(path, "read", () => bytes = patience.Read(path)) is { } problem && Patience.IsHeld(problem);
        return bytes;
    }

    /// <summary>False when the file is as it was before. Over one that couldn't be read because others held it, nothing is written.</summary>
    public static bool Write(string path, object value) =>
        !(held.GetValueOrDefault(path) && File.Exists(path)) && WriteText(path, JsonSerializer.Serialize(value));

    public static bool WriteText(string path, string text) => WriteBytes(path, Encoding.UTF8.GetBytes(text));

    /// <summary>False when the file is as it was before.</summary>
    public static bool WriteBytes(string path, byte[] bytes)
    {
        string beside = path + Unfinished;
        bool isWritten = Try(path, "written", () =>
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            Patience.Delete(beside);
            using (FileStream file = Patience.Try(() => PrivateFiles.Open(beside, FileMode.CreateNew)))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }

            Patience.Move(beside, path, overwrite: true);
        }) is null;
        if (!isWritten && File.Exists(beside)) Delete(beside);
        return isWritten;
    }

    /// <summary>Adds to a log. What can't be written is lost: nobody is left to tell.</summary>
    public static bool Append(string path, string line)
    {
        try
        {
            PrivateFiles.Append(path, line + "\n");
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Keeps a damaged file under another name, for whoever wants to look at it.</summary>
    public static void SetAside(string path) => Try(path, "set aside", () => Patience.Move(path, path + Damaged, overwrite: true));

    public static void Delete(string path) => Try(path, "deleted", () => Patience.Delete(path));

    /// <summary>Clears away what was being written, of files with these extensions, when the program was stopped.</summary>
    public static void DeleteUnfinished(string folder, params string[] extensions)
    {
        foreach (string extension in extensions) Array.ForEach(Directory.GetFiles(folder, "*" + extension + Unfinished), Delete);
    }

    /// <returns>What went wrong.</returns>
    private static Exception? Try(string path, string done, Action work)
    {
        try
        {
            work();
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            LoggerQM.Error($"{Path.GetFileName(path)} can't be {done}: {error.Message}");
            return error;
        }
    }
}
