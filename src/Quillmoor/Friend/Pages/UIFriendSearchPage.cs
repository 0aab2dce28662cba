namespace Quillmoor;

/// <summary>A page with a search, whose result pushes the list below it down.</summary>
public abstract class UIFriendSearchPage<TRow> : UIFriendPage where TRow : UIFriendItem
{
    private const int HeightOfFriendInfoItem = 162, OriClippingPanelHeight = 657, SubTitleHeight = 44, SearchWidth = 170;

    /// <summary>What is left between the head and the list.</summary>
    protected const int FormHeight = TallList - OriClippingPanelHeight - SubTitleHeight;

    public Label TitleLabel, SubTitleLabel, SearchButtonLabel;
    public InputField Input;
    public SceneObject MiddleGroup;
    public Panel ListPanel;
    public ScrollIndicator ScrollIndicator;
    public TRow SearchingFriendInfo;

    public void RefreshScrollIndicator() => ScrollIndicator.Refresh();

    public void ResetSearchingForm()
    {
        Input.Value = "";
        MakeRoomForResult(isShown: false);
    }

    public virtual void OnSearchingFriendAdded() => MakeRoomForResult(isShown: true);

    protected void ShowFound(AccountEnquiryResult account)
    {
        if (!this.Exists()) return;
        OnSearchingFriendAdded();
        SearchingFriendInfo.Init(account);
    }

    protected SceneObject SearchLine(string name, Action search)
    {
        SceneObject field = Kit.Field("Input", 0, 0, Inside - SearchWidth - Gap, limit: 24).Into(out Input);
        Input.Submitted = search;
        return Kit.Horizontal(name, Gap, field, Kit.Button("Search", SearchWidth, Tone.Sky, search, height: SmallButton).Into(out SearchButtonLabel));
    }

    /// <summary>Everything between the top of the page and its bar.</summary>
    protected SceneObject Body(SceneObject form, SceneObject result, int cell, SceneObject row)
    {
        SceneObject list = List(OriClippingPanelHeight, cell, row).WithArrows().Into(out ListPanel).Into(out ScrollIndicator);
        list.Find<ScrollBar>()!.Owner.Active = false;
        float listTop = list.LocalPosition.Y + OriClippingPanelHeight / 2f, formBottom = listTop + SubTitleHeight;
        return Kit.Group("Body",
            form.At(0, formBottom + FormHeight / 2f),
            result.At(0, formBottom - HeightOfFriendInfoItem / 2f).Into(out SearchingFriendInfo).Hidden(),
            Kit.Group("Middle",
                Kit.Text("Subtitle", 0, listTop + SubTitleHeight / 2f, 23, "", Inside, color: Hue.Second).Into(out SubTitleLabel),
                list).Taken(out MiddleGroup));
    }

    private void MakeRoomForResult(bool isShown)
    {
        int room = isShown ? HeightOfFriendInfoItem : 0;
        SearchingFriendInfo.Owner.Active = isShown;
        MiddleGroup.At(0, -room);
        ListPanel.ClipRegion = ListPanel.ClipRegion with { Y = room / 2f, Height = OriClippingPanelHeight - room };
        RefreshScrollIndicator();
    }
}
