/*
 * Keeps each player's rounds of the running one-day season, ranks players by the sum of their
 * scores, and mails rewards for ranks and newly reached waves. Store, Reset and StatusOf first go
 * through RoundsOf, which settles a day that is over before its records are touched. Changes reach
 * the Ladder through the private Rank, and Ranking and Describe read it back. InfiniteNeighbours
 * enters its scores in the same Ladder, so neighbours and players share one ranking.
 */
using System.Globalization;

namespace Quillmoor.Server.Services;

/// <summary>The endless dungeon's days: each player's rounds, and the ranking by the sum of their scores. It pays by mail.</summary>
internal sealed class InfiniteField(Realm realm) : RealmPart(realm)
{
    private const string Name = "InfiniteDungeon";
    private const int SeasonDays = 1;

    public Ladder Ladder => field ??= new(Realm, Name, SeasonDays);

    private InfiniteNeighbours Neighbours => field ??= new(Realm, Ladder);

    /// <summary>Of today. Those of a day that is over are paid first.</summary>
    public InfiniteRounds RoundsOf(Player player)
    {
        InfiniteRounds rounds = player.Record<InfiniteRounds>(Name);
        // Null means that no run was stored since the last settling, so nothing is owed. With 20
        // saved and day 21 begun, day 20 is paid and emptied, and the next call returns here.
        if (rounds.Season is null || rounds.Season == Ladder.Season.Number) return rounds;
        // The tier depends on how many took part in the ended day, so that day is counted, not
        // today.
        Ladder.Settle(player.UserId, (day, standing) => PayRank(player, standing, Ladder.Count(day)));
        rounds.Season = null;
        rounds.Records.Clear();
        return rounds;
    }

    /// <summary>A run has ended: keeps its record, and pays for waves that were never reached before.</summary>
    /// <param name="record">Has been checked against what the waves can give.</param>
    public void Store(Player player, int round, InfiniteRecord record)
    {
        InfiniteRounds rounds = RoundsOf(player);
        // Only after RoundsOf, which compares the old number with today's: set earlier, an ended
        // day would go unpaid and its records would count for today.
        rounds.Season = Ladder.Season.Number;
        rounds.Records[round] = record;
        foreach (InfinitePointRewardSpec step in Tables.InfiniteRewards.GetAllScoreReward())
        {
            // MaxWave outlives the day, so a step passed earlier doesn't pay again. Going from 10
            // to 25, steps at 10, 20 and 30 pay only 20, which is why MaxWave is raised after the
            // loop.
            if (step.Point > rounds.MaxWave && step.Point <= record.Wave) PayWave(player, step);
        }

        rounds.MaxWave = Math.Max(rounds.MaxWave, record.Wave);
        Rank(player, rounds);
    }

    /// <summary>The round can be played again. Its score is gone.</summary>
    public void Reset(Player player, int round)
    {
        InfiniteRounds rounds = RoundsOf(player);
        // A round of a day that is over is refused here too, as RoundsOf has just emptied it.
        // MaxWave stays, so a replay earns no wave reward twice.
        Require.That(rounds.Records.Remove(round), ServerFailureType.InfiniteDungeon_AlreadyRefreshed);
        Wallet.Pay(player, CostType.Gem, Tables.Constants.InfiniteResetRoundGemCost);
        Rank(player, rounds);
    }

