/*
 * Asks the player to confirm a sweep and shows its price in tickets and stamina. Create opens the
 * window through the base class with the ticket count as cost, then adds the stamina amount.
 * CanPay joins the stamina check to the base check, so both must pass.
 */
namespace Quillmoor;

/// <summary>A sweep costs what a visit does, and a ticket for each.</summary>
public sealed class UiWinSimpleConfirmUseDungeonTicket : UiWinSimpleConfirmUse
{
    public CheckCost StaminaCost;

    protected override bool CanPay => base.CanPay && StaminaCost.CanPass();

    public static UiWinSimpleConfirmUseDungeonTicket Create(int cost, int stamina, string message, Action? okHandler, Action? cancelHandler)
    {
        var window = Open<UiWinSimpleConfirmUseDungeonTicket>(
            ConstString.UI_ScenarioDungeon_UseTicketTemplate, cost, message, okHandler, cancelHandler);
        window.StaminaCost.SetAmount(stamina);
        // Open has run before the stamina amount was known, so the button must be refreshed after
        // SetAmount to take that price into account.
        window.RefreshConfirmButtonSprite();
        return window;
    }

    [Layout("UI2/Window/PopUp/WinSimpleConfirmUseDungeonTicket")]
    private static SceneObject Layout()
    {
        const int gap = 24;
        UiWinSimpleConfirmUseDungeonTicket win = new();
        SceneObject prices = Kit.Horizontal("Prices", gap,
            Kit.Price("Price", CostType.DungeonTicket, out win.Cost), Kit.Price("Stamina", CostType.Stamina, out win.StaminaCost));
        return Form(win, prices, [win.Cost, win.StaminaCost]);
    }

    [Sample]
    private static void Sample() => Create(cost: 10, stamina: 50, string.Format(ConstString.UI_ScenarioDungeon_UseTicketConfirm, 10), null, null);
}
