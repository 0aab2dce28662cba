/*
 * Improves those worn pieces that the smith offers and that the materials suffice for, each at
 * most once per run. TryRun is true if at least one piece was improved, even if a later one
 * failed.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Has the smith improve what the best party wears, the least improved piece first, as far as the materials are there.</summary>
internal sealed class ReinforceGear : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        List<ItemInstance> worn = [.. StrongestParty.Heroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>()];
        bool isDone = false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Inn, MenuItemType.Blacksmith);
            Hand.TurnTo("Reinforce");
            UiWinItemReinforce page = PlayedGame.Window<UiWinBlacksmith>().ReinforceWin;
            InventoryControllerEquip items = page.Owner.Find<InventoryControllerEquip>()!;
            IEnumerable<ItemInstance> offered = items.IconDataList.Select(entry => entry.TargetData!).Where(worn.Contains);
            // The order is settled before the first improvement. Levels 3, 0 and 1 are worked on
            // as 0, 1 and 3, and the piece that rises from 0 to 1 gets no second turn.
            foreach (ItemInstance item in offered.OrderBy(item => item.ReinforceLevel).ToList())
            {
                Hand.Choose(items, item, "Reinforce/Items/View");
                if (!page.SelectedItemControl.Materials.CanPass()) continue;
                Hand.Press("Reinforce/Start");
                // A notice in place of the result ends the whole round, and isDone keeps what was
                // reached before.
                if (!Hand.Gets<WinItemReinforceResultPopup>()) return;
                isDone = true;
                Hand.CloseAllAbove<UiWinBlacksmith>();
            }
        });
        return isDone;
    }
}
