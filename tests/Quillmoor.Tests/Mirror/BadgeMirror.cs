/*
 * Works out which badges of the inn's menu should be lit and compares that with what the menu
 * shows. For works that end at a set time, Finished reads the server's account and passes its
 * verdict to Lit, which compares. The other badges are judged by the client's own data, so a
 * difference there means that the client's menu and data disagree, whatever the report calls "the
 * server".
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

/// <summary>
/// A badge is lit exactly while something can be taken or done where it leads. A clock that leaps just before a restart leaves the client no frame
/// to notice: play <c>skip</c> instead.
/// </summary>
internal sealed class BadgeMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        MenuControl menu = Game.GlobalObjects.InnBottomMenu;
        AccountInfo saved = server.Account;
        Finished(MenuItemType.Library, saved.FloorReinforceStatus.Values.Select(work => work.EndTime));
        Finished(MenuItemType.Bedroom, saved.BedInfo.Values.Select(stay => stay.FinishTime));
        Finished(MenuItemType.Restaurant, saved.RestaurantProductionInfo.Values.Select(job => job.FinishTime));
        Finished(MenuItemType.AlchemyRoom, saved.AlchemyProductionInfo.Values.Select(job => job.FinishTime));
        Finished(MenuItemType.Blacksmith, saved.BlacksmithWorkInfo.Values.Select(job => job.FinishTime));
        Finished(MenuItemType.TrainingRoom, saved.TrainingRoomInfo.Values.Select(job => job.FinishTime));
        Finished(MenuItemType.GameRoom, saved.GameMachineInfo.Values.Select(play => play.FinishTime));
        Lit(MenuItemType.Pub,
            client.PubRequestDataManager.AcceptedCommissions.Exists(one => one.IsGoalReached) || client.MainQuestDataManager.IsGoalReached);
        Lit(MenuItemType.Lobby, client.MailBox.MailList.Exists(mail => MailBox.KindOf(mail) == MailBoxType.FriendRequest));
        // The search starts from what the player owns, so a stored id whose hero or item is gone
        // does not call for a lit badge.
        Lit(MenuItemType.HeroInventory,
            client.HeroManager.AllHiredHeroes.Exists(hero => client.LocalStorage.NewHeroStroage.Has(hero.InstanceID))
            || client.InventoryData.EquipItemList.Exists(item => client.LocalStorage.NewEquipmentStorage.Has(item.InstanceID)));

        check.Same(
            "badge of the mail box",
            MenuPanel.Instance!.InnMenuController.NewMailNotiIcon.Owner.Active,
            client.MailBox.HasRewards || client.MailBox.HasUnreadTextMail);

        // One ended work is enough, and an end equal to now counts as ended. Without works, Any
        // gives false and the badge must be dark.
        void Finished(MenuItemType item, IEnumerable<UTCDateTime> ends) => Lit(item, ends.Any(end => end <= TimeManager.Now));

        // An item that the menu does not have is passed over.
        void Lit(MenuItemType item, bool isExpected)
        {
            if (menu.HasMenuItem(item)) check.Same($"badge of {item}", menu.HasNewEvent(item), isExpected);
        }
    }
}
