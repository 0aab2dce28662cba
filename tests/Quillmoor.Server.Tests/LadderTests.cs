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
}
