using Orvane.Base.Common.Spec;

namespace Quillmoor.Tests.Road;

/// <summary>Has the smith improve the best piece of equipment.</summary>
internal sealed class ReinforceGear : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        bool isDone = false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Inn, MenuItemType.Blacksmith);
            Hand.Press("Reinforce tab/Picture", "Reinforce/Items/StandardIcon", "Reinforce/Start");
            isDone = Hand.Gets<WinItemReinforceResultPopup>();
        });
        return isDone;
    }
}
