namespace Quillmoor;

/// <summary>What the popups that sort and filter a list have in common: the keys above, the filter entries below, Cancel and Confirm.</summary>
public abstract class UIWinPopUpSortFilter : UiWindow
{
    private const int HeadingFont = 26;

    public Label MainTitleLabel;
    public Label SortTitleLabel;
    public Label FilterTitleLabel;
    public Label ButtonLabel;
    public Label CancelButtonLabel;
    public WinSortController SortController;
    public WinFilterController FilterController;

    public void OnConfirmButtonClicked()
    {
        if (!FilterController.FilterItems.Exists(item => item.CheckIcon.Active))
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_NoFilterSelectedMsg);
            return;
        }

        Hide();
        Apply();
    }

    /// <summary>Hands the choice to the list, when the popup has closed.</summary>
    protected abstract void Apply();

    protected void SetTexts(string title)
    {
        MainTitleLabel.Text = title;
        SortTitleLabel.Text = ConstString.UI_FilterSort_Sort;
        FilterTitleLabel.Text = ConstString.UI_FilterSort_Filter;
        ButtonLabel.Text = ConstString.Confirm;
        CancelButtonLabel.Text = ConstString.Cancel;
    }

    /// <param name="keys">From <see cref="Kit.SortChoices"/>, as wide as the inside of a popup.</param>
    /// <param name="entries">From <see cref="Kit.FilterChoices"/>.</param>
    protected static SceneObject Form(UIWinPopUpSortFilter win, SceneObject keys, SceneObject entries) =>
        Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Heading("Sort title").Into(out win.SortTitleLabel),
            keys.Into(out win.SortController),
            Heading("Filter title").Into(out win.FilterTitleLabel),
            entries.Into(out win.FilterController),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel),
                Kit.Answer("OK", Tone.Leaf, win.OnConfirmButtonClicked).Into(out win.ButtonLabel))).Into(out win.MainTitleLabel);

    private static SceneObject Heading(string name) => Kit.Title(name, HeadingFont, width: Kit.PopUpInside, color: Hue.Heading);
}
