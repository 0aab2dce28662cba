namespace Orvane.Base.Common.Spec;

public sealed class RestaurantSpecManager(ITableSource tables) : RecipeTable<RestaurantSpec>(tables, SharedConstants.SpecName_RestaurantSpec)
{
    public static int Compare(RestaurantSpec first, RestaurantSpec second) => first.MakeLevel.CompareTo(second.MakeLevel);

    /// <summary>The recipes of all room levels; those of an event only while it runs.</summary>
    public List<RestaurantSpec> AvailableSpec(EventInfo? events, bool onlyOpened, UTCDateTime now) =>
        SpecList.FindAll(row => (row.IsOpen || !onlyOpened) && IsInSeason(row, events, now));

    /// <summary>The recipes that a room of this level offers, those of events too.</summary>
    public List<RestaurantSpec> AvailableSpec(int level) => SpecList.FindAll(row => row.IsOpen && row.MakeLevel <= level);

    private static bool IsInSeason(RestaurantSpec row, EventInfo? events, UTCDateTime now) =>
        row is { EventType: LimitedEventType.Invalid, CollaborationType: CollaborationType.None }
        || (CommonCalculator.IsEventActivated(events, row.EventType, now)
            && CommonCalculator.GetCollaborationStatus(events, now) == row.CollaborationType);
}
