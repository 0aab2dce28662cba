namespace Quillmoor;

public sealed class CommonLocalLogger(string fileNamePrefix)
{
    public string FileNamePrefix { get; } = fileNamePrefix;
}
