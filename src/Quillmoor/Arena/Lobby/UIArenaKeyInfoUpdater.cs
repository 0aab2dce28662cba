/*
 * Shows the player's tickets and the time to the next one, and keeps both up to date between
 * answers from the server. UpdateForm takes the status, and EachFrame adds the tickets that have
 * come due and redraws. It changes the status object it was given, so whoever holds the same
 * object, such as the home window, sees the new count.
 */
namespace Quillmoor;

/// <summary>The player's tickets and the time to the next one, which it adds to the status when that has come.</summary>
public sealed class UIArenaKeyInfoUpdater(ArenaService arena) : SceneComponent
{
    private const string TicketSprite = "ticket_coral";

    private const int PurseWidth = 170, TimeWidth = 80, Font = 22, Gap = 12;

    public Label ArenaKeyChargeTimeLabel, ArenaKeyCountLabel;
    private ArenaStatusInfo? currentStatus;
    /// <summary>
    /// What the labels say now, or null before the first drawing.
    /// </summary>
    private (int Tickets, int Seconds)? shown;

    public event Action<int>? OnTicketCountModified;

    public static SceneObject Build(bool isHonorArena, Action refill, out UIArenaKeyInfoUpdater panel)
    {
        panel = new(new(isHonorArena));
        return Kit.Horizontal("Tickets", Gap,
            Kit.Box("Room", TimeWidth, Font),
            Kit.Purse("Stock", PurseWidth, TicketSprite, refill).Into(out panel.ArenaKeyCountLabel),
            Kit.Text("Time", Font, width: TimeWidth, pivot: Pivot.Left, color: Hue.Second).Into(out panel.ArenaKeyChargeTimeLabel)).With(panel);
    }

    /// <summary>What a fight costs.</summary>
    public static SceneObject BuildPrice(int width, out Label tickets)
    {
        SceneObject price = Kit.Price("Ticket", CostType.DungeonTicket, out _, width).Into(out tickets);
        // Puts the arena's ticket in place of the icon that the price came with. The lookup goes
        // by the name "Icon".
        price.FindObject("Icon")!.Get<Sprite>()!.SpriteName = TicketSprite;
        return price;
    }

    public void UpdateForm(ArenaStatusInfo status)
    {
        currentStatus = status;
        EachFrame();
    }

    protected override void EachFrame()
    {
        if (currentStatus is not { } status) return;
        int most = arena.Terms.MaxTickets;

        // From supply to supply, as the server counts: the panel may have been hidden for long.
        while (status.Ticket < most && status.NextTicketSupplyTime <= TimeManager.Now)
        {
            // With an interval of 30 minutes and a supply 70 minutes overdue, this adds 3 tickets
            // and leaves the next due in 20 minutes, as long as the limit is not reached.
            status.NextTicketSupplyTime += arena.Terms.SupplyInterval;
            status.Ticket++;
            OnTicketCountModified?.Invoke(status.Ticket);
        }

        // At the limit the seconds stay 0, so the check below skips the redraw.
        int seconds = status.Ticket < most ? TimeManager.SecondsUntil(status.NextTicketSupplyTime) : 0;
        if (shown == (status.Ticket, seconds)) return;
        shown = (status.Ticket, seconds);
        // A stock above the limit is possible and shown in red.
        ArenaKeyCountLabel.Text = status.Ticket > most ? $"[FF0000]{status.Ticket}[-]/{most}" : $"{status.Ticket}/{most}";
        ArenaKeyChargeTimeLabel.Text = status.Ticket < most ? DurationUIProcedure.GetMinutesLabel(seconds) : "";
    }
}
