namespace Quillmoor;

/// <summary>A page on which one item is chosen and shown in the card.</summary>
public abstract class SmithyChoiceTab<TPanel> : SmithyTab, IOwnedThingsView where TPanel : SmithySelectedItemControl
{
    public TPanel SelectedItemControl;

    protected abstract (string Candidates, string Button, string NoCandidates) Captions { get; }

    /// <summary>Of whoever opened the window; it lasts over changes of the tab.</summary>
    protected Action? DoneCallback { get; private set; }

    private SingleItemChoice Choice => field ??= new(InventoryController, FilterItem, ShowChoice);

    public abstract bool FilterItem(ItemInstance item);

    public void Initialize()
    {
        CandidatesLabel.Text = Captions.Candidates;
        ButtonLabel.Text = Captions.Button;
        SelectedItemControl.ItemIcon.Icon.SetClickHandler(Choice.SelectedIconClickHandler);
        Refresh();
    }

    /// <summary>Lists the items anew, with none chosen.</summary>
    public void Refresh() => Choice.Fill(Captions.NoCandidates);

    public void ReadAgain() => Choice.ReadAgain();

    public void CloseTab() => Choice.Close();

    public void TrySelectIcon(ItemInstance? item) => Choice.TrySelectIcon(item);

    public void SetPreSelectedItem(ItemInstance selectedItem, Action? callback)
    {
        DoneCallback = callback;
        TrySelectIcon(selectedItem);
    }

    /// <summary>Without one, the player is asked to choose.</summary>
    protected ItemInstance? RequireChoice()
    {
        if (Choice.Item is null) InventoryController.AskForChoice(SelectedItemControl.EmptyText);
        return Choice.Item;
    }

    /// <summary>After work on an item, which stays chosen if it is still listed. The window may be gone by then.</summary>
    protected void Reselect(ItemInstance item)
    {
        if (!this.Exists()) return;

        ReadAgain();
        TrySelectIcon(item);
    }

    /// <summary>Where nothing is listed, the card asks for nothing.</summary>
    private void ShowChoice(ItemInstance? item)
    {
        SelectedItemControl.SetItem(item);
        bool isEmpty = InventoryController.IconDataList.Length == 0;
        if (isEmpty) SelectedItemControl.EmptyLabel.Text = "";
        ShowPicture(isEmpty);
    }
}
