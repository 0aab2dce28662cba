namespace Quillmoor.Server.Guilds;

/// <summary>What the computer innkeepers do about guilds: they run twelve of their own, and ask to join those of people.</summary>
internal sealed class NeighbourGuilds(Realm realm) : RealmPart(realm)
{
    private static readonly TimeSpan TimeToAnswer = TimeSpan.FromSeconds(8);

    private const int FewestMembers = 7, MostWaiting = 5, PlacesLeftToPeople = 3, PointsPerLevel = 400;

    /// <summary>One neighbour in so many stays without a guild.</summary>
    private const int LonerInterval = 4;

    /// <summary>From the smallest and youngest to the greatest.</summary>
    private static readonly Charter[] Charters =
    [
        new("First Kettle", "int", 1),
        new("The Odd Socks", "ca", 106),
        new("Crumb Club", "ph", 207, IsPrivate: true),
        new("Muddy Boots", "br", 302),
        new("Night Porters", "jp", 305),
        new("Stew & Sons", "ar", 401, IsPrivate: true),
        new("Lantern Lane", "sg", 105),
        new("The Spare Keys", "us", 203),
        new("Feather Beds", "cl", 300, IsPrivate: true),
        new("Dragon's Doormat", "id", 404),
        new("Copper Ladles", "co", 102),
        new("The Last Orders", "kr", 308, IsPrivate: true),
    ];

    private GuildRegistry Guilds => Realm.Guilds;

    private Neighbours Neighbours => Realm.Neighbours;

    /// <summary>They have been at it for a week when somebody first asks.</summary>
    public void FoundOnce()
    {
        // The name is the quick way to know, but guilds can take another.
        if (Realm.GuildNames.Find(Charters[0].Name) is not null) return;
        if (Realm.Map<Guild>("guilds").Find(guild => Neighbours.Contains(guild.MasterId)) is not null) return;
        Queue<long> joiners = new(Neighbours.Ids.Where((_, index) => index % LonerInterval != 0));
        foreach ((int index, Charter charter) in Charters.Index())
        {
            List<Player> members = [.. Enumerable.Range(0, FewestMembers + index).Select(_ => Players[joiners.Dequeue()])];
            Found(charter, members, level: 1 + index);
        }
    }

    /// <summary>Each has a day off now and then: some every third day, some every ninth.</summary>
    public bool ChecksIn(long userId, int day) => Neighbours.Contains(userId) && (userId / 7 + day) % (3 + userId % 7) != 0;

    /// <summary>What neighbours say speaks the reader's language. The words of people stay as they are.</summary>
    public string DescriptionOf(Guild guild, Player reader) => guild.Description ?? CharterOf(guild, reader, line: 0);

    public string NoticeOf(Guild guild, Player reader) => guild.Notice ?? CharterOf(guild, reader, line: 1);

    /// <summary>They knock even at an open door, so that a master decides who comes in.</summary>
    public void LetSomeApply(Guild guild)
    {
        int wanted = Math.Min(MostWaiting, Guilds.FreePlaces(guild) - PlacesLeftToPeople) - guild.Applicants.Count;
        if (wanted <= 0 || Neighbours.Contains(guild.MasterId)) return;
        long[] loners = [.. Neighbours.Ids.Where((_, index) => index % LonerInterval == 0)];
        Realm.Random.Shuffle(loners);
        foreach (long userId in loners.Where(id => !guild.Applicants.ContainsKey(id) && Players[id].Account.guildId == 0).Take(wanted))
            guild.Applicants.Add(userId, Clock.Now);
    }

    /// <summary>A computer master says yes to whoever has waited a moment.</summary>
    public void AnswerRequestsOf(Player player)
    {
        if (player.Account.guildId != 0) return;
        Guild? willing = Guilds.AskedBy(player)
            .Where(guild => Neighbours.Contains(guild.MasterId) && Guilds.FreePlaces(guild) > 0)
            .Where(guild => guild.Applicants[player.UserId] + TimeToAnswer <= Clock.Now)
            .MinBy(guild => guild.Applicants[player.UserId]);
        if (willing is not null) Guilds.Admit(willing, player);
    }

    private string CharterOf(Guild guild, Player reader, int line) =>
        Tables.NeighbourGuilds.Find(row => row.UniqueName == guild.Charter) is { } row ? reader.Translate(row).Split('\n')[line] : "";

    private void Found(Charter charter, List<Player> members, int level)
    {
        Guild guild = Guilds.Found(members[^1], charter.Name);
        guild.CountryCode = charter.CountryCode;
        guild.LogoId = charter.LogoId;
        guild.Charter = charter.Name;
        guild.IsPrivate = charter.IsPrivate;
        guild.Level = level;
        guild.Exp = Tables.GuildLevels.Find(level)!.Exp;
        guild.Points = level * PointsPerLevel;
        guild.Day -= GuildRegistry.RecentDays;
        foreach ((int index, GuildFloorType floor) in Tables.GuildReinforce.AllFloorTypes.Index())
            guild.FloorLevels[floor] = Math.Max(1, level - index);
        foreach (Player member in members.SkipLast(1)) Guilds.Admit(guild, member);
    }

    private sealed record Charter(string Name, string CountryCode, int LogoId, bool IsPrivate = false);
}
