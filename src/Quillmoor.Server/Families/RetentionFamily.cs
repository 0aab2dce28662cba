namespace Quillmoor.Server.Families;

[Awaits("Attendance")]
internal sealed class RetentionFamily(Realm realm) : Family(realm)
{
    /// <summary>No campaign runs.</summary>
    [Operation("/d5retntionreward/getinfo")]
    public D5RetentionInfo? GetInfo() => null;
}
