/*
 * Hands out invitation codes and rewards players for bringing others. Prepare gives a player a
 * code and registers it. CheckInviteCode and RecommendFriend are two steps of one exchange: the
 * first notes the code's owner in the player's Invitation record, the second counts a thanks for
 * that owner. FollowLink and ReportSocialFriends both end in CountInvited, which keeps a list of
 * invited friends and sends the reward for its new length. Prizes go out as mail.
 */
using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Families;

/// <summary>Rewards for bringing others to the game: by a code, by a link, or through a social network.</summary>
internal sealed class InvitationFamily(Realm realm) : Family(realm)
{
    private const int WelcomeGems = 30;

    private static readonly MailTypes Thanks = new(
        MailType_InviteEventRewardGold, MailType_InviteEventRewardGem, MailType_InviteEventRewardMileage,
        MailType_InviteEventRewardStamina, MailType_InviteEventRewardHero, MailType_InviteEventRewardEquip);

    public override void Prepare(Player player)
    {
        // A code given earlier is kept. A new one is the user id in upper-case hexadecimal, padded
        // to at least six digits: 255 becomes 0000FF.
        string code = player.Friends.InvitationCode ??= player.UserId.ToString("X6");
        // OwnerOf finds players through this index, so a code missing from it is entered again.
        if (Players.InvitationCodes.Find(code) is null) Players.InvitationCodes.Set(player.UserId, code);
    }

    [Operation("/friend/checkinvitecode")]
    public AccountEnquiryResult CheckInviteCode(Player player, string code)
    {
        Player owner = Require.Present(OwnerOf(code), ServerFailureType.WrongFriendInviteCode);
        Require.That(owner.UserId != player.UserId, ServerFailureType.CannotInviteFriendSelf);
        // RecommendFriend accepts only the owner noted here; checking another code replaces it.
        InvitationOf(player).CheckedOwner = owner.UserId;
        return owner.Profile();
    }

    /// <summary>Only somebody whose code the player has shown can be thanked.</summary>
    [Operation("/friend/recommendfriend")]
    public void RecommendFriend(Player player, AccountEnquiryResult thanked)
    {
        Require.That(!player.Account.InviteCodeEntered, ServerFailureType.AlreadyEnteredInviteCode);
        // Until a code has been checked, CheckedOwner is null and equals no id, so the request is
        // refused.
        Require.That(thanked.UserID == InvitationOf(player).CheckedOwner, ServerFailureType.WrongFriendInviteCode);
        Player owner = Require.Present(Players.FindById(thanked.UserID), ServerFailureType.WrongFriendInviteCode);
        player.Account.InviteCodeEntered = true;
        // The count rises first, and only rows for exactly the new count pay: the third thanks
        // pays the rows for 3 and does not repeat those for 1 or 2.
        int count = ++owner.Friends.InvitationCodeEnteredCount;
        foreach (EventRewardSpec reward in Tables.EventRewards.GetEventRewardList(LimitedEventType.Invite).Where(row => row.ConditionCount == count))
            Rewards.MailPrize(owner, reward, Thanks);
    }

    /// <summary>A player follows one link in a lifetime, gets a welcome for it, and counts among the sender's invited friends.</summary>
    [Operation("/coupon/getreward")]
    public void FollowLink(Player player, string link)
    {
        string code = Require.Present(InviteLink.CodeIn(link), ServerFailureType.InvaildDeepLinkURL);
        Player sender = Require.Present(OwnerOf(code), ServerFailureType.InvalidCouponCode);
        Require.That(sender.UserId != player.UserId, ServerFailureType.InvalidCouponCode);
        Require.That(!InvitationOf(player).HasFollowedLink, ServerFailureType.AlreadyReceivedCouponCode);
        InvitationOf(player).HasFollowedLink = true;
        Mail.Send(player, MailType_CouponRewardGem, Goods.Of(CostType.Gem, WelcomeGems));
        // The friend is counted for the sender, not for the follower. The prefix keeps this entry
        // apart from the social ids in the same list.
        CountInvited(Realm.CatchUp(sender), $"link:{player.UserId}");
    }

    /// <summary>Only those count who play here. Answers whether a reward was sent.</summary>
    [Operation("/fbfriend/invite")]
    public bool ReportSocialFriends(Player player, List<string> socialIds)
    {
        bool isRewarded = false;
        foreach (string id in Require.Distinct(socialIds, 1, SharedConstants.LongestListInRequest))
        {
            Player? friend = Players.FindByAccountId(PlatformIdentity.AccountID(PlatformTypes.FACEBOOK, Require.Present(id)));
            // The |= operator calls CountInvited even when isRewarded is already true, so friends
            // after the first reward are still counted.
            if (friend is not null && friend.UserId != player.UserId) isRewarded |= CountInvited(player, id);
        }

        return isRewarded;
    }

    /// <summary>
    /// True only if a reward was sent. A friend already on the list changes nothing. A new one is
    /// added before the lookup, so the fifth friend asks for the reward for 5; without such a
    /// reward the friend stays counted and the answer is false.
    /// </summary>
    private bool CountInvited(Player player, string friendId)
    {
        List<string> invited = player.Account.FacebookInvitedFriendsList;
        if (invited.Contains(friendId)) return false;
        invited.Add(friendId);
        if (Tables.InviteRewards.CurrRewardSpec(invited.Count) is not { } reward) return false;
        switch (reward.RewardType)
        {
            case FacebookInviteRewardType.Meat: SendMoney(player, CostType.Stamina, reward.RewardCount); break;
            case FacebookInviteRewardType.Gold: SendMoney(player, CostType.Gold, reward.RewardCount); break;
            case FacebookInviteRewardType.Gem: SendMoney(player, CostType.Gem, reward.RewardCount); break;
            // Any other reward type sends a grade 5 hero without honor, with the same weight of 1
            // for each hero that can be drawn.
            default:
                HeroSpec hero = Rewards.Draw(Rewards.DrawableHeroes(HeroGrade.Grade5, HeroGrade.Grade5, isHonor: false), _ => 1);
                Mail.Send(player, MailType_InviteEventRewardHero, new() { Heroes = [hero.UniqueName] });
                break;
        }

        return true;
    }

    private void SendMoney(Player player, CostType currency, int amount) => Mail.Send(player, Thanks.For(currency), Goods.Of(currency, amount));

    /// <summary>Neighbours invite nobody.</summary>
    private Player? OwnerOf(string code) =>
        Players.InvitationCodes.Find(code) is { } userId && !Realm.Neighbours.Contains(userId) ? Players[userId] : null;

    private static Invitation InvitationOf(Player player) => player.Record<Invitation>("invitation");

    private sealed class Invitation
    {
        public long? CheckedOwner { get; set; }

        public bool HasFollowedLink { get; set; }
    }
}
