namespace Quillmoor.Server.Families;

/// <summary>The endless dungeon's ranking, which begins anew each day, and the player's rounds in it.</summary>
internal sealed class InfiniteFamily(Realm realm) : Family(realm)
{
    private InfiniteField Field => Realm.InfiniteField;

    /// <summary>Pays for a day that is over.</summary>
    public override void CatchUp(Player player) => Field.RoundsOf(player);

    [Operation("/infinite/status")]
    public InfiniteStatusInfo Status(Player player) => Field.StatusOf(player);

    [Operation("/infinite/selectleaderboard")]
    public InfiniteRankerShortProfile[] SelectLeaderboard(InfiniteLeaderboardSelectRequestInfo range) => Field.Ranking(range.Start, range.End);

    [Operation("/infinite/resetround")]
    public InfiniteStatusInfo ResetRound(Player player, int round)
    {
        Field.Reset(player, round);
        return Field.StatusOf(player);
    }

    [Operation("/infinite/getpartyinfo")]
    public InfinitePlayerInfo GetPartyInfo(long userId) => Field.Describe(userId);
}
