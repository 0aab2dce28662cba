namespace Quillmoor;

public sealed partial class GameInitializer
{
    /// <summary>Collects what an invite link has promised.</summary>
    private static void GetCouponRewards()
    {
        if (string.IsNullOrEmpty(FirebaseInit.DeepLinkURL)) return;
        bool isQuiet = Game.TutorialManager.IsPlayingTutorial;
        void Received()
        {
            FirebaseInit.ClearDeepLink();
            if (!isQuiet) UiWinSimpleNotification.CreateA1(ConstString.UI_CouponReceivedInMailBox);
            Game.PlayerData.MailBox.UpdateNow();
        }

        Game.Network.Coupon.GetCouponRewards(FirebaseInit.DeepLinkURL, Received, isQuiet ? null : OnCouponFailed);
    }

    /// <summary>A link that will never work is forgotten; the others are tried again at the next start.</summary>
    private static FailoverActions OnCouponFailed(ServerFailureType failure)
    {
        string? message = failure switch
        {
            ServerFailureType.InvalidCouponCode => ConstString.UI_InvalidCouponCode,
            ServerFailureType.AlreadyReceivedCouponCode => ConstString.UI_AlreadyReceivedCoupon,
            ServerFailureType.ExpiredCouponCode => ConstString.UI_ExpiredCouponCode,
            ServerFailureType.AlreadyReceivedCouponCodeByOtherPlayer => ConstString.UI_AlreadyReceivedCouponByOtherPlayer,
            _ => null,
        };
        if (failure == ServerFailureType.InvaildDeepLinkURL) FirebaseInit.ClearDeepLink();
        if (message is not null) UiWinSimpleNotification.CreateA1(message);
        return FailoverActions.NONE;
    }
}
