namespace Quillmoor.Art.Sound;

/// <summary>A chord as song books name it: "G", "F#m", "A7", or "D/F#" with another note in the bass.</summary>
internal sealed class Chord
{
    private readonly int root, bass;
    private readonly int[] steps;

    /// <summary>Of four notes the fifth is the one that nobody misses.</summary>
    private readonly int[] played;

    public Chord(string name)
    {
        string[] halves = name.Split('/');
        string rootName = halves[0].TrimEnd('m', '7');
        root = Notes.Step(rootName);
        bass = halves.Length > 1 ? Notes.Step(halves[1]) : root;
        steps = halves[0][rootName.Length..] switch
        {
            "" => [0, 4, 7],
            "m" => [0, 3, 7],
            "7" => [0, 4, 7, 10],
            _ => throw new FormatException($"'{name}' is no chord."),
        };
        played = steps.Length > 3 ? [.. steps.Where(step => step != 7)] : steps;
    }

    public bool Has(int key) => steps.Contains(Above(root, key));

    /// <summary>A note of a figure: "bass", "fifth", or a number that counts the chord's notes upwards. None lies below the floor.</summary>
    public int Key(string name, int floor) => name switch
    {
        "bass" => floor + Above(floor, bass),
        "fifth" => floor + Above(floor, root + 7),
        _ => Enumerable.Range(floor, 48).Where(key => played.Contains(Above(root, key))).ElementAt(int.Parse(name, provider: null) - 1),
    };

    /// <summary>What a second voice sings to a note: the nearest one of the chord that is at least a third lower.</summary>
    public int Below(int key) => Enumerable.Range(3, 12).Select(down => key - down).First(Has);

    private static int Above(int from, int to) => ((to - from) % 12 + 12) % 12;
}
