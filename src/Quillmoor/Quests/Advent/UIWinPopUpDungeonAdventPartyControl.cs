/*
 * Sends the party to the server and begins the run once it is let in. `Send` builds the request,
 * and its callback gives the party the server's ID, starts the stage and takes the price. A
 * refusal goes to the handler from `FailOver`, and `Explain` has the words for an advent that is
 * not open.
 */
namespace Quillmoor;

/// <summary>Enters a stage of the advent, for stamina or for tickets.</summary>
public sealed class UIWinPopUpDungeonAdventPartyControl(AdventDungeonStageSpec targetStageSpec)
    : DungeonPartyControl(targetStageSpec, PartyType.AdventDungeon)
{
    /// <summary>For a party that the server has let in, also one from before a restart.</summary>
    public static void DungeonEnter(PartyData party) => BeginRun(party, Game.AdventDungeonController);

    protected override void Send(PartyData party, bool isUseTicket, bool isInvokedFromTutorial)
    {
        AdventDungeonEnterInfo request = new()
        {
            TargetStageSpec = targetStageSpec.UniqueName,
            PartyMembers = party.HeroInstanceIdList,
            IsUseTicket = isUseTicket,
            HelpItemUniqueIndex = HelpItemIndexOf(party),
        };
        Game.Network.AdventDungeon.Enter(request, permit =>
        {
            // The ID has to be set before the run begins, since it is what the server knows this
            // party by.
            party.SetInstanceID(permit.PartyID);
            DungeonEnter(party);
            // Entry costs one or the other. For a stage priced at 10 stamina or 1 ticket, a ticket
            // entry uses 1 ticket and passes 0 stamina to `PayForEntry`, which is called in both
            // cases.
            if (isUseTicket) Game.PlayerData.AccountData.UseAdventTicket(targetStageSpec.RequireActingticket);
            PayForEntry(party, isUseTicket ? 0 : targetStageSpec.RequireActingpower);
        }, FailOver(party));
    }

    /// <summary>
    /// True means that the player has been told and the window left; false marks a failure that has
    /// no words here.
    /// </summary>
    protected override bool Explain(ServerFailureType failure)
    {
        if (failure != ServerFailureType.AdventDungeon_NotOpenedDungeon) return false;
        NotifyAndLeave(ConstString.UI_AdventDungeonNotOpenedMsg);
        return true;
    }
}
