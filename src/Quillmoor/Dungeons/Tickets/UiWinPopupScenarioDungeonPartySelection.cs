/*
 * Spends dungeon tickets and stamina to collect the rewards of a cleared stage. A button calls
 * ShowConfirmPopup, which checks clearance, stamina and tickets in that order and then opens the
 * confirm window. Its OK handler runs UseTickets, which sends the request, and ApplySweep books
 * costs and rewards from the answer. Layout builds the ticket row and wires its buttons, Show
 * fills the texts, and ShowTickets refreshes the count and the look of the buttons. Limits are
 * read afresh from the player's data each time, so no copy can go stale.
 */
namespace Quillmoor;

/// <summary>The party window of the campaign, where tickets clear a stage again without a fight.</summary>
public sealed class UiWinPopupScenarioDungeonPartySelection : UIWinPopUpDungeonPartySelection
{
    private const int ManyTickets = 10;
    /// <summary>
    /// The buttons get what the purse, three margins and one gap leave of the inner width, so a
    /// wider purse narrows them.
    /// </summary>
    private const int RowHeight = 80, PurseWidth = 124, ButtonsWidth = Inside - PurseWidth - Margin * 3 - Gap, ButtonHeight = 54, HintFont = 21;

    public Label OwnTicketCountLabel, NotClearedLabel, Use1TicketButtonLabel, Use10TicketsButtonLabel, UseAllTicketsButtonLabel;
    public Button Use1TicketButton, Use10TicketsButton, UseAllTicketsButton;
    public SceneObject TicketButtonGroup;

    private static int OwnedTickets => Game.PlayerData.InventoryData.GetMiscItemTotalCount(SharedConstants.DungeonTicketBaseIndex);

    /// <summary>
    /// The window must have been opened for a scenario stage: with another kind of spec this cast
    /// throws.
    /// </summary>
    private ScenarioDungeonStageSpec Stage => (ScenarioDungeonStageSpec)targetStageSpec!;

    /// <summary>For so many the player has both the tickets and the stamina.</summary>
    private int MostTickets =>
        Stage.RequireActingpower > 0 ? Math.Min(OwnedTickets, Game.PlayerData.AccountData.Stamina / Stage.RequireActingpower) : OwnedTickets;

    private bool IsCleared => Game.StageClearInfoManager.IsCleared(Stage);

    public static UiWinPopupScenarioDungeonPartySelection Create(StageSpec sSpec, bool fromTutorial) =>
        Open<UiWinPopupScenarioDungeonPartySelection>(sSpec);

    public override void Show()
    {
        Use1TicketButtonLabel.Text = string.Format(ConstString.UI_ScenarioDungeon_UseTicketLabel, 1);
        Use10TicketsButtonLabel.Text = string.Format(ConstString.UI_ScenarioDungeon_UseTicketLabel, ManyTickets);
        UseAllTicketsButtonLabel.Text = ConstString.UI_ScenarioDungeon_UseAllTicketsLabel;
        NotClearedLabel.Text = ConstString.UI_ScenarioDungeon_UseTicketInfo;
        // The buttons and the hint lie in the same box, so just one of the two may be active.
        TicketButtonGroup.Active = IsCleared;
        NotClearedLabel.Owner.Active = !IsCleared;
        ShowTickets();
        base.Show();
    }

    public void OnUse1TicketButtonClicked() => ShowConfirmPopup(1);

    public void OnUse10TicketsButtonClicked() => ShowConfirmPopup(ManyTickets);

    public void OnUseAllTicketsButtonClicked() => ShowConfirmPopup(MostTickets);

    /// <param name="count">0 when not even one is possible.</param>
    public void ShowConfirmPopup(int count)
    {
        // The all-tickets button passes 0 when MostTickets is 0. The stamina price is then 0 too,
        // so the ticket check, which asks for at least 1, decides. If a ticket is there, stamina
        // must be what falls short, and the last check names the price of a single run.
        int tickets = Math.Max(count, 1), stamina = Stage.RequireActingpower * count;
        if (!IsCleared) UiWinSimpleNotification.CreateA1(ConstString.UI_ScenarioDungeon_NotClearedYet);
        else if (!AccountProcedure.CanPay(CostType.Stamina, stamina)) CommonProcedure.CreateNotEnoughStaminaPopUp(stamina);
        else if (OwnedTickets < tickets) CommonProcedure.CreateNotEnoughDungeonTicketPopup(tickets);
        else if (count < 1) CommonProcedure.CreateNotEnoughStaminaPopUp(Stage.RequireActingpower);
        else UiWinSimpleConfirmUseDungeonTicket.Create(
            count, stamina, string.Format(ConstString.UI_ScenarioDungeon_UseTicketConfirm, count), () => UseTickets(count), cancelHandler: null);
    }

