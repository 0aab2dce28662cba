/*
 * Checks how monsters come into a dungeon: waves at their times, a boss through its tunnel, mimics
 * for time saved in the endless dungeon, and the drawing of mimics by weight. The tests drive a
 * real run and slay foes themselves to set the pace. They rely on two lists: Foes for those to be
 * fought now, and Dungeon.AllEnemyList, which also holds monsters that are made but not yet in
 * battle.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.DungeonsTests;

public sealed class WaveTests : IDisposable
{
    private readonly PlayedRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void EachWaveIsMadeAheadAndMarchesInAtItsTime()
    {
        run.Enter("Cave_Easy_15");
        double start = GameTime.Now;
        StageSpec stage = Dungeon.LevelData.Stage!.StageSpec;
        var waves = Game.WaveSpec.GetWaveData(stage.WaveGroupName);
        foreach (var wave in waves)
        {
            Until(() => Foes.Count > 0);
            // A wave may be up to 1 second early or 2 late, measured from the entry into the
            // stage.
            Assert.InRange(GameTime.Now - start, wave.WaveTimeSec - 1, wave.WaveTimeSec + 2);
            // "none" in a wave's list stands for no monster and is left out; the others must come
            // in the listed order.
            Assert.Equal(wave.SpawnMonsterNames.Where(name => name != "none"), Foes.Select(foe => foe.HeroData.HeroSpec.UniqueName));
            Assert.All(Foes.Select(foe => foe.HeroData),
                foe => Assert.Equal(stage.StageLevel + wave.WaveLevel + foe.HeroSpec.LevelMod, foe.CurrentLevel));
            Foes.ForEach(Slay);
            Play("wait 1");

            // The next wave is on the gauge already, and the one after it is made a step ahead.
            int ahead = waves.Skip(wave.Index).Take(2).Sum(WaveMonsterCountProcedure.GetMonsterCountInWave);
            Assert.Equal(ahead, Dungeon.AllEnemyList.Count(foe => foe.AmIAlive));
        }
    }

    [Fact]
    public void ABossFitsThroughItsTunnelAndArrivesInFullSizeAndLight()
    {
        run.Enter("Cave_Easy_05");
        HeroActor? boss = null;
        // Each check slays whoever stands in the way until the boss is on the move. It is looked
        // up among all enemies because it is not fighting yet.
        Until(() =>
        {
            Foes.ForEach(Slay);
            return (boss = Dungeon.AllEnemyList.Find(foe => foe.HeroData.HeroSpec.UniqueName == "SlimeBoss_01")) is { moveControl.isMoving: true };
        });
        // The size is taken on the march, while the boss is still unlit, and compared once it is
        // lit and a second has passed. It must have marched at .4 to .5 of its full size.
        float size = boss!.Owner.LocalScale.X;
        Assert.False(boss.MaterialControl.LightControl.IsLit);
        Until(() => boss.MaterialControl.LightControl.IsLit);
        Play("wait 1");
        Assert.InRange(size / boss.Owner.LocalScale.X, .4f, .5f);
    }

    [Fact]
    public void AnEarlyClearInTheEndlessDungeonBringsAMimicForEachSecondSavedAndTheNextWaveSooner()
    {
        run.Played.AllowDrift();
        StageSpec stage = Game.InfiniteDungeonStageSpec.AllSpecs[0];
        PartyData party = FormPartyOffline(PartyType.InfiniteDungeon, stage);
        InfiniteDungeonController controller = Game.InfiniteDungeonController;
        controller.InitInfo(round: 1, party.Members, skipWaveHeroes: []);
        controller.Run(controller.CreateDungeonAndAssignHeroes(party, retryInfo: null));
        Until(() => IsInBattle);
        double start = GameTime.Now;
        // The second wave's time is also the most that can be saved, as the first wave is slain as
        // soon as the battle begins.
        int due = Game.WaveSpec.GetWaveData(stage.WaveGroupName)[1].WaveTimeSec;
        Foes.ForEach(Slay);

        int mimics = 0;
        // The condition does work of its own: it counts the mimics that have come and slays them
        // at once, so that the next check does not count them again. It ends when a living enemy
        // marches in that is not yet in battle.
        Until(() =>
        {
            List<HeroActor> come = Foes.FindAll(foe => foe.HeroData.HeroSpec.UniqueName.StartsWith("Mimic", StringComparison.Ordinal));
            mimics += come.Count;
            come.ForEach(Slay);
            return Dungeon.AllEnemyList.Exists(foe => foe is { AmIAlive: true, Status.IsInBattle: false, moveControl.isMoving: true });
        });
        // If the second wave were due at 20 seconds, 20 or 21 mimics would have to come, and the
        // wave itself would have to march by second 18.
        Assert.InRange(mimics, due, due + 1);
        Assert.InRange(GameTime.Now - start, 0, due - 2);
    }

    [Fact]
    public void MimicsAreDrawnByTheirWeightsAndShareTheHiddenPlaces()
    {
        run.Enter("Cave_Easy_01");
        StageData stage = Dungeon.LevelData.Stage!;
        List<HeroActor> drawn = [];
        var wave = Game.WaveSpec.GetWaveData(stage.StageSpec.WaveGroupName)[0];
        // The weights match the names by position. Bat_01 has weight 0 and Spider_01 has none at
        // all, so only Slime_01 and FatRat_01 may be drawn.
        FrameTask spawning = Game.Run(stage.SpawnMimic(["Slime_01", "Bat_01", "FatRat_01", "Spider_01"], drawn, wave, count: 12, [1, 0, 1]));
        Until(() => spawning.IsDone);
        Assert.Equal(["FatRat_01", "Slime_01"], drawn.Select(body => body.HeroData.HeroSpec.UniqueName).Distinct().Order());
        // There are nine places, and the count starts over when they are used up: the tenth to
        // twelfth mimics share places 0, 1 and 2.
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7, 8, 0, 1, 2], drawn.Select(body => body.FormationIndex));
    }
}
