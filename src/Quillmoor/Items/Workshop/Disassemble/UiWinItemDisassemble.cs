/*
 * Runs the tab that takes equipment apart. Initialize attaches the filter and the click handler,
 * and CloseTab detaches them. Taps and grade ticks both end in Pick, which keeps the marks in the
 * list, the Targets and the count on the button in step. The confirm button asks first, then
 * StartDisassemble sends the ids. The bag changes when the reply comes, after which the list is
 * renewed and the scene and result follow.
 */
namespace Quillmoor;

/// <summary>Breaks pieces from the bag into materials. They are picked by taps, or all of some grades at once.</summary>
public sealed class UiWinItemDisassemble : SmithyTab
{
    private const int CardHeight = 190, TitleFont = 20, TitleHeight = 50;

    public WinFilterController FilterController;
    public List<Label> FilterTitles = [];

    public UiWinItemDisassembleTargetListControl Targets { get; } = new();

    /// <summary>
    /// Made on first use, since FilterController is not set until Build has run.
    /// </summary>
    private GradePicks Picks => field ??= new(FilterController, OnEquipFilteringChanged);

    public static SceneObject Build()
    {
        UiWinItemDisassemble tab = new();
        SceneObject ticks = GradePicks.Build(SmithyKit.CardInside, Title, out tab.FilterController);
        return tab.Form("Disassemble", CardHeight, ticks, InventoryControllerEquip.Build,
            Kit.Button("Start", SmithyKit.ButtonWidth, Tone.Coral, tab.OnConfirmButtonClicked).Into(out tab.ButtonLabel));

        SceneObject Title(int width)
        {
            SceneObject title = Kit.Text("Title", TitleFont, width: width, height: TitleHeight, color: Hue.Heading).Into(out Label label);
            // The titles are kept in the order in which GradePicks.Build asks for them; Initialize
            // relies on the grade coming first and the inner grade second.
            tab.FilterTitles.Add(label);
            return title;
        }
    }

    /// <summary>
    /// Needs a CloseTab before it is called again. With the click handler attached twice, one tap
    /// would pick a piece and drop it at once.
    /// </summary>
    public void Initialize()
    {
        FilterTitles[0].Text = ConstString.UI_SalesEquipItem_GradeTitle;
        FilterTitles[1].Text = ConstString.UI_SalesEquipItem_InnerGradeTitle;
        CandidatesLabel.Text = ConstString.UI_Blacksmith_DisassembleCandidates;
        InventoryController.Filter += FilterItem;
        // Set before Refresh at the end, which builds the list.
        InventoryController.WeakestFirst = true;
        InventoryController.Clicked += OnInventoryItemClicked;
        Picks.Begin();
        Refresh();
    }

    public void CloseTab()
    {
        InventoryController.Filter -= FilterItem;
        InventoryController.Clicked -= OnInventoryItemClicked;
        InventoryController.Clear();
    }

    /// <summary>Lists the items anew, with none picked. The ticks stay.</summary>
    public void Refresh()
    {
        // Targets are emptied before the count is shown, so the button reads zero while the list
        // is renewed.
        Targets.Clear();
        ShowCount();
        InventoryController.ShowCandidates(ConstString.UI_NoCandidateItemToDisassembleMsg);
    }

    /// <summary>Dims all that is not picked.</summary>
    public void BlockAllOthers() => ShowOthers(isActive: false);

    public void UnblockAllOthers() => ShowOthers(isActive: true);

    public void OnConfirmButtonClicked()
    {
        // The question previews the materials from the specs, grouped by kind: two pieces that
        // give 3 and 4 of the same material appear as one stack of 7. What is really added comes
        // from the reply.
        if (Targets.Count == 0) InventoryController.AskForChoice(ConstString.UI_Blacksmith_SelectTarget);
        else PreciousProcedure.Confirm(
            Targets.Items.Select(item => (item, 1)),
            PreciousProcedure.Enumerate(MaterialsOf(Targets.Items)),
            ConstString.UI_DisassembleConfirmMessage,
            StartDisassemble);
    }

