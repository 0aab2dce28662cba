/*
 * Serves a player's own dealings with guilds: looking for one, joining or asking to join, leaving,
 * and the daily check-in with its stamina. The operations check the request, let Realm.Guilds make
 * the change, and have GuildViews build what the client is shown. Join goes two ways: an open
 * guild admits at once, while a private one only notes the applicant until its master decides.
 * CheckIn and TakeAttendReward share the player's GuildAttendance record, whose two dates allow
 * each of them once a day.
 */
namespace Quillmoor.Server.Families;

/// <summary>Finding, joining and leaving a guild, and a member's day. Who has been sent away meanwhile is not taken for a cheat.</summary>
internal sealed class GuildFamily(Realm realm) : Family(realm)
{
    /// <summary>
    /// At 100 applicants the next request fails as GuildIsFull, even if the guild has free places.
    /// </summary>
    private const int Ranked = 20, Recommended = 6, MostApplicants = 100;

    private GuildRegistry Guilds => Realm.Guilds;

    private GuildViews Views => field ??= new(Realm);

    public override void BeforeRemoval(Player player)
    {
        // Stands before the return below, because a player without a guild may still have requests
        // waiting.
        Guilds.WithdrawRequests(player);
        if (Guilds.Of(player) is not { } guild) return;
        Require.That(guild.MasterId != player.UserId, ServerFailureType.GuildMasterCannotDeleteAccount);
        Guilds.Release(guild, player);
    }

    /// <summary>Null for who is in no guild.</summary>
    [Operation("/guild/getinfo")]
    public GuildInfo? GetGuildInfo(Player player)
    {
        // Comes before the membership is read, so that a request answered just now already shows
        // in this reply.
        Guilds.Computer.AnswerRequestsOf(player);
        if (Guilds.Of(player) is not { } guild) return null;
        Guilds.Works.LetNeighboursBuild(guild);
        return Views.Whole(guild, player);
    }

    [Operation("/guild/search")]
    public GuildShortInfo Search(Player player, string name)
    {
        Guild found = Require.Present(Guilds.FindByName(name.Trim()), ServerFailureType.GuildSearchFailed);
        // Single throws unless the listing yields exactly the guild that was found.
        return Views.Listed(player, guild => guild == found).Single();
    }

    [Operation("/guild/ranking")]
    public List<GuildShortInfo> GetRanking(Player player) => Views.Listed(player, _ => true, Ranked);

    [Operation("/guild/recommend")]
    public List<GuildShortInfo> Recommend(Player player)
    {
        // A new array, so the shuffle leaves the ranking itself alone.
        Guild[] open = [.. Guilds.Ranking().Where(guild => Guilds.FreePlaces(guild) > 0)];
        Realm.Random.Shuffle(open);
        // The shuffle decides which six are taken, or all when fewer are open. Their order in the
        // answer is left to Listed.
        return Views.Listed(player, open.Take(Recommended).Contains);
    }

    [Operation("/guild/alljoinrequestedguilds")]
    public List<GuildShortInfo> GetAskedGuilds(Player player) => Views.Listed(player, guild => guild.Applicants.ContainsKey(player.UserId));

    /// <summary>Null when the master is asked first.</summary>
    [Operation("/guild/join")]
    public GuildInfo? Join(Player player, string name)
    {
        Require.That(player.Account.guildId == 0, ServerFailureType.AlreadyGuildJoined);
        Require.That(player.Account.name.Length > 0, ServerFailureType.UserNameNotVerified);
        Guild guild = Require.Present(Guilds.FindByName(name), ServerFailureType.GuildNotExists);
        if (!guild.IsPrivate)
        {
            Guilds.Admit(guild, player);
            return GetGuildInfo(player);
        }

        Require.That(!guild.Applicants.ContainsKey(player.UserId), ServerFailureType.AlreadySendGuildJoinRequest);
        Require.That(Guilds.FreePlaces(guild) > 0 && guild.Applicants.Count < MostApplicants, ServerFailureType.GuildIsFull);
        guild.Applicants.Add(player.UserId, Clock.Now);
        return null;
    }

    [Operation("/guild/canceljoinrequest")]
    public void CancelJoinRequest(Player player, string name)
    {
        Require.That(player.Account.guildId == 0, ServerFailureType.AlreadyGuildJoined);
        // An unknown guild name or a request that is already gone changes nothing.
        Guilds.FindByName(name)?.Applicants.Remove(player.UserId);
    }

    [Operation("/guild/quit")]
    public void Quit(Player player)
    {
        if (Guilds.Of(player) is { } guild) Guilds.Release(guild, player);
    }

    /// <summary>False for who is in no guild.</summary>
    [Operation("/guild/attendcheck")]
    public bool CheckIn(Player player)
    {
        if (Guilds.Of(player) is not { } guild) return false;
        GuildAttendance attendance = GuildAttendance.Of(player);
        // Days are compared, not hours, so a late check-in does not delay the next day's.
        Require.That(attendance.LastCheckIn != Clock.Today, ServerFailureType.AlreadyGuildAttendChecked);
        attendance.LastCheckIn = Clock.Today;
        Guilds.CheckIn(guild, guild.FindMember(player.UserId)!);
        return true;
    }

    /// <summary>Sends the stamina that yesterday's attendance has earned, and says how much it is.</summary>
    [Operation("/guild/attendreward")]
    public int TakeAttendReward(Player player)
    {
        GuildAttendance attendance = GuildAttendance.Of(player);
        Require.That(attendance.LastReward != Clock.Today, ServerFailureType.AlreadyGuildAttendRewardReceived);
        attendance.LastReward = Clock.Today;
        // The tier depends on the guild's level and on how many checked in yesterday. No guild and
        // no fitting row both give null, and so the same failure below.
        GuildAttendSpec? tier = Guilds.Of(player) is { } guild ? Tables.GuildAttend.Find(guild.Level, guild.CheckInsYesterday) : null;
        int stamina = Require.Present(tier, ServerFailureType.GuildAttendRewardIsNull).StaminaAmount;
        Mail.Send(player, SharedConstants.MailType_GuildAttendReward, Goods.Of(CostType.Stamina, stamina));
        return stamina;
    }
}
