/*
 * Runs a full inn for two hours of game time and looks for faults, leaks and things that no guest
 * ever did. Watch steps the game and lets one InnWatch look around at intervals, and that watch
 * gathers guests, states, scripts and floors over both hours. The first hour warms the game up,
 * and the second is measured against the counts taken between them.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.TacticsTests;

public sealed class SoakTests
{
    /// <summary>
    /// At 60 frames a second a minute has 3600 frames, so there are three looks a second and
    /// 216,000 frames in each hour.
    /// </summary>
    private const int FramesBetweenLooks = 20, FramesPerMinute = 60 * 60;

    /// <summary>Room for the difference between a quiet moment and a busy one.</summary>
    private const double Growth = 1.08;

    private static readonly HeroActorStateType[] Pastimes =
        [HeroActorStateType.Walk, HeroActorStateType.Run, HeroActorStateType.Sit, HeroActorStateType.Drinking, HeroActorStateType.SleepL];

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

        // Until most kinds of heroes have been in once, their figures and sounds are still being made.
        Watch(watch, minutes: 60);
        int objects = CountObjects();
        // Forcing a collection keeps garbage that merely awaits collection out of both
        // measurements.
        long memory = GC.GetTotalMemory(forceFullCollection: true);
        Watch(watch, minutes: 60);

        Assert.InRange(CountObjects(), 0, objects * Growth);
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, memory * Growth);
        Assert.InRange(watch.MostGuests, 30, 60);
        Assert.Superset(new HashSet<HeroActorStateType>(Pastimes), watch.States);
        Assert.All(Game.HeroSpec.CollectableHeroSpecs, kind => Assert.Contains(kind.StandbyTacticsName, watch.Scripts));
        // Equality works both ways: an open floor that nobody visited fails, and so does a closed
        // one that somebody did.
        Assert.All(Game.PlayerData.LevelManager.FindLevels(LevelActorGroupType.Inn),
            floor => Assert.Equal(!floor.IsDecoLevel && !floor.IsRestrictedRandomAccess, watch.VisitedFloors.Contains(floor)));
    }

    private static void Watch(InnWatch watch, int minutes)
    {
        for (int frame = 0; frame < minutes * FramesPerMinute; frame++)
        {
            Step();
            if (frame % FramesBetweenLooks != 0) continue;
            watch.LookAround();
            if (watch.Findings.Count > 0) Assert.Fail($"After {GameTime.Now:0} s: {string.Join('\n', watch.Findings)}");
        }
    }

    private static int CountObjects() => Scene.Roots.Sum(root => root.FindObjects(_ => true).Count);
}
