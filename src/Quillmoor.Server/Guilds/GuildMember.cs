namespace Quillmoor.Server.Guilds;

internal sealed class GuildMember
{
    public long UserId { get; set; }

    /// <summary>The points brought on each of the last days on which the member checked in, by the day's number.</summary>
    public Dictionary<long, int> RecentCheckIns { get; set; } = [];
}
