namespace Quillmoor.Server.Guilds;

/// <summary>The guilds, and who is in which. Whatever it hands out has caught up with the clock.</summary>
internal sealed class GuildRegistry(Realm realm) : RealmPart(realm)
{
    /// <summary>The days, today among them, that count for the ranking.</summary>
    public const int RecentDays = 7;

    /// <summary>What a guild has done before, while nobody looked, has left no trace.</summary>
    private const int MostDaysUnseen = 365;

    private const int ExpPerCheckIn = 10, PointsPerCheckIn = 50;

    public NeighbourGuilds Computer => field ??= new(Realm);

    public GuildWorks Works => field ??= new(Realm);

    private SavedMap<Guild> Saved => Realm.Map<Guild>("guilds");

    /// <summary>Null for who is in no guild. One that could not be read, or has forgotten its members, holds nobody back from another.</summary>
    public Guild? Of(Player player)
    {
        if (Saved.TryGetValue(player.Account.guildId, out Guild? guild) && guild.FindMember(player.UserId) is not null) return CatchUp(guild);
        player.Account.guildId = 0;
        return null;
    }

    public Guild? WithMember(long userId) => Saved.Find(guild => guild.FindMember(userId) is not null);

    /// <summary>The player's guild; refuses everybody but a master.</summary>
    public Guild LedBy(Player player)
    {
        Guild guild = Require.Present(Of(player), ServerFailureType.GuildNotJoined);
        Require.That(guild.MasterId == player.UserId, ServerFailureType.UnauthorizedGuildOperation);
        return guild;
    }

    public Guild? FindByName(string name)
    {
        Computer.FoundOnce();
        return Realm.GuildNames.Find(name) is { } id && Saved.TryGetValue(id, out Guild? guild) ? CatchUp(guild) : null;
    }

    /// <summary>All guilds, the one with the most recent points first.</summary>
    public List<Guild> Ranking()
    {
        Computer.FoundOnce();
        return [.. Saved.Select(CatchUp).OrderByDescending(guild => guild.RecentPoints()).ThenByDescending(guild => guild.Exp)];
    }

    public List<Guild> AskedBy(Player player) => [.. Saved.Where(guild => guild.Applicants.ContainsKey(player.UserId))];

    /// <summary>What a floor does at its present level.</summary>
    public int EffectOf(Guild guild, GuildFloorType floor) =>
        Tables.GuildReinforce.FindByFloorTypeAndLevel(floor, guild.LevelOf(floor))!.ReinforceValue;

    public int FreePlaces(Guild guild) => EffectOf(guild, GuildFloorType.MemberManage) - guild.Members.Count;

    /// <param name="name">Must be free.</param>
    public Guild Found(Player master, string name)
    {
        Guild guild = new() { Id = Realm.NewId(), MasterId = master.UserId, Day = Clock.Today };
        Saved.Add(guild.Id, guild);
        Rename(guild, name);
        Admit(guild, master);
        return guild;
    }

    public void Rename(Guild guild, string name)
    {
        Realm.GuildNames.Set(guild.Id, name);
        guild.Name = name;
    }

    public void Close(Guild guild)
    {
        Require.That(guild.Members.Count == 1, ServerFailureType.GuildCannotBeDeleted);
        Works.Withdraw(guild, Players[guild.MasterId]);
        Players[guild.MasterId].Account.guildId = 0;
        Realm.GuildNames.Remove(guild.Id);
        Saved.Remove(guild.Id);
    }

    /// <summary>All of the player's requests are settled by it.</summary>
    public void Admit(Guild guild, Player player)
    {
        Require.That(player.Account.guildId == 0, ServerFailureType.AlreadyGuildJoined);
        Require.That(FreePlaces(guild) > 0, ServerFailureType.GuildIsFull);
        WithdrawRequests(player);
        guild.Members.Add(new() { UserId = player.UserId });
        player.Account.guildId = guild.Id;
    }

    /// <summary>The one way out of a guild, and so the place to send the member's heroes home.</summary>
    public void Release(Guild guild, Player member)
    {
        Require.That(member.UserId != guild.MasterId, ServerFailureType.GuildMasterCannotQuitGuild);
        Works.Withdraw(guild, member);
        guild.Members.RemoveAll(entry => entry.UserId == member.UserId);
        member.Account.guildId = 0;
    }

    public void WithdrawRequests(Player player) => AskedBy(player).ForEach(guild => guild.Applicants.Remove(player.UserId));

    /// <summary>Counts a member for the guild's present day.</summary>
    public void CheckIn(Guild guild, GuildMember member)
    {
        int points = PointsPerCheckIn * (100 + EffectOf(guild, GuildFloorType.Warehouse)) / 100;
        member.RecentCheckIns[guild.Day] = points;
        guild.CheckInsToday++;
        guild.Points += points;
        guild.Exp += ExpPerCheckIn + EffectOf(guild, GuildFloorType.TrainingRoom);
        while (Tables.GuildLevels.Find(guild.Level + 1)?.Exp <= guild.Exp) guild.Level++;
    }

    private Guild CatchUp(Guild guild)
    {
        if (guild.MasterId == 0) guild.MasterId = LikelyMasterOf(guild);
        if (guild.Day >= Clock.Today) return guild;
        if (guild.Day < Clock.Today - MostDaysUnseen)
        {
            guild.Day = Clock.Today - MostDaysUnseen;
            guild.Members.ForEach(member => member.RecentCheckIns.Clear());
        }

        while (guild.Day < Clock.Today) BeginNextDay(guild);
        Computer.LetSomeApply(guild);
        return guild;
    }

    /// <summary>For a guild whose master could not be read. People don't lead it any less for that, and founders come first.</summary>
    private long LikelyMasterOf(Guild guild) =>
        (guild.Members.Find(member => !Realm.Neighbours.Contains(member.UserId)) ?? guild.Members.FirstOrDefault())?.UserId ?? 0;

    private void BeginNextDay(Guild guild)
    {
        guild.Day++;
        guild.CheckInsYesterday = guild.CheckInsToday;
        guild.CheckInsToday = 0;
        foreach (GuildMember member in guild.Members)
        {
            member.RecentCheckIns.Remove(guild.Day - RecentDays);
            if (Computer.ChecksIn(member.UserId, guild.Day)) CheckIn(guild, member);
        }
    }
}
