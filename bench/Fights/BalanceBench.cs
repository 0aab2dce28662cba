using System.Text.RegularExpressions;
using Hearth;
using Orvane.Network.API.Definitions.Spec.Battle.Stage;
using Quillmoor.Tests.Balance;

namespace Quillmoor.Bench;

/// <summary>Lets the reference parties fight without a window, and prints wins and lengths beside their targets.</summary>
internal sealed class BalanceBench
{
    private const double LeastSpeed = 200;

    private readonly OrderedDictionary<string, StageRecord> stages = [], groups = [];
    private double fightSeconds, threadSeconds;
    private long allocated;

    /// <param name="names">Chooses the stages.</param>
    public static void Run(Regex names, int firstSeed, int seeds)
    {
        BalanceBench bench = new();
        for (int seed = firstSeed; seed < firstSeed + seeds; seed++)
        {
            using Sparring sparring = new(seed);
            foreach (StageSpec stage in Sparring.Stages.Where(stage => names.IsMatch(stage.UniqueName)))
            {
                try { bench.Fight(sparring, stage); }
                catch (Exception error) { throw new InvalidOperationException($"{stage.UniqueName} has failed with seed {seed}.", error); }
            }
        }

        if (bench.stages.Count == 0) throw new ArgumentException($"No stage is named like {names}.");
        bench.Print();
    }

    private static StageRecord RecordIn(OrderedDictionary<string, StageRecord> records, string name, StageSpec stage) =>
        records.TryGetValue(name, out StageRecord? record) ? record : records[name] = new(name, StageTarget.For(stage));

    private void Fight(Sparring sparring, StageSpec stage)
    {
        StageRecord[] records = [RecordIn(stages, stage.UniqueName, stage), RecordIn(groups, StageRecord.GroupOf(stage), stage)];
        FightResult result = Fight(sparring, stage, isAtHalfPower: false);
        foreach (StageRecord record in records) record.Add(result, sparring.Power);
        if (!StageTarget.IsWall(stage)) return;
        result = Fight(sparring, stage, isAtHalfPower: true);
        foreach (StageRecord record in records) record.AddAtHalfPower(result);
    }

    private FightResult Fight(Sparring sparring, StageSpec stage, bool isAtHalfPower)
    {
        sparring.Enter(stage, isAtHalfPower);
        double before = ThreadTime.Seconds;
        long bytesBefore = GC.GetAllocatedBytesForCurrentThread();
        FightResult result = Sparring.Fight();
        allocated += GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
        threadSeconds += ThreadTime.Seconds - before;
        fightSeconds += result.Seconds;
        Sparring.Leave();
        return result;
    }

    private void Print()
    {
        Console.WriteLine(StageRecord.Heading);
        foreach (StageRecord record in stages.Values) Console.WriteLine(record);
        Console.WriteLine("  together");
        foreach (StageRecord record in groups.Values) Console.WriteLine(record);
        Console.WriteLine($"  {stages.Values.Count(record => record.IsMet)} of {stages.Count} stages meet their targets");
        double speed = fightSeconds / threadSeconds;
        Console.WriteLine(FormattableString.Invariant(
            $"  {speed:0} times real time of at least {LeastSpeed}, {Measure.Verdict(speed >= LeastSpeed)}"));
        Console.WriteLine(FormattableString.Invariant(
            $"  {allocated * GameTime.FrameLength / fightSeconds:0} bytes allocated in an average frame, the bodies of later waves included"));
    }
}
