using Orvane.Base.Common.Spec;

namespace Quillmoor.Tests.Road;

/// <summary>Has the smith change the options of the best piece of equipment.</summary>
internal sealed class Retune() : TimedWork(MenuItemType.Blacksmith, "More")
{
    protected override bool TrySend()
    {
        UiWinModifyItemOptionTargetSelection setup = PlayedGame.Window<UiWinModifyItemOptionTargetSelection>();
        Hand.Press(setup, "Item/Choose");
        Hand.Press(nameof(UiWinModifyItemTargetItemSelection) + "/Items/StandardIcon", nameof(UiWinModifyItemTargetItemSelection) + "/OK");
        Hand.Press(setup, "Workers/Choose");
        UiWinModifyItemTargetHeroSelection workers = PlayedGame.Window<UiWinModifyItemTargetHeroSelection>();
        Hand.ChooseBest(workers.Picker);
        Hand.Press(workers, "OK");
        if (workers.IsInStack) return false;
        Hand.Press(setup, "OK");
        Hand.Agree();
        return !setup.IsInStack;
    }
}
