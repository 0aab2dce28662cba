/*
 * Enters event stages, with a tutorial possible before the request and another in the dungeon.
 * EnterDungeonRequest may hold the entry back until the inn tutorial ends; the base method then
 * forms the party and calls Send, and the server's permit leads to DungeonEnter. Both tutorials
 * are judged by the cleared names in the account data.
 */
namespace Quillmoor;

/// <summary>Enters a stage of the visitor's event. On a first visit, a tutorial in the inn comes before the request.</summary>
public sealed class UIWinPopUpDungeonEventPartyControl(EventDungeonStageSpec targetStageSpec)
    : DungeonPartyControl(targetStageSpec, PartyType.EventDungeon)
{
    /// <summary>For a party that the server has let in, also one from before a restart.</summary>
    public static void DungeonEnter(PartyData party)
    {
        EventDungeonController controller = Game.EventDungeonController;
        // Read from the party's own stage, as this method is static and has no control to ask. The
        // cast holds only for parties of event stages.
        bool hasTutorial = IsUncleared(CommonCalculator.CollaborationDungeonTutorialName((EventDungeonStageSpec)party.TargetStageSpec));
        // While a tutorial plays, the run starts without a change of screen.
        BeginRun(party, controller, controller.CreateDungeonAndAssignHeroes(party, hasTutorial), Game.TutorialManager.IsPlayingTutorial);
    }

    public override void EnterDungeonRequest(
        List<HeroData> enteredPartyList, long formID, bool isUseTicket, ItemInstance? helpItem, bool isInvokedFromTutorial)
    {
        string? tutorial = targetStageSpec.CollaborationType switch
        {
            CollaborationType.Gorvath => TutorialNames.Gorvath_Sablewick_Tutorial_Inn,
            CollaborationType.Lindelle => TutorialNames.Lindelle_Tutorial_Inn,
            _ => null,
        };
        // A collaboration without an inn tutorial, or with a cleared one, goes straight to the
        // request.
        if (tutorial is not null && IsUncleared(CommonCalculator.CollaborationInnTutorialName(targetStageSpec)))
            TutorialManager.ActivateTutorialObjectAndStart(tutorial, EnterDungeonAfterTutorialFinished);
        else EnterDungeonAfterTutorialFinished();

        // Keeps the arguments until the tutorial calls back, so the party is formed only then.
        void EnterDungeonAfterTutorialFinished() => base.EnterDungeonRequest(enteredPartyList, formID, isUseTicket, helpItem, isInvokedFromTutorial);
    }

    protected override void Send(PartyData party, bool isUseTicket, bool isInvokedFromTutorial)
    {
        EventDungeonEnterInfo request = new()
        {
            TargetStageSpec = party.TargetStageSpec.UniqueName,
            PartyMembers = party.HeroInstanceIdList,
            HelpItemUniqueIndex = HelpItemIndexOf(party),
        };
        Game.Network.EventDungeon.Enter(request, permit =>
        {
            party.SetInstanceID(permit.PartyID);
            DungeonEnter(party);
            PayForEntry(party, targetStageSpec.RequireActingpower);
            Recent.SetRecentlyEnteredEventDungeon(targetStageSpec);
        }, FailOver(party));
    }

    protected override bool Explain(ServerFailureType failure)
    {
        // The other failures go to the default rules. True means that the player has been told,
        // and the party is then discarded without a retry.
        if (failure != ServerFailureType.EventDungeon_InvalidStage) return false;
        NotifyAndLeave(ConstString.UI_Warning_ExpiredEventDungeon);
        return true;
    }

    private static bool IsUncleared(string tutorial) => !Game.PlayerData.AccountData.ClearedTutorialNames.Contains(tutorial);
}
