namespace Quillmoor.Art;

/// <summary>Text files of the assembly in which each line says what a name stands for. The last word is the meaning; # begins a remark.</summary>
internal static class NameTable
{
    public static IEnumerable<KeyValuePair<string, string>> Read(string file)
    {
        using StreamReader reader = new(typeof(NameTable).Assembly.GetManifestResourceStream("Quillmoor.Art." + file)!);
        while (reader.ReadLine() is { } line)
        {
            int space = line.LastIndexOf(' ');
            if (space > 0 && line[0] != '#') yield return new(line[..space], line[(space + 1)..]);
        }
    }
}
