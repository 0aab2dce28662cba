/*
 * Gives up runs at awkward moments and checks that they leave nothing behind: no components,
 * heroes, levels or parties, no slowed time and no blocked swipe. GiveUpAt enters the stage,
 * brings about the given moment, gives up and waits for the end; Census then counts what is there.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.DungeonsTests;

public sealed class TeardownTests : IDisposable
{
    private const string Stage = "Cave_Easy_06";

    private readonly PlayedRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void NothingOfARunStaysBehindWheneverItEnds()
    {
        // The four moments are: actors still being created, foes marching in but not yet fighting,
        // the whole party slain, and all waves slain with the reward standing.
        Action[] moments =
        [
            () => Until(() => Game.PlayerData.HeroManager.IsCreatingAnyActor),
            () => Until(() => Dungeon.AllEnemyList.Exists(foe => !foe.Status.IsInBattle && foe.moveControl.isMoving)),
            () => Dungeon.AllFriendList.ToList().ForEach(Slay),
            () =>
            {
                SlayAllWaves();
                Until(() => Dungeon.LevelData.RewardProp is not null);
            },
        ];
        foreach (Action moment in moments) GiveUpAt(moment);
        // The first round is not measured, because things that are made once and kept would look
        // like leaks. Only what the second round adds counts: a kind that stood at 3 may be 3 or
        // fewer afterwards, and a kind not seen before must be at 0.
        Dictionary<string, int> before = Census();
        foreach (Action moment in moments) GiveUpAt(moment);
        Assert.All(Census(), kind => Assert.InRange(kind.Value, 0, before.GetValueOrDefault(kind.Key)));
    }

    [Fact]
    public void ARunThatEndsInACutInGivesBackTimeAndTheSwipe()
    {
        GiveUpAt(() =>
        {
            // The camera move is started again until the view really changes; only then is the
            // slowed time awaited and the run given up in the middle of it.
            while (!MainUiConnector.Instance.CameraDragHandler.IsCustomViewChanging)
                Dungeon.Run(Dungeon.ShowActiveSkillCamera(Dungeon.AllFriendList[0]));
            Until(() => GameTime.Scale < 1);
        });
        Assert.Equal(1, GameTime.Scale);
        // The swipe must reach the inn, which it could not if the cut-in still held the camera's
        // drag.
        Play("drag Finger 400 0");
        Until(() => MainUiConnector.Instance.CurrentView == ScreenType.Inn);
    }

    /// <summary>The components by type, and the records that a run adds to. Damage numbers and their sprites are pooled.</summary>
    private static Dictionary<string, int> Census() => new(
        Scene.FindAll<SceneComponent>(inactive: true).Where(part => part is not (Sprite or DamageTextBase)).CountBy(part => part.GetType().Name))
    {
        ["heroes"] = Game.PlayerData.HeroManager.HeroIdMap.Count,
        ["levels"] = Game.PlayerData.LevelManager.AllLevelCount,
        ["parties"] = Game.PlayerData.PartyManager.PartyMap.Count,
    };

    private void GiveUpAt(Action moment)
    {
        run.Enter(Stage);
        moment();
        Dungeon.UIController.PlayingUI!.ClickedGiveUp();
        Until(() => !IsRunning);
        Play("wait 8");
    }
}
