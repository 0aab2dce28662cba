/*
 * Plays a collaboration stage from arrival to first battle, and fills in the steps that the
 * returning base leaves open. CreateDungeonAndAssignHeroes builds and reveals the stage, then
 * hands over to CreateDungeonAfterTutorial, at once or as the tutorial's callback. After a clear,
 * the base keeps the reply of SendReturn, applies it through ApplyClearResult and opens the result
 * window later.
 */
namespace Quillmoor;

/// <summary>Runs the stages of a collaboration, whose first may hold a tutorial between the party's arrival and the first wave.</summary>
public sealed class EventDungeonController() : ReturningDungeonController<EventDungeonReturnPermitInfo>(PartyType.EventDungeon)
{
    /// <param name="isInvokedFromTutorial">Here: the collaboration's dungeon tutorial has not been played yet.</param>
    public override IEnumerator<Wait> CreateDungeonAndAssignHeroes(PartyData partyData, bool isInvokedFromTutorial)
    {
        yield return Wait.For(BuildStageAndPlaceParty(partyData));
        InitStageAndHud();
        ApplyAutoSkillSetting();
        yield return Wait.For(PlayEntranceAndStory(partyData));
        CreateHeroesHeadEvents();
        UnlockScreen();
        // This routine ends without waiting for the tutorial, so the callback has to start the
        // first wave. Both branches lead there; a path without it would leave the party standing.
        if (isInvokedFromTutorial && partyData.TargetStageSpec is EventDungeonStageSpec { CollaborationType: CollaborationType.Gorvath })
            TutorialManager.ActivateTutorialObjectAndStart(
                TutorialNames.Gorvath_Sablewick_Tutorial_Dungeon, () => Run(CreateDungeonAfterTutorial()));
        else
            Run(CreateDungeonAfterTutorial());
    }

    /// <summary>
    /// ClearInfo is null until the base has stored a permitted clear, so the window must not be
    /// opened earlier.
    /// </summary>
    protected override void CreateResultWindow() => UiWinPopUpEventDungeonResult.Create(ClearInfo!, PlayingUI.CurrentStage);

    protected override void SendReturn(
        long partyId, List<long> members, CallbackDelegate<EventDungeonReturnPermitInfo> replied, FailoverDelegate refused) =>
        Game.Network.EventDungeon.Return(new() { PartyID = partyId, PartyMembers = members }, replied, refused);

    protected override void ApplyClearResult(EventDungeonReturnPermitInfo permit) => ApplyRewards(permit.TotalGold, permit.RewardItems);

    private IEnumerator<Wait> CreateDungeonAfterTutorial()
    {
        yield return Wait.For(PresentFirstWave());
        StartFirstBattle(isInvokedFromTutorial: false);
    }
}
