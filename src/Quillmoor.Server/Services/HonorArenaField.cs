namespace Quillmoor.Server.Services;

/// <summary>The honor arena's other players, each with a party of the season's grade, and those who have won there.</summary>
internal sealed class HonorArenaField(Realm realm, string name, Ladder ladder) : ArenaField(realm, name, ladder)
{
    /// <summary>The neighbours have won the latest seasons while nobody else was there, so that nobody finds an empty hall of fame.</summary>
    private const int LeastWinners = 2 * HonorArenaRules.Grades;

    /// <summary>How many the candidates are drawn from, so that a refresh brings others: equals if there are enough.</summary>
    private const int LeastChoice = 2 * HonorArenaRules.Candidates, MostChoice = 3 * HonorArenaRules.Candidates;

    public int SeasonIndex => HonorArenaRules.IndexOf(Ladder.Season);

    /// <summary>By the index of the season. The last one is that of the season before this one.</summary>
    public SavedMap<HonorWinner> Winners => Realm.Map<HonorWinner>("honor-winners");

    /// <summary>Wide, because the player sees the powers and chooses.</summary>
    protected override (double Least, double Most) EqualShares => (.9, 1.4);

    /// <summary>Who loses often is offered weaker ones, but nobody stronger ones for winning: that is the player's choice.</summary>
    protected override double MostShare => 1;

    private HeroGrade Grade => HonorArenaRules.GradeOf(SeasonIndex);

    /// <summary>Before that, no neighbour needs to be there.</summary>
    public bool HasBeenVisited => Winners.Count > 0 || Ladder.Count(Ladder.Season.Number) > 0;

    /// <param name="last">They come again only if there are not enough others.</param>
    public ArenaPlayerInfo[] DrawCandidates(Player player, ArenaPlayerInfo[] last)
    {
        Standing own = Ladder.Find(player.UserId, Ladder.Season.Number) ?? new(player.UserId, 0, Ladder.Count(Ladder.Season.Number));
        Rivals rivals = FindRivals(own, (int)(StrengthOf(player) * RecordOf(player).OpponentShare));
        List<Player> equals = [.. rivals.Peers.Take(MostChoice).Union(rivals.People)];
        Player[] choice = [.. equals, .. rivals.Others.Take(LeastChoice - equals.Count)];
        Realm.Random.Shuffle(choice);
        return [.. choice.OrderBy(rival => last.Any(one => one.UserID == rival.UserId)).Take(HonorArenaRules.Candidates).Select(Describe)];
    }

    /// <summary>The strongest party that the season admits, from front to back. It has one of each class if there are any.</summary>
    public List<HeroInfo> BestOf(IEnumerable<HeroInfo> heroes)
    {
        List<HeroInfo> ranked =
            [.. heroes.Where(IsAdmitted).OrderByDescending(PowerOf).DistinctBy(hero => PartyRules.KindOf(hero.UniqueName))];
        return [.. ranked.DistinctBy(ClassOf).Union(ranked).Take(PartyRules.Size).OrderBy(hero => PartyRules.FromFrontToBack.IndexOf(ClassOf(hero)))];

        ClassType ClassOf(HeroInfo hero) => Roster.SpecOf(hero).HeroClassType;
    }

    public bool IsAdmitted(HeroInfo hero) => Roster.SpecOf(hero).Grade == Grade;

    /// <summary>The player's wins that count towards a grand slam or have made one, the latest of each grade.</summary>
    /// <param name="index">The season of the latest win.</param>
    public Dictionary<HeroGrade, HonorWinner> WinsUpTo(int index, long userId)
    {
        Dictionary<HeroGrade, HonorWinner> wins = [];
        foreach (int season in Winners.Ids.Reverse().Where(season => season <= index))
        {
            HonorWinner winner = Winners[season];
            if (winner.UserId != userId) continue;
            if (winner.IsGrandSlam && season < index) break;
            wins.TryAdd(HonorArenaRules.GradeOf(season), winner);
        }

        return wins;
    }

    protected override ArenaParty? DefenceOf(Player player) => DefenceOf(player, Grade);

    private ArenaParty? DefenceOf(Player player, HeroGrade grade)
    {
        if (!Realm.Neighbours.Contains(player.UserId))
            return RecordOf(player).Party is { } party && party.Heroes.All(hero => Roster.SpecOf(hero).Grade == grade) ? party : null;
        Dictionary<long, HeroInfo> heroes = Realm.Neighbours.PartyOfGrade(player, grade);
        return Form(player.Account.PartyInfo[player.Account.RecentlyUsedFormationID], id => heroes[id]);
    }

    /// <summary>
    /// Of all heroes, also those who are kept back or away: they would beat the weak rivals that the others bring. Gear can be taken off for a
    /// refresh, so who was sent last counts as they were then, unless they have left the inn.
    /// </summary>
    private int StrengthOf(Player player)
    {
        IEnumerable<HeroInfo> sent = DefenceOf(player)?.Heroes.Where(hero => player.Heroes.Contains(hero.InstanceID)) ?? [];
        return Math.Max(BestOf(player.Heroes).Sum(PowerOf), sent.Sum(PowerOf));
    }

    protected override void EndSeasons()
    {
        int recent = Math.Max(1, SeasonIndex - LeastWinners), next = Winners.Count > 0 ? (int)Winners.Ids.Last() + 1 : recent;

        // Somebody has seen the season after the last winner's. Of those that nobody has seen, only the latest need one.
        if (next < recent) Crown(next);
        for (int index = Math.Max(next, recent); index < SeasonIndex; index++) Crown(index);
    }

    private int PowerOf(HeroInfo hero) => Tables.StatsOf(hero).BattlePower();

    private void Crown(int index)
    {
        int season = HonorArenaRules.NumberOf(index);
        Finish(season);
        Standing best = Ladder.Range(season, 0, 0).Single();
        Player player = Realm.Neighbours.FindAnybody(best.UserId)!;
        HonorWinner winner = new()
        {
            UserId = player.UserId,
            UserName = player.Account.name,
            Mascot = player.Account.AccountMascot,
            Score = best.Score,
            Party = DefenceOf(player, HonorArenaRules.GradeOf(index))?.Heroes ?? [],
        };
        if (Realm.Neighbours.Contains(player.UserId)) winner.Champion = winner.Party[index % winner.Party.Length].UniqueName;
        Winners.Add(index, winner);
        winner.IsGrandSlam = WinsUpTo(index, player.UserId).Count == HonorArenaRules.Grades;
    }
}
