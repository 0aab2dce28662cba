namespace Quillmoor;

/// <summary>For developers: opens each common popup and banner as the game would, in the player's language.</summary>
public static class PopUpSamples
{
    private const float WaitingSeconds = 2;
    private static readonly int[] LootIndexes = [211010, 500001, 500001, 740001, 111010];

    /// <summary>By the name of the type that comes up. The game's tables must be loaded. The error popup ends the session, as always.</summary>
    public static IReadOnlyDictionary<string, Action> All { get; } = new Dictionary<string, Action>
    {
        [nameof(UiWinSimpleNotification)] = () => UiWinSimpleNotification.CreateA1(ConstString.UI_InventorySizeIsAlreadyMaxMsg),
        [nameof(UiWinSimpleConfirm)] = () => UiWinSimpleConfirm.CreateB1(ConstString.UI_ApplicationExitMsg),
        [nameof(UiWinSimpleSelection)] = () =>
            UiWinSimpleSelection.CreateB2(null, ConstString.UI_StaminaRefillMsg, ConstString.Gold, null, ConstString.Gem, null, null),
        [nameof(UiWinMoreInfo)] = () => UiWinMoreInfo.Create(UiProcedure.LevelTypeToString(LevelType.Blacksmith), "Inn_Blacksmith"),
        [nameof(UIWinOpenContentConfirm)] = () => UIWinOpenContentConfirm.Create(OpensSmithy, null),
        [nameof(WinPopUp2C1)] = () => WinPopUp2C1.CreateC1WithoutTimer(ConstString.UI_MercenaryTrade_EnterWaitTitle,
            ConstString.UI_MercenaryTrade_EnterWaitingMsg, ConstString.UI_MercenaryTrade_EnterWaitingDoneMsg, () => true, null, WaitingSeconds),
        [nameof(UiWinSimpleConfirmUseGem)] = () => UiWinSimpleConfirmUseGem.Create(10, MoreRoom, null, null),
        [nameof(UiWinSimpleConfirmUseGold)] = () => UiWinSimpleConfirmUseGold.Create(2500, MoreRoom, null, null),
        [nameof(UiWinSimpleConfirmUseMedal)] = () => UiWinSimpleConfirmUseMedal.Create(30, MoreRoom, null, null),
        [nameof(UiWinSimpleConfirmUseMimicCoin)] = () => UiWinSimpleConfirmUseMimicCoin.Create(120, MoreRoom, null, null),
        [nameof(WinAmountOfGoodsGained)] = () => WinAmountOfGoodsGained.CreateGold(12500),
        [nameof(ResultSample)] = () => ResultSample.Create(Loot),
        [nameof(UiWinPopupChangeUserName)] = () => UiWinPopupChangeUserName.Create(null),
        [nameof(UiSysMsgLevelUp)] = () => UiSysMsgLevelUp.CreateAndPushMessage(Game.PlayerData.AccountData.AccountLevel + 1),
        [nameof(UiSysMsgRequestClear)] = () => UiSysMsgRequestClear.CreateAndPushMessage(ConstString.UI_CompletedPubQuest),
        [nameof(UiWinErrorNotification)] = () => UiWinErrorNotification.Create(ConstString.ServerResponseFailed),
    };

    private static GameInstance Game => GameInstance.Instance;

    private static string MoreRoom =>
        string.Format(ConstString.UI_EquipInventoryExtendConfirmFormatMsg, Game.QuillmoorConstantSpecManager.Constants.InventoryExtendedSize);

    private static MainQuestSpec OpensSmithy => new()
    {
        OpenContentType = MainQuestOpenContentType.Floor,
        OpenContentValue = nameof(LevelType.Blacksmith),
        OpenContentText = "Open_Floor",
        OpenContentIcon = "anvil",
    };

    private static List<ItemInfo> Loot =>
        [.. LootIndexes.Select(index => Game.ItemGenSpec.CreateVanillaItem(Game.ItemGenSpec.FindBaseSpec(index)!, true).Pack())];
}
