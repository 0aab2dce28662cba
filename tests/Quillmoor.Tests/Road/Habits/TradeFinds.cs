/*
 * Goes on trading while the collecting event is active and a row on the board allows it. TryAct is
 * true if at least one trade was made.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Trades what a visitor's event has brought in for its prizes, on the notice board.</summary>
internal sealed class TradeFinds : IHabit
{
    public bool TryAct(Innkeeper player)
    {
        if (!CommonCalculator.IsEventActivated(Game.EventInfo, LimitedEventType.ItemCollect, TimeManager.Now)) return false;
        bool hasTraded = false;
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.Inn);
            Hand.Press("InnMenu/Events");
            // Rows are searched again after each trade, as it may have used up what the next one
            // costs.
            while (Scene.FindAll<UiWinNoticeEventItem>().Find(CanTrade) is { } exchange)
            {
                Hand.Press(exchange, "Trade");
                Hand.CloseAllAbove<UiWinNotice>();
                hasTraded = true;
            }
        });
        return hasTraded;
    }

    /// <summary>
    /// Whether a trade is possible is read off the sprite of its button.
    /// </summary>
    private static bool CanTrade(UiWinNoticeEventItem row) =>
        row.CollectEventArea.Active && row.Collect_GetRewardButtonSprite.SpriteName == ClientConstants.ActivatedButtonSpriteName;
}
