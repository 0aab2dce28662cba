namespace Orvane.Base.Common.Spec;

/// <summary>What each visitor takes in exchange for a reward.</summary>
public sealed class CollectEventSpecManager : SpecTable<CollectEventSpec>
{
    public CollectEventSpecManager(ITableSource tables) : base(tables, SharedConstants.SpecName_CollectEventSpec)
    {
        foreach (CollectEventSpec row in SpecList)
        {
            List<(int Item, int Count)> further = [(row.CollectItemID_02, row.Count_02), (row.CollectItemID_03, row.Count_03)];
            List<(int Item, int Count)> slots =
                [(row.CollectItemID_01, row.Count_01), .. further.Where(slot => slot.Item != ItemGenBaseSpec.InvalidIndex)];
            row.CollectItemIndexs = slots.ConvertAll(slot => slot.Item);
            row.CollectItemCounts = slots.ToDictionary();
        }
    }

    /// <summary>Whether a reward has been taken as often as it may be.</summary>
    public static bool IsUsedUp(EventRewardSpec reward, List<int> received) => reward.MaxRepeatCount > 0 && TimesLeft(reward, received) <= 0;

    public static int TimesLeft(EventRewardSpec reward, List<int> received) =>
        reward.MaxRepeatCount - received.Count(index => index == reward.UniqueIndex);

    /// <summary>What this visitor collects, above all; no item when there is nothing to exchange.</summary>
    public int ItemOf(CollaborationType visitor) =>
        GetAllEventList(visitor) is [{ } cheapest, ..] ? cheapest.CollectItemID_01 : ItemGenBaseSpec.InvalidIndex;

    public List<CollectEventSpec> GetAllEventList(CollaborationType type) => SpecList.FindAll(row => row.CollaborationType == type);

    public CollectEventSpec? GetEventSpec(int uniqueID) => SpecList.Find(row => row.UniqueID == uniqueID);
}
