namespace Quillmoor.Server.Services;

/// <summary>An arena's other players: the neighbours, whose scores rise from day to day, and people with the party of their latest fight.</summary>
internal class ArenaField(Realm realm, string name, Ladder ladder) : RealmPart(realm)
{
    private const int LastDay = GameCalendar.WeekDays - 1;

    /// <summary>
    /// What a neighbour can reach in a week, and how much of that is owed to their strength and not to that week's zeal.
    /// Whoever fights seven times a day and wins two of three comes first now and then.
    /// </summary>
    private const double TopScore = 240, ShareOfStrength = .35;

    private const int NeighboursAround = 12, RanksAround = 40, Finalists = 5, FightsUntilSeenAgain = 5;

    /// <summary>
    /// Opponents get stronger with each win and weaker with each defeat, so that in the long run anybody wins eleven fights of nineteen.
    /// Equal power would not do: the other side fires one skill at a time, which costs it more, the better the heroes are,
    /// and has fewer legends, whose skills are worth more than their power tells.
    /// </summary>
    private const double StrongerAfterWin = .12, WeakerAfterDefeat = .165, LeastShare = .8, MostShareOfPeople = 1.2;

    protected Ladder Ladder => ladder;

    /// <summary>How strong an equal is beside the power that is looked for.</summary>
    protected virtual (double Least, double Most) EqualShares => (.95, 1.05);

    /// <summary>How much stronger than the player the opponents get with many wins.</summary>
    protected virtual double MostShare => 1.5;

    public ArenaRecord RecordOf(Player player)
    {
        ArenaRecord record = player.Record<ArenaRecord>(name);
        if (record.Party?.Heroes.All(Roster.IsKnown) == false) record.Party = null;
        return record;
    }

    /// <summary>Brings the neighbours' scores up to today, after those of a season that has ended unseen.</summary>
    public void CatchUp()
    {
        Scored scored = Realm.Record<Scored>(name + "-field");
        Season season = ladder.Season;
        int day = (int)(Clock.Now - season.Begin).TotalDays;
        if (scored.Season == season.Number && scored.Day >= day) return;
        if (scored.Season is { } ended && ended < season.Number && scored.Day < LastDay) Finish(ended);
        ScoreNeighbours(season.Number, day);
        scored.Season = season.Number;
        scored.Day = day;
        EndSeasons();
        ladder.Forget();
    }

    /// <summary>A copy, which what happens to the heroes later leaves alone.</summary>
    public ArenaParty PartyOf(Player player, PartyInfo formation) => Form(formation, id => Roster.Find(player, id));

    public ArenaPlayerInfo Describe(Player player)
    {
        Standing? standing = ladder.Find(player.UserId, ladder.Season.Number);
        ArenaParty party = DefenceOf(player) ?? new();
        return new()
        {
            UserID = player.UserId,
            UserName = player.Account.name,
            Mascot = player.Account.AccountMascot,
            IsDummy = Realm.Neighbours.Contains(player.UserId),
            Score = standing?.Score ?? 0,
            Rank = standing?.Rank ?? -1,
            Party = party.Heroes,
            PartyInfo = party.Formation,
        };
    }

    public void CountFight(ArenaRecord record, bool isWon)
    {
        record.WinningStreak = isWon ? record.WinningStreak + 1 : 0;
        double change = isWon ? StrongerAfterWin : -WeakerAfterDefeat;
        record.OpponentShare = Math.Clamp(record.OpponentShare + change, LeastShare, MostShare);
    }

    public static void Meet(ArenaRecord record, ArenaPlayerInfo opponent)
    {
        record.Opponent = opponent;
        record.LatestOpponents = [.. record.LatestOpponents.TakeLast(FightsUntilSeenAgain - 1), opponent.UserID];
    }

    /// <summary>Of those who are about as strong as they should be, one whose score is near. Where nobody is, one of the least unequal.</summary>
    /// <param name="power">Of the party that looks for a fight.</param>
    public ArenaPlayerInfo DrawOpponent(Standing own, int power)
    {
        Rivals rivals = FindRivals(own, (int)(power * RecordOf(Players[own.UserId]).OpponentShare));
        List<Player> fitting = rivals.Peers.Count > 0 ? rivals.Peers : rivals.Others;

        // People are few among the neighbours, and more fun to meet.
        List<Player> finalists = [.. fitting.Take(Finalists).Union(rivals.People.Take(Finalists))];
        return Describe(finalists[Realm.Random.Next(finalists.Count)]);
    }

