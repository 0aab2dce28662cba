/*
 * Runs the arena season by season: players enter, draw an opponent, fight and are ranked. The base
 * class Arenas carries the common course, and this class adds the draw of opponents and the hooks
 * PaySeason and OnFought, which turn ranks and scores into gems. Ladder holds scores and the
 * season, Field the players' records, whose BestScore keeps a score reward from being paid twice.
 */
namespace Quillmoor.Server.Families;

/// <summary>The arena, whose opponents are drawn here. It pays gems by mail: for scores as they are reached, for the rank after the season.</summary>
internal sealed class ArenaFamily(Realm realm) : Arenas(realm, RetryDungeonType.Arena)
{
    [Operation("/arena/status")]
    public ArenaStatusInfo Status(Player player)
    {
        // Comes first, so that the status is read from a field that is up to date.
        Field.CatchUp();
        return StatusOf(player);
    }

    [Operation("/arena/enter")]
    public void Enter(Player player) => EnterSeason(player);

    /// <returns>How the player's last season has ended; no rank while it runs.</returns>
    [Operation("/arena/calculate")]
    public ArenaSeasonRewardInfo Calculate(Player player)
    {
        // SettleLast gives null when there is nothing to report, and the client then gets rank -1.
        if (SettleLast(player) is not var (season, standing, total)) return new() { SeasonID = "", Rank = -1 };
        // Tells the amount only; the mail comes from PaySeason, which uses the same GemsFor, so
        // the two agree.
        return new() { SeasonID = IdOf(season), Rank = standing.Rank, Total = total, GemReward = GemsFor(season, standing, total) };
    }

    [Operation("/arena/refillticket")]
    public ArenaStatusInfo RefillTicket(Player player) => Refill(player);

    [Operation("/arena/beginbattle")]
    public ArenaPlayerInfo BeginBattle(Player player, ArenaBeginRequestInfo request) =>
        Begin(player, request, (standing, party) => Field.DrawOpponent(standing, party.Power));

    [Operation("/arena/endbattle")]
    public void EndBattle(Player player, bool isVictory) => End(player, isVictory);

    [Operation("/arena/selectleaderboard")]
    public ArenaRankerShortProfile[] SelectLeaderboard(ArenaLeaderboardSelectRequestInfo range) => Ranking(range);

    [Operation("/arena/getpartyinfo")]
    public ArenaPlayerInfo GetPartyInfo(long userId) => PartyOf(userId);

    /// <summary>For the ready-made accounts: in the running season, with a party that others can meet.</summary>
    public void Place(Player player, PartyInfo party, int score)
    {
        EnterSeason(player);
        Ladder.SetScore(player.UserId, score);
        ArenaRecord record = Field.RecordOf(player);
        // Set directly, without OnFought, so the tiers up to this score send no mail, now or after
        // later fights.
        record.BestScore = score;
        record.Party = Field.PartyOf(player, party);
    }

    protected override void PaySeason(Player player, int season, Standing standing, int total)
    {
        int gems = GemsFor(season, standing, total);
        // A rank that earns no gems sends no mail.
        if (gems > 0) Mail.SendForRank(player, SharedConstants.MailType_ArenaRankReward, Goods.Of(CostType.Gem, gems), standing);
    }

    protected override void OnFought(Player player, ArenaRecord record, int score)
    {
        Progress.Report(player, QuestSpec.MissionTypes.PvpPlayCount);
        Progress.Report(player, Deed.ArenaFight(record.Party!.Heroes.Select(Roster.SpecOf)));
        // Pays the tiers above the old best up to the new score. From a best of 1200 to 1300, a
        // tier at 1300 pays and one at 1200 does not; falling and climbing back pays nothing.
        foreach (PointRewardData tier in Tables.ArenaRewards.GetAllScoreReward().Where(tier => tier.Point > record.BestScore && tier.Point <= score))
        {
            int gems = tier.Gems(GameCalendar.HasArenaRewardEvent(Ladder.Season.Number));
            if (gems > 0) Mail.Send(player, SharedConstants.MailType_ArenaScoreReward, Goods.Of(CostType.Gem, gems));
        }

        // Raised after the loop, which still needs the old best. A lower score leaves it as it
        // was.
        record.BestScore = Math.Max(record.BestScore, score);
    }

    /// <summary>
    /// The season is passed in, because the one being paid may have ended and its event may differ
    /// from the running one's. No matching reward gives 0.
    /// </summary>
    private int GemsFor(int season, Standing standing, int total) =>
        Tables.ArenaRewards.TryGetRewardFromRank(standing.Rank, total)?.Gems(GameCalendar.HasArenaRewardEvent(season)) ?? 0;
}
