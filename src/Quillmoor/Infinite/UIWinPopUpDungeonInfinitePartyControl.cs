namespace Quillmoor;

/// <summary>Enters the endless dungeon. The run's controller must know the round and the heroes by then.</summary>
public sealed class UIWinPopUpDungeonInfinitePartyControl(InfiniteDungeonStageSpec targetStageSpec)
    : DungeonPartyControl(targetStageSpec, PartyType.InfiniteDungeon)
{
    /// <summary>For a party that the server has let in.</summary>
    /// <param name="info">Of a run from before a restart.</param>
    public static void DungeonEnter(PartyData party, RetryDungeonInfo? info)
    {
        InfiniteDungeonController controller = Game.InfiniteDungeonController;
        BeginRun(party, controller, controller.CreateDungeonAndAssignHeroes(party, info));
    }

    protected override void Send(PartyData party, bool isUseTicket, bool isInvokedFromTutorial)
    {
        InfiniteDungeonController controller = Game.InfiniteDungeonController;
        InfiniteDungeonEnterInfo request = new()
        {
            TargetStageSpec = targetStageSpec.UniqueName,
            PartyMembers = party.HeroInstanceIdList,
            SkipWaveMembers = controller.GetSkipWaveHeroIds(),
            HelpItemUniqueIndex = HelpItemIndexOf(party),
            Round = controller.Round,
        };
        Game.Network.InfiniteDungeon.Enter(request, permit =>
        {
            party.SetInstanceID(permit.PartyID);
            DungeonEnter(party, info: null);
            CountPlay(QuestSpec.MissionTypes.MimicDungeonPlayCount);
            PayForEntry(party, stamina: 0);
            Recent.SetRecentlyEnteredInfiniteDungeon(targetStageSpec);
        }, FailOver(party));
    }
}
