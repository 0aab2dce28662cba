namespace Quillmoor;

/// <summary>Appends lines to a text file of its own, from any thread. What each run of the program writes begins with its build.</summary>
public sealed class CommonLocalLogger(string fileNamePrefix)
{
    /// <summary>The files that this run has written to. It may begin anew with the title, and then goes on in them.</summary>
    private static readonly HashSet<string> Begun = [];

    private readonly string path = LocalFile.PathOf(fileNamePrefix + "_Log.txt");

    private static string Opening => $"{RunningBuild.Description}, {Host.Current.GraphicsDeviceName}".TrimEnd(',', ' ');

    public void Log(string message)
    {
        lock (Begun)
        {
            if (LocalFile.Append(path, Begun.Contains(path) ? message : $"{Opening}\n{message}")) Begun.Add(path);
        }
    }
}
