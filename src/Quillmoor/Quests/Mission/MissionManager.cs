using MissionTypes = Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;

namespace Quillmoor;

/// <summary>Mirrors the server's counters of achievements and missions, to tell the player at once what can be claimed.</summary>
public sealed partial class MissionManager
{
    private static readonly TimeSpan ResetDelay = TimeSpan.FromSeconds(1), ResetRetryDelay = TimeSpan.FromMinutes(1);

    private readonly MissionTally allTime = new(), daily = new(), weekly = new();

    /// <summary>Null until the account has been loaded.</summary>
    private UTCDateTime? nextDailyMissionUpdateTime, nextWeeklyMissionUpdateTime;

    public List<int> DailyMissionList { get; private set; } = [];

    public List<int> WeeklyMissionList { get; private set; } = [];

    public long QuestScore { get; private set; }

    /// <param name="asOf">The day and the week of the record's counters.</param>
    public void LoadFromServer(AccountInfo info, UTCDateTime asOf)
    {
        QuestScore = info.QuestScore;
        allTime.Load(info.MissionStates, info.AchievementClearList);
        daily.Load(info.DailyMissionStates, info.DailyMissionClearList);
        weekly.Load(info.WeeklyMissionStates, info.WeeklyMissionClearList);
        DailyMissionList = [.. Game.QuestSpecManager.GetAllDailyMissionSpecs().Select(row => row.Id)];
        WeeklyMissionList = info.WeeklyMissionList;
        nextDailyMissionUpdateTime = CommonCalculator.NextDailyMissionStartTime(asOf);
        nextWeeklyMissionUpdateTime = CommonCalculator.NextWeeklyMissionStartTime(asOf);
        AwaitNextDays();
        AwaitNextWeek(asOf);
    }

    /// <summary>Call once for an event, after the server has confirmed it.</summary>
    public void AddMissionCount(MissionTypes type, int count)
    {
        foreach (MissionTally tally in OpenTallies()) tally[type] = int.CreateSaturating((long)tally[type] + count);
        CheckCanClear();
    }

    /// <summary>A level or an index has been reached.</summary>
    public void SetMissionValue(MissionTypes type, int value)
    {
        foreach (MissionTally tally in OpenTallies())
            tally[type] = tally == allTime ? CommonCalculator.AllTimeMissionValue(type, allTime[type], value) : value;
        CheckCanClear();
    }

    public int GetCurrentValue(QuestSpec spec) => TallyOf(spec.Type)[spec.MissionType];

    /// <summary>Whether its reward has been claimed.</summary>
    public bool IsCleared(QuestSpec spec) => TallyOf(spec.Type).Claimed.Contains(spec.Id);

    public bool IsCleared(int questId) => IsCleared(Game.QuestSpecManager.GetSpecById(questId));

    public bool CanClaim(QuestSpec spec) => GetCurrentValue(spec) >= spec.ClearValue && !IsCleared(spec);

    /// <summary>The rows that the player sees now: an achievement appears when the one before it has been claimed.</summary>
    public IEnumerable<QuestSpec> GetListedSpecs(QuestSpec.Types type) => type switch
    {
        QuestSpec.Types.DailyMission => DailyMissionList.Select(Game.QuestSpecManager.GetSpecById),
        QuestSpec.Types.WeeklyMission => WeeklyMissionList.Select(Game.QuestSpecManager.GetSpecById),
        _ => Game.QuestSpecManager.GetAllAchievementSpecs().Where(row => row.PriorQuestId == QuestSpec.NoPriorQuestId || IsCleared(row.PriorQuestId)),
    };

    /// <summary>Applies a claim that the server has accepted; the reward is the caller's to add.</summary>
    public void ClearQuest(QuestSpec spec)
    {
        if (OpenTallies().Contains(TallyOf(spec.Type)))
        {
            TallyOf(spec.Type).Claimed.Add(spec.Id);
            CanClearInfo.ListOf(spec.Type).Remove(spec.Id);
        }

        if (spec.Type == QuestSpec.Types.Achievement)
        {
            allTime[spec.MissionType] = CommonCalculator.RemainMissionCountAfterClear(spec, allTime[spec.MissionType]);
            CheckCanClear();
        }
        else
        {
            bool isDaily = spec.Type == QuestSpec.Types.DailyMission;
            AddMissionCount(isDaily ? MissionTypes.CompletedDailyMissionCount : MissionTypes.CompletedWeeklyMissionCount, 1);
        }

        QuestScore += spec.AchievePoint;
        Game.PlayerData.MailBox.UpdateNow();
    }