    public InfiniteStatusInfo StatusOf(Player player)
    {
        // Must come before the rank and the total are read, as both include the neighbours'
        // scores.
        Neighbours.PlayToday();
        InfiniteRounds rounds = RoundsOf(player);
        Season season = Ladder.Season;
        string seasonId = season.Number.ToString(CultureInfo.InvariantCulture);
        // Ranks count from 0, so -1 stands for no score today.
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

    /// <summary>The ranks from the first to the last, both included, as of the latest status that anybody has asked for.</summary>
    public InfiniteRankerShortProfile[] Ranking(long first, long last) => [.. Ladder.Range(Ladder.Season.Number, first, last).Select(standing =>
    {
        Player? player = Players.FindById(standing.UserId);
        return new InfiniteRankerShortProfile
        {
            UserID = standing.UserId,
            UserName = player?.Account.name ?? "",
            Mascot = player?.Account.AccountMascot!,
            Rank = standing.Rank,
            Score = standing.Score,
            Wave = BestWave(player, standing.Score),
        };
    })];

    /// <summary>With the party that they went in with last. Somebody who has left has neither a name nor a party.</summary>
    public InfinitePlayerInfo Describe(long userId)
    {
        Player? player = Realm.Neighbours.FindAnybody(userId);
        Standing? standing = Ladder.Find(userId, Ladder.Season.Number);
        InfinitePartyInfo party = PartyOf(player) ?? new();
        return new()
        {
            UserID = userId,
            UserName = player?.Account.name ?? "",
            Mascot = player?.Account.AccountMascot!,
            IsDummy = Realm.Neighbours.Contains(userId),
            Rank = standing?.Rank ?? -1,
            Score = standing?.Score ?? 0,
            Wave = BestWave(player, standing?.Score ?? 0),
            Party = [.. party.HeroList.OrderBy(member => member.Key).Select(member => Roster.Find(player!, member.Value))],
            PartyInfo = party,
        };
    }

    /// <summary>
    /// Rounds of 100, 200 and 300 rank as 600, and as 400 once the second is reset. Without any
    /// round left the player stays ranked, with 0.
    /// </summary>
    private void Rank(Player player, InfiniteRounds rounds)
    {
        Neighbours.PlayToday();
        Ladder.SetScore(player.UserId, rounds.Records.Values.Sum(played => played.Score));
    }

    private int BestWave(Player? player, int score)
    {
        if (player is null) return 0;
        // Neighbours store no rounds, so their wave is worked back from the score. For a player,
        // RoundsOf may settle an ended day, so merely being looked at can bring them mail.
        return Realm.Neighbours.Contains(player.UserId)
            ? Neighbours.BestWave(score)
            : RoundsOf(player).Records.Values.Select(played => played.Wave).DefaultIfEmpty().Max();
    }

    private InfinitePartyInfo? PartyOf(Player? player)
    {
        if (player is null) return null;
        AccountInfo account = player.Account;
        // A neighbour without a party under the recent id falls through to the players' lookup,
        // which may give null.
        return Realm.Neighbours.Contains(player.UserId) && account.PartyInfo.TryGetValue(account.RecentlyUsedFormationID, out PartyInfo? five)
            ? new(five.FormationSpecIndex, five.HeroList) { InstanceID = five.InstanceID }
            : account.InfinitePartyInfo.GetValueOrDefault(account.RecentlyUsedFormationIDOnInfinite);
    }

    private void PayRank(Player player, Standing standing, int total)
    {
        // A rank without a tier gets no mail.
        if (Tables.InfiniteRewards.TryGetRewardFromRank(standing.Rank, total) is { } tier)
            Mail.SendForRank(player, SharedConstants.MailType_InfiniteRankReward, Goods.Of(CostType.InfiniteCoin, tier.PointReward), standing);
    }

    /// <summary>
    /// Sends two mails a step: the gems, then either gold or drawn equipment.
    /// </summary>
    private void PayWave(Player player, InfinitePointRewardSpec step)
    {
        Mail.Send(player, SharedConstants.MailType_InfiniteWaveReward_Gem, Goods.Of(CostType.Gem, step.GemReward));
        if (step.RewardType == InfinitePointRewardType.Gold)
            Mail.Send(player, SharedConstants.MailType_InfiniteWaveReward_Gold, Goods.Of(CostType.Gold, step.RewardAmount));
        else
            Mail.Send(player, SharedConstants.MailType_InfiniteWaveReward_Item,
                new() { Items = Rewards.DrawEquipment(step.RewardItemSubCategory, step.RewardItemRarity, step.RewardAmount) });
    }
}
