namespace Quillmoor;

/// <summary>Fills a row of icons with what drop sets may bring.</summary>
public static class RewardIconProcedure
{
    public static void InitIconsWithDropSets(StandardIconDefaultHolders iconHolders, IReadOnlyList<ItemDropSetSpec?> dropSets)
    {
        iconHolders.Clear();
        foreach ((StandardIconHandler icon, ItemGenBaseSpec item) in iconHolders.Icons.Zip(GetItemBaseSpecs(dropSets))) SetItem(icon, item);
    }

    /// <summary>The first items of all sets, then the second ones, and so on.</summary>
    public static List<ItemGenBaseSpec> GetItemBaseSpecs(IReadOnlyList<ItemDropSetSpec?> dropSets)
    {
        Func<ItemDropSetSpec, int>[] slots = [set => set.Item1, set => set.Item2, set => set.Item3, set => set.Item4, set => set.Item5];
        IEnumerable<int> items = slots.SelectMany(slot => dropSets.OfType<ItemDropSetSpec>().Select(slot));
        return [.. items.Select(Game.ItemGenSpec.FindBaseSpec).OfType<ItemGenBaseSpec>()];
    }

    public static void SetItem(StandardIconHandler icon, ItemGenBaseSpec? item)
    {
        icon.ClearAndShowBaseBackgroundImage();
        if (item is null) return;
        icon.SetItemCountLocationType(ItemCountShowLocationType.Hide);
        icon.UpdateFrom(item, setAsReward: true);
    }
}
