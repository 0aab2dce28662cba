namespace Quillmoor;

[Awaits("Guilds")]
public sealed class GuildDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
