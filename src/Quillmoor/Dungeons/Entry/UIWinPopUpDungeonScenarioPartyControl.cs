/*
 * Takes a party into a campaign stage. Send asks the server for entry, and everything else waits
 * for its permit: the party gets its instance id, DungeonEnter builds the dungeon and begins the
 * run, and then the play is counted, the entry paid and the stage remembered as recent.
 */
namespace Quillmoor;

/// <summary>Enters a stage of the campaign.</summary>
public sealed class UIWinPopUpDungeonScenarioPartyControl(ScenarioDungeonStageSpec targetStageSpec)
    : DungeonPartyControl(targetStageSpec, PartyType.ScenarioDungeon)
{
    /// <summary>For a party that the server has let in, also one from before a restart.</summary>
    public static void DungeonEnter(PartyData party, bool isInvokedFromTutorial)
    {
        ScenarioDungeonController controller = Game.ScenarioDungeonController;
        BeginRun(party, controller, controller.CreateDungeonAndAssignHeroes(party, isInvokedFromTutorial), Game.TutorialManager.IsPlayingTutorial);
    }

    protected override void Send(PartyData party, bool isUseTicket, bool isInvokedFromTutorial)
    {
        ScenarioDungeonEnterInfo request = new()
        {
            TargetStageSpec = party.TargetStageSpec.UniqueName,
            PartyMembers = party.HeroInstanceIdList,
            HelpItemUniqueIndex = HelpItemIndexOf(party),
            IsInTutorial = isInvokedFromTutorial,
        };
        Game.Network.ScenarioDungeon.Enter(request, permit =>
        {
            // Set before DungeonEnter, which hands this same party to the controller and to the
            // run.
            party.SetInstanceID(permit.PartyID);
            DungeonEnter(party, isInvokedFromTutorial);
            CountPlay(QuestSpec.MissionTypes.ScenarioDungeonPlayCount);
            PayForEntry(party, permit.UsedAP);
            Recent.SetRecentlyEnteredScenarioDungeon(targetStageSpec);
        }, FailOver(party));
    }
}
