namespace Quillmoor;

/// <summary>What a row of a sweep's result shows.</summary>
public sealed record TicketFinds(string Caption, List<ItemInfo> Items)
{
    public static IEnumerable<TicketFinds> OfEach(List<List<ItemInfo>> tickets) => tickets.Select((items, index) =>
        new TicketFinds(string.Format(ConstString.UI_ScenarioDungeon_UseTicketResultListLabel, index + 1), items));

    /// <summary>The sum for each kind, in as many rows as they need.</summary>
    public static IEnumerable<TicketFinds> InAll(List<List<ItemInfo>> tickets) => tickets.SelectMany(items => items)
        .GroupBy(item => item.BaseItemIndex).Chunk(DungeonTicketResultListItem.Places)
        .Select((kinds, row) => new TicketFinds(row == 0 ? ConstString.UI_FinalTotalPriceText : "", [.. kinds.SelectMany(items => items)]));
}