    /// <summary>Replaces the counters and claims of one type by the server's.</summary>
    public void GetMissionStatesFromServer(QuestSpec.Types type, Action done)
    {
        if (type == QuestSpec.Types.DailyMission) Game.Network.Quest.UpdateDailyStatus(Replace);
        else if (type == QuestSpec.Types.WeeklyMission) Game.Network.Quest.UpdateWeeklyStatus(Replace);
        else Game.Network.Quest.UpdateAchievementStatus(Replace);

        void Replace(QuestStateRefreshInfo status)
        {
            if (OpenTallies().Contains(TallyOf(type))) TallyOf(type).Replace(status.States, status.ClearList);
            CheckCanClear();
            done();
        }
    }

    /// <summary>Without those of a day or a week that has begun since the server did what is being told.</summary>
    private List<MissionTally> OpenTallies()
    {
        CheckResets();
        UTCDateTime doneAt = Game.NetworkEnvironment.DoneAt;
        List<MissionTally> open = [allTime];
        if (CommonCalculator.NextDailyMissionStartTime(doneAt) >= nextDailyMissionUpdateTime) open.Add(daily);
        if (CommonCalculator.NextWeeklyMissionStartTime(doneAt) >= nextWeeklyMissionUpdateTime) open.Add(weekly);
        return open;
    }

    private MissionTally TallyOf(QuestSpec.Types type)
    {
        CheckResets();
        return type switch
        {
            QuestSpec.Types.Achievement => allTime,
            QuestSpec.Types.DailyMission => daily,
            QuestSpec.Types.WeeklyMission => weekly,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "Missions of this type are not counted here."),
        };
    }

    /// <summary>At the server's moment: what is counted later belongs to the new day and week, although its missions may not have come yet.</summary>
    private void CheckResets()
    {
        if (nextDailyMissionUpdateTime is null) return;
        UTCDateTime now = TimeManager.Now;
        UTCDateTime nextDay = CommonCalculator.NextDailyMissionStartTime(now), nextWeek = CommonCalculator.NextWeeklyMissionStartTime(now);
        if (nextDay > nextDailyMissionUpdateTime)
        {
            daily.Clear();
            CanClearInfo.DailyMissions.Clear();
        }

        if (nextWeek > nextWeeklyMissionUpdateTime)
        {
            weekly.Clear();
            CanClearInfo.WeeklyMissions.Clear();
        }

        // Also back, when a reply tells that this machine's clock was ahead.
        (nextDailyMissionUpdateTime, nextWeeklyMissionUpdateTime) = (nextDay, nextWeek);
    }

    /// <summary>Takes the marks of what the day takes away.</summary>
    private void AwaitNextDays() =>
        Game.RealTimeEventManager.FollowCalendar(time => CommonCalculator.NextDailyMissionStartTime(time) + ResetDelay, TimeManager.Now, () =>
        {
            CheckCanClear();
            UiWinQuest.RefreshIfOpen();
        });

    private void AwaitNextWeek(UTCDateTime from) => ResetWeekAt(CommonCalculator.NextWeeklyMissionStartTime(from) + ResetDelay);

    private void ResetWeekAt(UTCDateTime time) => Game.RealTimeEventManager.RegisterInstantEvent(time, () =>
        Game.Network.Quest.ResetWeeklyMission(BeginWeek, Game.NetworkEnvironment.FailOverThen(() => ResetWeekAt(TimeManager.Now + ResetRetryDelay))));

    private void BeginWeek(NewWeeklyMissionStateInfo week)
    {
        CheckResets();
        WeeklyMissionList = week.WeeklyMissionList;
        CheckCanClear();
        UiWinQuest.RefreshIfOpen();
        AwaitNextWeek(Game.NetworkEnvironment.DoneAt);
    }
}
