/*
 * Chooses which fight benchmarks run. Run goes through all of them, starting with a sample of
 * stages, while RunPart picks one by its options. Whatever isn't a part of its own falls through
 * to RunBalance, which reads the options in pairs and returns false for one it can't read, before
 * any fight has started.
 */
using Hearth.Desktop.Tests;

namespace Quillmoor.Bench;

/// <summary>Without options a sample of the stages, and then the real program. See docs/balance.md.</summary>
public static class FightsBench
{
    public const string Usage =
        "fights [--stages PATTERN] [--seeds COUNT] [--first-seed SEED] [--jobs COUNT], or fights --frames, --runs, --arena or --endless";

    /// <summary>
    /// The pattern is searched for within the stage names, so parts without ^ match anywhere in
    /// them.
    /// </summary>
    private const string Sample = "^Cave_Easy_0[123]|^[A-Z][a-z]+_Easy_(08|15)|^Peak_Hard_4[45]|Monday_Normal|Gold_Normal|Gorvath_Normal";
    private const int SampleSeeds = 10, SampleJobs = 2;

    public static void Run()
    {
        BalanceBench.Run(Sample, firstSeed: 1, SampleSeeds, SampleJobs);
        ArenaBench.Run();
        InfiniteBench.Run();
        FightFramesBench.Frames();
        FightFramesBench.Runs();
    }

    /// <summary>One part alone. False for options that it does not know.</summary>
    public static bool RunPart(string[] options)
    {
        if (options is ["--arena"])
        {
            ArenaBench.Run();
            return true;
        }

        if (options is ["--endless"])
        {
            InfiniteBench.Run();
            return true;
        }

        // Only the two parts that play the real program get a display, which is disposed of when
        // they return.
        if (options is not ["--frames" or "--runs"]) return RunBalance(options);
        using Display display = new();
        if (options is ["--frames"]) FightFramesBench.Frames();
        else FightFramesBench.Runs();
        return true;
    }

    private static bool RunBalance(string[] options)
    {
        string stages = Sample;
        int seeds = SampleSeeds, firstSeed = 1, jobs = SampleJobs;
        // A name without its value is left as a chunk of one and matches no case: --seeds 5 --jobs
        // ends in false. A value that isn't a number throws instead. Without options the loop does
        // nothing and the sample is fought.
        foreach (string[] option in options.Chunk(2))
        {
            switch (option)
            {
                case ["--stages", string pattern]: stages = pattern; break;
                case ["--seeds", string count]: seeds = int.Parse(count, CultureInfo.InvariantCulture); break;
                case ["--first-seed", string seed]: firstSeed = int.Parse(seed, CultureInfo.InvariantCulture); break;
                case ["--jobs", string count]: jobs = int.Parse(count, CultureInfo.InvariantCulture); break;
                default: return false;
            }
        }

        BalanceBench.Run(stages, firstSeed, seeds, jobs);
        return true;
    }
}
