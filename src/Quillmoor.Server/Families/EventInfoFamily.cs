namespace Quillmoor.Server.Families;

internal sealed class EventInfoFamily(Realm realm) : Family(realm)
{
    /// <summary>No limited event runs.</summary>
    [Operation("/eventinforetrieve/retrieve")]
    public EventInfo Retrieve() => new();
}
