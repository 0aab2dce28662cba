/*
 * Checks that certain deeds move their mission counters: floors reaching their top, the last stage
 * of a chapter, a hero reaching his highest level and honor gained in a trade. The tests set the
 * account up one step short of the deed where that is needed, name the counters with
 * ExpectCounted, and only then act through the client. Kill comes after the deed, so that what was
 * counted has to last beyond the running game.
 */
using Quillmoor.Server.Players;
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>The counters that no other subject's test comes by.</summary>
public sealed class MissionCounterTests : IDisposable
{
    private readonly PlayedGame game = new();

    public MissionCounterTests() => game.StartOn("device");

    public void Dispose() => game.Dispose();

    [Fact]
    public void EveryFloorThatReachesItsTopIsCounted()
    {
        LevelType[] types =
        [
            LevelType.InnOwnerRoom, LevelType.Lobby, LevelType.Pub, LevelType.Bedroom,
            LevelType.Blacksmith, LevelType.Shop, LevelType.Restaurant, LevelType.TrainingRoom,
        ];
        game.EnterAs(AccountPreset.Late, (realm, player) =>
        {
            player.Account.FloorReinforceStatus.Clear();
            foreach (LevelType type in types)
            {
                // Climbs until the table has no next level. The lookup below still uses that top
                // level, and the decrement then leaves the floor one under it: with a top of 10,
                // the spec is that of 10 and the floor stands at 9.
                LevelInfo floor = Floors.Find(player, type)!;
                while (realm.Tables.InnManagement.TryGet(floor.Level + 1, type) is not null) floor.Level++;
                InnManagementSpec top = realm.Tables.InnManagement.TryGet(floor.Level--, type)!;
                // The level was set directly on the floor, so it is reported here to bring the
                // counter in line with it.
                realm.Progress.ReportFloorLevel(player, type, floor.Level);
                // Begin and end are the same moment, so the work is already over and can be
                // completed with no gems.
                player.Account.FloorReinforceStatus[floor.InstanceID] = new()
                {
                    SpecIndex = top.UniqueID,
                    LevelID = floor.InstanceID,
                    HeroIdList = [],
                    BeginTime = realm.Clock.Now,
                    EndTime = realm.Clock.Now,
                };
            }
        });
        game.ExpectCounted(
            InnOwnerRoomLevel, LobbyLevel, PubLevel, BedroomLevel, BlacksmithRoomLevel, ShopLevel, RestaurantRoomLevel, TrainingRoomLevel);
        // Read after the floors were put one below their top, so the eight completions must add
        // exactly 8.
        int atTop = CountOf(MaxLevelFloorCount);

        foreach (LevelType type in types)
        {
            FloorReinforce.CompleteFloorReinforce(type, useGem: 0, onSuccess: null);
            Play("wait 1");
        }

        Kill(game);
        Assert.Equal(atTop + types.Length, CountOf(MaxLevelFloorCount));
    }

    [Theory]
    [InlineData("Cave_Easy_15", ChapterClearEasy)]
    [InlineData("Cave_Normal_30", ChapterClearNormal)]
    [InlineData("Cave_Hard_45", ChapterClearHard)]
    public void TheLastStageEndsAChapterAndBringsAHeroToItsTop(string stage, QuestSpec.MissionTypes chapters)
    {
        game.EnterAs(AccountPreset.New, (realm, player) =>
        {
            player.Account.UnlockedScenarioDungeonStageNames.Add(stage);
            // One level and one point of experience short of the top: if 1000 points were needed,
            // he would have 999. Whatever experience the stage gives then lifts him.
            HeroInfo hero = player.Heroes.First();
            HeroSpec kind = realm.Roster.SpecOf(hero);
            hero.CurrentLevel = kind.MaxLevel - 1;
            hero.CurrentExp = realm.Tables.HeroLevels.GetExp(kind.Grade, kind.MaxLevel)!.Exp - 1;
        });
        game.ExpectCounted(chapters, MaxLevelHeroCount);

        Play("enter " + stage);
        Until(() => PlayedRun.IsInBattle);
        PlayedRun.SlayAllWaves();
        Play("tap GetRewardButton", "wait WorldMap 30");
        Kill(game);
    }

    [Fact]
    public void HonorFromTheBrokerIsCounted()
    {
        EnterAs("mid");
        game.ExpectCounted(AcquiredMileageAmount);
        Play("open UiWinHeroManagement", "tap Return", "tap UiWinMercenaryTrade/StandardIcon", "tap UiWinMercenaryTrade/OK");
        Play("tap WinHighGradeIncludedNotification/OK", "wait 20");
        Kill(game);
    }

    /// <summary>
    /// The same mission type can be counted for a day, a week or an achievement; the type given
    /// here picks the achievement's count.
    /// </summary>
    private static int CountOf(QuestSpec.MissionTypes counter) =>
        Game.PlayerData.MissionManager.GetCurrentValue(new() { Type = QuestSpec.Types.Achievement, MissionType = counter });
}