    /// <summary>
    /// Worn pieces are left out. Quest pieces are listed only while there is a quest order for this
    /// work.
    /// </summary>
    private static bool FilterItem(ItemInstance item) =>
        !item.IsWorn && (!item.IsQuestItem || SmithyProcedure.QuestOrder(WorkNames.Disassemble) is not null);

    /// <summary>The best first.</summary>
    private static List<ItemInstance> MaterialsOf(ItemInstance[] items) => [.. items.GroupBy(item => item.BaseSpec!.DisassembleBonusItem)
        .Select(kind => Game.ItemGenSpec.CreateMiscItem(kind.Key, kind.Sum(item => item.BaseSpec!.DisassembleBonusCount)))
        .OrderByDescending(material => material.ItemRarity)];

    private void OnInventoryItemClicked(InventoryIconContext<ItemInstance> iconContext, bool isLongPress)
    {
        if (iconContext.TargetData is not { } item) return;

        // A long press shows the details and does not change the picks; a short tap turns the pick
        // around.
        if (isLongPress) UiWinPopUpEquipDetail.Create(item);
        else Pick(iconContext, !Targets.HasItem(item));
    }

    /// <summary>What was picked by hand is dropped.</summary>
    private void OnEquipFilteringChanged()
    {
        // Every entry goes through Pick, which ignores those already in the wanted state, so
        // pieces that still match keep their place among the targets.
        foreach (InventoryIconContext<ItemInstance> entry in InventoryController.IconDataList) Pick(entry, Picks.Matches(entry.TargetData!));
    }

    private void Pick(InventoryIconContext<ItemInstance> entry, bool isTarget)
    {
        // A piece under modification cannot be picked. The second test stops a piece from being
        // added twice, which matters because the target list does not check for it.
        if (entry.TargetData is not { IsModifying: false } item || isTarget == Targets.HasItem(item)) return;
        // One request carries a limited number of ids. At the limit further picks are ignored, but
        // dropping a piece still works.
        if (isTarget && Targets.Count == SharedConstants.LongestListInRequest) return;

        // The mark is set after the checks, so a refused pick leaves no mark without a target.
        entry.SetSelected(isTarget);
        if (isTarget) Targets.AddItem(item);
        else Targets.RemoveItem(item);
        ShowCount();
    }

    /// <summary>The ticks also pick what lies further down the list.</summary>
    private void ShowCount() => ButtonLabel.Text = ItemTexts.Counted(ConstString.UI_Blacksmith_DisassembleConfirm, Targets.Count);

    private void ShowOthers(bool isActive)
    {
        // Picked pieces are skipped, so their colour is not touched in either direction.
        foreach (InventoryIconContext<ItemInstance> entry in InventoryController.IconDataList)
            if (entry.TargetData is { } item && !Targets.HasItem(item)) entry.IsButtonColorActive = isActive;
    }

    private void StartDisassemble()
    {
        // Items returns a fresh array. The reply needs it, because Refresh clears Targets before
        // the scene is put together.
        ItemInstance[] items = Targets.Items;
        Game.Network.Item.Disassemble(Targets.ItemIDs, reply =>
        {
            foreach (ItemInstance item in items) Inventory.RemoveItem(item);
            foreach ((int material, int count) in reply.ResultMaterials) Inventory.AddMiscItem(material, count);
            Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.EquipmentDisassemblyPlayCount, items.Length);
            // The tab may be gone when the reply arrives. Then just the renewal of the list is
            // skipped; the bag, the mission count and the scene do not depend on it.
            if (this.Exists()) Refresh();

            // The scene shows a limited number of pieces, though all of them have been removed and
            // counted.
            ItemInstance[] shown = [.. items.Take(ClientConstants.BlacksmithMaterialEventMaxCount)];
            // The result popup and the quest count wait for the scene's callback.
            SmithyProcedure.PlayScene(Game.BlacksmithEventControl.Disassemble(shown, reply.ResultMaterials, () =>
            {
                UiWinDisassembleResultPopUp.Create(reply.ResultMaterials);
                SmithyProcedure.CountForQuests(WorkNames.Disassemble);
            }));
        });
    }
}
