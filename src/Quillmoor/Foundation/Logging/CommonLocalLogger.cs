namespace Quillmoor;

/// <summary>Appends lines to a text file of its own, from any thread.</summary>
public sealed class CommonLocalLogger(string fileNamePrefix)
{
    private readonly Lock gate = new();
    private readonly string path = LocalFile.PathOf(fileNamePrefix + "_Log.txt");

    /// <summary>A line that can't be written is lost: nobody is left to tell.</summary>
    public void Log(string message)
    {
        lock (gate)
        {
            try { File.AppendAllText(path, message + "\n"); }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        }
    }
}
