/*
 * Fills in the smith's form step by step: the piece, the workers, then the consent.
 * TimedWork.TryVisit opens the page and calls TrySend only after TryBegin has pressed Start on a
 * job that is ready.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Has the smith change the options of the best piece that there are stones for, or of the plainest.</summary>
internal sealed class Retune() : TimedWork(MenuItemType.Blacksmith, "Modify")
{
    protected override bool TrySend()
    {
        UiWinModifyItemOptionTargetSelection setup = PlayedGame.Window<UiWinModifyItemOptionTargetSelection>();
        Hand.Press(setup, "Item/Choose");
        UiWinModifyItemTargetItemSelection choice = PlayedGame.Window<UiWinModifyItemTargetItemSelection>();
        List<ItemInstance> offered = [.. choice.EquipListController.IconDataList.Select(entry => entry.TargetData!)];
        // Find takes the first piece in the list's own order that there are stones for. If there
        // is none, the last one is taken, so at least one piece has to be on offer.
        Hand.Choose(choice.EquipListController, offered.Find(HasStonesFor) ?? offered[^1], "Items/View");
        Hand.Press(choice, "OK");
        Hand.Press(setup, "Workers/Choose");
        UiWinModifyItemTargetHeroSelection workers = PlayedGame.Window<UiWinModifyItemTargetHeroSelection>();
        Hand.ChooseBest(workers.Picker);
        Hand.Press(workers, "OK");
        // If the choice of workers stays open, it was not accepted, and the form behind it can't
        // be sent off.
        if (workers.IsInStack) return false;
        Hand.Press(setup, "OK");
        Hand.Agree();
        return !setup.IsInStack;
    }

    private static bool HasStonesFor(ItemInstance item)
    {
        ItemGenModifySpec price = Game.ItemGenSpec.GetModifySpec(item.ItemRarity, isHonor: false);
        return PlayerHoldings.Current.CountOf(price.Material1) >= price.Quantity1;
    }
}
