/*
 * Extends the dungeon party window with a second way to pay, by ticket. Layout adds a card with
 * the tickets owned, the price and a button of its own above the usual foot. Both enter buttons go
 * through Enter, which notes the chosen payment in the inherited flags and then runs the shared
 * conditions. Create opens the window through the base class and fills in the ticket card
 * afterwards.
 */
namespace Quillmoor;

/// <summary>The party window of the advent, where a ticket may pay in place of stamina.</summary>
public sealed class UiWinPopUpAdventDungeonPartySelection : UIWinPopUpDungeonPartySelection
{
    private const int RowHeight = 88, OwnedWidth = 170, PurseWidth = 124, PriceWidth = 96, ButtonWidth = 250, CaptionFont = 19;

    public Label TicketTextLabel, TicketValueLabel, AcquireTicketValueLabel, TicketEnterButtonLabel;
    public Sprite AdventTicketTipBox, AdventTicketButton;
    /// <summary>
    /// Assigned in Layout from the foot; both ways of entering run through this one checker.
    /// </summary>
    private ConditionChecker conditions = null!;

    public static UiWinPopUpAdventDungeonPartySelection Create(AdventDungeonStageSpec stageSpec)
    {
        UiWinPopUpAdventDungeonPartySelection window = Open<UiWinPopUpAdventDungeonPartySelection>(stageSpec);
        window.ShowTickets(stageSpec);
        return window;
    }

    public void OnTicketEnterButtonClicked() => Enter(withTicket: true);

    public void OnStaminaEnterButtonClicked() => Enter(withTicket: false);

    private void Enter(bool withTicket)
    {
        // Exactly one of the two flags is true after this, so an earlier try with the other
        // payment leaves no trace. They are set before the conditions run, so that whatever
        // follows the check sees the current choice.
        checkTicket = withTicket;
        checkStamina = !withTicket;
        conditions.CheckConditions(Owner);
    }

    private void ShowTickets(AdventDungeonStageSpec stageSpec)
    {
        const int ticket = SharedConstants.AdventTicketBaseIndex;
        TicketTextLabel.Text = ConstString.UI_AvailableAdventTickets;
        // This is the number of tickets in the inventory, while the label below shows how many
        // this stage asks for.
        TicketValueLabel.Text = Game.PlayerData.InventoryData.GetMiscItemTotalCount(ticket).ToString("#,##0", CultureInfo.CurrentCulture);
        AcquireTicketValueLabel.Text = stageSpec.RequireActingticket.ToString(CultureInfo.InvariantCulture);
        TicketEnterButtonLabel.Text = ConstString.UI_AdventDungeonEnterWithTicket;
        // Both purses are built with a fixed ticket picture, which the icon of the actual ticket
        // item replaces here.
        AdventTicketTipBox.SpriteName = AdventTicketButton.SpriteName = Game.ItemGenSpec.FindBaseSpec(ticket)!.IconName;
    }

    [Layout("UI2/Window/AdventDungeon/WinPopUpAdventDungeonPartySelection")]
    private static SceneObject Layout()
    {
        UiWinPopUpAdventDungeonPartySelection win = new();

        // The price is no condition here, or it would also stop a ticket; the enter step looks at the stamina itself.
        SceneObject foot = Foot(win, StaminaPrice(win), new CheckBusyHero(), RoomForLoot()).Into(out win.conditions);
        // The inherited enter button pays with stamina. It has to go through Enter like the ticket
        // button, or the flags would keep the choice made last.
        win.EnterButtonForTutorial.Clicked = win.OnStaminaEnterButtonClicked;
        return Form(win,
            Kit.Card("Tickets", Inside, RowHeight, Kit.Horizontal("Parts", Margin * 2,
                Kit.Vertical("Owned", 0,
                    Kit.Text("Caption", CaptionFont, width: OwnedWidth, color: Hue.Second).Into(out win.TicketTextLabel),
                    Tickets("Count", PurseWidth, out win.TicketValueLabel, out win.AdventTicketTipBox)),
                Tickets("Price", PriceWidth, out win.AcquireTicketValueLabel, out win.AdventTicketButton),
                Kit.Button("TicketButton", ButtonWidth, Tone.Honey, win.OnTicketEnterButtonClicked, height: PartyKit.ButtonHeight)
                    .Into(out win.TicketEnterButtonLabel))),
            foot);
    }

    private static SceneObject Tickets(string name, int width, out Label count, out Sprite icon)
    {
        // A purse hands out its label through Into, but its picture has to be found by the child's
        // name. Renaming that child in Kit.Purse would break this lookup.
        SceneObject purse = Kit.Purse(name, width, "ticket").Into(out count);
        icon = purse.Child("Icon")!.Get<Sprite>()!;
        return purse;
    }

    [Sample]
    private static void Sample()
    {
        // The formations are prepared before the window opens, so that the sample has parties to
        // show.
        PartySamples.OwnFormations();
        Create((AdventDungeonStageSpec)PartySamples.Stage(StageType.Advent));
    }
}
