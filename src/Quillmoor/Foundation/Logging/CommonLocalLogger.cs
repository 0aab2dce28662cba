namespace Quillmoor;

/// <summary>Appends lines to a text file of its own, from any thread.</summary>
public sealed class CommonLocalLogger(string fileNamePrefix)
{
    private readonly Lock gate = new();
    private readonly string path = LocalFile.PathOf(fileNamePrefix + "_Log.txt");

    public void Log(string message)
    {
        lock (gate) LocalFile.Append(path, message);
    }
}
