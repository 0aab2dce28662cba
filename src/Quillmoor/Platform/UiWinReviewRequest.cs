namespace Quillmoor;

/// <summary>Asks for a few kind words in the store, until the player has gone there once.</summary>
public static class UiWinReviewRequest
{
    public static void CreateReviewPopup()
    {
        if (!WebViewer.Has(ClientConstants.ReviewLink) || Game.PlayerData.AccountData.HasRated()) return;
        UiWinSimpleConfirm window = UiWinSimpleConfirm.CreateB1(ConstString.UI_AppReviewMsg, StoreReviewRecord);
        window.ConfirmButtonLabel.Text = ConstString.UI_AppReview_OKButton;
        window.CancelButtonLabel.Text = ConstString.UI_AppReview_CancelButton;
    }

    public static void StoreReviewRecord() => Game.Network.GameRateRecord.Record(() =>
    {
        Game.PlayerData.AccountData.RecordRate();
        WebViewer.Show(ClientConstants.ReviewLink);
    });
}
