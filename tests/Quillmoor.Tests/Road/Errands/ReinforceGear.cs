using Hearth;
using Orvane.Base.Common.Spec;

namespace Quillmoor.Tests.Road;

/// <summary>Has the smith improve the best piece of equipment in sight for which the materials are there.</summary>
internal sealed class ReinforceGear : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        bool isDone = false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Inn, MenuItemType.Blacksmith);
            Hand.Press("Reinforce tab/Picture");
            UiRequiredMaterialsHolder materials = PlayedGame.Window<UiWinBlacksmith>().ReinforceWin.SelectedItemControl.Materials;
            foreach (SceneObject item in SceneNames.FindAll("Reinforce/Items/StandardIcon").FindAll(Hand.CanReach))
            {
                PlayedGame.Tap(item);
                if (!materials.CanPass()) continue;
                Hand.Press("Reinforce/Start");
                isDone = Hand.Gets<WinItemReinforceResultPopup>();
                return;
            }
        });
        return isDone;
    }
}
