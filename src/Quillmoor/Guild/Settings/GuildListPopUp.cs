namespace Quillmoor;

/// <summary>A title, a list, and a button that closes it.</summary>
public abstract class GuildListPopUp : UiWindow, IOwnedThingsView
{
    private const int Height = 1000, Head = 62, Gap = 8, ListHeight = Height - Head - Gap - Kit.ButtonBarHeight - Kit.SheetMargin;

    public Label TitleLabel, ConfirmButtonLabel;
    public AdvenceListContent ListContent;

    /// <summary>False once the popup has said that it has nobody to list.</summary>
    private bool enableRefresh = true;

    public void ReadAgain()
    {
        if (enableRefresh) FetchAgain();
    }

    protected static T PushTitled<T>(string title) where T : GuildListPopUp
    {
        T window = Push<T>();
        window.TitleLabel.Text = title;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.Show();
        return window;
    }

    protected virtual void FetchAgain() { }

    /// <param name="whenEmpty">Said instead of an empty list; the popup goes with it.</param>
    protected void SetRows(List<object> rows, string whenEmpty)
    {
        if (!IsInStack || !enableRefresh) return;
        ListContent.SetData(rows, resetScroll: false);

        // What lies on top comes first; then the list is read again.
        if (rows.Count > 0 || WindowStack.Peek() != this) return;
        enableRefresh = false;
        GuildProcedure.Say(whenEmpty, () => WindowStack.RemoveWindowFromStack(this));
    }

    protected SceneObject Form(int cell, SceneObject row) => Kit.Window(this, Kit.WindowWidth, Height, OnButtonClicked_Base_Close,
        Kit.Vertical("Parts", Gap,
            Kit.Box("Room", TabPage.Width, ListHeight, Kit.Rows("Rows", UIFriendItem.Width, ListHeight, cell, row).Into(out ListContent)),
            Kit.ButtonBar("Bar", TabPage.Width, Kit.Answer("OK", Tone.Leaf, OnButtonClicked_Base_Close).Into(out ConfirmButtonLabel)))
            .Against(Pivot.Bottom, Kit.WindowWidth, Height, Kit.SheetMargin)).Into(out TitleLabel);
}
