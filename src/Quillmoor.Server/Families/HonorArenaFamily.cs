/*
 * Handles a player's side of the honor arena, from the choice of rivals to the points for a
 * season. Field knows the running season, and Matching keeps the rivals offered to one player in
 * it. GetMatching draws them, BeginBattle accepts only one of them and empties the list, and the
 * next GetMatching draws anew. GetMatching and RefreshMatching let Field catch up first, since
 * MatchingOf drops rivals when the season index has changed. Entry, tickets, battles and
 * settlement run through methods of the base class Arenas.
 */
namespace Quillmoor.Server.Families;

/// <summary>The honor arena: a season admits heroes of one grade, players choose among rivals, and ranks pay honor points by mail.</summary>
internal sealed partial class HonorArenaFamily(Realm realm) : Arenas(realm, RetryDungeonType.HonorArena)
{
    private static readonly TimeSpan FreeRefreshInterval = TimeSpan.FromHours(1);

    protected override HonorArenaField Field => field ??= new(Realm, Name, Ladder);

    /// <summary>A new account lacks them all, and has a supply time so long ago that it gets them here.</summary>
    public override void CatchUp(Player player)
    {
        base.CatchUp(player);
        AccountInfo account = player.Account;
        // One refresh is added for each interval that has passed, until the maximum. With 1 left,
        // the next due at 10:00 and the time now 12:10, those of 10:00, 11:00 and 12:00 are added
        // if the maximum allows, and the next is due at 13:00. Adding to the due time, not to the
        // present, keeps the ten minutes already waited.
        while (account.HonorArenaFreeMatchingListRefreshCount < HonorArenaRules.MaxFreeRefreshes
            && account.HonorArenaNextFreeMatchingListRefreshCountRefillTime <= Clock.Now + ServerClock.Tolerance)
        {
            account.HonorArenaFreeMatchingListRefreshCount++;
            account.HonorArenaNextFreeMatchingListRefreshCountRefillTime += FreeRefreshInterval;
        }
    }

    /// <summary>Every client asks at its start already, to seat the right champion.</summary>
    [Operation("/honorarena/status")]
    public ArenaStatusInfo Status(Player player)
    {
        // Until the arena has had a visit, asking for the status does not make it catch up.
        if (Field.HasBeenVisited) Field.CatchUp();
        return StatusOf(player);
    }

    [Operation("/honorarena/enter")]
    public void Enter(Player player) => EnterSeason(player);

    /// <returns>How the player's last season has ended; no rank while it runs.</returns>
    [Operation("/honorarena/calculate")]
    public HonorArenaSeasonRewardInfo Calculate(Player player)
    {
        // The pattern fails when SettleLast returns null, and the client then gets rank -1. The
        // points are only reported here; PaySeason mails them, and both use PointsFor, so the
        // numbers agree.
        if (SettleLast(player) is not var (season, standing, total)) return new() { SeasonID = "", Rank = -1 };
        return new() { SeasonID = IdOf(season), Rank = standing.Rank, Total = total, HonorPointReward = PointsFor(standing, total) };
    }

    [Operation("/honorarena/refillticket")]
    public ArenaStatusInfo RefillTicket(Player player) => Refill(player);

    /// <summary>The same rivals until they are refreshed, one of them was fought, or their season is over.</summary>
    [Operation("/honorarena/getmatching")]
    public HonorArenaMatchingCandidatesInfo GetMatching(Player player)
    {
        // Must precede MatchingOf, which compares the stored season with Field's.
        Field.CatchUp();
        Matching matching = MatchingOf(player);
        if (matching.Candidates.Length == 0) matching.Candidates = Field.DrawCandidates(player, last: []);
        return new() { Candidates = matching.Candidates };
    }

    /// <summary>
    /// Only reads the account; CatchUp is what adds the refreshes that have come due.
    /// </summary>
    [Operation("/honorarena/checkfreerefreshcount")]
    public HonorArenaFreeRefreshMatchingCountCheckInfo CheckFreeRefreshCount(Player player) => new()
    {
        Count = player.Account.HonorArenaFreeMatchingListRefreshCount,
        NextRefreshTime = player.Account.HonorArenaNextFreeMatchingListRefreshCountRefillTime,
    };

    [Operation("/honorarena/refreshmatching")]
    public HonorArenaRefreshMatchingResultInfo RefreshMatching(Player player)
    {
        AccountInfo account = player.Account;
        if (account.HonorArenaFreeMatchingListRefreshCount == 0)
        {
            Wallet.Pay(player, CostType.Gem, Tables.Constants.HonorArenaMatchingListRefreshCostGem);
        }
        else if (account.HonorArenaFreeMatchingListRefreshCount-- == HonorArenaRules.MaxFreeRefreshes)
        {
            // The count is compared before it is lowered, so this runs only when it was full. The
            // due time stands still while the count is full and may lie far back, and CatchUp
            // would then give the refresh straight back. Below the maximum the clock is already
            // running and is left alone, so a second refresh does not delay the next supply.
            account.HonorArenaNextFreeMatchingListRefreshCountRefillTime = Clock.Now + FreeRefreshInterval;
        }

        Field.CatchUp();
        Matching matching = MatchingOf(player);
        // The draw is told who was offered last, unlike the first draw in GetMatching.
        matching.Candidates = Field.DrawCandidates(player, matching.Candidates);
        return new()
        {
            ResultGem = account.gem,
            ResultFreeRefreshCount = account.HonorArenaFreeMatchingListRefreshCount,
            NextRefreshTime = account.HonorArenaNextFreeMatchingListRefreshCountRefillTime,
        };
    }

