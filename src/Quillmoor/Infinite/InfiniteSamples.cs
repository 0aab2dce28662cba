/*
 * Makes up the data with which the endless dungeon's windows open as samples. The constants give
 * the player's own figures and the top of the ranking, while names and mascots come from the
 * arena's samples. Player builds on Leaderboard and Party, so its figures match the first row.
 */
namespace Quillmoor;

/// <summary>What the samples of the endless dungeon's windows show.</summary>
public static class InfiniteSamples
{
    private const int OwnRank = 41, Players = 203, BestWave = 24, HoursLeft = 5;
    private const int TopScore = 38_400, ScoreStep = 917, TopWave = 47;

    /// <summary>
    /// Both season IDs are equal, so the record counts as one of the running day. Round 1 has a
    /// score, which leaves round 2 as the next to play.
    /// </summary>
    public static InfiniteStatusInfo Status() => new()
    {
        SeasonID = "1",
        CurrentSeasonID = "1",
        Rank = OwnRank,
        TotalRank = Players,
        MaxWave = BestWave,
        Records = new() { [1] = new() { Score = 8_412, Wave = 22 } },
        SeasonEndTime = TimeManager.Now + TimeSpan.FromHours(HoursLeft),
    };

    /// <summary>
    /// Ranks count from 0. Rank 2 gets 38,400 - 2 * 917 = 36,566 points and wave 47 - 2 = 45.
    /// </summary>
    public static InfiniteRankerShortProfile[] Leaderboard() => [.. ArenaSamples.Leaderboard().Select((player, rank) => new InfiniteRankerShortProfile
    {
        UserID = player.UserID,
        UserName = player.UserName,
        Mascot = player.Mascot,
        Rank = rank,
        Score = TopScore - rank * ScoreStep,
        Wave = TopWave - rank,
    })];

    public static InfinitePlayerInfo Player()
    {
        InfiniteRankerShortProfile profile = Leaderboard()[0];
        return new()
        {
            UserID = profile.UserID,
            UserName = profile.UserName,
            Mascot = profile.Mascot,
            Score = profile.Score,
            Wave = profile.Wave,
            Party = [.. Party().Heroes.Values.Select(hero => hero.ToHeroInfo())],
        };
    }

    /// <summary>With reserves on all places, and in no list of saved parties. Without a login the heroes are nobody's.</summary>
    public static Party Party()
    {
        const int level = 9;
        FormationSpec formation = PartySamples.Formation();
        List<HeroData> hired = [.. Game.PlayerData.HeroManager.AllHiredHeroes.OrderBy(hero => hero.ActionType.Type)];
        IEnumerable<HeroData> heroes = hired.Count > 0 ? hired : Game.HeroSpec.CollectableHeroSpecs
            .Select(spec => HeroDataManager.CreateDummyHeroData(spec, level));
        // Zip ends with the shorter side, so too few heroes leave the last places empty.
        // DistinctBy keeps the first hero of a kind.
        return new(-1, formation.PositionNumbers.Concat(PartyRules.ReservePositions)
            .Zip(heroes.DistinctBy(hero => PartyRules.KindOf(hero.HeroSpec.UniqueName))).ToDictionary(), formation.UniqueID);
    }
}
