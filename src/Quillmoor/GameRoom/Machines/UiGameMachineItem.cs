/*
 * Draws one machine as a row of the list and passes its buttons on. OnSetItemData binds the row to
 * a machine and Init fills the controls that Build has created. Starting opens the choice of a
 * hero, while finishing and cancelling go to GameMachineManager, whose answers refresh the game
 * room window. A row can be given another machine later, so Init sets each control anew, and the
 * handlers that wait for an answer copy the index first.
 */
namespace Quillmoor;

/// <summary>One machine: free, being played, or with medals to collect. Its row data is the machine.</summary>
public sealed class UiGameMachineItem : JobListItem
{
    /// <summary>
    /// The pitch of the list: 168 for the card and 10 for the gap make 178.
    /// </summary>
    public const int Height = 168, Cell = Height + 10;
    private const int CountWidth = 84, SmallFont = 22;

    public StandardIconDefaultHolder UsingHeroIconHolder;
    public SceneObject FreeMachine;
    public Label GameMachineName, GameMachineDesc, UseCntLabel;
    /// <summary>
    /// Set by OnSetItemData, which has to run before any button or JobTimes is used.
    /// </summary>
    private GameMachine machine = null!;

    /// <summary>
    /// The user decides, not the times: Clear leaves the old start and finish in the machine.
    /// </summary>
    protected override (UTCDateTime Start, UTCDateTime Finish)? JobTimes => machine.User is null ? null : (machine.StartTime, machine.FinishTime);

    protected override string StartCaption => ConstString.UI_GameRoom_GuestSlot_AddHero;

    protected override string CompletedCaption => ConstString.UI_GameRoom_GuestSlot_ProgressComplete;

    public static SceneObject Build()
    {
        UiGameMachineItem row = new();
        // Pivoted right at half the line's width, the count ends at the right edge. The title is
        // narrower by CountWidth, so the two do not overlap.
        SceneObject count = Kit.Text("Plays", SmallFont, width: CountWidth, pivot: Pivot.Right, color: Hue.Plum).At(LinesWidth / 2f, 0)
            .Into(out row.UseCntLabel);
        return row.Card("Machine", Height,
            Kit.Group("Player",
                IconPlace(HandlerType.Hero, out row.UsingHeroIconHolder),
                Kit.Picture("Free", "dice", PictureSize * 2 / 3).Taken(out row.FreeMachine)),
            Line(34, Kit.Title("Title", 27, width: LinesWidth - CountWidth, pivot: Pivot.Left).Into(out row.GameMachineName)).With(count),
            Line(30, Kit.Text("State", SmallFont, width: LinesWidth, pivot: Pivot.Left, color: Hue.Second).Into(out row.GameMachineDesc))).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // The row data must be a GameMachine; anything else makes the cast throw.
        machine = (GameMachine)obj;
        Init();
    }

    public override void OnStartButtonClicked() => UiWinPopUpSelectGameMachineUser.Create(machine.GameMachineIndex);

    public override void OnImmediateCompleteButtonClicked()
    {
        int index = machine.GameMachineIndex;
        // The price depends on the finish time and on the length of the whole play in whole
        // seconds: an hour and a half gives 5400.
        int price = JobProcedure.GetGemCost(WorkType.GameMachine, machine.FinishTime, (int)(machine.FinishTime - machine.StartTime).TotalSeconds);
        JobProcedure.AskToFinishNow(price, machine.FinishTime, gems => RequestForCompleteGameMachine(index, gems));
    }

    /// <summary>
    /// A play that has run its time costs no gems.
    /// </summary>
    public override void OnCompleteButtonClicked() => RequestForCompleteGameMachine(machine.GameMachineIndex, gemCost: 0);

    public override void OnCancelButtonClicked()
    {
        int index = machine.GameMachineIndex;
        AskToCancel(ConstString.UI_GameRoom_GuestSlot_Cancel,
            () => Game.GameMachineManager.RequestForCancellationUsingGameMachine(index, UiWinGameRoom.RefreshIfOpen));
    }

    /// <summary>
    /// Other states get an empty text, or a row would keep the message of its former state.
    /// </summary>
    protected override void OnStateChanged() => GameMachineDesc.Text = CurrentState switch
    {
        StateType.OnGoing => ConstString.UI_GameRoom_GuestSlot_OngoingMsg,
        StateType.Completed => ConstString.UI_GameRoom_GuestSlot_CompleteMsg,
        _ => "",
    };

    private static void RequestForCompleteGameMachine(int index, int gemCost)
    {
        GameMachineManager machines = Game.GameMachineManager;
        // Worked out once, before the request, so that the medals sent, credited and shown are the
        // same number even if the room's level changes meanwhile.
        int reward = GameMachineRules.Reward(Game.ArcadeGuestSpec.GetTargetArcadeGuestSpec(index), machines.BasicRewardMedalPlusPercentValue);
        machines.RequestForCompleteGameMachine(index, gemCost, reward, bonus =>
        {
            UiWinGameRoom.RefreshIfOpen();
            UiWinPopUpGameMachineResult.Create(reward, bonus, index);
        });
    }

    private void Init()
    {
        int index = machine.GameMachineIndex;
        ArcadeGuestSpec spec = Game.ArcadeGuestSpec.GetTargetArcadeGuestSpec(index);
        GameMachineName.Text = UiGameMachineItemProcedure.NameOf(index);
        UseCntLabel.Text = $"{UiGameMachineItemProcedure.PlaysToday(index)}/{spec.MaxPlayCount}";
        // The dice and the hero's icon take turns in the same place.
        FreeMachine.Active = machine.User is null;
        // Clearing the icon for a free machine removes the hero that the row showed before.
        if (machine.User is { } hero) UsingHeroIconHolder.Icon.UpdateFrom(hero, forDisplay: false);
        else UsingHeroIconHolder.Icon.ClearAndShowBaseBackgroundImage();
        // The length of a full play from the spec, not the time that is left.
        ShowJob(DurationUIProcedure.GetLengthLabel(spec.RunningTime));
    }
}
