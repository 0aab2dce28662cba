using System.Text;

namespace Kestrom.Engine.Files;

/// <summary>What nobody else on this machine may read, like keys and the saved game. On Windows the user's own folders see to that.</summary>
public static class PrivateFiles
{
    private const UnixFileMode Owner = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Makes the folder. One that exists is left as it is: it may hold more than ours.</summary>
    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, Owner);
    }

    /// <summary>Makes a folder that is ours alone. Of one that exists, nobody else keeps rights on it and its files.</summary>
    public static void OwnFolder(string path)
    {
        CreateFolder(path);
        Close(path);
        Array.ForEach(Directory.GetFiles(path), Close);
    }

    /// <summary>Opens a file for writing, private from its first moment if it is new.</summary>
    public static FileStream Open(string path, FileMode mode, FileShare share = FileShare.Read)
    {
        FileStreamOptions options = new() { Mode = mode, Access = FileAccess.Write, Share = share };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = Owner & ~UnixFileMode.UserExecute;
        return new FileStream(path, options);
    }

    /// <summary>Adds to a log. A text with half a character in it is written as well.</summary>
    public static void Append(string path, string text)
    {
        using FileStream file = Open(path, FileMode.Append, FileShare.ReadWrite);
        Close(path);
        file.Write(Encoding.UTF8.GetBytes(text));
    }

    /// <summary>Nobody else keeps rights on it, if it is there.</summary>
    public static void Close(string path)
    {
        if (OperatingSystem.IsWindows()) return;
        try
        {
            UnixFileMode rights = File.GetUnixFileMode(path);
            if ((rights & ~Owner) != 0) File.SetUnixFileMode(path, rights & Owner);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A disk from elsewhere knows no such rights, and the game goes on there all the same.
        }
    }
}
