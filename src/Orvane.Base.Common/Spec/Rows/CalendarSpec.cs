namespace Orvane.Base.Common.Spec;

/// <summary>A row of CalendarSpec_Data: an event that comes again and again, with its name in every language.</summary>
public sealed class CalendarSpec : LangSpec
{
    public LimitedEventType EventType;

    /// <summary>Counted from 0, the first Monday of a turn.</summary>
    public int FirstDay;

    public int Days;

    /// <summary>The length of a turn.</summary>
    public int EveryDays;

    /// <summary>What it means depends on the kind of event: the visitor, a multiplier, a percentage.</summary>
    public int EventValue;

    public bool NeverEnds => Days == EveryDays;
}
