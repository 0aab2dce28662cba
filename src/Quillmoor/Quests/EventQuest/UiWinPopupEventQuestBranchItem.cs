/*
 * Draws one way of a choice and reports taps on it. Build makes the open and the chosen look, Init
 * gives the item its quest and callback, and OnClicked passes an id to the window, which answers
 * through SetSelected.
 */
namespace Quillmoor;

/// <summary>One of the ways in a choice. A second tap takes the choice back.</summary>
public sealed class UiWinPopupEventQuestBranchItem : BaseListItem
{
    public SceneObject ActiveGroup, SelectedGroup;
    public Label QuestDescLabel;

    private Action<int>? onClickedCallback;

    public int QuestId { get; private set; }

    public static SceneObject Build(string name)
    {
        // The mark and three margins come off the width: 44 + 3 * 16 = 92.
        const int width = Kit.PopUpInside, height = 92, mark = 44, margin = 16, textWidth = width - mark - margin * 3;
        UiWinPopupEventQuestBranchItem item = new();
        SceneObject way = Kit.Text("Way", 26, width: textWidth, height: height - margin, pivot: Pivot.Left).Into(out item.QuestDescLabel);
        // The chosen look starts hidden, so a new item counts as not chosen. The text belongs to
        // neither look and stays visible when they change places.
        return Kit.Box(name, width, height,
            Kit.Picture("Open", "row-even", width, height).Taken(out item.ActiveGroup)
                .With(Kit.Picture("Ring", "round-wood", mark, color: Hue.Butter).Against(Pivot.Left, width, height, margin)),
            Kit.Card("Chosen", width, height,
                Kit.Picture("Frame", "slot-chosen", width + margin, height + margin),
                Kit.Picture("Mark", "round-leaf", mark).With(Kit.Picture("Tick", "tick", mark * 2 / 3)).Against(Pivot.Left, width, height, margin))
                .Taken(out item.SelectedGroup).Hidden(),
            way.Against(Pivot.Right, width, height, margin)).With(item).With(new Button { Clicked = item.OnClicked });
    }

    /// <param name="clicked">Gets the quest's id, or 0 when the choice is taken back.</param>
    public void Init(int questId, string text, Action<int> clicked)
    {
        QuestId = questId;
        QuestDescLabel.Text = text;
        onClickedCallback = clicked;
    }

    public void SetSelected(bool isSelected)
    {
        // This flag is also the item's only record of being chosen, and OnClicked reads it.
        SelectedGroup.Active = isSelected;
        ActiveGroup.Active = !isSelected;
    }

    /// <summary>
    /// Changes nothing by itself: an item that is not chosen sends its QuestId, a chosen one sends
    /// 0, and the look follows when the window calls SetSelected.
    /// </summary>
    public void OnClicked() => onClickedCallback?.Invoke(SelectedGroup.Active ? 0 : QuestId);
}
