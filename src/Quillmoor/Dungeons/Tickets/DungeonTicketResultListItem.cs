/*
 * Shows one ticket's items as a row and reveals them step by step, or says that there were none.
 * The row may be given new data while a reveal still runs, so it keeps that task and stops it
 * first.
 */
namespace Quillmoor;

/// <summary>The items that one ticket has brought.</summary>
public sealed class DungeonTicketResultListItem : BaseListItem
{
    public const int Width = 580, Height = 112;

    private const int Places = 4, Margin = 8, IndexWidth = 150, Font = 23, NoRewardWidth = 380;

    public Label IndexLabel, NoRewardLabel;
    public UiItemRewardResult ItemReward;
    private FrameTask? reveal;

    public override void OnSetItemData(int index, object obj)
    {
        // Each entry has to be a List<ItemInfo>; the index counts from zero, so the first row
        // reads 1.
        List<ItemInfo> items = (List<ItemInfo>)obj;
        IndexLabel.Text = string.Format(ConstString.UI_ScenarioDungeon_UseTicketResultListLabel, index + 1);
        NoRewardLabel.Text = items.Count > 0 ? "" : ConstString.UI_NoRewardItems;
        // An old reveal would otherwise go on over the new items.
        reveal?.Stop();
        ItemReward.Init(items, additionalGem: 0);
        reveal = RunPausing(ItemReward.ShowReward());
    }

    internal static SceneObject Build()
    {
        DungeonTicketResultListItem row = new();
        return Kit.Card("Ticket", Width, Height, Kit.Horizontal("Parts", Margin,
            Kit.Title("Number", Font, width: IndexWidth, color: Hue.Heading).Into(out row.IndexLabel),
            Kit.Rewards("Items", Places).Into(out row.ItemReward)
                .With(Kit.Text("Nothing", Font, width: NoRewardWidth, color: Hue.Second).Into(out row.NoRewardLabel)))).With(row);
    }
}
