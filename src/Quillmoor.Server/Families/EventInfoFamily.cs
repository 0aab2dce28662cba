/*
 * Answers the client with the calendar's events at the server's present time.
 */
namespace Quillmoor.Server.Families;

internal sealed class EventInfoFamily(Realm realm) : Family(realm)
{
    [Operation("/eventinforetrieve/retrieve")]
    public EventInfo Retrieve() => Tables.Calendar.EventsAt(Clock.Now);
}
