namespace Quillmoor;

/// <summary>What the smith's panels do alike.</summary>
public static class SmithyProcedure
{
    public static LevelData? Room => Game.PlayerData.LevelManager.FindLevel(LevelType.Blacksmith);

    public static BlacksmithSpec? RoomSpec => Room is { } room ? Game.BlacksmithSpecManager.GetSpecOfLevel(room.Level) : null;

    public static MainQuestSpec? CurrentMainQuest => Game.PlayerData.MainQuestDataManager.CurrentQuestSpec;

    /// <summary>The main quest's order, while it wants this work done with its own items.</summary>
    public static PubQuestItemRequestSpec? QuestOrder(string work) =>
        MainQuestQuestItemChecker.IsUseQuestItem(PubRareRequestMissionType.Blacksmith, work) ? CurrentMainQuest?.QuestItemRequestSpec : null;

    /// <summary>Only quest items during a quest's order, and otherwise none.</summary>
    public static bool IsOffered(ItemInstance item, string work) => QuestOrder(work) is null ? !item.IsQuestItem : item.IsQuestItem;

    /// <summary>The way to the smith from an item's own window, unless he is not there yet, works on it, or can do no more for it.</summary>
    /// <param name="done">Called after every reinforcement.</param>
    public static void OpenReinforcementOf(ItemInstance item, Action done)
    {
        if (ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.Blacksmith, notify: true)) return;

        if (item.IsModifying) UiWinSimpleNotification.CreateA1(ConstString.UI_Reclassify_NotAvailableByModifying);
        else if (item.ReinforceLevel < SharedConstants.MaxItemReinforceLevel) UiWinBlacksmith.CreateReinforceWinWith(item, done);
        else UiWinSimpleNotification.CreateA1(ConstString.UI_HeroDetailControl_Reinforce_MaxLevel);
    }

    /// <param name="done">Called after every reclassification. The item is another object by then, with the same id.</param>
    public static void OpenReclassificationOf(ItemInstance item, Action done)
    {
        if (!ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.BlackSmith_Evo_Mod, notify: true))
            UiWinPopUpSelectCatalyst.Create(item, done);
    }

    /// <summary>The ways to the smith look switched off until he can be visited. A tap still says which quest brings him.</summary>
    public static void ShowWhatIsOpen(SceneObject reinforce, SceneObject reclassify)
    {
        Show(reinforce, MainQuestLockContentType.Blacksmith);
        Show(reclassify, MainQuestLockContentType.BlackSmith_Evo_Mod);

        static void Show(SceneObject way, MainQuestLockContentType content) =>
            way.Get<Button>()!.LooksOff = ContentUnlockConditionChecker.IsContentLocked(content, notify: false);
    }

    public static void CountForQuests(string work) => DeedProcedure.Report(new Deed(PubRareRequestMissionType.Blacksmith, work));

    public static void PlayScene(IEnumerator<Wait> scene)
    {
        Game.GlobalEffectSoundManager.PlayBlackSmithCommonEnterDirectSound();
        Game.Run(scene);
    }

    /// <summary>Items to show, from counts by kind.</summary>
    public static ItemInstance[] Stacks(Dictionary<int, int> counts) =>
        [.. counts.Select(pair => Game.ItemGenSpec.CreateMiscItem(pair.Key, pair.Value))];

    /// <summary>In the bag, or in the slot in which the old one was worn.</summary>
    public static void Replace(ItemInstance oldItem, ItemInstance newItem)
    {
        if (oldItem.IsWorn)
        {
            HeroProcedure.EquipItem(Game.PlayerData.HeroManager.FindById(oldItem.OwnerHeroInstanceId), newItem, oldItem.EquippedSlotIndex);
            return;
        }

        Game.PlayerData.InventoryData.RemoveItem(oldItem);
        Game.PlayerData.InventoryData.AddItem(newItem, isNew: false);
    }

    public static void RefreshWearer(ItemInstance item)
    {
        if (item.IsWorn) StatProcedure.Refresh(Game.PlayerData.HeroManager.FindById(item.OwnerHeroInstanceId));
    }

    /// <summary>A copy whose quality is still open.</summary>
    public static ItemInstance WithoutInnerGrade(ItemInstance item)
    {
        ItemInstance copy = item.Pack().Unpack(Game.ItemGenSpec);
        copy.InnerGrade = ItemInnerGrade.Invalid;
        return copy;
    }

    public static string Blue(string text) => BBCodeProcedure.SetBBCode(BBCodeType.Blue, text);

    public static string MainStatLine(ItemInstance item) => $"{ItemTexts.MainStatName(item)}  {ItemTexts.MainValue(item)}";

    public static string WorkbenchTitle(int workbenchIndex) =>
        string.Format(CultureInfo.InvariantCulture, ConstString.UI_Blacksmith_ItemModify_ModifyTableTitle, Room?.Level ?? 1)
        + string.Create(CultureInfo.InvariantCulture, $" {workbenchIndex + 1}");
}
