/*
 * Carries a player's guild, points and role; the role starts as Invalid.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>A player's membership.</summary>
public class UserGuildInfo
{
    public long GuildID;
    public bool AttendChecked;
    public long GuildPoint;
    public long RecentGuildPoint;
    public GuildMemberType MemberType;
}
