/*
 * Lets a crowded inn run for two hours of game time, once for each seed, and fails as soon as the
 * watcher reports a finding. The run is split into four parts, and after each one its duration,
 * object count and memory use are logged, so that growth can be seen.
 */
using Hearth;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Behaviour;

public sealed class SoakTests
{
    /// <summary>
    /// At 60 frames a second, a look every 15 frames means four looks a second.
    /// </summary>
    private const int FramesBetweenLooks = 15, FramesPerMinute = 60 * 60;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AFullInnLivesForTwoHours(int seed)
    {
        using PlayedGame game = new(seed: seed);
        game.StartOn("device");
        EnterAs("late");
        InnWatch watch = new();

        for (int part = 0; part < 4; part++)
        {
            System.Diagnostics.Stopwatch sw = System.Diagnostics.Stopwatch.StartNew();
            Watch(watch, minutes: 30);
            // Passing true collects garbage before measuring, so the figure shows what is still
            // held. The shift turns bytes into KiB.
            File.AppendAllText("/tmp/tac/soak.log", $"{seed} {part} {sw.Elapsed} {CountObjects()} {GC.GetTotalMemory(true) >> 10} {watch.MostGuests}\n");
        }
    }

    private static void Watch(InnWatch watch, int minutes)
    {
        for (int frame = 0; frame < minutes * FramesPerMinute; frame++)
        {
            Step();
            if (frame % FramesBetweenLooks != 0) continue;
            watch.LookAround();
            // Findings are checked right after a look, so the time in the message is within a
            // quarter second of the trouble.
            if (watch.Findings.Count > 0) Assert.Fail($"After {GameTime.Now:0} s: {string.Join('\n', watch.Findings)}");
        }
    }

    private static int CountObjects() => Scene.Roots.Sum(root => root.FindObjects(_ => true).Count);
}
