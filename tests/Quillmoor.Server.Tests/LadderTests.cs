namespace Quillmoor.Server.Tests;

public sealed class LadderTests : RealmTest
{
    private Ladder Arena => new(Realm, "arena", GameCalendar.WeekDays);

    [Fact]
    public void Who_reached_a_score_first_stands_higher_and_a_page_is_cut_to_what_exists() => Do(_ =>
    {
        foreach ((long user, int score) in new[] { (1L, 10), (2L, 30), (3L, 10), (4L, -5), (1L, 10) }) Arena.SetScore(user, score);
        new Ladder(Realm, "other", GameCalendar.WeekDays).SetScore(5, 99);
        int season = Arena.Season.Number;

        Standing[] all = [new(2, 30, 0), new(1, 10, 1), new(3, 10, 2), new(4, 0, 3)];
        Assert.Equal(all, Arena.Range(season, -2, long.MaxValue));
        Assert.Equal(all[1..3], Arena.Range(season, 1, 2));
        Assert.Empty(Arena.Range(season, 2, -1));
        Assert.Equal(all, all.Select(standing => Arena.Find(standing.UserId, season)));
        Assert.Equal((4, null), (Arena.Count(season), Arena.Find(5, season)));
    });

    [Fact]
    public void Ended_seasons_pay_once_however_long_ago()
    {
        List<int> paid = [];
        foreach (int score in (int[])[10, 20, 30])
        {
            clock.Now += TimeSpan.FromDays(70);
            Do(_ => Arena.SetScore(userId, score));
        }

        for (int i = 0; i < 2; i++) Do(_ => Arena.Settle(userId, (_, standing) => paid.Add(standing.Score)));
        Assert.Equal([10, 20], paid);
    }

    [Fact]
    public void Seasons_go_when_nobody_is_owed_for_them_and_each_person_keeps_the_latest()
    {
        Realm.Transact(() =>
        {
            long neighbour = Realm.Neighbours.Ids.First();
            foreach (int season in (int[])[1, 2, 3, 4, 5]) Arena.SetScore(neighbour, 7, season);
            foreach (int season in (int[])[2, 3]) Arena.SetScore(userId, 5, season);
            Arena.Forget();
            AssertKept(2, 3);
            Arena.Settle(userId, (_, _) => { });
            Arena.Forget();
            AssertKept(3);
        });

        void AssertKept(params int[] seasons) => Assert.Equal(seasons, Enumerable.Range(1, 5).Where(season => Arena.Count(season) > 0));
    }

    [Fact]
    public async Task Rankings_that_are_only_looked_at_do_not_grow()
    {
        int[] scores = new int[3];
        for (int week = 0; week < scores.Length; week++)
        {
            clock.Now += TimeSpan.FromDays(GameCalendar.WeekDays);
            await client.Login();
            foreach (string path in (string[])["/infinite/status", "/arena/status", "/honorarena/status"]) await client.Call<object>(path);
            scores[week] = Realm.Database.Read("SELECT COUNT(*) FROM scores", row => row.GetInt32(0)).Single();
        }

        Assert.Equal(scores[0], scores[^1]);
    }
}
