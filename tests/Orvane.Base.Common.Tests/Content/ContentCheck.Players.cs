/*
 * Checks the tables behind player levels, server texts, rewards, ranks and the mercenary broker.
 * CheckPlayers is the entry; it calls CheckRanks and CheckAttendance, which leave the tier order
 * to CheckTiers and the reward kinds to CalendarCanShow. Row rules are chained on the table that
 * Read returns, while rules about a whole table, such as its size or order, add their own text to
 * the shared problems list. Those rules do not stop at a failure, so one run can report several.
 */
namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    private void CheckPlayers()
    {
        CheckedTable<PlayerLevelSpec> levels = Read<PlayerLevelSpec>("PlayerExpSpec_Data", row => row.MaxStamina);
        levels.Must(row => row.MaxStamina > 0);
        // Starts at the second row because each row is compared with the one before it; a table of
        // one row or none passes. Equal experience is a problem too.
        for (int i = 1; i < levels.Count; i++)
        {
            if (levels[i].Exp <= levels[i - 1].Exp) problems.Add($"PlayerExpSpec_Data line {i + 2}: needs more experience than the level before");
        }
        foreach (string table in (string[])["ServerMaintenanceSpec_Data", "ServerChatNoticeSpec_Data"])
        {
            CheckedTable<LangSpec> notices = Read<LangSpec>(table, row => row.UniqueName).Must(row => !string.IsNullOrEmpty(row.English));
            if (notices.Count != 1) problems.Add($"{table}: needs exactly one row");
        }
        // Letters need a text in all three languages, but only null fails here; an empty text
        // passes, unlike in the notices above.
        Read<LangSpec>("ServerLetterSpec_Data", row => row.UniqueName)
            .Must(row => row.English != null && row.Spanish != null && row.Portuguese != null);
        Read<LangSpec>("ServerGuildSpec_Data", row => row.UniqueName)
            .Unique(row => row.UniqueName)
            .Must(row => IsGuildText(row.English) && IsGuildText(row.Spanish) && IsGuildText(row.Portuguese));
        CheckRanks();
        CheckAttendance("AttendSpec_Data", SharedConstants.AttendCheckRewardTablePeriodDays);
        CheckAttendance("AttendSpec_Event", SharedConstants.EventAttendCheckRewardTablePeriodDays);
        CheckAttendance("AttendSpec_Comeback", SharedConstants.ComebackAttendCheckRewardTablePeriodDays);
        Numbered("D5RetentionSpec_Data", Read<D5RetentionSpec>("D5RetentionSpec_Data", row => row.Day).Must(row => row.RewardCount > 0)
            .Select(row => row.Day));
        Read<FacebookInviteRewardSpec>("FacebookInviteRewardSpec_Data", row => row.InviteCount)
            .Unique(row => row.InviteCount)
            .Must(row => row.RewardCount > 0);
        Read<MercenaryBrokerSpec>("MercenaryBrokerSpec_Data", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Must(row => row.Frequency > 0 && row.HonorPoint > 0 && row.Grade < HeroGrade.Grade6);
    }

    /// <summary>A master who edits one half of it sends back the other as well.</summary>
    private static bool IsGuildText(string? text) => text?.Split('\n') is [var description, var notice]
        && description.Length > 0 && TextRule.GuildDescription.Allows(description)
        && notice.Length > 0 && TextRule.GuildNotice.Allows(notice);

    /// <summary>
    /// Two rules work together: Numbered looks at the day values, and the count must equal the
    /// period from SharedConstants. Changing a period therefore means changing its table as well.
    /// </summary>
    private void CheckAttendance(string table, int days)
    {
        CheckedTable<AttendSpec> rows = Read<AttendSpec>(table, row => row.Day)
            .Must(row => row.RewardCount > 0)
            .Must(CalendarCanShow);
        Numbered(table, rows.Select(row => row.Day));
        if (rows.Count != days) problems.Add($"{table}: needs {days} days");
    }

    /// <summary>
    /// Equipment and heroes pass from Grade3 to Grade5, both included. A cost type without an arm
    /// of its own is refused, so a new kind of reward must be added here before a table may use it.
    /// </summary>
    private static bool CalendarCanShow(AttendSpec row) => row.RewardType switch
    {
        CostType.Gold or CostType.Gem or CostType.Mileage or CostType.Stamina => true,
        CostType.Equipment => row.RewardItemRarity is >= Rarity.Grade3 and <= Rarity.Grade5,
        CostType.Hero => row.RewardHeroGrade is >= HeroGrade.Grade3 and <= HeroGrade.Grade5,
        _ => false,
    };

    private void CheckRanks()
    {
        CheckTiers<RankingRewardData>("ArenaRankRewardSpec_RankingRewardData", row => (row.RankType, row.Ranking));
        Read<HonorArenaRankingRewardSpec>("HonorArenaRankRewardSpec_RankingRewardData", row => (row.RankType, row.Ranking))
            .Unique(row => (row.RankType, row.Ranking));
        CheckTiers<InfiniteRankingRewardSpec>("InfiniteRankRewardSpec_RankingRewardData", row => (row.RankType, row.Ranking));
        Read<PointRewardData>("ArenaRankRewardSpec_PointRewardData", row => row.Point).Unique(row => row.Point);
        Read<HonorArenaPointRewardSpec>("HonorArenaRankRewardSpec_PointRewardData", row => row.Point).Unique(row => row.Point);
        // Pairs of category and rarity that at least one item has. A point reward other than gold
        // must name such a pair, or there would be no item to give.
        HashSet<(ItemSubCategory, Rarity)> things = Items.Set(row => (row.ItemSubCategory, row.Rarity));
        Read<InfinitePointRewardSpec>("InfiniteRankRewardSpec_PointRewardData", row => row.Point)
            .Unique(row => row.Point)
            .Must(row => row.RewardAmount > 0)
            .Must(row => row.RewardType == InfinitePointRewardType.Gold || things.Contains((row.RewardItemSubCategory, row.RewardItemRarity)));
    }

    /// <summary>The best come first, ranks before shares, and the last one takes in everybody.</summary>
    private void CheckTiers<T>(string table, Func<T, (RankingRewardDataRankType Type, long Ranking)> tierOf) where T : class, new()
    {
        // Tuples compare by rank type first and by ranking second. Distinct drops repeats, so a
        // list with the same tier twice is longer than its sorted copy and fails, as does one out
        // of order.
        const long everybody = 10000;
        List<(RankingRewardDataRankType, long)> tiers = [.. Read<T>(table, row => tierOf(row)).Select(tierOf)];
        if (!tiers.SequenceEqual(tiers.Distinct().Order())) problems.Add($"{table}: each tier reaches further than the one before");
        // The default equals the expected tier, so an empty table is not reported here.
        if (tiers.LastOrDefault((RankingRewardDataRankType.Percentage, everybody)) != (RankingRewardDataRankType.Percentage, everybody))
            problems.Add($"{table}: the last tier is a percentage of {everybody}");
    }
}
