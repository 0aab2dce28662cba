using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Orvane.Base.Common.Rules;

// Days, weeks, months and years are those of UTC, wherever the device is.
public static partial class CommonCalculator
{
    public static UTCDateTime NextDailyMissionStartTime(UTCDateTime now) => new(UtcDate(now).AddDays(1));

    /// <summary>The next Sunday; a week ahead on a Sunday.</summary>
    public static UTCDateTime NextWeeklyMissionStartTime(UTCDateTime now) => new(UtcDate(now).AddDays(7 - (int)UtcDate(now).DayOfWeek));

    /// <summary>What a repeatable mission's counter keeps when it is cleared: totals and levels stay, counts begin anew.</summary>
    public static int RemainMissionCountAfterClear(QuestSpec mission, int currentValue) => mission.MissionType switch
    {
        QuestSpec.MissionTypes.AcquiredMileageAmount or QuestSpec.MissionTypes.AcquiredGoldAmount
            or QuestSpec.MissionTypes.ClearedScenarioDungeonStageIndex or QuestSpec.MissionTypes.MaxLevelFloorCount
            or (>= QuestSpec.MissionTypes.InnLevel and <= QuestSpec.MissionTypes.TrainingRoomLevel)
            or QuestSpec.MissionTypes.ClearedMainQuestIndex => currentValue,
        _ => 0,
    };

    /// <summary>What an all-time counter becomes when a level or an index is reported. The furthest stage never falls.</summary>
    public static int AllTimeMissionValue(QuestSpec.MissionTypes type, int before, int reported) =>
        type == QuestSpec.MissionTypes.ClearedScenarioDungeonStageIndex ? Math.Max(before, reported) : reported;

    /// <summary>When a product that is handed out daily ends.</summary>
    public static UTCDateTime DailyReceiptProductServiceEndTime(UTCDateTime startedTime, CashShopSpec productSpec) =>
        new(UtcDate(startedTime).AddDays(productSpec.NumberOfSupply));

    public static UTCDateTime NextDailyReceiptProductServiceTime(UTCDateTime lastReceivedTime) => new(UtcDate(lastReceivedTime).AddDays(1));

    /// <summary>When a player who has paid for a name may take another.</summary>
    public static UTCDateTime NextUserNameTime(UTCDateTime lastPaid) => lastPaid + TimeSpan.FromDays(SharedConstants.ChangeNameBlockTimeDay);

    /// <summary>Age in years by year and month of birth.</summary>
    public static int GetAge(int year, int month, UTCDateTime now)
    {
        DateTime today = UtcDate(now);
        return today.Year - year - (today.Month < month ? 1 : 0);
    }

    private static DateTime UtcDate(UTCDateTime time) => time.ToUniversalTime().Date;
}
