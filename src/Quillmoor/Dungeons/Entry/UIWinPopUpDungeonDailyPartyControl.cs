/*
 * Asks the server to let a party into a weekly stage, and starts the run and settles the costs
 * when it agrees.
 */
namespace Quillmoor;

/// <summary>Enters a stage of today's dungeon.</summary>
public sealed class UIWinPopUpDungeonDailyPartyControl(WeeklyDungeonStageSpec targetStageSpec)
    : DungeonPartyControl(targetStageSpec, PartyType.WeeklyDungeon)
{
    /// <summary>For a party that the server has let in, also one from before a restart.</summary>
    public static void DungeonEnter(PartyData party) => BeginRun(party, Game.WeeklyDungeonController);

    protected override void Send(PartyData party, bool isUseTicket, bool isInvokedFromTutorial)
    {
        WeeklyDungeonEnterInfo request = new()
        {
            TargetStageSpec = party.TargetStageSpec.UniqueName,
            PartyMembers = party.HeroInstanceIdList,
            HelpItemUniqueIndex = HelpItemIndexOf(party),
        };
        Game.Network.WeeklyDungeon.Enter(request, permit =>
        {
            // The party was formed with the ID 0 and needs the server's ID before its run begins.
            party.SetInstanceID(permit.PartyID);
            DungeonEnter(party);
            CountPlay(QuestSpec.MissionTypes.DailyDungeonPlayCount);
            // Stays out of DungeonEnter, which also resumes runs that have been paid for. A
            // refusal never gets here, so it costs nothing.
            PayForEntry(party, targetStageSpec.RequireActingpower);
            Recent.SetRecentlyEnteredDailyDungeon(targetStageSpec);
        }, FailOver(party));
    }
}
