/*
 * Keeps three separate calendars, each indexed by day when the object is built and also available
 * as the list of its loader. A day that occurs twice within one calendar stops the construction.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>The three attendance calendars, by day.</summary>
public sealed class AttendSpecManager(
    ISpecLoader<AttendSpec> specLoader, ISpecLoader<AttendSpec> eventSpecLoader, ISpecLoader<AttendSpec> comebackSpecLoader)
{
    private readonly Dictionary<int, AttendSpec> days = ByDay(specLoader);
    private readonly Dictionary<int, AttendSpec> eventDays = ByDay(eventSpecLoader);
    private readonly Dictionary<int, AttendSpec> comebackDays = ByDay(comebackSpecLoader);

    /// <summary>
    /// Throws for a day that the calendar lacks, as do the event and comeback look-ups.
    /// </summary>
    public AttendSpec Get(int day) => days[day];

    public AttendSpec EventGet(int day) => eventDays[day];

    public AttendSpec ComebackGet(int day) => comebackDays[day];

    public List<AttendSpec> GetAll() => specLoader.GetAllSpecList();

    public List<AttendSpec> EventGetAll() => eventSpecLoader.GetAllSpecList();

    public List<AttendSpec> ComebackGetAll() => comebackSpecLoader.GetAllSpecList();

    private static Dictionary<int, AttendSpec> ByDay(ISpecLoader<AttendSpec> loader) => loader.GetAllSpecList().ToDictionary(row => row.Day);
}
