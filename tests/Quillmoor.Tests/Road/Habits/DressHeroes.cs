/*
 * Puts on one better piece per call. TryAct goes through the best party hero by hero and slot by
 * slot, and stops at the first slot that FindBetter has something for. The search starts over with
 * each call, so repeated calls deal with the other slots until there is nothing better.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Road;

/// <summary>Gives the best party whatever the bag has better for them.</summary>
internal sealed class DressHeroes : IHabit
{
    private static List<ItemInstance> Bag => Game.PlayerData.InventoryData.EquipItemList;

    public bool TryAct(Innkeeper player)
    {
        foreach (HeroData hero in StrongestParty.Heroes)
        {
            for (int slot = 0; slot < hero.Equipments.Count; slot++)
            {
                if (FindBetter(hero, slot) is not { } item) continue;
                player.Step(() => Equip(hero, slot, item));
                return true;
            }
        }

        return false;
    }

    private static ItemInstance? FindBetter(HeroData hero, int slot)
    {
        ItemInstance? best = Bag.Where(item => !item.IsModifying && EquipRules.Fits(item.BaseSpec!, slot, hero.HeroSpec.HeroClassType))
            .MaxBy(item => item.MainValue);
        // An empty slot takes the best piece that fits. Otherwise it has to be strictly better:
        // over a worn 40, a 41 is put on but another 40 is not, as equal pieces could be swapped
        // on every call.
        return best is not null && (hero.Equipments[slot] is not { } worn || worn.MainValue < best.MainValue) ? best : null;
    }

    private static void Equip(HeroData hero, int slot, ItemInstance item)
    {
        Hand.Open(MenuCategoryType.Management, MenuItemType.HeroInventory);
        UiWinHeroManagement window = Window<UiWinHeroManagement>();
        Hand.Choose(window.HeroListController, hero);
        HeroInfoPanel panel = window.HeroInfoPanel;
        // The slot may be in any of the three rows, so its index is looked for in all of them.
        UiHeroEquipmentIcon place = new[] { panel.EquipmentIconUpdater, panel.RuneIconUpdater, panel.RelicIconUpdater }
            .SelectMany(row => row.Equipments).First(icon => icon.SlotIndex == slot);
        Tap(place.Owner);
        // The window with the choice has to settle before it is looked for.
        Hand.Rest();
        UIWinPopUpHeroDetailEquipItemControl choice = Window<UIWinPopUpHeroDetailEquipItemControl>();
        Tap(choice.EquipListController.Owner.FindAll<StandardIconHandler>().First(icon => icon.TargetItemData == item).Owner);
        Hand.Press(choice, "Equip");
    }
}
