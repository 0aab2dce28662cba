namespace Quillmoor;

public sealed partial class GameInitializer
{
    /// <summary>Collects what an invite link has promised, after tutorials, scenes and greetings: the answer would stand in their way.</summary>
    private static IEnumerator<Wait> GetCouponRewards()
    {
        if (string.IsNullOrEmpty(FirebaseInit.DeepLinkURL)) yield break;
        // A tutorial that is about to begin would close the answer at once.
        yield return Wait.Until(() => Game.TutorialManager.TutorialPanel is null && MainUiConnector.Instance.WindowStack.Count == 0);
        Game.Network.Coupon.GetCouponRewards(FirebaseInit.DeepLinkURL, OnCouponReceived, OnCouponFailed);
    }

    private static void OnCouponReceived()
    {
        FirebaseInit.ClearDeepLink();
        UiWinSimpleNotification.CreateA1(ConstString.UI_CouponReceivedInMailBox);
        Game.PlayerData.MailBox.UpdateNow();
    }

    /// <summary>A link that will never work is forgotten; the others are tried again at the next start.</summary>
    private static FailoverActions OnCouponFailed(ServerFailureType failure)
    {
        string? message = failure switch
        {
            ServerFailureType.InvaildDeepLinkURL => ConstString.UI_Friend_WrongInviteCode,
            ServerFailureType.InvalidCouponCode => ConstString.UI_InvalidCouponCode,
            ServerFailureType.AlreadyReceivedCouponCode => ConstString.UI_AlreadyReceivedCoupon,
            ServerFailureType.ExpiredCouponCode => ConstString.UI_ExpiredCouponCode,
            ServerFailureType.AlreadyReceivedCouponCodeByOtherPlayer => ConstString.UI_AlreadyReceivedCouponByOtherPlayer,
            _ => null,
        };
        if (message is null) return FailoverActions.RunDefaultFailover;
        if (failure == ServerFailureType.InvaildDeepLinkURL) FirebaseInit.ClearDeepLink();
        UiWinSimpleNotification.CreateA1(message);
        return FailoverActions.NONE;
    }
}