    /// <summary>The last look at the scores of ended seasons.</summary>
    protected virtual void EndSeasons() { }

    /// <summary>An ended season's last scores.</summary>
    protected void Finish(int season) => ScoreNeighbours(season, LastDay);

    /// <summary>Whom others meet; nobody for a person who has not fought.</summary>
    protected virtual ArenaParty? DefenceOf(Player player) => Realm.Neighbours.Contains(player.UserId)
        ? PartyOf(player, player.Account.PartyInfo[player.Account.RecentlyUsedFormationID])
        : RecordOf(player).Party;

    protected ArenaParty Form(PartyInfo formation, Func<long, HeroInfo> find)
    {
        HeroInfo[] heroes = [.. formation.HeroList.OrderBy(member => member.Key).Select(member => find(member.Value))];
        ArenaParty party = new() { Formation = formation, Heroes = heroes, Power = heroes.Sum(hero => Tables.StatsOf(hero).BattlePower()) };
        return JsonSerializer.Deserialize<ArenaParty>(JsonSerializer.Serialize(party))!;
    }

    /// <summary>Without those whom the player has just fought.</summary>
    protected Rivals FindRivals(Standing own, int power)
    {
        List<long> met = RecordOf(Players[own.UserId]).LatestOpponents;
        List<(Player Player, double Share)> all =
        [
            .. PeopleNear(own).Concat(NeighboursNear(power)).Where(other => !met.Contains(other.UserId))
                .OrderBy(other => Math.Abs(ScoreOf(other) - own.Score))
                .Select(other => (other, (double)DefenceOf(other)!.Power / Math.Max(1, power))),
        ];
        (double least, double most) = EqualShares;
        ILookup<bool, (Player Player, double Share)> byEquality = all.ToLookup(one => one.Share >= least && one.Share <= most);
        return new(
            [.. byEquality[true].Select(one => one.Player)],
            [.. byEquality[false].OrderBy(one => Math.Abs(one.Share - 1)).Select(one => one.Player)],
            [.. all.Where(IsEqualPerson).Select(one => one.Player)]);

        bool IsEqualPerson((Player Player, double Share) one) =>
            !Realm.Neighbours.Contains(one.Player.UserId) && one.Share is >= LeastShare and <= MostShareOfPeople;
    }

    private int ScoreOf(Player player) => ladder.Find(player.UserId, ladder.Season.Number)?.Score ?? 0;

    private IEnumerable<Player> PeopleNear(Standing own) => ladder.Range(ladder.Season.Number, own.Rank - RanksAround, own.Rank + RanksAround)
        .Where(other => other.UserId != own.UserId && !Realm.Neighbours.Contains(other.UserId))
        .Select(other => Players.FindById(other.UserId)).OfType<Player>()
        .Where(other => DefenceOf(other) is not null);

    /// <summary>They are listed roughly by strength, so halving finds the place without a visit to each.</summary>
    private IEnumerable<Player> NeighboursNear(int power)
    {
        List<long> ids = [.. Realm.Neighbours.Ids];
        int low = 0, high = ids.Count - 1;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (DefenceOf(Realm.Neighbours.Visit(ids[middle]))!.Power < power) low = middle + 1;
            else high = middle;
        }

        return ids.Skip(low - NeighboursAround).Take(NeighboursAround * 2).Select(Realm.Neighbours.Visit);
    }

    private void ScoreNeighbours(int season, int day)
    {
        // The same zeal on each day of a season, so that no score falls.
        Random zeal = new(season * Neighbours.Count + name.Length);
        foreach ((int index, long userId) in Realm.Neighbours.Ids.Index())
        {
            double share = double.Lerp(zeal.NextDouble(), index / (Neighbours.Count - 1.0), ShareOfStrength);
            ladder.SetScore(userId, (int)(TopScore * share * (day + 1) / GameCalendar.WeekDays), season);
        }
    }

    /// <param name="Peers">Those who are about as strong, the nearest in score first.</param>
    /// <param name="Others">The least unequal first.</param>
    /// <param name="People">The nearest in score first.</param>
    protected sealed record Rivals(List<Player> Peers, List<Player> Others, List<Player> People);

    private sealed class Scored
    {
        public int? Season { get; set; }

        public int Day { get; set; }
    }
}
