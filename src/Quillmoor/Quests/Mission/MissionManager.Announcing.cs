/*
 * Keeps track of which claimable missions have been announced, so that each gets one message.
 * LoadCanClearInfoFromLocalData restores the lists from the file and needs the claims that
 * LoadFromServer brings. After that, CheckCanClear compares them with what can be claimed now,
 * pushes messages for the difference and saves. ClearQuest and CheckResets, in the other half of
 * the class, take ids out of the same lists.
 */
namespace Quillmoor;

// What can be claimed is announced once. A small file remembers that over a restart.
public sealed partial class MissionManager
{
    private static readonly QuestSpec.Types[] CountedTypes =
        [QuestSpec.Types.Achievement, QuestSpec.Types.DailyMission, QuestSpec.Types.WeeklyMission];

    public static string CanClearInfoSavePath => LocalFile.PathForAccount("can_clear");

    /// <summary>What has been announced and not claimed yet.</summary>
    public CanClearLocalSaveInfo CanClearInfo { get; private set; } = new();

    public bool HasCanClearQuest(QuestSpec.Types type) => CanClearInfo.ListOf(type).Count > 0;

    /// <summary>
    /// Whatever is still claimable counts as news again at the next CheckCanClear.
    /// </summary>
    public void ClearCanClearListForTutorial() => CanClearInfo = new();

    public void LoadCanClearInfoFromLocalData()
    {
        CanClearLocalSaveInfo? saved = LocalFile.Read<CanClearLocalSaveInfo>(CanClearInfoSavePath);
        // A missing file or one that lacks a list is ignored, and the present lists stay.
        if (saved is not { Achievements: not null, DailyMissions: not null, WeeklyMissions: not null }) return;
        if (IsOver(CommonCalculator.NextDailyMissionStartTime)) saved.DailyMissions.Clear();
        if (IsOver(CommonCalculator.NextWeeklyMissionStartTime)) saved.WeeklyMissions.Clear();
        // The file is written only when there is news, so it can still hold ids that have been
        // claimed since.
        foreach (QuestSpec.Types type in CountedTypes) saved.ListOf(type).RemoveAll(TallyOf(type).Claimed.Contains);
        CanClearInfo = saved;

        // Two moments share a day or a week when both lead to the same next start.
        bool IsOver(Func<UTCDateTime, UTCDateTime> next) => next(saved.LastSavedTime) != next(TimeManager.Now);
    }

    /// <summary>Announces what has become claimable, and marks the menu until the player has looked at it.</summary>
    public void CheckCanClear()
    {
        // Before the account is loaded, the counters say nothing about the player.
        if (nextDailyMissionUpdateTime is null) return;
        List<QuestSpec> claimable = [.. CountedTypes.SelectMany(GetListedSpecs).Where(CanClaim)];
        NewQuestStorage marks = Game.PlayerData.LocalStorage.NewQuestStorage;
        // ToList finishes the comparison before Remove changes the marks.
        foreach (int gone in marks.GetDataList().Except(claimable.Select(row => row.Id)).ToList()) marks.Remove(gone);

        List<QuestSpec> news = claimable.FindAll(row => !CanClearInfo.ListOf(row.Type).Contains(row.Id));
        if (news.Count == 0) return;
        foreach (QuestSpec row in news)
        {
            UiSysMsgQuestClear.CreateAndPushMessage(row);
            CanClearInfo.ListOf(row.Type).Add(row.Id);
            marks.Add(row.Id);
        }

        CanClearInfo.LastSavedTime = TimeManager.Now;
        LocalFile.WriteText(CanClearInfoSavePath, '\uFEFF' + JsonSerializer.Serialize(CanClearInfo));
    }

    public sealed class CanClearLocalSaveInfo
    {
        public UTCDateTime LastSavedTime;
        public List<int> Achievements = [], DailyMissions = [], WeeklyMissions = [];

        public List<int> ListOf(QuestSpec.Types type) => type switch
        {
            QuestSpec.Types.Achievement => Achievements,
            QuestSpec.Types.DailyMission => DailyMissions,
            QuestSpec.Types.WeeklyMission => WeeklyMissions,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "Missions of this type are not announced."),
        };
    }
}
