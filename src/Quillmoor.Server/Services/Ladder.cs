namespace Quillmoor.Server.Services;

/// <summary>A ranking with seasons. It loads no player. Of equal scores the one that was reached first stands higher.</summary>
internal sealed class Ladder(Realm realm, string name, int seasonDays) : RealmPart(realm)
{
    public Season Season => GameCalendar.SeasonAt(Clock.Now, seasonDays);

    private Database Database => Realm.Database;

    public int Count(int season) =>
        Database.Read("SELECT COUNT(*) FROM scores WHERE ladder = $1 AND season = $2", row => row.GetInt32(0), name, season).Single();

    /// <summary>Enters the player in a season, the present one unless it is named, or changes their score; never below 0.</summary>
    public void SetScore(long userId, int score, int? season = null) => Database.Run("""
        INSERT INTO scores (ladder, season, user_id, score, reached) VALUES ($1, $2, $3, $4, $5)
        ON CONFLICT DO UPDATE SET score = excluded.score, reached = excluded.reached WHERE score <> excluded.score
        """, name, season ?? Season.Number, userId, Math.Max(score, 0), Realm.NewId());

    /// <summary>Null for who has not taken part.</summary>
    public Standing? Find(long userId, int season) => Database.Read("""
        SELECT score, (SELECT COUNT(*) FROM scores AS other WHERE other.ladder = $1 AND other.season = $2 AND other.score > own.score)
            + (SELECT COUNT(*) FROM scores AS other
                WHERE other.ladder = $1 AND other.season = $2 AND other.score = own.score AND other.reached < own.reached)
        FROM scores AS own WHERE ladder = $1 AND season = $2 AND user_id = $3
        """, row => new Standing(userId, row.GetInt32(0), row.GetInt32(1)), name, season, userId).SingleOrDefault();

    /// <summary>The ranks from the first to the last, both included, as far as they exist.</summary>
    public List<Standing> Range(int season, long first, long last)
    {
        const int longestPage = 100;
        int rank = (int)Math.Clamp(first, 0, int.MaxValue - longestPage);
        long count = Math.Clamp(last, rank - 1, rank + longestPage - 1) - rank + 1;
        return Database.Read("SELECT user_id, score FROM scores WHERE ladder = $1 AND season = $2 ORDER BY score DESC, reached LIMIT $3 OFFSET $4",
            row => new Standing(row.GetInt64(0), row.GetInt32(1), rank++), name, season, count, rank);
    }

    /// <summary>Pays each ended season in which the player took part, oldest first and only once, however long they were away.</summary>
    public void Settle(long userId, Action<int, Standing> payForSeason)
    {
        const string unsettled = "WHERE ladder = $1 AND user_id = $2 AND season < $3 AND NOT is_settled";
        int now = Season.Number;
        foreach (int season in Database.Read($"SELECT season FROM scores {unsettled} ORDER BY season", row => row.GetInt32(0), name, userId, now))
            payForSeason(season, Find(userId, season)!);
        Database.Run($"UPDATE scores SET is_settled = 1 {unsettled}", name, userId, now);
    }

    /// <summary>Removes the ended seasons that no person is paid for any more. The latest of each stays: its end can still be shown.</summary>
    public void Forget()
    {
        int now = Season.Number;
        List<(int Season, long UserId)> needed = Database.Read("""
            SELECT season, user_id FROM scores WHERE ladder = $1 AND season < $2 AND NOT is_settled
            UNION SELECT MAX(season), user_id FROM scores WHERE ladder = $1 GROUP BY user_id
            """, row => (row.GetInt32(0), row.GetInt64(1)), name, now);
        HashSet<int> kept = [.. needed.Where(entry => !Realm.Neighbours.Contains(entry.UserId)).Select(entry => entry.Season)];
        const string ended = "SELECT DISTINCT season FROM scores WHERE ladder = $1 AND season < $2";
        foreach (int season in Database.Read(ended, row => row.GetInt32(0), name, now).Except(kept))
            Database.Run("DELETE FROM scores WHERE ladder = $1 AND season = $2", name, season);
    }
}
