/*
 * Describes scheduled events and the attendance rewards around them. EventInfo has a slot for each
 * kind of event, and TargetEventInfo picks the slot for a LimitedEventType. Finding an event does
 * not mean that it is running: the caller takes the EventTimeInfo, checks it for null and then
 * asks IsEventActivated with the current time. AttendInfo and D5RetentionInfo hold what one player
 * has already received.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>One event as the server schedules it.</summary>
public class EventTimeInfo
{
    public UTCDateTime EventBeginTime { get; set; }
    /// <summary>The first moment after the event.</summary>
    public UTCDateTime EventEndTime { get; set; }
    /// <summary>For the collaboration dungeon the number of its <see cref="CollaborationType"/>.</summary>
    public int EventValue { get; set; }
    public string EventValueString { get; set; }
    /// <summary>
    /// The indexer throws for a language without an entry, so look names up with TryGetValue.
    /// </summary>
    public Dictionary<LanguageType, string> EventName { get; set; }

    /// <summary>
    /// The begin counts and the end does not. For an event from 10:00 to 12:00, 10:00 gives true
    /// and 12:00 gives false, so two events in a row never overlap. Equal times make an event that
    /// is never active. The caller supplies the clock, which keeps one moment valid for several
    /// checks.
    /// </summary>
    public bool IsEventActivated(UTCDateTime now) => now >= EventBeginTime && now < EventEndTime;
}

/// <summary>Events by kind; null when none is scheduled.</summary>
public class EventInfo
{
    public EventTimeInfo? GuerrillaEventInfo { get; set; }
    public EventTimeInfo? GuerrillaGoldBoostEventInfo { get; set; }
    public EventTimeInfo? ExpBoostEventInfo { get; set; }
    public EventTimeInfo? NewHeroGachaEventInfo { get; set; }
    public EventTimeInfo? HeroMaxLevelEventInfo { get; set; }
    public EventTimeInfo? ItemCollectEventInfo { get; set; }
    public EventTimeInfo? FirstInstallEventInfo { get; set; }
    public EventTimeInfo? PaidGemShopOpenEventInfo { get; set; }
    public EventTimeInfo? AttendCheckEventInfo { get; set; }
    public EventTimeInfo? StepUpGachaEventInfo { get; set; }
    public EventTimeInfo? CashProductDiscountEventInfo { get; set; }
    public EventTimeInfo? GachaDiscountEventInfo { get; set; }
    public EventTimeInfo? GemBonusEventInfo { get; set; }
    public EventTimeInfo? MaintenanceRewardEventInfo { get; set; }
    public EventTimeInfo? InviteEventInfo { get; set; }
    /// <summary>
    /// Selected by LimitedEventType.ShortComeback, as there is no arm under the property's own
    /// name.
    /// </summary>
    public EventTimeInfo? ComebackEventInfo { get; set; }
    public EventTimeInfo? ReclassifyEventTimeInfo { get; set; }
    public EventTimeInfo? HeroGachaProbEventInfo { get; set; }
    public EventTimeInfo? EquipGachaProbEventInfo { get; set; }
    public EventTimeInfo? CollaborationDungeonEventInfo { get; set; }
    public EventTimeInfo? D1RetentionRewardEventInfo { get; set; }
    public EventTimeInfo? D5RetentionRewardEventInfo { get; set; }

    /// <summary>
    /// Null means either that the event is not scheduled or that the type has no arm here. A new
    /// event property needs its own arm, or callers that go by type will not find it. The result
    /// may lie in the past or the future, since no time is checked.
    /// </summary>
    public EventTimeInfo? TargetEventInfo(LimitedEventType type) => type switch
    {
        LimitedEventType.HeroMaxLevel => HeroMaxLevelEventInfo,
        LimitedEventType.NewHeroGacha => NewHeroGachaEventInfo,
        LimitedEventType.ItemCollect => ItemCollectEventInfo,
        LimitedEventType.FirstInstall => FirstInstallEventInfo,
        LimitedEventType.PaidGemShopOpen => PaidGemShopOpenEventInfo,
        LimitedEventType.AttendCheck => AttendCheckEventInfo,
        LimitedEventType.ExpBoost => ExpBoostEventInfo,
        LimitedEventType.GuerrillaGoldBoost => GuerrillaGoldBoostEventInfo,
        LimitedEventType.StepUpGacha => StepUpGachaEventInfo,
        LimitedEventType.CashDiscount => CashProductDiscountEventInfo,
        LimitedEventType.GachaDiscount => GachaDiscountEventInfo,
        LimitedEventType.GemBonus => GemBonusEventInfo,
        LimitedEventType.MaintenanceReward => MaintenanceRewardEventInfo,
        LimitedEventType.Invite => InviteEventInfo,
        LimitedEventType.ShortComeback => ComebackEventInfo,
        LimitedEventType.Reclassify => ReclassifyEventTimeInfo,
        LimitedEventType.HeroGachaUP => HeroGachaProbEventInfo,
        LimitedEventType.EquipGachaUp => EquipGachaProbEventInfo,
        // Summer has no period of its own: the value of the collaboration dungeon's tells them apart.
        LimitedEventType.CollaborationDungeon or LimitedEventType.Summer => CollaborationDungeonEventInfo,
        LimitedEventType.GuerrillaDungeon => GuerrillaEventInfo,
        LimitedEventType.D1RetentionReward => D1RetentionRewardEventInfo,
        LimitedEventType.D5RetentionReward => D5RetentionRewardEventInfo,
        _ => null,
    };
}

/// <summary>
/// Keeps three attendance tracks side by side: the regular one, the one with the Event_ prefix and
/// the one with Comeback_. Each has its own last index and received flag, so progress in one must
/// not be written to another.
/// </summary>
public class AttendInfo
{
    public int LastReceivedIndex { get; set; }
    public bool LastAttendRewardReceived { get; set; }
    public UTCDateTime LastCheckDate { get; set; }
    public UTCDateTime NextCheckTime { get; set; }
    public int Event_LastReceivedIndex { get; set; }
    public bool Event_LastAttendRewardReceived { get; set; }
    public UTCDateTime Event_LastReceivedDate { get; set; }
    public bool Comeback_AttendRewardEnabled { get; set; }
    public UTCDateTime Comeback_RewardStartDate { get; set; }
    public int Comeback_LastReceivedIndex { get; set; }
    public bool Comeback_LastAttendRewardReceived { get; set; }
    public UTCDateTime Comeback_LastReceivedDate { get; set; }
    public List<UTCDateTime> RecentlyLoginDateList { get; set; }
}

public class D5RetentionInfo
{
    public UTCDateTime EndTime;
    public UTCDateTime LastReceivedTime;
    /// <summary>
    /// Points to the next reward, unlike the LastReceivedIndex fields of AttendInfo, which point to
    /// the last one taken.
    /// </summary>
    public int NextReceivedIndex;
    public bool ShowPopup;
}
