namespace Orvane.Base.Common.Spec;

/// <summary>A row of CalendarSpec_Data: one event of the cycle, with its name in every language.</summary>
public sealed class CalendarSpec : LangSpec
{
    public LimitedEventType EventType;

    /// <summary>Counted from 0, the first Monday.</summary>
    public int FirstDay;

    public int Days;

    /// <summary>What it means depends on the kind of event: the visitor, a multiplier, a percentage.</summary>
    public int EventValue;
}
