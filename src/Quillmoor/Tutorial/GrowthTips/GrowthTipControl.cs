/*
 * Holds the growth tips and keeps one of them selected. Init must run first and only once: it
 * fills the maps, listens to the headings and hides the pages. OfferOpened then shows the headings
 * that are open, has them arranged, and picks one by chance if the selected one is missing. A tap
 * and the random choice both end in OnItemClicked, which moves the highlight and swaps the page.
 */
namespace Quillmoor;

/// <summary>Says how heroes and their gear grow stronger: a heading for each way, and a page that belongs to it.</summary>
public sealed partial class GrowthTipControl : SceneComponent
{
    public Label TitleLabel;
    public GrowthTipItem[] ItemList;
    public GrowthTipDescPanel[] DescPanelList;

    private GrowthTipItem? selectedItem;
    private GrowthTipDescPanel? selectedDescPanel;

    public Dictionary<GrowthTipType, GrowthTipItem> ItemMap { get; } = [];

    public Dictionary<GrowthTipType, GrowthTipDescPanel> DescPanelMap { get; } = [];

    /// <summary>
    /// True when at least one item among the player's miscellaneous ones has a craft spec.
    /// </summary>
    private static bool HasRecipe => Game.PlayerData.InventoryData.MiscItemList.Exists(
        item => Game.ItemGenSpec.GetCraftSpec(item.BaseItemIndex) is not null);

    /// <summary>
    /// Read anew from the headings' Active flags, so it is right only after OfferOpened has set
    /// them.
    /// </summary>
    private List<GrowthTipItem> Offered => [.. ItemList.Where(item => item.Owner.Active)];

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

    /// <summary>Leaves out what the player can't do yet. Before the first of these ways is open, there is nothing to say.</summary>
    public void OfferOpened()
    {
        foreach (GrowthTipItem item in ItemList) item.Owner.Active = IsOpen(item.TipType);
        List<GrowthTipItem> offered = Offered;
        Owner.Active = offered.Count > 0;
        Arrange(offered);
        // Also true when nothing is selected yet, as null is not true. A selection that is still
        // open survives.
        if (selectedItem?.Owner.Active != true) SelectRandomItem();
    }

    public void SelectRandomItem()
    {
        // The pattern fails on an empty list, so Next gets at least 1 and returns an index below
        // the count.
        if (Offered is [_, ..] offered) OnItemClicked(offered[Game.RandomGenerator.Next(offered.Count)].TipType);
    }

    public void OnItemClicked(GrowthTipType tipType)
    {
        DebugPellix.Log("OnItemClicked : " + tipType);
        if (ItemMap.TryGetValue(tipType, out GrowthTipItem? item))
        {
            // The old highlight goes first, so that a second tap on the same heading leaves it
            // lit.
            selectedItem?.ClearFocusImage();
            selectedItem = item;
            item.ShowFocusImage();
        }

        if (!DescPanelMap.TryGetValue(tipType, out GrowthTipDescPanel? page)) return;
        selectedDescPanel?.Owner.Active = false;
        selectedDescPanel = page;
        page.Owner.Active = true;
    }

    /// <summary>
    /// Crafting needs its content unlocked and a recipe in the inventory as well.
    /// </summary>
    private static bool IsOpen(GrowthTipType type) =>
        !ContentUnlockConditionChecker.IsContentLocked(ContentOf(type), notify: false) && (type != GrowthTipType.EvolveEquip || HasRecipe);

    /// <summary>
    /// EnhanceEquip and EvolveEquip take the last arm, and so would a new type without its own.
    /// </summary>
    private static MainQuestLockContentType ContentOf(GrowthTipType type) => type switch
    {
        GrowthTipType.EnhanceHero => MainQuestLockContentType.TrainingRoom_Reinforce,
        GrowthTipType.TranscendHero or GrowthTipType.SkillUpHero => MainQuestLockContentType.TrainingRoom_Evo_Skl,
        GrowthTipType.ModifyEquip => MainQuestLockContentType.BlackSmith_Evo_Mod,
        _ => MainQuestLockContentType.Blacksmith,
    };
}
