using System.Globalization;
using Kestrom.Engine.Files;
using Kestrom.Engine.Log;

namespace Quillmoor.Server;

/// <summary>The server's own log file: what went wrong, under the number that the client was given.</summary>
internal sealed class ServerLog(string path, TimeProvider clock)
{
    private const long KeptBytes = 4 << 20;
    private readonly Lock gate = new();
    private bool isBegun;
    private long lastNumber = clock.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>Adds an entry and gives its number. Further lines are indented, so that no client's text can pass for an entry.</summary>
    public long Write(string text)
    {
        lock (gate)
        {
            lastNumber++;
            string time = clock.GetUtcNow().ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
            // A log that cannot be written must not stop the game.
            try
            {
                if (new FileInfo(path) is { Exists: true, Length: > KeptBytes })
                {
                    File.Move(path, path + ".old", overwrite: true);
                    isBegun = false;
                }

                string opening = isBegun ? "" : $"{time} {RunningBuild.Description}\n";
                PrivateFiles.Append(path, $"{opening}{time} [{lastNumber}] {text.ReplaceLineEndings("\n    ")}\n");
                isBegun = true;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
            }
            return lastNumber;
        }
    }
}
