/*
 * Reads the period, value and name of a limited event out of EventInfo, and names the tutorials of
 * event stages. The lookups go through TargetEventInfo and answer with a fallback instead of
 * throwing when the info or the event is missing. GetCollaborationStatus first asks
 * IsEventActivated and only then turns the event's value into a collaboration.
 */
namespace Orvane.Base.Common.Rules;

public static partial class CommonCalculator
{
    /// <summary>An event without a period never begins.</summary>
    public static UTCDateTime EventBeginTime(EventInfo? eventInfo, LimitedEventType type) => eventInfo == null
        ? UTCDateTime.MinValue
        : eventInfo.TargetEventInfo(type)?.EventBeginTime ?? UTCDateTime.MaxValue;

    /// <summary>
    /// A missing event has the earliest possible end, so it compares as long over.
    /// </summary>
    public static UTCDateTime EventEndTime(EventInfo? eventInfo, LimitedEventType type) =>
        eventInfo?.TargetEventInfo(type)?.EventEndTime ?? UTCDateTime.MinValue;

    /// <summary>
    /// Summer needs more than a running period: its value must also be that of the Summer
    /// collaboration.
    /// </summary>
    public static bool IsEventActivated(EventInfo? eventInfo, LimitedEventType type, UTCDateTime now) =>
        eventInfo?.TargetEventInfo(type) is { } target
        && (type != LimitedEventType.Summer || target.EventValue == (int)CollaborationType.Summer)
        && target.IsEventActivated(now);

    /// <summary>
    /// 0 may also mean that the event is missing.
    /// </summary>
    public static int GetEventValue(EventInfo? eventInfo, LimitedEventType type) => eventInfo?.TargetEventInfo(type)?.EventValue ?? 0;

    /// <summary>
    /// Empty if the event, its names or this language is missing.
    /// </summary>
    public static string GetEventName(EventInfo? eventInfo, LimitedEventType type, LanguageType language) =>
        eventInfo?.TargetEventInfo(type)?.EventName?.GetValueOrDefault(language) ?? "";

    /// <summary>The collaboration that runs now.</summary>
    public static CollaborationType GetCollaborationStatus(EventInfo? eventInfo, UTCDateTime now) =>
        IsEventActivated(eventInfo, LimitedEventType.CollaborationDungeon, now)
            ? (CollaborationType)GetEventValue(eventInfo, LimitedEventType.CollaborationDungeon)
            : CollaborationType.None;

    /// <summary>The tutorial before the stage is entered.</summary>
    public static string CollaborationInnTutorialName(EventDungeonStageSpec stage) => $"{stage.CollaborationType}_{stage.EventIndex}_01";

    /// <summary>The tutorial before the stage starts.</summary>
    public static string CollaborationDungeonTutorialName(EventDungeonStageSpec stage) => $"{stage.CollaborationType}_{stage.EventIndex}_02";
}
