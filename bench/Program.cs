using System.Reflection;
using Hearth.Desktop.Tests;

namespace Quillmoor.Bench;

/// <summary>Measures the subjects named, or all of them: each against a baseline that runs beside it.</summary>
public static class Program
{
    /// <summary>
    /// Sorted, so that a run of several subjects and the list in the error message come in the
    /// order of the names.
    /// </summary>
    private static readonly SortedDictionary<string, Action> Subjects = new()
    {
        ["drawing"] = DrawingBench.Run,
        ["fights"] = FightsBench.Run,
        ["inn"] = InnBench.Run,
        ["json"] = JsonBench.Run,
        ["late"] = LateBench.Run,
        ["questions"] = QuestionsBench.Run,
        ["road"] = RoadBench.Run,
        ["server"] = ServerBench.Run,
        ["start"] = StartBench.Run,
        ["stepping"] = SteppingBench.Run,
        ["storm"] = StormBench.Run,
        ["tables"] = TablesBench.Run,
        ["windows"] = WindowsBench.Run,
    };

    /// <summary>Each says whether it knows its options.</summary>
    private static readonly Dictionary<string, (Func<string[], bool> Run, string Usage)> WithOptions = new()
    {
        ["fights"] = (FightsBench.RunPart, FightsBench.Usage),
        ["late"] = (LateBench.RunPart, LateBench.Usage),
        ["road"] = (RoadBench.Run, RoadBench.Usage),
        ["storm"] = (StormBench.Run, StormBench.Usage),
    };

    /// <summary>
    /// Single throws unless the assembly carries exactly one metadata entry with this key.
    /// </summary>
    public static string ContentRoot { get; } =
        typeof(Program).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == "ContentRoot").Value!;

    /// <summary>
    /// Turns the arguments into one kind of run, and the first form that fits wins: two exact
    /// forms, then a subject with options, then a list of subjects, where an empty list means all.
    /// Gives 1 for wrong arguments. A missed budget is only printed, so the result is still 0.
    /// </summary>
    public static int Main(string[] names)
    {
        if (names is [StartBench.BareWindow])
        {
            StartBench.ShowBareWindow();
            return 0;
        }

        if (names is [FightSeries.Argument, string stages, string seed])
        {
            FightSeries.Run(stages, int.Parse(seed, CultureInfo.InvariantCulture));
            return 0;
        }

        // Only a second argument that starts with a dash leads here: "late --hour" does. "json
        // --hour" does too, but json takes no options, so it falls through and "--hour" is
        // reported as an unknown subject.
        if (names is [string subject, ['-', ..], ..] && WithOptions.TryGetValue(subject, out var part))
        {
            if (part.Run(names[1..])) return 0;
            Console.Error.WriteLine("Usage: " + part.Usage);
            return 1;
        }

        if (names.FirstOrDefault(name => !Subjects.ContainsKey(name)) is { } unknown)
        {
            Console.Error.WriteLine($"No subject {unknown}. There are: {string.Join(", ", Subjects.Keys)}");
            return 1;
        }
        using Display display = new();
        // Goes through the subjects, not the arguments: "storm inn inn" runs inn once, then storm.
        foreach ((string name, Action run) in Subjects.Where(s => names.Length == 0 || names.Contains(s.Key)))
        {
            Console.WriteLine(name);
            run();
        }
        return 0;
    }
}
