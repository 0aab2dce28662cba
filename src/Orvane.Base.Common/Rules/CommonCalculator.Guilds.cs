namespace Orvane.Base.Common.Rules;

public static partial class CommonCalculator
{
    /// <summary>Points a minute of all who reinforce the floor.</summary>
    public static float CurrentGuildReinforceSpeed(GuildFloorStatusInfo info) => info.ReinforceUserInfos.Sum(user => user.ReinforceSpeed);

    /// <param name="nextLevel">The row of the level that the floor is being raised to.</param>
    public static float CurrentGuildReinforceProgress(GuildReinforceSpec nextLevel, GuildFloorStatusInfo info, UTCDateTime updateTime) =>
        Math.Min(info.ReinforceUserInfos.Sum(user => CurrentGuildReinforceProgressPerUser(user, updateTime)), nextLevel.ReinforceCompletePoint);

    public static float CurrentGuildReinforceProgressPerUser(GuildReinforceShortUserInfo userInfo, UTCDateTime updateTime) =>
        userInfo.ReinforcePoint + userInfo.ReinforceSpeed * (float)(updateTime - userInfo.LastPointUpdatedTime).TotalMinutes;

    /// <summary>Points a minute that the volunteered heroes bring.</summary>
    public static float CurrentGuildReinforceSpeedPerUser(QuillmoorConstants constants, List<HeroInfo> heroes) =>
        heroes.Sum(hero => hero.BuildPoint) * 60f / constants.GuildReinforcePointFactorPerSeconds;

    /// <summary>The guild as it is, ready to have one member changed and be sent.</summary>
    public static CreateGuildRequestInfo CreateModifyRequestInfoFromGuildInfo(GuildInfo info) => new()
    {
        CountryCode = info.CountryCode,
        Description = info.Description,
        IsPrivateGuild = info.IsPrivateGuild,
        LogoID = info.LogoID,
        Name = info.Name,
        Notice = info.Notice,
    };
}
