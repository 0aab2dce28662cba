/*
 * Plays one storm for each seed, counts those that end without an exception, and lists the windows
 * and operations that no storm has met. Run reads the options and calls Survives for each seed,
 * which adds what its storm saw to the shared set Seen, even when the storm fails. The two lists
 * are what reflection finds less that set, so they mean something only after the storms.
 */
using System.Reflection;
using Quillmoor.Server.Operations;
using Quillmoor.Tests.Storms;

namespace Quillmoor.Bench;

/// <summary>Plays wildly on the ready-made accounts, and prints the seeds that bring a fault.</summary>
internal static class StormBench
{
    public const string Usage = "storm [--seeds COUNT] [--first-seed SEED] [--gusts COUNT]";

    /// <summary>
    /// Picked by the seed's remainder: with two entries, even seeds play Mid and odd ones Late.
    /// Changing this list changes what a printed seed replays.
    /// </summary>
    private static readonly AccountPreset[] Presets = [AccountPreset.Mid, AccountPreset.Late];

    private static readonly HashSet<string> Seen = [];

    private static IEnumerable<string> Windows => typeof(UiWindow).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(UiWindow)) && !type.IsAbstract).Select(type => type.Name);

    private static IEnumerable<string> Operations => typeof(OperationAttribute).Assembly.GetTypes().SelectMany(type => type.GetMethods())
        .Select(method => method.GetCustomAttribute<OperationAttribute>()?.Path).OfType<string>();

    public static void Run() => Run([]);

    /// <summary>False for options that it does not know.</summary>
    public static bool Run(string[] options)
    {
        int seeds = 4, firstSeed = 1, gusts = 30;
        // Options come in pairs. A lone last word makes a chunk of one, which matches no pattern
        // and returns false before any storm has begun.
        foreach (string[] option in options.Chunk(2))
        {
            switch (option)
            {
                case ["--seeds", string count]: seeds = int.Parse(count, CultureInfo.InvariantCulture); break;
                case ["--first-seed", string seed]: firstSeed = int.Parse(seed, CultureInfo.InvariantCulture); break;
                case ["--gusts", string count]: gusts = int.Parse(count, CultureInfo.InvariantCulture); break;
                default: return false;
            }
        }

        // Count goes through the seeds at once, so Seen is filled before the lines below read it.
        int survived = Enumerable.Range(firstSeed, seeds).Count(seed => Survives(seed, gusts));
        Console.WriteLine($"  {survived} of {seeds} storms left the game whole, {Measure.Verdict(survived == seeds)}");
        Console.WriteLine($"  never opened: {string.Join(' ', Windows.Except(Seen).Order())}");
        Console.WriteLine($"  never asked for: {string.Join(' ', Operations.Except(Seen).Order())}");
        return true;
    }

    private static bool Survives(int seed, int gusts)
    {
        // The outer try also covers making and disposing the storm, so a failure there counts
        // against the seed too.
        try
        {
            using Storm storm = new(Presets[seed % Presets.Length], seed);
            try
            {
                storm.Blow(gusts);
            }
            finally
            {
                Seen.UnionWith(storm.Seen);
            }
            return true;
        }
        catch (Exception error)
        {
            Console.WriteLine($"  seed {seed}: {error.Message}");
            return false;
        }
    }
}
