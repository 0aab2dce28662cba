namespace Quillmoor;

/// <summary>What the samples of the guild's windows show.</summary>
internal static class GuildSamples
{
    /// <summary>The player's guild, or a made-up one that the player leads.</summary>
    public static GuildInfo Guild => GuildProcedure.State.Info ?? new()
    {
        Name = "Night Owls",
        CountryCode = "int",
        LogoID = 304,
        Description = "Somebody has to keep the lamp lit.",
        Notice = "Check in daily,\nand we all get stamina.",
        MasterUserName = PlayerName,
        Level = 3,
        MaxMemberCount = 21,
        GuildExp = 2400,
        GuildPoint = 12_500,
        LastAttendCheckedUserCount = 12,
        MemberInfos = [Member(PlayerName, GuildMemberType.Master), Member("Fernby", GuildMemberType.Member)],
    };

    private static string PlayerName => Game.PlayerData.AccountData.UserName;

    /// <summary>An icon that stands nowhere, for the pickers to write into.</summary>
    public static GuildIconHandler Icon() => new() { BackgroundTexture = new(), ForegroundTexture = new() };

    private static GuildMemberInfo Member(string name, GuildMemberType type) =>
        new() { UserName = name, MemberType = type, AccountLevel = 14, RecentGuildPoint = 350, LastLoginTime = TimeManager.Now };
}
