/*
 * Parts with the hero of the least battle power who is idle and not in the strongest party. TryRun
 * is true only if the trade's result window comes up.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Road;

/// <summary>The weakest hero leaves with the broker.</summary>
internal sealed class SendHeroHome : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        bool hasLeft = false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Management, MenuItemType.HeroInventory);
            Hand.Press("Return");
            UiWinMercenaryTrade window = Window<UiWinMercenaryTrade>();
            HeroData? weakest = window.HeroController.IconDataList.Select(entry => entry.TargetData!).Except(StrongestParty.Heroes)
                .Where(hero => hero.ActionType.IsActionType(HeroActionType.DoNothing)).MinBy(hero => hero.Parameters.BattlePower());
            // MinBy gives null if the filters leave nobody, and hasLeft is then still false.
            if (weakest is null) return;
            Hand.Choose(window.HeroController, weakest);
            Hand.Press(window, "OK");
            while (Stack.Peek() is UiPopUp and not (UiWinSimpleNotification or WinPopUp2C1)) Hand.Press("OK");
            // The loop stops at a notice instead of pressing it away, so that Gets can still see
            // it and answer false.
            hasLeft = Hand.Gets<UiWinMercenaryTradeResult>();
        });
        return hasLeft;
    }
}
