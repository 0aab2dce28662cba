/*
 * Reports totals from the finished account, claims the achievements they pay for, and then sets
 * the daily and weekly counters. Level, quests, stages and heroes must be in place before, since
 * the totals are read from them.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;

namespace Quillmoor.Server.Presets;

/// <summary>Counters that fit the account. All that they have earned is claimed, but for one achievement and one daily mission.</summary>
internal sealed class MissionShare(Realm realm) : PresetShare(realm)
{
    private const int StagesToday = 5, StagesThisWeek = 32;

    public override void Fill(Player player, AccountPreset preset)
    {
        AccountInfo account = player.Account;
        int furthestStage = account.ClearedScenarioDungeonStageNames.Max(name => Tables.ScenarioStages[name].StageIndex);
        Progress.ReportValue(player, InnLevel, account.level);
        Progress.ReportValue(player, ClearedScenarioDungeonStageIndex, furthestStage);
        Progress.ReportValue(player, ClearedMainQuestIndex, account.MainQuestInfo.ClearedQuests.Max());
        Progress.Report(player, NewGainedHeroCount, player.Heroes.Count);
        Progress.Report(player, DeadHeroCount, Choose(preset, mid: 7, late: 140));
        Progress.Report(player, CompletedUsingBedCount, Choose(preset, mid: 3, late: 90));
        ClaimAchievements(account);
        // Assigned after the reports, so these counters replace whatever daily and weekly states
        // stood before.
        account.DailyMissionStates = new() { [nameof(ScenarioDungeonPlayCount)] = StagesToday, [nameof(CompletedPubRequestCount)] = 1 };
        account.WeeklyMissionStates = new() { [nameof(ScenarioDungeonPlayCount)] = StagesThisWeek, [nameof(CompletedPubRequestCount)] = 1 };
    }

    private void ClaimAchievements(AccountInfo account)
    {
        QuestSpec[] achievements = Tables.Missions.GetAllAchievementSpecs();
        // The last level achievement within reach is left to claim: with rows for 5, 10 and 20,
        // level 14 leaves 10. Without such a row this throws.
        QuestSpec left = achievements.Last(row => row.MissionType == InnLevel && row.ClearValue <= account.level);
        foreach (QuestSpec row in achievements.Where(row => row != left))
        {
            string counter = row.MissionType.ToString();
            // Read again for each row, because an earlier claim on the same counter may have
            // lowered it.
            int value = account.MissionStates.GetValueOrDefault(counter);
            if (value < row.ClearValue) continue;
            account.AchievementClearList.Add(row.Id);
            account.QuestScore += row.AchievePoint;
            // Claiming uses up the counter, but not below what the calculator says must remain:
            // 140 against a goal of 100 leaves at least 40.
            account.MissionStates[counter] = Math.Max(value - row.ClearValue, CommonCalculator.RemainMissionCountAfterClear(row, value));
        }
    }
}
