/*
 * Credits the results of claimed mails to the player and then opens one window to show them.
 * Process goes through all results first, handing each to the step for its action type, and
 * collects the equipment, heroes and other items it gets. Only after that does it choose what to
 * present, so everything is credited even when just a part is shown. It is called from the
 * callback of a claim, with the mails that were asked for and the results that came back.
 */
using ChatServer.Definitions;
using Orvane.Client.Network.Definitions;

namespace Quillmoor;

/// <summary>Adds what claimed mails have paid to the player's state, and presents one kind of it.</summary>
public static class MailActionRewardProcessor
{
    private static PlayerData Player => Game.PlayerData;

    /// <param name="mailList">The mails that were claimed.</param>
    public static void Process(MailInfoViewOnly[] mailList, MailActionResult[] resultList)
    {
        List<ItemInstance> equipment = [], others = [];
        List<HeroData> heroes = [];
        foreach (MailActionResult result in resultList)
        {
            // Action types without a case add nothing.
            switch (result.ActionType)
            {
                case MailActionTypes.IssueEquipmentItemAction:
                    // The result itself has only the mail's ID. The mail is looked up because its
                    // Parameters may name the place where the piece was found.
                    equipment.AddRange(TakeEquipment(result.GetResult<List<ItemInfo>>()!, Array.Find(mailList, mail => mail.ID == result.MailID)));
                    break;
                // ConvertAll calls Hire once for each hero, so this line both hires them and
                // collects them for the window.
                case MailActionTypes.IssueHeroAction: heroes.AddRange(result.GetResult<List<HeroInfo>>()!.ConvertAll(Player.HeroManager.Hire)); break;
                case MailActionTypes.IssueMiscItemAction: others.Add(TakeMiscItem(result.GetResult<IssueMiscItemResult>()!)); break;
                case MailActionTypes.IssueMoney: TakeMoney(result.GetResult<IssueMoneyResult>()!); break;
            }
        }

        GachaPresentationManager book = Game.GlobalObjects.GachaPresentationManager;
        // The first kind that is present wins: equipment, then heroes, then other items, then
        // money. Two swords and some gold in one claim are all credited, but only the first sword
        // is shown. The money window alone gets the whole result list, because it adds up the
        // sums.
        if (equipment is [var piece, ..]) book.StartOpenBook(() => UiWinPopUpCashShopEquipGachaResult.Create([piece], productSpec: null));
        else if (heroes is [var hero, ..]) book.StartOpenBook(() => UiWinPopUpCashShopHeroGachaResult.Create([hero], null, null));
        else if (others is [var item, ..]) UIWinPopUpGetHeroItemMailBox.Create(item);
        else if (resultList.Any(result => result.ActionType == MailActionTypes.IssueMoney)) UIWinAmountOfGoodsGainedforMailBox.Create(resultList);
    }

    private static List<ItemInstance> TakeEquipment(List<ItemInfo> pieces, MailInfoViewOnly? mail) => pieces.ConvertAll(packed =>
    {
        ItemInstance item = packed.Unpack(Game.ItemGenSpec);
        Player.InventoryData.AddItem(item, isNew: true);
        // No announcement without a mail, without parameters or without a location among them.
        if (mail?.Parameters?.GetValueOrDefault(ChatMessages.LocationKey) is { } location) Announce(item, location);
        return item;
    });

    /// <summary>
    /// Does nothing while there is no chat.
    /// </summary>
    private static void Announce(ItemInstance item, string location) => Game.Chat?.GeneralChannel.NoticeTakedItem(
        item.BaseItemIndex, item.Options, item.OptionValues, item.ItemRarity, item.InnerGrade, location, item.SuperGrandSlammerName);

    /// <summary>
    /// The inventory is raised by index and count; the instance returned is made separately, for
    /// the window to show.
    /// </summary>
    private static ItemInstance TakeMiscItem(IssueMiscItemResult stack)
    {
        Player.InventoryData.AddMiscItem(stack.BaseItemIndex, stack.Count);
        return Game.ItemGenSpec.CreateMiscItem(stack.BaseItemIndex, stack.Count);
    }

    /// <summary>
    /// Gem and PaidGem are credited separately here, though the window of sums counts them as one
    /// currency. A type without a case changes nothing.
    /// </summary>
    private static void TakeMoney(IssueMoneyResult money)
    {
        switch (money.MoneyType)
        {
            case MoneyTypes.Gem: AccountProcedure.IncreaseGem(money.Count); break;
            case MoneyTypes.PaidGem: AccountProcedure.IncreasePaidGem(money.Count); break;
            case MoneyTypes.Gold: AccountProcedure.IncreaseGold(money.Count, needSoundExplicitly: true); break;
            case MoneyTypes.Mileage: AccountProcedure.IncreaseMileage(money.Count); break;
            case MoneyTypes.Stamina: AccountProcedure.IncreaseStamina(money.Count); break;
            case MoneyTypes.FriendshipPoint: AccountProcedure.IncreaseFriendshipPoint(money.Count); break;
            case MoneyTypes.InfiniteCoin: AccountProcedure.IncreaseInfiniteCoin(money.Count); break;
        }
    }
}
