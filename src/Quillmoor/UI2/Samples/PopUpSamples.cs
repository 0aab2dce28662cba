/*
 * Collects small methods that each open one popup or banner with harmless sample values. Nothing
 * here calls them directly: FoundIn gathers them through their Sample attributes into All, whose
 * keys come from the types named there. The texts, the quest and the loot are properties, so the
 * game's tables are read when a sample runs and not when All is filled.
 */
namespace Quillmoor;

/// <summary>For developers: opens each common popup and banner as the game would, in the player's language.</summary>
public static class PopUpSamples
{
    private const float WaitingSeconds = 2;
    /// <summary>
    /// One index stands twice, so Loot contains two separate entries of the same item.
    /// </summary>
    private static readonly int[] LootIndexes = [211010, 500001, 500001, 740001, 111010];

    /// <summary>By the name of the type that comes up. The game's tables must be loaded. The error popup ends the session, as always.</summary>
    public static IReadOnlyDictionary<string, Action> All { get; } = WindowSamples.FoundIn(typeof(PopUpSamples));

    private static string MoreRoom =>
        string.Format(ConstString.UI_InventoryExtendConfirmEquipment, Game.QuillmoorConstantSpecManager.Constants.InventoryExtendedSize);

    /// <summary>
    /// A new spec at each call, made up here and not taken from the quest tables. The value is the
    /// name of the level type as text, "Blacksmith".
    /// </summary>
    private static MainQuestSpec OpensSmithy => new()
    {
        OpenContentType = MainQuestOpenContentType.Floor,
        OpenContentValue = nameof(LevelType.Blacksmith),
        OpenContentText = "Open_Floor",
        OpenContentIcon = "anvil",
    };

    /// <summary>
    /// Each index must be in the item table, since the result of the lookup is used without a null
    /// check.
    /// </summary>
    private static List<ItemInfo> Loot =>
        [.. LootIndexes.Select(index => Game.ItemGenSpec.CreateVanillaItem(Game.ItemGenSpec.FindBaseSpec(index)!, true).Pack())];

    [Sample(typeof(UiWinSimpleNotification))]
    private static void Notification() => UiWinSimpleNotification.CreateA1(ConstString.UI_InventorySizeIsAlreadyMaxMsg);

    /// <summary>
    /// No handlers are given, so both buttons only close the window, and the back key isn't bound
    /// to Cancel.
    /// </summary>
    [Sample(typeof(UiWinSimpleConfirm))]
    private static void Confirm() => UiWinSimpleConfirm.CreateB1(ConstString.UI_ApplicationExitMsg);

    /// <summary>
    /// The two currencies are only button texts here; with three null handlers no choice has a
    /// consequence.
    /// </summary>
    [Sample(typeof(UiWinSimpleSelection))]
    private static void Selection() =>
        UiWinSimpleSelection.CreateB2(null, ConstString.UI_GiveUpBattle, ConstString.Gold, null, ConstString.Gem, null, null);

    /// <summary>
    /// Uses the overload with a title and an id, so no level data is needed.
    /// </summary>
    [Sample(typeof(UiWinMoreInfo))]
    private static void MoreInfo() => UiWinMoreInfo.Create(UiProcedure.LevelTypeToString(LevelType.Blacksmith), "Inn_Blacksmith");

    [Sample(typeof(UIWinOpenContentConfirm))]
    private static void OpenContentConfirm() => UIWinOpenContentConfirm.Create(OpensSmithy, null);

    /// <summary>
    /// The condition is true from the start, so WaitingSeconds alone decides how long the waiting
    /// message stands.
    /// </summary>
    [Sample(typeof(WinPopUp2C1))]
    private static void Waiting() => WinPopUp2C1.CreateC1WithoutTimer(ConstString.UI_MercenaryTrade_EnterWaitTitle,
        ConstString.UI_MercenaryTrade_EnterWaitingMsg, ConstString.UI_MercenaryTrade_EnterWaitingDoneMsg, () => true, null, WaitingSeconds);

    /// <summary>
    /// This and the next three differ in currency and amount; the question about more room is the
    /// same, and no handler is given.
    /// </summary>
    [Sample(typeof(UiWinSimpleConfirmUseGem))]
    private static void ConfirmUseGem() => UiWinSimpleConfirmUseGem.Create(10, MoreRoom, null, null);

    [Sample(typeof(UiWinSimpleConfirmUseGold))]
    private static void ConfirmUseGold() => UiWinSimpleConfirmUseGold.Create(2500, MoreRoom, null, null);

    [Sample(typeof(UiWinSimpleConfirmUseMedal))]
    private static void ConfirmUseMedal() => UiWinSimpleConfirmUseMedal.Create(30, MoreRoom, null, null);

    [Sample(typeof(UiWinSimpleConfirmUseMimicCoin))]
    private static void ConfirmUseMimicCoin() => UiWinSimpleConfirmUseMimicCoin.Create(120, MoreRoom, null, null);

    /// <summary>
    /// The short form, with the sale message and no handler; the amount is long enough to show the
    /// thousands separator.
    /// </summary>
    [Sample(typeof(WinAmountOfGoodsGained))]
    private static void AmountOfGoodsGained() => WinAmountOfGoodsGained.CreateGold(12500);

    [Sample(typeof(ResultSample))]
    private static void Result() => ResultSample.Create(Loot);

    [Sample(typeof(UiWinPopupChangeUserName))]
    private static void ChangeUserName() => UiWinPopupChangeUserName.Create(null);

    /// <summary>
    /// Announces the level after the current one; the account's level is only read.
    /// </summary>
    [Sample(typeof(UiSysMsgLevelUp))]
    private static void LevelUp() => UiSysMsgLevelUp.CreateAndPushMessage(Game.PlayerData.AccountData.AccountLevel + 1);

    [Sample(typeof(UiSysMsgRequestClear))]
    private static void RequestClear() => UiSysMsgRequestClear.CreateAndPushMessage(ConstString.UI_CompletedPubQuest);

    [Sample(typeof(UiWinErrorNotification))]
    private static void ErrorNotification() => UiWinErrorNotification.Create(ConstString.ServerResponseFailed);
}
