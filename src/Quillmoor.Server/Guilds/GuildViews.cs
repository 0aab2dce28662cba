/*
 * Turns saved guilds into the messages that clients read, for one particular reader, on whom
 * texts, requests and last-seen times depend. Whole describes a guild with its members and floors,
 * while Listed filters the ranking and gives each hit to Short. Both take ranks from the
 * registry's Ranking, which first brings every guild up to the present day, so asking for a view
 * can change saved guilds.
 */
namespace Quillmoor.Server.Guilds;

/// <summary>What clients are told about guilds.</summary>
internal sealed class GuildViews(Realm realm) : RealmPart(realm)
{
    private GuildRegistry Guilds => Realm.Guilds;

    /// <summary>For members only.</summary>
    public GuildInfo Whole(Guild guild, Player reader) => new()
    {
        ID = guild.Id,
        Name = guild.Name,
        CountryCode = guild.CountryCode,
        LogoID = guild.LogoId,
        Description = Guilds.Computer.DescriptionOf(guild, reader),
        Notice = Guilds.Computer.NoticeOf(guild, reader),
        IsPrivateGuild = guild.IsPrivate,
        MasterUserName = Players[guild.MasterId].Account.name,
        Level = guild.Level,
        MaxMemberCount = Guilds.EffectOf(guild, GuildFloorType.MemberManage),
        GuildExp = guild.Exp,
        GuildPoint = guild.Points,
        RecentGuildPoint = guild.RecentPoints(),
        LastAttendCheckedUserCount = guild.CheckInsYesterday,
        AttendCheckedUserCount = guild.CheckInsToday,
        Rank = Guilds.Ranking().IndexOf(guild),
        MemberInfos = guild.Members.ConvertAll(member => Member(guild, member, reader)),
        JoinRequestUserIDs = [.. guild.Applicants.Keys],
        FloorStatus = Tables.GuildReinforce.AllFloorTypes.ToDictionary(floor => floor, floor => Guilds.Works.Status(guild, floor, reader)),
        CompletedReinforceExists = GuildWorks.UnseenBy(reader).Count > 0,
    };

    /// <summary>The first guilds that fit, in the order of the ranking.</summary>
    public List<GuildShortInfo> Listed(Player reader, Func<Guild, bool> fits, int most = int.MaxValue) =>
        [.. Guilds.Ranking().Index().Where(entry => fits(entry.Item)).Take(most).Select(entry => Short(entry.Item, rank: entry.Index, reader))];

    /// <summary>
    /// The rank comes from outside because Listed numbers the guilds before it filters them. If
    /// only the second of three fits, it is still shown with rank 1, counted from zero as in Whole.
    /// </summary>
    private GuildShortInfo Short(Guild guild, int rank, Player reader) => new()
    {
        ID = guild.Id,
        Name = guild.Name,
        CountryCode = guild.CountryCode,
        LogoID = guild.LogoId,
        Description = Guilds.Computer.DescriptionOf(guild, reader),
        IsPrivateGuild = guild.IsPrivate,
        MasterUserName = Players[guild.MasterId].Account.name,
        Level = guild.Level,
        MaxMemberCount = Guilds.EffectOf(guild, GuildFloorType.MemberManage),
        Rank = rank,
        RecentGuildPoint = guild.RecentPoints(),
        MemberCount = guild.Members.Count,
        IsJoinRequested = guild.Applicants.ContainsKey(reader.UserId),
    };

    private GuildMemberInfo Member(Guild guild, GuildMember member, Player reader)
    {
        // Members can be people or neighbours, so the lookup covers both. Each id in the list must
        // lead to somebody.
        AccountEnquiryResult profile = Realm.Neighbours.FindAnybody(member.UserId)!.Profile();
        UTCDateTime lastSeen = profile.LastLoginTime;
        // Whoever has checked in today can't have been last seen before today. A login three days
        // ago then becomes last midnight, while one from this afternoon stays.
        if (member.RecentCheckIns.ContainsKey(guild.Day) && lastSeen < Clock.LastMidnight) lastSeen = Clock.LastMidnight;
        // Comes last, to win over the profile and the check-in: the reader is here now.
        if (member.UserId == reader.UserId) lastSeen = Clock.Now;
        // Sum and count come from the same entries, of which the registry keeps seven days at
        // most. Check-ins of 55, 50 and 50 points give 155 and 3.
        return new()
        {
            UserName = profile.UserName,
            AccountLevel = profile.AccountLevel,
            Mascot = profile.Mascot,
            LastLoginTime = lastSeen,
            MemberType = member.UserId == guild.MasterId ? GuildMemberType.Master : GuildMemberType.Member,
            RecentGuildPoint = member.RecentCheckIns.Values.Sum(),
            RecentAttendCheckCount = member.RecentCheckIns.Count,
        };
    }
}
