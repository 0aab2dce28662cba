namespace Quillmoor.Server.Services;

/// <summary>The endless dungeon's days: each player's rounds, and the ranking by the sum of their scores.</summary>
internal sealed class InfiniteField(Realm realm) : RealmPart(realm)
{
    private const string Name = "InfiniteDungeon";
    private const int SeasonDays = 1;

    public Ladder Ladder => field ??= new(Realm, Name, SeasonDays);

    /// <summary>Of today.</summary>
    public InfiniteRounds RoundsOf(Player player)
    {
        InfiniteRounds rounds = player.Record<InfiniteRounds>(Name);
        int today = Ladder.Season.Number;
        if (rounds.Season == today) return rounds;
        rounds.Season = today;
        rounds.Records.Clear();
        return rounds;
    }

    /// <summary>A run has ended: keeps its record, and pays for waves that were never reached before.</summary>
    /// <param name="record">Has been checked against what the waves can give.</param>
    public void Store(Player player, int round, InfiniteRecord record)
    {
        InfiniteRounds rounds = RoundsOf(player);
        rounds.Records[round] = record;
        rounds.MaxWave = Math.Max(rounds.MaxWave, record.Wave);
        Ladder.SetScore(player.UserId, rounds.Records.Values.Sum(played => played.Score));
    }

    public InfiniteStatusInfo StatusOf(Player player)
    {
        InfiniteRounds rounds = RoundsOf(player);
        Season season = Ladder.Season;
        string seasonId = season.Number.ToString(System.Globalization.CultureInfo.InvariantCulture);
        return new()
        {
            Records = rounds.Records,
            Rank = Ladder.Find(player.UserId, season.Number)?.Rank ?? -1,
            TotalRank = Math.Max(1, Ladder.Count(season.Number)),
            SeasonID = seasonId,
            MaxWave = rounds.MaxWave,
            TimeStamp = Clock.Now,
            CurrentSeasonID = seasonId,
            SeasonEndTime = season.End,
        };
    }
}
