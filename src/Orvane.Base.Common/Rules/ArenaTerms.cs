namespace Orvane.Base.Common.Rules;

/// <summary>What an arena's fights cost and how long they last. The honor arena has rows of its own among the constants.</summary>
public sealed record ArenaTerms(int BattleMinutes, int SupplyMinutes, int MaxTickets, int TicketGems)
{
    /// <summary>How long a missing ticket takes to come back.</summary>
    public TimeSpan SupplyInterval => TimeSpan.FromMinutes(SupplyMinutes);

    public static ArenaTerms Of(QuillmoorConstants rows, bool isHonor) => isHonor
        ? new(rows.HonorArenaBattleTimeMinutes, rows.HonorArenaTicketSupplyIntervalMinutes, rows.MaxHonorArenaTicket, rows.HonorArenaTicketGemCost)
        : new(rows.ArenaBattleTimeMinutes, rows.ArenaTicketSupplyIntervalMinutes, rows.MaxArenaTicket, rows.ArenaTicketGemCost);
}
