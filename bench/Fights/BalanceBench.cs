/*
 * Runs a series of fights for each seed, several at a time, and sums them up by stage and by
 * group. The series fight in processes of their own, and their entries come back to Run, which
 * adds them one after another on its own thread, so the records and sums need no lock. Print
 * follows once all entries are in.
 */
namespace Quillmoor.Bench;

/// <summary>Lets the reference parties fight without a window, and prints how that ended beside its targets.</summary>
internal sealed class BalanceBench
{
    private const double LeastSpeed = 200;

    private readonly OrderedDictionary<string, StageRecord> stages = [], groups = [];
    private double fightSeconds, threadSeconds;
    private long allocated;

    /// <param name="names">Chooses the stages: a regular expression.</param>
    /// <param name="jobs">How many seeds fight side by side.</param>
    public static void Run(string names, int firstSeed, int seeds, int jobs)
    {
        BalanceBench bench = new();
        // AsOrdered hands the entries over by seed, whichever series ends first. As the
        // dictionaries keep the order of insertion, the rows come in the same order at any number
        // of jobs.
        ParallelQuery<List<FightEntry>> series = ParallelEnumerable.Range(firstSeed, seeds).AsOrdered().WithDegreeOfParallelism(jobs)
            .Select(seed => FightSeries.Start(names, seed));
        foreach (FightEntry entry in series.SelectMany(entries => entries)) bench.Add(entry);
        if (bench.stages.Count == 0) throw new ArgumentException($"No stage is named like {names}.");
        bench.Print();
    }

    private static void Add(OrderedDictionary<string, StageRecord> records, string name, FightEntry entry)
    {
        // A record takes its target from the first entry of its name, so entries that share a name
        // must share a target.
        if (!records.TryGetValue(name, out StageRecord? record)) records[name] = record = new(name, entry.Target);
        record.Add(entry);
    }

    private void Add(FightEntry entry)
    {
        Add(stages, entry.Stage, entry);
        Add(groups, entry.Group, entry);
        fightSeconds += entry.Result.Seconds;
        threadSeconds += entry.ThreadSeconds;
        allocated += entry.Allocated;
    }

    private void Print()
    {
        Console.WriteLine(StageRecord.Heading);
        foreach (StageRecord record in stages.Values) Console.WriteLine(record);
        Console.WriteLine("  together");
        foreach (StageRecord record in groups.Values) Console.WriteLine(record);
        Console.WriteLine($"  {stages.Values.Count(record => record.IsMet)} of {stages.Count} stages meet their targets");
        // Processor seconds are summed over all series, so more jobs don't raise the speed as
        // such: 6,000 s of fighting in 20 s of processor time are 300 times real time.
        double speed = fightSeconds / threadSeconds;
        Console.WriteLine(FormattableString.Invariant(
            $"  {speed:0} times real time of at least {LeastSpeed}, {Measure.Verdict(speed >= LeastSpeed)}"));
        // The seconds fought divided by the length of a frame are the number of frames.
        Console.WriteLine(FormattableString.Invariant(
            $"  {allocated * GameTime.FrameLength / fightSeconds:0} bytes allocated in an average frame, the bodies of later waves included"));
    }
}
