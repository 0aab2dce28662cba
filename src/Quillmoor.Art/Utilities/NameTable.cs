namespace Quillmoor.Art;

/// <summary>Text files of the assembly. A line that begins with # is a remark.</summary>
internal static class NameTable
{
    public static IEnumerable<string> Lines(string file)
    {
        using StreamReader reader = new(typeof(NameTable).Assembly.GetManifestResourceStream("Quillmoor.Art." + file)!);
        while (reader.ReadLine() is { } line)
            if (line.Trim().Length > 0 && line[0] != '#') yield return line;
    }

    /// <summary>A file in which each line says what a name stands for. The last word is the meaning.</summary>
    public static IEnumerable<KeyValuePair<string, string>> Read(string file)
    {
        foreach (string line in Lines(file))
            if (line.LastIndexOf(' ') is > 0 and int space) yield return new(line[..space], line[(space + 1)..]);
    }
}
