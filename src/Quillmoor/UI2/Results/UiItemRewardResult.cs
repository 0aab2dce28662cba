/*
 * Merges rewards of the same kind, prepares one icon for each in the holders, and then reveals
 * them in turn. Init has to run before ShowReward, which fills the icons that Init created. Both
 * lists keep the same order, and a gem icon, if there is one, is the extra last entry of
 * rewardIcons.
 */
namespace Quillmoor;

/// <summary>The rewards in a result window, which appear one after another in places that are empty at first.</summary>
public sealed class UiItemRewardResult : SceneComponent
{
    private const float SecondsApart = .1f, PopFrom = .8f, PopSeconds = .2f;
    private const string TooMany = "too many item rewards.";
    private static readonly Vector3 IconSize = new(StandardIconHandler.SpacedScale, StandardIconHandler.SpacedScale, 1);

    private readonly List<StandardIconHandler> rewardIcons = [];
    private List<ItemInstance> rewardList = [];
    private int rewardGem;

    /// <summary>At least as many as there can be different items.</summary>
    public List<SceneObject> ItemRewardResultHolders = [];

    /// <param name="additionalGem">Shown last, if a place is left.</param>
    public void Init(List<ItemInfo> rewards, int additionalGem)
    {
        // Two entries with the same base index become one icon, so the count below is of different
        // kinds and not of entries.
        rewardList = [.. rewards.GroupBy(reward => reward.BaseItemIndex).Select(Merge)];
        rewardIcons.Clear();
        if (rewardList.Count > ItemRewardResultHolders.Count) throw new InvalidOperationException(TooMany);
        // Copied to an array first, because destroying an object changes the children that are
        // being walked through.
        foreach (SceneObject old in ItemRewardResultHolders.SelectMany(holder => holder.Children).ToArray()) old.DestroyNow();
        for (int i = 0; i < rewardList.Count; i++) AddIcon(HandlerType.Consumable);
        // With five holders and five kinds the gem gets no place and its amount becomes 0; with
        // four kinds it takes the fifth.
        rewardGem = rewardIcons.Count < ItemRewardResultHolders.Count ? additionalGem : 0;
        if (rewardGem > 0) AddIcon(HandlerType.Gem);
    }

    /// <summary>The icons take taps only when all are there.</summary>
    public IEnumerator<Wait> ShowReward()
    {
        if (rewardList.Count > ItemRewardResultHolders.Count) throw new InvalidOperationException(TooMany);
        for (int i = 0; i < rewardIcons.Count; i++)
        {
            StandardIconHandler icon = rewardIcons[i];
            // Indexes past the items can only be the gem.
            if (i < rewardList.Count) icon.UpdateFrom(rewardList[i], forDisplay: false);
            else icon.OtherItemIconControl.UpdateFromGem(rewardGem);
            icon.SetClickHandlerType(StandardIconClickHandler.NoClick);
            icon.Owner.LocalScale = IconSize * PopFrom;
            // The next icon starts after .1 seconds while this one pops for .2, so neighbours
            // overlap.
            Tween.Scale(icon.Owner, IconSize, PopSeconds, Clock.Real, Ease.OutBack);
            yield return Wait.Seconds(SecondsApart);
        }

        foreach (StandardIconHandler icon in rewardIcons) icon.SetClickHandlerType(StandardIconClickHandler.Default);
    }

    private static ItemInstance Merge(IEnumerable<ItemInfo> sameKind)
    {
        // The first entry becomes the item, and the stack counts of the others are added to it. A
        // group is never empty, so First always finds one.
        ItemInstance item = sameKind.First().Unpack(Game.ItemGenSpec);
        foreach (ItemInfo more in sameKind.Skip(1)) item.IncreaseStackCount(more.StackCount);
        return item;
    }

    private void AddIcon(HandlerType kind)
    {
        // The number of icons so far is the index of the next free holder, so the new icon may be
        // added to the list only after this.
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(ItemRewardResultHolders[rewardIcons.Count]);
        icon.ClearAndShowBaseBackgroundImage(kind);
        icon.SetIconSizeZeroPointNine(icon.Owner);
        rewardIcons.Add(icon);
    }
}
