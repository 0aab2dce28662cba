namespace Quillmoor.Server.Guilds;

/// <summary>A player's last days of attendance. They stay with the player, so that going from guild to guild earns nothing.</summary>
internal sealed class GuildAttendance
{
    public int LastCheckIn { get; set; }

    public int LastReward { get; set; }

    public static GuildAttendance Of(Player player) => player.Record<GuildAttendance>("guild-attendance");
}
