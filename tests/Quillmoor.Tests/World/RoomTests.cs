/*
 * Checks the staffed inn levels, the dungeon gate and the smithy's anvil inside a running game.
 * xUnit makes a new instance of the class for each test, so the constructor starts and enters a
 * game of its own for each one, and Dispose ends it. The tests reach rooms through the static
 * Levels, which reads whatever game is running at that moment.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.WorldTests;

public sealed class RoomTests : IDisposable
{
    private readonly PlayedGame game = new(patches: true);

    public RoomTests()
    {
        game.StartOn("device");
        EnterAs("late");
    }

    private static LevelDataManager Levels => Game.PlayerData.LevelManager;

    public void Dispose() => game.Dispose();

    [Fact]
    public void StaffStandsInEveryRoomAlsoAfterARestart()
    {
        // The constructor has already started and entered once, so this second start on the same
        // device is the restart.
        game.StartOn("device");
        EnterAgain();
        Play("wait 5");

        List<LevelData> staffed = Levels.FindLevels(LevelActorGroupType.Inn).FindAll(level => level.Spec.NpcActorName.Length > 0);
        // Also proves that the list isn't empty, on which Assert.All would pass without checking
        // anything.
        Assert.Contains(staffed, level => level.Spec.Type == LevelType.GameRoom);
        Assert.All(staffed, level =>
        {
            HeroActor keeper = Assert.Single(level.NpcActors);
            Assert.Equal(level.Spec.NpcActorName, keeper.HeroData.HeroSpec.UniqueName);
            Assert.True(level.LvRendering!.BoxConnector.PropMatrix!.IsValidPosition(keeper.Position));
        });
    }

    [Fact]
    public void TheGateShowsOneKindOfDungeonAndItsWormholeRunsWhileSomebodyHoldsIt()
    {
        LevelData level = Levels.DungeonGateLevel!;
        DungeonGate_01_Actor gate = (DungeonGate_01_Actor)level.LvRendering!;
        Effect wormhole = gate.Owner.FindObject("Dummy_Portal_Com")!.Find<Effect>()!;
        Assert.False(wormhole.IsAlive);

        // The raid look is set first so that the later choice has something to replace; switching
        // the rendering off and on must not bring it back.
        gate.SetDungeonAsRaidDungeon();
        gate.SetDungeonAs(DungeonGate_01_Actor.InfiniteDungeonIndex);
        gate.TurnOffRendering();
        gate.TurnOnRendering();
        Assert.Equal(
            ["DungeonGateFloorGlow_02", "WormHole_02"],
            gate.Owner.FindObjects(name => name.Contains("FloorGlow") || name.StartsWith("WormHole_"), inactive: false)
                .Where(part => part != wormhole.Owner).Select(part => part.Name).Order());

        // Two opens and one close leave one holder, so the effect must still live.
        gate.OpenWormHole();
        gate.OpenWormHole();
        gate.CloseWormHole();
        Play("wait 5");
        Assert.True(wormhole.IsAlive);
        // That makes three closes against two opens: the count must stop at 0 and not reach -1.
        gate.CloseWormHole();
        gate.CloseWormHole();
        Play("wait 5");
        Assert.False(wormhole.IsAlive);
        Assert.Equal(0, gate.WormHoleUseCount);
    }

    [Fact]
    public void TheAnvilHasFiveHeatsAndCoolsDownAgain()
    {
        BlacksmithRoom_01_Actor smithy = (BlacksmithRoom_01_Actor)Levels.BlackSmith!.LvRendering!;
        Until(() => smithy.AnvilControl.AnvilHotTexturesLoadDone);
        Material iron = smithy.Owner.FindObject("BlacksmithRoom_01_Anvil2")!.Get<MeshBody>()!.Material;
        Texture? cool = iron.Texture;

        // Blows beyond the range are clamped: 9 must look like 4, and -1 like 0, which is the cool
        // iron.
        Texture?[] heats = [.. ((int[])[0, 1, 2, 3, 4, 9, -1]).Select(blows =>
        {
            smithy.AnvilControl.SetAnvilHot(blows);
            return iron.Texture;
        })];

        Assert.Distinct(heats[..5]);
        Assert.Equal([cool, heats[4], cool], [heats[0], heats[5], heats[6]]);
    }
}
