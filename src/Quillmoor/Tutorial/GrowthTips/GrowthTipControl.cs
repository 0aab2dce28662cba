namespace Quillmoor;

/// <summary>Says how heroes and their gear grow stronger: a button for each way, and a page that belongs to it.</summary>
public sealed partial class GrowthTipControl : SceneComponent
{
    public Label TitleLabel;
    public GrowthTipItem[] ItemList;
    public GrowthTipDescPanel[] DescPanelList;

    private GrowthTipItem? selectedItem;
    private GrowthTipDescPanel? selectedDescPanel;

    public Dictionary<GrowthTipType, GrowthTipItem> ItemMap { get; } = [];

    public Dictionary<GrowthTipType, GrowthTipDescPanel> DescPanelMap { get; } = [];

    public void Init()
    {
        TitleLabel.Text = ConstString.UI_GrowthTip_Title;
        foreach (GrowthTipItem item in ItemList)
        {
            item.OnItemClicked += OnItemClicked;
            ItemMap[item.TipType] = item;
            item.Init();
        }

        foreach (GrowthTipDescPanel page in DescPanelList)
        {
            DescPanelMap[page.TipType] = page;
            page.Init();
            page.Owner.Active = false;
        }
    }

    public void SelectRandomItem()
    {
        if (ItemList.Length > 0) OnItemClicked(ItemList[GameInstance.Instance.RandomGenerator.Next(ItemList.Length)].TipType);
    }

    public void OnItemClicked(GrowthTipType tipType)
    {
        DebugPellix.Log("OnItemClicked : " + tipType);
        if (ItemMap.TryGetValue(tipType, out GrowthTipItem? item))
        {
            selectedItem?.ClearFocusImage();
            selectedItem = item;
            item.ShowFocusImage();
        }

        if (!DescPanelMap.TryGetValue(tipType, out GrowthTipDescPanel? page)) return;
        selectedDescPanel?.Owner.Active = false;
        selectedDescPanel = page;
        page.Owner.Active = true;
    }
}
