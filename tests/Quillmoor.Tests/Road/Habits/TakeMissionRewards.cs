/*
 * Collects rewards page by page. CanClaim asks the mission data, and so decides whether the window
 * is opened at all, which tabs are turned to and how long to go on. Claim does the tapping on the
 * screen.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Takes what missions and achievements pay.</summary>
internal sealed class TakeMissionRewards : IHabit
{
    private static readonly (QuestSpec.Types Type, string Tab)[] Pages =
        [(QuestSpec.Types.DailyMission, "Daily"), (QuestSpec.Types.WeeklyMission, "Weekly"), (QuestSpec.Types.Achievement, "Achievements")];

    private static MissionManager Missions => Game.PlayerData.MissionManager;

    public bool TryAct(Innkeeper player)
    {
        if (!Array.Exists(Pages, page => CanClaim(page.Type))) return false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Quest, MenuItemType.Quest);
            foreach ((QuestSpec.Types type, string tab) in Pages)
            {
                if (!CanClaim(type)) continue;
                Hand.Press(tab + " tab/Picture");
                while (CanClaim(type)) Claim();
            }
        });
        return true;
    }

    /// <summary>
    /// Asked anew after each claim, as this is what ends the loop in TryAct.
    /// </summary>
    private static bool CanClaim(QuestSpec.Types type) => Missions.GetListedSpecs(type).Any(Missions.CanClaim);

    /// <summary>What can be claimed comes first in the list.</summary>
    private static void Claim()
    {
        // Counts on a claimable row being in the scene, so the tab of the same type has to be open
        // and CanClaim has to be true.
        PlayedGame.Tap(Scene.FindAll<MissionListItem>().First(row => row.Shown!.IsClaimable).ReceiveButtonSprite.Owner);
        Hand.Rest();
        Hand.CloseAllAbove<UiWinQuest>();
    }
}
