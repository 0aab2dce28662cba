/*
 * Takes a name and a transfer code and moves that inn to this device. Confirm checks the input,
 * finds out who plays here now, asks the server whether that identity already has an inn, and
 * words the question to the player accordingly. Only a yes leads to Transfer, which sends the
 * request. Success and cancel both end in Leave, which closes the window and runs the caller's
 * handler; a refusal shows a message and keeps the window open for another try.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>Brings an inn from another device by its keeper's name and a code.</summary>
public sealed partial class UiWinDataTransferLogin : UiWindow
{
    public Label TitleLabel;
    public Label WarningMessageLabel;
    public Label ConfirmLabel;
    public Label CancelLabel;
    public InputField UserIDText;
    public InputField TransferCodeText;
    /// <summary>
    /// onCanceled holds Create's onFailed. It runs when the player backs out, not when the server
    /// refuses a code.
    /// </summary>
    private Action? onSuccess, onCanceled;
    private PlatformTypes platformType;

    private static LocalAccountAPI Guest => PlatformAccountProcedure.LocalAccount;

    private static Orvane.Client.Network.Services.DataTransfer Server => Game.Network.DataTransfer;

    public static UiWinDataTransferLogin Create(PlatformTypes platformType, Action? onSuccess, Action? onFailed)
    {
        UiWinDataTransferLogin window = Push<UiWinDataTransferLogin>();
        window.platformType = platformType;
        window.onSuccess = onSuccess;
        window.onCanceled = onFailed;
        window.TitleLabel.Text = ConstString.UI_DataTransferLogin;
        window.UserIDText.Placeholder = ConstString.UI_DataTransferUserID;
        window.TransferCodeText.Placeholder = ConstString.UI_DataTransferCode;
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.CancelLabel.Text = ConstString.Cancel;
        window.WarningMessageLabel.Text = ConstString.UI_DataTransfer_WarningMsg + "\n\n" + ConstString.UI_IssueCodeExpiresIn48Hours;
        window.BindBackKey();
        window.Show();
        return window;
    }

    /// <summary>
    /// Binds the back key again, so that it leads to Cancel whatever was bound before the refresh.
    /// </summary>
    public override void Refresh()
    {
        base.Refresh();
        BindBackKey();
    }

    public void OnClicked_Confirm()
    {
        if (CurrentState != WindowState.Open) return;

        // The shield of a request stops taps, but not a second Enter.
        TransferCodeText.HasFocus = false;
        // Blanks alone count as empty. The name is checked first, so the player sees one notice at
        // a time.
        if (UserIDText.Value.Trim().Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_DataTransferTypeUserID);
        else if (TransferCodeText.Value.Trim().Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_DataTransferTypeCode);
        else FindCurrentIdentity(CheckWhatWouldBeLost);
    }

    public void OnClicked_Cancle() => Leave(onCanceled);

    /// <summary>Who plays on this device now, by the way in that was taken last.</summary>
    private void FindCurrentIdentity(Action<PlatformTypes, string> found)
    {
        // A remembered Facebook login without a user ID fails its guard and falls through to the
        // default, the guest token.
        switch (LoginProcedure.Remembered)
        {
            case LoginType.Facebook when PlatformAccountProcedure.SocialNetwork.UserID is { Length: > 0 } userID:
                found(PlatformTypes.FACEBOOK, userID);
                break;
            case LoginType.Google or LoginType.Apple:
                // Google and Apple take the same path and are both reported as GOOGLE. Without an
                // access token the guest token stands in, or an empty string if there is none.
                PlatformAccountProcedure.TryLoginAndGetPlatformAccountInfo(account =>
                    found(PlatformTypes.GOOGLE, account?.AccessToken is { Length: > 0 } token ? token : Guest.KnownToken ?? ""));
                break;
            default:
                found(PlatformTypes.GOOGLE, Guest.KnownToken ?? "");
                break;
        }
    }

    /// <summary>
    /// The server answers with the name of the inn's keeper, and null or empty means that there is
    /// no inn to lose. If the answer is "Mira" and the player typed "Mira " with a blank, the
    /// trimmed names agree and the plain question is asked.
    /// </summary>
    private void CheckWhatWouldBeLost(PlatformTypes platform, string token) =>
        Server.CheckAccountExists(PlatformAccountProcedure.AccountID(platform, token), keeper =>
        {
            // A device that asks for the inn that it already has loses nothing.
            bool losesNothing = string.IsNullOrEmpty(keeper) || NameRules.AreOne(keeper, UserIDText.Value.Trim());
            // When another inn is at stake, a token that contains "local" gets the overwrite
            // warning and other tokens get the SNS one.
            if (losesNothing) UiWinSimpleConfirm.CreateB1(ConstString.UI_DataTransferConfirmMsg, Transfer);
            else UiWinSimpleConfirm.CreateLogoutPopup(token.Contains("local", StringComparison.Ordinal)
                ? ConstString.UI_DataTransferConfirmMsg_Overwrite : ConstString.UI_DataTransferConfirmMsg_SNS, Transfer, null);
        }, failure => OnFailure(failure, isFirstKey: false));

    private void Transfer()
    {
        // Has to be read before GenAccessToken, since afterwards a key made just now could not be
        // told from an older one.
        bool isFirstKey = Guest.KnownToken is null;
        // Without a guest token nothing is sent; the player sees the problem and the window stays
        // open.
        if (Guest.GenAccessToken() is not { } guestToken)
        {
            UiWinSimpleNotification.CreateA1(LocalAccountAPI.Problem);
            return;
        }

        DataTransferRequestInfo request = new()
        {
            UserName = UserIDText.Value.Trim(),
            Code = TransferCodeText.Value.Trim(),
            PlatformType = platformType,
            AccessToken = guestToken,
        };
        Server.TransferData(request, () => Leave(onSuccess), failure => OnFailure(failure, isFirstKey));
    }

    /// <summary>
    /// Refusals with a message of their own are handled here and return NONE. Other failures go to
    /// the default failover, and the guest key is left as it was.
    /// </summary>
    private static FailoverActions OnFailure(ServerFailureType failure, bool isFirstKey)
    {
        string? message = failure switch
        {
            ServerFailureType.CouchbaseReadFailed => ConstString.UI_DataTransferErrorUserName,
            ServerFailureType.DataTransfer_NotMatchedCode => ConstString.UI_DataTransferErrorCode,
            ServerFailureType.DataTransfer_CodeExpired => ConstString.UI_DataTransferErrorTime,
            ServerFailureType.GuildMasterCannotDeleteAccount => ConstString.UI_GuildMasterCannotDeleteAccount,
            _ => null,
        };
        if (message is null) return FailoverActions.RunDefaultFailover;
        // A key made only for this attempt is dropped again, so the next attempt also counts as
        // the first. An older key stays, because the player's present inn may hang on it.
        if (isFirstKey) Guest.Forget();
        UiWinSimpleNotification.CreateA1(message);
        return FailoverActions.NONE;
    }

    private void Leave(Action? handler)
    {
        // Keeps a handler from running for a window that isn't open.
        if (CurrentState != WindowState.Open) return;
        Hide();
        // Released before the handler runs, so that a back key bound by the handler is not wiped
        // out.
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        handler?.Invoke();
    }

    private void BindBackKey() => ExternalInputController.Instance?.SetEscapeKeyEvent(OnClicked_Cancle, this);
}
