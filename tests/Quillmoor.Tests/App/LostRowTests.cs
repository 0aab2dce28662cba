/*
 * Spoils saves on the server and checks that the game still opens with them. A change made through
 * OnServer takes its full course in two steps: RestartServer makes the server read and mend the
 * save, and Kill makes the client load it anew. One test uses names that no table has, the other a
 * stage limit that lags behind the quests.
 */
using Quillmoor.Server.Services;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AppTests;

/// <summary>A new edition of the tables may lack rows that a saved game still names.</summary>
public sealed class LostRowTests : IDisposable
{
    private const string Gone = "Gone_99";

    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void LostRowsShutNobodyOutAndHoldNothing()
    {
        game.AllowDrift();
        game.AllowErrors("not in the table", "is left out", "does not modify");
        game.StartOn("device");
        EnterAs("late");
        // Keep the true names and ids from before the change, to compare with after the repair.
        string stage = "", limit = "", kind = "";
        ModifyWorkInfo job = null!;
        long heroId = 0;
        game.OnServer((realm, player) =>
        {
            HeroInfo hero = realm.Roster.Free(player)[^1];
            AccountInfo account = player.Account;
            stage = account.ClearedScenarioDungeonStageNames[^1];
            limit = account.UnlockedMaxScenarioDungeonStageName;
            // The stage loses its name among the cleared and the unlocked ones, and the limit is
            // lost too, while the hero and a blacksmith's job are spoilt further down.
            account.ClearedScenarioDungeonStageNames[^1] = account.UnlockedMaxScenarioDungeonStageName = Gone;
            account.UnlockedScenarioDungeonStageNames[account.UnlockedScenarioDungeonStageNames.IndexOf(stage)] = Gone;
            account.ClearedAdventDungeonStageNames.Add(Gone);
            account.MissionStates[Gone] = 1;
            job = account.BlacksmithWorkInfo.Values.First();
            job.Rarity = Rarity.Grade9;
            heroId = hero.InstanceID;
            kind = hero.UniqueName;
            hero.UniqueName = Gone;
        });

        // The server looks through a save when it first reads it, so this client gets the save as it is.
        Kill(game);
        // The client has met a hero without a row and left him out, so the search finds nothing
        // and the game still opens.
        Assert.Null(Game.PlayerData.HeroManager.TryFindById(heroId));

        game.RestartServer();
        Kill(game);
        Assert.Equal(limit, Game.PlayerData.ScenarioDungeonStageDataManager.UnlockedMaxStageName);
        StageSpec opened = Game.ScenarioDungeonStageSpec[stage];
        // The stage is open again, but its clearing went with the lost name.
        Assert.Equal((true, false), (Game.StageClearInfoManager.IsOpened(opened), Game.StageClearInfoManager.IsCleared(opened)));
        // The spoilt job is gone, so its worker belongs to no party and its item is free again.
        Assert.Equal(0, Game.PlayerData.HeroManager.FindById(job.WorkersID[0]).OwnerPartyID);
        Assert.False(Game.PlayerData.InventoryData.FindEquipmentItemWithHeroInventory(job.ItemInstanceID)!.IsModifying);

        // The hero wasn't deleted but put aside under his id. Once his name has a row again, the
        // next reading brings him back.
        game.OnServer((_, player) => player.Map<HeroInfo>("heroes-aside")[heroId].UniqueName = kind);
        game.RestartServer();
        Kill(game);
        Assert.Equal(kind, Game.PlayerData.HeroManager.FindById(heroId).HeroSpec.UniqueName);
    }

    [Theory]
    [InlineData("Cave_Easy_09", 9, false)]
    [InlineData("Woods_Easy_09", 23, true)]
    public void QuestsOpenWhatTheyOpenToday(string oldLimit, int quest, bool isStarted)
    {
        game.AllowDrift();
        game.StartOn("device");
        game.EnterAs(AccountPreset.New, (realm, player) =>
        {
            player.Account.MainQuestInfo.CurrentQuestIndex = quest;
            // An instance id marks the quest as already started.
            if (isStarted) player.Account.MainQuestInfo.CurrentInstanceID = realm.NewId();
            player.Account.UnlockedMaxScenarioDungeonStageName = oldLimit;
            // Clears every stage up to and including the old limit, so the next one is closed only
            // because the save says so.
            realm.Tables.ScenarioStages.ClearAll(player.Account, stage => stage.StageIndex <= realm.Tables.ScenarioStages[oldLimit].StageIndex);
        });

        game.RestartServer();
        Kill(game);
        List<ScenarioDungeonStageSpec> road = Game.ScenarioDungeonStageSpec.EasyRoad;
        int limit = road.FindIndex(stage => stage.UniqueName == oldLimit);
        // For a limit at index n of the road, stage n + 1 has to be open after the repair, and no
        // quest may be named as the lock of n + 2.
        Assert.True(Game.StageClearInfoManager.IsOpened(road[limit + 1]));
        Assert.Null(StageLocks.QuestThatOpens(road[limit + 2]));
    }
}
