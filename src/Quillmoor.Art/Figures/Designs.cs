/*
 * Finds the design for a body's name. Find answers from a cache that threads can share, and
 * otherwise has Seek search the two tables, which are read once. For a name with something taken
 * off, Seek goes back through Find, so the full design is cached too.
 */
using System.Collections.Concurrent;

namespace Quillmoor.Art.Figures;

/// <summary>The written designs. A line is named after one body, like "Slime_02", or after a family whose numbers are its forms.</summary>
internal static class Designs
{
    public const int Forms = 3;

    public static readonly OrderedDictionary<string, string> People = Read("People");
    public static readonly OrderedDictionary<string, string> Monsters = Read("Monsters");

    private static readonly ConcurrentDictionary<string, Design> Known = new(StringComparer.Ordinal);

    /// <summary>"ChefDumpling-ladle_01" is the chef without his ladle.</summary>
    public static Design? Find(string name)
    {
        if (Known.TryGetValue(name, out Design? known)) return known;
        return Seek(name) is { } design ? Known.GetOrAdd(name, design) : null;
    }

    private static Design? Seek(string name)
    {
        // "ChefDumpling-ladle_01" is cut from 12 to 18, which leaves "ChefDumpling_01" and
        // "ladle".
        if (name.IndexOf('-') is > 0 and int at && name.IndexOf('_', at) is > 0 and int end)
            return Find(name.Remove(at, end - at))?.Without(name[(at + 1)..end]);
        if (People.TryGetValue(name, out string? line) || Monsters.TryGetValue(name, out line)) return Design.Read(name, 0, line);
        (string family, int form) = Design.Parse(name);
        // "Bodo_03" gives form 2, and "Bodo_04" nothing. Passing the family's name makes all forms
        // draw the same colours.
        return form < Forms && People.TryGetValue(family, out line) ? Design.Read(family, form, line) : null;
    }

    private static OrderedDictionary<string, string> Read(string file)
    {
        OrderedDictionary<string, string> lines = new(StringComparer.Ordinal);
        // Lines without a name before a colon are skipped; a repeated name throws.
        foreach (string line in NameTable.Lines($"Figures.{file}.txt"))
            if (line.IndexOf(':') is > 0 and int end) lines.Add(line[..end], line[(end + 1)..]);
        return lines;
    }
}
