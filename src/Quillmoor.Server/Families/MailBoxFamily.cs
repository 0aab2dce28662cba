namespace Quillmoor.Server.Families;

[Awaits("Mail")]
internal sealed class MailBoxFamily(Realm realm) : Family(realm)
{
    /// <summary>Nobody sends mail yet.</summary>
    [Operation("/mailbox/getall")]
    public List<MailInfoViewOnly> GetAll() => [];
}
