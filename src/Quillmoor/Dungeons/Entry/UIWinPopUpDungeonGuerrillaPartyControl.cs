/*
 * Enters guerrilla stages and explains the refusals peculiar to them. The base class forms the
 * party and calls Send; the permit gives the party its ID, starts the run, and only then are the
 * play counted and the costs taken. A refusal passes through FailOver, which asks Explain first.
 */
namespace Quillmoor;

/// <summary>Enters a secret stage that has been found.</summary>
public sealed class UIWinPopUpDungeonGuerrillaPartyControl(GuerrillaDungeonStageSpec targetStageSpec)
    : DungeonPartyControl(targetStageSpec, PartyType.GuerrillaDungeon)
{
    /// <summary>For a party that the server has let in, also one from before a restart.</summary>
    public static void DungeonEnter(PartyData party) => BeginRun(party, Game.GuerrillaDungeonController);

    protected override void Send(PartyData party, bool isUseTicket, bool isInvokedFromTutorial)
    {
        GuerrillaDungeonEnterInfo request = new()
        {
            TargetStageSpec = party.TargetStageSpec.UniqueName,
            PartyMembers = party.HeroInstanceIdList,
            HelpItemUniqueIndex = HelpItemIndexOf(party),
        };
        Game.Network.GuerrillaDungeon.Enter(request, permit =>
        {
            // Comes before DungeonEnter, so that the run starts with the server's ID in place of
            // the 0 the party was formed with.
            party.SetInstanceID(permit.PartyID);
            DebugPellix.Log("Guerrilla dungeon enter : party id " + permit.PartyID);
            DungeonEnter(party);
            CountPlay(QuestSpec.MissionTypes.GuerrillaDungeonPlayCount);
            PayForEntry(party, targetStageSpec.RequireActingpower);
            Recent.SetRecentlyEnteredGuerrillaDungeon(targetStageSpec);
        }, FailOver(party));
    }

    /// <summary>
    /// Each case that returns true also ends the attempt: FailOver then answers NONE and discards
    /// the party.
    /// </summary>
    protected override bool Explain(ServerFailureType failure)
    {
        switch (failure)
        {
            // Only a message: the windows stay open and the player can choose another stage. The
            // two cases below also reload the event info and close the window stack.
            case ServerFailureType.GuerrillaDungeon_NotOpenedDungeon:
                UiWinSimpleNotification.CreateA1(ConstString.UI_GuerrillaDungeonCannotEnter);
                return true;
            case ServerFailureType.GuerrillaDungeon_ClearCountLimited:
                NotifyAndLeave(ConstString.UI_GuerrillaDungeon_ClearCountLimit);
                return true;
            case ServerFailureType.GuerrillaDungeon_NotOpenedEvent:
                NotifyAndLeave(ConstString.UI_Warning_ExpiredEventDungeon);
                return true;
            default:
                return false;
        }
    }
}
