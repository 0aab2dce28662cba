namespace Quillmoor;

/// <summary>How the arenas write ranks, records and tiers.</summary>
public static class ArenaTexts
{
    private const int Percent = 100;

    /// <param name="rank">From 0; below that there is none.</param>
    public static string Rank(long rank) => rank < 0 ? ConstString.UI_Pvp_NotApplied : string.Format(ConstString.UI_Pvp_RankFormat, rank + 1);

    public static string Points(int score) => string.Format(ConstString.UI_Pvp_PointFormat, score);

    /// <summary>For a single player. The text is only the unit, and a table can't hold the blank before it.</summary>
    public static string Score(int score) => $"{score:n0} {ConstString.UI_HonorArena_ScoreSuffix}";

    public static string Power(IEnumerable<HeroData> heroes) => BattlePowerTextProcedure.BattlePowerText(PartyPowerProcedure.GetPartyPower(heroes));

    /// <summary>The player's season so far.</summary>
    /// <param name="format">Takes place, number of places, percentage, score and streak.</param>
    public static string Record(ArenaStatusInfo status, string format, bool isHonorArena)
    {
        if (!status.HasEntered()) return isHonorArena ? ConstString.UI_HonorArena_NotAppliedMsg : ConstString.UI_Pvp_NotAppliedDetailMsg;
        long place = status.Rank + 1, total = Math.Max(1, status.TotalRank);
        return string.Format(format, place, total, $"{(float)place * Percent / total:##0.0#}", status.Score, status.WinningStreak);
    }

    /// <param name="ranking">The tier's last place, or its share of ten thousand.</param>
    /// <param name="better">The same of the tier above; none for the best.</param>
    public static string Tier(RankingRewardDataRankType type, long ranking, long? better)
    {
        if (better is not null && type == RankingRewardDataRankType.Percentage)
            return string.Format(ConstString.UI_RankRewardPercentageTextFormat, ranking / Percent);
        return better is null || ranking == better + 1
            ? string.Format(ConstString.UI_Pvp_RankFormat, ranking)
            : string.Format(ConstString.UI_RankRewardTextFormat, better + 1, ranking);
    }
}
