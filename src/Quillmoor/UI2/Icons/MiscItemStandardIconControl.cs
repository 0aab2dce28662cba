/*
 * Fills the icon with a stack of items: UpdateFrom clears and frames it through SetTarget, then
 * adds count, picture and quest state, while the small setters only alter the count labels or the
 * new mark afterwards.
 */
namespace Quillmoor;

/// <summary>Consumables and materials in a standard icon.</summary>
public sealed class MiscItemStandardIconControl : ItemStandardIconControl
{
    /// <summary>At two places, of which the icon chooses one.</summary>
    public Label CountLabel, CountLabelBottom;

    public void UpdateFrom(ItemInstance? itemData, bool forDisplay)
    {
        if (!SetTarget(itemData, HandlerType.Consumable)) return;
        ItemInstance item = itemData!;
        // For display both count labels stay hidden, as Empty left them.
        if (!forDisplay) ShowCount(Number(item.StackCount));
        ShowPicture(item.BaseSpec!.IconName);
        if (item.IsQuestItem) StateLabelControl.SetQuestItemState();
    }

    public void ShowNewMark() => NewSprite.Active = true;

    public void SetCountLabelColor(Color color) => CountLabel.Color = CountLabelBottom.Color = color;

    /// <summary>
    /// Changes the text only: a label that UpdateFrom left hidden stays hidden.
    /// </summary>
    public void SetCustomCount(int count) => CountLabel.Text = CountLabelBottom.Text = Number(count);

    /// <summary>
    /// Z is taken from CountLabel for both labels.
    /// </summary>
    public void SetInfoScale(float newScale) =>
        CountLabel.Owner.LocalScale = CountLabelBottom.Owner.LocalScale = CountLabel.Owner.LocalScale with { X = newScale, Y = newScale };

    public void DefaultClickHandler()
    {
        if (TargetItem is { } item) UiWinPopUpConsumableDetail.Create(item);
    }

    protected override void Empty()
    {
        base.Empty();
        Hide(CountLabel, CountLabelBottom);
    }

    private void ShowCount(string count)
    {
        // With any other location neither label is shown.
        if (BaseIcon.ItemCountLocationType == ItemCountShowLocationType.Normal) Show(CountLabel, count);
        if (BaseIcon.ItemCountLocationType == ItemCountShowLocationType.CenterBottom) Show(CountLabelBottom, count);
    }
}
