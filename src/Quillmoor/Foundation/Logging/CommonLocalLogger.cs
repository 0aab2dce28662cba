namespace Quillmoor;

/// <summary>Appends lines to a text file in the data folder; for reports that developers ask for.</summary>
public sealed class CommonLocalLogger(string prefix)
{
    private readonly string fileName = prefix + "_Log.txt";

    public void Log(string msg) => File.AppendAllText(Path.Combine(Host.Current.DataFolder, fileName), msg + Environment.NewLine);
}
