using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

public static class AccountDisconnectProcedure
{
    /// <summary>The inn opens on this device alone from then on.</summary>
    public static void DisconnectSNSAndLoginLocally(string accountTypeText) =>
        PlatformAccountProcedure.TryLocalLoginAndGetPlatformAccountInfo(guest =>
    {
        if (guest is null)
        {
            UiWinSimpleNotification.CreateA1(LocalAccountAPI.Problem);
            return;
        }

        AccountLinkRequestInfo request = new() { PlatformType = PlatformTypes.GOOGLE, AccessToken = guest.AccessToken };
        UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_AccountDisconnectWarning, accountTypeText), () =>
            Game.Network.Account.EnquiryAccountByAccountID(
                PlatformAccountProcedure.AccountID(request.PlatformType, request.AccessToken),
                // A guest may have begun an inn on this device before; it would be replaced without a word.
                keeper => AccountConnectProcedure.ConnectAfterWarning(
                    string.IsNullOrEmpty(keeper) ? null : ConstString.UI_DataTransferConfirmMsg_Overwrite,
                    request, LoginType.Local, ConstString.UI_AccountDisconnectComplete)));
    });
}
