namespace Orvane.Base.Common.Heroes;

public static class MaxLevelRules
{
    /// <summary>Whether a hero who reaches the highest level now counts for the event. During a collaboration only its own heroes do.</summary>
    public static bool CountsForEvent(EventInfo? events, HeroSpec hero, UTCDateTime now) =>
        CommonCalculator.IsEventActivated(events, LimitedEventType.HeroMaxLevel, now)
        && (!CommonCalculator.IsEventActivated(events, LimitedEventType.CollaborationDungeon, now)
            || hero.CollaborationType == CommonCalculator.GetCollaborationStatus(events, now));
}