    /// <summary>Of the rival that the client names only the id counts, and only if they were offered.</summary>
    [Operation("/honorarena/beginbattle")]
    public ArenaPlayerInfo BeginBattle(Player player, HonorArenaBeginRequestInfo request)
    {
        Matching matching = MatchingOf(player);
        // A request without a rival compares null with every id, matches nobody and fails here.
        ArenaPlayerInfo rival = Require.Present(
            matching.Candidates.FirstOrDefault(candidate => candidate.UserID == request.MatchingTargetUser?.UserID),
            ServerFailureType.HonorArenaNoSuchTargetEnemyInfo);
        ArenaBeginRequestInfo entry = new()
        {
            PartyInfo = request.PartyInfo,
            DungeonPartyInfo = request.DungeonPartyInfo,
            UseGem = request.UseGem,
            HelpItemUniqueIndex = request.HelpItemUniqueIndex,
        };
        // The rival is held in the local variable that the callback returns, so the list can be
        // emptied already.
        matching.Candidates = [];
        return Begin(player, entry, (_, party) =>
        {
            // The grades can be checked only here, once Begin hands in the party.
            Require.That(party.Heroes.All(Field.IsAdmitted), ServerFailureType.HonorArenaNotMatchedGrade);
            return rival;
        });
    }

    [Operation("/honorarena/endbattle")]
    public void EndBattle(Player player, bool isVictory) => End(player, isVictory);

    [Operation("/honorarena/selectleaderboard")]
    public ArenaRankerShortProfile[] SelectLeaderboard(ArenaLeaderboardSelectRequestInfo range)
    {
        ArenaRankerShortProfile[] ranking = Ranking(range);
        foreach (ArenaRankerShortProfile profile in ranking) profile.AchievedSeasonIndex = Field.SeasonIndex;
        return ranking;
    }

    [Operation("/honorarena/getpartyinfo")]
    public ArenaPlayerInfo GetPartyInfo(long userId) => PartyOf(userId);

    /// <summary>For the ready-made accounts: in the running season, with the strongest free heroes whom it admits, if there are any.</summary>
    public void Place(Player player, int score)
    {
        AccountInfo account = player.Account;
        int formation = account.PartyInfo[account.RecentlyUsedFormationID].FormationSpecIndex;
        List<int> positions = Tables.Formations.FindByIndex(formation)!.PositionNumbers;
        // Only heroes that the season admits count, so this may be empty even for a player with
        // many free heroes.
        List<HeroInfo> best = Field.BestOf(Roster.Free(player));
        // Pairing ends with the shorter list: five positions and three heroes make a party of
        // three.
        Dictionary<int, long> members = positions.Zip(best.Select(hero => hero.InstanceID)).ToDictionary();
        if (members.Count == 0) return;
        PartyInfo party = new(formation, members) { InstanceID = Realm.NewId() };
        account.PartyInfo[party.InstanceID] = party;
        // The arena remembers its party apart, so the one the player used last elsewhere stays
        // chosen there.
        account.RecentlyUsedFormationIDOnHonorArena = party.InstanceID;
        EnterSeason(player);
        Ladder.SetScore(player.UserId, score);
        Field.RecordOf(player).Party = Field.PartyOf(player, party);
    }

    protected override void PaySeason(Player player, int season, Standing standing, int total)
    {
        int points = PointsFor(standing, total);
        // A rank that earns nothing brings no letter.
        if (points > 0) Mail.SendForRank(player, SharedConstants.MailType_HonorArenaRankReward, Goods.Of(CostType.Mileage, points), standing);
    }

    private int PointsFor(Standing standing, int total) =>
        Tables.HonorArenaRewards.TryGetRewardFromRank(standing.Rank, total)?.HonorPointReward ?? 0;

    private Matching MatchingOf(Player player)
    {
        Matching matching = player.Record<Matching>("honor-matching");
        // Compared before the index is overwritten; the other way round, the rivals of a past
        // season would stay. A fresh record has none, so for it this changes nothing.
        if (matching.SeasonIndex != Field.SeasonIndex) matching.Candidates = [];
        matching.SeasonIndex = Field.SeasonIndex;
        return matching;
    }

    private sealed class Matching
    {
        public int SeasonIndex { get; set; }

        /// <summary>
        /// Empty means that GetMatching has to draw.
        /// </summary>
        public ArenaPlayerInfo[] Candidates { get; set; } = [];
    }
}
