using System.Text;

namespace Quillmoor;

/// <summary>The client's small files. They are replaced whole, so that none is ever half written.</summary>
public static class LocalFile
{
    private static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    public static string PathOf(string name) => Path.Combine(Host.Current.DataFolder, name);

    /// <summary>What a JSON file holds. A file that can't be read is set aside and counts as missing.</summary>
    public static T? Read<T>(string path) where T : class
    {
        if (!File.Exists(path)) return null;
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllText(path));
        }
        catch (Exception error)
        {
            LoggerQM.Error($"{Path.GetFileName(path)} can't be read and is set aside: {error.Message}");
            SetAside(path);
            return null;
        }
    }

    public static void Write(string path, object value) => WriteText(path, JsonSerializer.Serialize(value));

    /// <summary>A full disk is logged; the game goes on with what it has in memory.</summary>
    /// <param name="isPrivate">Nobody else on this machine may read it.</param>
    public static bool WriteText(string path, string text, bool isPrivate = false)
    {
        string beside = path + ".new";
        try
        {
            FileStreamOptions options = new() { Mode = FileMode.Create, Access = FileAccess.Write };
            if (isPrivate && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using (FileStream file = new(beside, options))
            {
                file.Write(Utf8.GetBytes(text));
                file.Flush(flushToDisk: true);
            }

            File.Move(beside, path, overwrite: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            LoggerQM.Error($"{Path.GetFileName(path)} can't be written: {error.Message}");
            return false;
        }
    }

    private static void SetAside(string path)
    {
        try { File.Move(path, path + ".damaged", overwrite: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { LoggerQM.Error(error.Message); }
    }
}
