namespace Quillmoor.Server.Families;

[Awaits("Mail")]
internal sealed class MailBoxFamily(Realm realm) : Family(realm)
{
    [Operation("/mailbox/getall")]
    public List<MailInfoViewOnly> GetAll(Player player) => Mail.Waiting(player).ConvertAll(letter => letter.View);
}
