/*
 * Checks that the client's achievements, daily missions and weekly missions agree with the
 * server's account. The outer Compare checks the achievement score, then hands the counters and
 * claimed ids of each kind to the local Compare, which checks the claims first and then one
 * counter after another.
 */
using Quillmoor.Server.Players;
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;

namespace Quillmoor.Tests.Mirror;

internal sealed class MissionMirror : IMirrorShare
{
    /// <summary>The client learns these only by asking.</summary>
    private static readonly QuestSpec.MissionTypes[] CountedByServerAlone =
        [ChapterClearEasy, ChapterClearNormal, ChapterClearHard, ClearedEventQuestIndex];

    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        MissionManager missions = client.MissionManager;
        AccountInfo account = server.Account;
        check.Same("achievement score", missions.QuestScore, account.QuestScore);
        Compare(QuestSpec.Types.Achievement, account.MissionStates, account.AchievementClearList);
        Compare(QuestSpec.Types.DailyMission, account.DailyMissionStates, account.DailyMissionClearList);
        Compare(QuestSpec.Types.WeeklyMission, account.WeeklyMissionStates, account.WeeklyMissionClearList);

        void Compare(QuestSpec.Types type, Dictionary<string, int> counters, List<int> claimed)
        {
            check.SameEntries($"claims of {type}", missions.GetListedSpecs(type).Where(missions.IsCleared).Select(row => row.Id), claimed);
            foreach (QuestSpec.MissionTypes counter in Enum.GetValues<QuestSpec.MissionTypes>().Except(CountedByServerAlone))
            {
                // A fresh spec with only Type and MissionType set serves as the question to the
                // client.
                int counted = missions.GetCurrentValue(new() { Type = type, MissionType = counter });
                // Server counters are keyed by the enum member's name, and a missing key counts as
                // 0, so the client must show 0 there too.
                check.Same($"{counter} of {type}", counted, counters.GetValueOrDefault(counter.ToString()));
            }
        }
    }
}
