namespace Quillmoor.Server.Families;

[Awaits("Guilds")]
internal sealed class GuildFamily(Realm realm) : Family(realm)
{
    /// <summary>Null for who is in no guild, and nobody is yet.</summary>
    [Operation("/guild/getinfo")]
    public GuildInfo? GetGuildInfo() => null;
}
