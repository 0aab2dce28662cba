namespace Quillmoor;

public sealed partial class GameInitializer
{
    /// <summary>Collects at once what an invite link has promised: the next start may come without the link.</summary>
    private static void GetCouponRewards()
    {
        if (string.IsNullOrEmpty(FirebaseInit.DeepLinkURL)) return;
        bool isQuiet = Game.TutorialManager.IsPlayingTutorial;
        int failures = 0;
        Game.Network.Coupon.GetCouponRewards(FirebaseInit.DeepLinkURL, () => OnCouponReceived(isQuiet), failure =>
            // A connection that breaks for a moment must not cost the gift.
            !NetworkEnvironment.IsRefusal(failure) && ++failures == 1 ? FailoverActions.Retry : OnCouponFailed(failure));
    }

    private static void OnCouponReceived(bool isQuiet)
    {
        FirebaseInit.ClearDeepLink();
        Game.PlayerData.MailBox.UpdateNow();
        if (!isQuiet) Game.Run(AnswerOnceFree(ConstString.UI_CouponReceivedInMailBox));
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
        if (failure == ServerFailureType.InvaildDeepLinkURL) FirebaseInit.ClearDeepLink();
        if (message is not null) Game.Run(AnswerOnceFree(message));
        return FailoverActions.NONE;
    }

    /// <summary>After tutorials, fights, scenes and greetings: it would be in their way, and one that is about to begin would close it.</summary>
    private static IEnumerator<Wait> AnswerOnceFree(string message)
    {
        yield return Wait.Until(IsPlayerFree);
        UiWinSimpleNotification.CreateA1(message);
    }
}
