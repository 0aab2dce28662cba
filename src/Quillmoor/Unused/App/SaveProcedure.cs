namespace Quillmoor;

public static class SaveProcedure
{
    /// <summary>For developers: replaces a file with one line.</summary>
    public static void WriteDebugFile(string filePath, string msg)
    {
        if (!LocalFile.WriteText(filePath, msg + "\n")) LoggerQM.Error("[Save] Failed to open stream");
    }
}
