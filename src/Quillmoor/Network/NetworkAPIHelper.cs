namespace Quillmoor;

public static class NetworkAPIHelper
{
    public static void PushLoadingIndicator() => MainUiConnector.Instance.WindowStack.PushLoadingIndicator();

    public static void PopLoadingIndicator() => MainUiConnector.Instance.WindowStack.PopLoadingIndicator();

    /// <summary>The server wants a newer client; the notice leads to the store.</summary>
    public static void OfferNewVersion() =>
        UiWinSimpleNotification.CreateA1(ConstString.UI_ErrorMsgBinaryVersionVerification, () => WebViewer.Show(ClientConstants.StoreLink));

    /// <summary>Client and server no longer agree: the player can only start anew.</summary>
    /// <param name="detailedReason">For the log; the player reads a general message.</param>
    public static void ExitSystemByInconsistency(string detailedReason)
    {
        UiWinErrorNotification.Create(ConstString.UI_ErrorMsgTitle, ConstString.UI_ErrorMsgDefault);
        LoggerQM.Error(detailedReason);
    }

    public static void ExitSystemByInconsistency(ServerFailureType failure) => ExitSystemByInconsistency(failure.ToString());
}