    /// <summary>
    /// Makes no checks of its own, as ShowConfirmPopup has made them. Nothing is paid here: the
    /// player's data changes only when ApplySweep gets the answer.
    /// </summary>
    public void UseTickets(int count) =>
        Game.Network.ScenarioDungeon.UseTicket(new() { TargetStageSpec = Stage.UniqueName, TicketCount = count }, ApplySweep);

    protected override void OnOpenEvent(bool isByRefresh) => ShowTickets();

    /// <summary>The experience is given by the window that shows it.</summary>
    private void ApplySweep(ScenarioDungeonUseTicketPermitInfo sweep)
    {
        // Both payments go by the count in the answer, not by the one asked for, and come before
        // ShowTickets so that it shows what is left.
        AccountProcedure.Pay(CostType.Stamina, Stage.RequireActingpower * sweep.TicketCount);
        AccountProcedure.Pay(CostType.DungeonTicket, sweep.TicketCount);
        // The answer can arrive after the window was closed, hence the check before its labels are
        // touched.
        if (IsInStack) ShowTickets();
        MainQuestDialogProcedure.ShowDialogInScenarioDungeon(MainQuestDescType.QuestStageComplete, Stage.UniqueName, completeCallback: null);
        // A sweep has no fight, so the deed names no heroes.
        DeedProcedure.Report(Deed.Cleared(Stage, heroes: []));
        // The rewards come as lists within a list and are flattened; each item is unpacked before
        // it enters the inventory.
        foreach (ItemInfo item in sweep.ItemRewards.SelectMany(items => items))
            Game.PlayerData.InventoryData.AddItem(item.Unpack(Game.ItemGenSpec), isNew: true);
        // GoldReward is for one ticket: 10 tickets at 300 gold add 3000.
        AccountProcedure.IncreaseGold(sweep.TicketCount * sweep.GoldReward, needSoundExplicitly: true);
        UiWinPopupDungeonTicketResult.Create(sweep);
        // The dungeon's flag on the world map reads this entry and opens the stage selection at
        // this stage next time.
        Game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredScenarioDungeon(Stage);
    }

    private void ShowTickets()
    {
        OwnTicketCountLabel.Text = OwnedTickets.ToString("#,##0", CultureInfo.CurrentCulture);
        // With 25 tickets, 47 stamina and a stage that takes 5, MostTickets is min(25, 47 / 5) =
        // 9: one and all look usable, ten looks off.
        Use1TicketButton.LooksOff = UseAllTicketsButton.LooksOff = MostTickets == 0;
        Use10TicketsButton.LooksOff = MostTickets < ManyTickets;
    }

    [Layout("UI2/Window/DungeonPartySelection/WinPopupScenarioDungeonPartySelection")]
    private static SceneObject Layout()
    {
        UiWinPopupScenarioDungeonPartySelection win = new();
        return Form(win,
            Kit.Card("Tickets", Inside, RowHeight, Kit.Horizontal("Parts", Margin,
                Kit.Purse("Owned", PurseWidth, Kit.IconOf(CostType.DungeonTicket)).Into(out win.OwnTicketCountLabel),
                Kit.Box("Sweeps", ButtonsWidth, ButtonHeight,
                    Kit.Text("Not cleared", HintFont, width: ButtonsWidth, height: ButtonHeight, color: Hue.Second).Into(out win.NotClearedLabel),
                    Kit.Horizontal("Buttons", Gap,
                        Sweep("OneTicket", win.OnUse1TicketButtonClicked, out win.Use1TicketButtonLabel, out win.Use1TicketButton),
                        Sweep("TenTickets", win.OnUse10TicketsButtonClicked, out win.Use10TicketsButtonLabel, out win.Use10TicketsButton),
                        Sweep("AllTickets", win.OnUseAllTicketsButtonClicked, out win.UseAllTicketsButtonLabel, out win.UseAllTicketsButton))
                        .Taken(out win.TicketButtonGroup)))),
            StaminaFoot(win));
    }

    private static SceneObject Sweep(string name, Action clicked, out Label label, out Button button)
    {
        // Three equal buttons and the gaps between them fill the width of the box; a fourth button
        // needs another divisor here.
        int width = Kit.Share(ButtonsWidth, 3, Gap);
        SceneObject made = Kit.Button(name, width, Tone.Honey, clicked, height: ButtonHeight).Into(out label).Into(out button);
        label.Width = width - Gap * 2;
        return made;
    }

    [Sample]
    private static void Sample()
    {
        PartySamples.OwnFormations();
        Create(PartySamples.Stage(StageType.Scenario), fromTutorial: false);
    }
}
