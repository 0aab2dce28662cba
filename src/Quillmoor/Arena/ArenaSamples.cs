/*
 * Makes up profiles, a leaderboard, past winners, an opponent and a battle result, so that the
 * arena windows have something to show without asking the server. Profile is the root:
 * Leaderboard, Winners and Player derive their rows from it, and Victory in turn takes its heroes
 * from Player. Faces and parties come from PartySamples. The values are fixed by rank, apart from
 * the two times in Status, which are counted from TimeManager.Now.
 */
namespace Quillmoor;

/// <summary>What the samples of the arenas' windows show.</summary>
public static class ArenaSamples
{
    private const int OwnRank = 41, OwnScore = 164, Players = 203, Streak = 3, Season = 13, Tickets = 3, DaysLeft = 4, MinutesToTicket = 12;
    private const int TopScore = 380, ScoreStep = 7, DamageStep = 1234;
    private static readonly string[] Names = ["Thistleworth", "Ivymere", "Kettlecombe", "Oatley", "Larkfoot", "Mossgate", "Plumwick"];

    public static ArenaStatusInfo Status() => new()
    {
        SeasonID = "1",
        CurrentSeasonID = "1",
        HonorArenaSeasonIndex = Season,
        Rank = OwnRank,
        TotalRank = Players,
        Score = OwnScore,
        WinningStreak = Streak,
        Ticket = Tickets,
        NextTicketSupplyTime = TimeManager.Now + TimeSpan.FromMinutes(MinutesToTicket),
        SeasonEndTime = TimeManager.Now.AddDays(DaysLeft),
    };

    /// <summary>
    /// The names serve only for their number: seven names give ranks 0 to 6.
    /// </summary>
    public static ArenaRankerShortProfile[] Leaderboard() => [.. Names.Select((_, rank) => Profile(rank))];

    /// <summary>
    /// Names and faces repeat when the rank outruns their lists, while id and score go on falling.
    /// Rank 8 gets the id -9, the second name (8 % 7 = 1) and the score 380 - 8 * 7 = 324. A
    /// negative rank would fail at the index.
    /// </summary>
    public static ArenaRankerShortProfile Profile(int rank)
    {
        List<HeroData> heroes = PartySamples.Heroes();
        HeroSpec face = heroes[rank % heroes.Count].HeroSpec;
        return new()
        {
            UserID = -1 - rank,
            UserName = Names[rank % Names.Length],
            Rank = rank,
            Score = TopScore - rank * ScoreStep,
            Mascot = new() { SetID = face.SetID, Grade = face.Grade },
        };
    }

    /// <summary>Of the honor arena's last seasons but one.</summary>
    public static ArenaRankerShortProfile[] Winners()
    {
        ArenaRankerShortProfile[] winners = [.. Enumerable.Range(1, HonorArenaRules.RecentSeasons - 1).Select(Profile)];
        // The first winner belongs to the season before the current one: 13 - 1 - 0 = 12, the next
        // to 11.
        foreach ((int ago, ArenaRankerShortProfile winner) in winners.Index()) winner.AchievedSeasonIndex = Season - 1 - ago;
        return winners;
    }

    public static ArenaPlayerInfo Player(int rank)
    {
        ArenaRankerShortProfile profile = Profile(rank);
        return new()
        {
            UserID = profile.UserID,
            UserName = profile.UserName,
            Rank = rank,
            Score = profile.Score,
            Mascot = profile.Mascot,
            Party = [.. PartySamples.Heroes().Take(PartyRules.Size).Select(hero => hero.ToHeroInfo())],
        };
    }

    public static ArenaBattleResultInfo Victory()
    {
        // Damage grows with the place in the party: 0, 1234, 2468. The enemy's rows are the same
        // ones reversed.
        ArenaBattleAnalysisInfo[] rows = [.. Player(0).GetHeroes().Select((hero, index) => new ArenaBattleAnalysisInfo(hero, index * DamageStep, 0))];
        return new()
        {
            IsVictory = true,
            CurrentScore = OwnScore,
            ScoreDelta = ScoreStep * 2,
            PrevRank = OwnRank + Streak,
            CurrentRank = OwnRank,
            MyBattleAnalysis = rows,
            EnemyBattleAnalysis = [.. Enumerable.Reverse(rows)],
        };
    }
}
