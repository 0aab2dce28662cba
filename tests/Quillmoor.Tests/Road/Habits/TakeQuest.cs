/*
 * Takes a quest only while none is started: presses Take, then OK in the window that asks for
 * confirmation.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Takes the next main quest at the pub.</summary>
internal sealed class TakeQuest : IHabit
{
    public bool TryAct(Innkeeper player)
    {
        if (Innkeeper.Story.StartedQuest is not null) return false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Inn, MenuItemType.Pub);
            Hand.Press(nameof(UiWinPubMainQuestController) + "/Take", nameof(UiWinSimpleConfirm) + "/OK");
        });
        return true;
    }
}
