/*
 * Collects at the pub when a quest is started but none is unfinished. Windows are then closed
 * until the story is no longer handing in.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Takes the reward of a main quest that is done.</summary>
internal sealed class HandInQuest : IHabit
{
    public bool TryAct(Innkeeper player)
    {
        if (Innkeeper.Story is not { StartedQuest: not null, UnfinishedQuest: null }) return false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Inn, MenuItemType.Pub);
            Hand.Press(nameof(UiWinPubMainQuestController) + "/Collect");
            Hand.CloseAllUntil(() => !Innkeeper.Story.IsHandingIn);
        });
        return true;
    }
}
