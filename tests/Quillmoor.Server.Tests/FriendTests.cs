/*
 * Plays friendships, greetings, invitation codes and links between the signed-in player and others
 * brought in by Meet. Requests go through the clients, while accepting, renaming and removing are
 * done inside the realm with Do. Results are read back from the mailbox, the friend list and the
 * friend record. Several limits count by the day, so the places where the clock moves are part of
 * each test.
 */
using static Orvane.Base.Common.Constant.SharedConstants;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class FriendTests : RealmTest
{
    private const string Ask = "/friend/sendfriendrequest", Greet = "/friend/sendfriendshippoint", Delete = "/friend/deletefriend";
    private const string Check = "/friend/checkinvitecode", Thank = "/friend/recommendfriend";

    [Fact]
    public async Task Two_players_become_friends_greet_each_other_once_a_day_and_part()
    {
        (TestClient bram, long bramId) = await Meet("Bram");
        Assert.Equal(IsNotFriend, await bram.Fail(Greet, new[] { userId }));
        Assert.Equal(CannotBeFriendYourSelf, await bram.Fail(Ask, bramId));
        await bram.Call<object>(Ask, userId);
        Assert.Equal(AlreadySendFriendRequest, await bram.Fail(Ask, userId));
        Do(AcceptFirst);
        Assert.Equal(AlreadyFriend, await bram.Fail(Ask, userId));
        // The friend's account ID comes back empty, so friends do not learn it.
        Assert.Equal([(bramId, "")], (await FriendsOf(client)).Select(friend => (friend.UserID, friend.AccountID)));

        await bram.Call<object>(Greet, new[] { userId });
        Assert.Equal(AlreadySendFriendShipPoint, await bram.Fail(Greet, new[] { userId }));
        clock.Now += TimeSpan.FromDays(1);
        await bram.Call<object>(Greet, new[] { userId });
        // The sender earns too: two greetings at 5 points each.
        Assert.Equal(10, (await RecordOf(bram)).FriendShipPoint);
        Assert.Equal(["Bram", "Bram"], (await MailOf(client, MailType_FriendshipPoint)).Select(mail => mail.SenderName));

        await client.Call<object>(Delete, new[] { bramId });
        // Deleted by one side, the friendship is gone for the other as well.
        Assert.Empty(await FriendsOf(bram));
        await bram.Call<object>(Ask, userId);
        Do(AcceptFirst);
        await client.Call<object>(Delete, new[] { bramId });
        // Succeeds because neither the old friendship nor the accepted request stands in the way
        // any more.
        await bram.Call<object>(Ask, userId);
    }

    [Fact]
    public async Task A_request_bears_the_present_name_of_its_sender_and_goes_with_the_sender()
    {
        (TestClient bram, long bramId) = await Meet("Bram");
        (TestClient cora, long coraId) = await Meet("Cora");
        foreach (TestClient asker in (TestClient[])[bram, cora]) await asker.Call<object>(Ask, userId);
        Do(_ => Realm.Players.Rename(Realm.Players[bramId], "Brambles"));
        // Her request goes with her, which leaves a single one in the mailbox.
        Do(_ => Realm.Players.Remove(Realm.Players[coraId]));
        Assert.Equal("Brambles", Assert.Single(await MailOf(client, MailType_FriendRequest)).SenderName);
        // The new name does not let the same player ask twice.
        Assert.Equal(AlreadySendFriendRequest, await bram.Fail(Ask, userId));
        Do(AcceptFirst);
        Assert.Equal(bramId, Assert.Single(await FriendsOf(client)).UserID);
    }

    [Fact]
    public async Task Greetings_come_only_as_long_as_the_purse_will_have_room_for_all_of_them()
    {
        (TestClient bram, long bramId) = await Meet("Bram");
        Do(player =>
        {
            Realm.Friendships.Join(player, Realm.Players[bramId]);
            // Leaves room for 8 points, which is enough for two greetings but not for a third.
            player.Friends.FriendShipPoint = Realm.Tables.Constants.MaxFriendShipPoint - 8;
        });
        for (int day = 0; day < 4; day++)
        {
            await bram.Call<object>(Greet, new[] { userId });
            // A friend can be greeted once a day, so each round needs a new day.
            clock.Now += TimeSpan.FromDays(1);
        }

        // The two greetings lie unopened and the purse has not grown, yet their points already
        // count against the room.
        Assert.Equal(2, (await MailOf(client, MailType_FriendshipPoint)).Count);
        // The sender is paid for all four, 5 points each, even where no mail arrived.
        Assert.Equal(20, (await RecordOf(bram)).FriendShipPoint);
    }

    [Fact]
    public async Task A_request_does_not_bind_whoever_takes_the_name_of_its_sender()
    {
        (TestClient bram, long bramId) = await Meet("Bram");
        await bram.Call<object>(Ask, userId);
        // One renaming is followed, as an earlier test shows. Here there are two, and then a
        // stranger takes the first name.
        foreach (string name in (string[])["Brambles", "Bramley"]) Do(_ => Realm.Players.Rename(Realm.Players[bramId], name));
        await Meet("Bram");
        // The request is still listed, but accepting it must fail and change nothing, rather than
        // befriend the stranger.
        AssertRefused(FriendServerDocumentKeyNotFound, AcceptFirst);
    }

    [Fact]
    public async Task Neighbours_accept_until_the_lobby_is_full_greet_daily_and_ask_too()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        long[] met = await Recommended();
        foreach (long id in met) await client.Call<object>(Ask, id);
        // No accepting step is needed: these neighbours are friends as soon as they are asked.
        Assert.Equal(met.Order(), (await FriendsOf(client)).Select(friend => friend.UserID).Order());
        long another = (await Recommended())[0];
        Assert.Equal(MaxFriendCountOverFlow, await client.Fail(Ask, another));
        Assert.Single(await MailOf(client, MailType_FriendRequest));
        // A full lobby blocks both directions, asking and accepting the one request that waits in
        // the mailbox.
        AssertRefused(MaxFriendCountOverFlow, AcceptFirst);

        int greetings = (await MailOf(client, MailType_FriendshipPoint)).Count;
        clock.Now += TimeSpan.FromDays(3);
        // Three days bring one more greeting from each neighbour, not three: with 5 friends and 5
        // greetings there are 10 afterwards, not 20.
        Assert.Equal(greetings + met.Length, (await MailOf(client, MailType_FriendshipPoint)).Count);

        // Makes room for another friend but uses up the deletions of this day, so the next one has
        // to wait until tomorrow.
        await client.Call<object>(Delete, met);
        await client.Call<object>(Ask, another);
        Assert.Equal(NotEnoughFriendDeleteCount, await client.Fail(Delete, new[] { another }));
        clock.Now += TimeSpan.FromDays(1);
        await client.Call<object>(Delete, new[] { another });

        async Task<long[]> Recommended() =>
            [.. (await client.Call<AccountEnquiryResult[]>("/friend/getrecommendfriendlist")).Select(stranger => stranger.UserID)];
    }

    [Fact]
    public async Task A_code_credits_its_owner_once_and_only_after_it_was_shown()
    {
        (TestClient bram, _) = await Meet("Bram");
        string code = (await RecordOf(client)).InvitationCode;
        Assert.Equal(CannotInviteFriendSelf, await client.Fail(Check, code));
        Assert.Equal(WrongFriendInviteCode, await bram.Fail(Check, "NOBODY"));
        // The owner's number alone is not enough. The player must first have looked up the code
        // with Check.
        Assert.Equal(WrongFriendInviteCode, await bram.Fail(Thank, new AccountEnquiryResult { UserID = userId }));
        AccountEnquiryResult owner = await bram.Call<AccountEnquiryResult>(Check, code);
        // Passes back the record that Check returned, as proof of nothing but whom to credit.
        await bram.Call<object>(Thank, owner);
        Assert.Equal(AlreadyEnteredInviteCode, await bram.Fail(Thank, owner));
        Assert.Equal(1, (await RecordOf(client)).InvitationCodeEnteredCount);
        Assert.Single(await MailOf(client, MailType_InviteEventRewardGem));
    }

    [Fact]
    public async Task A_link_rewards_both_sides_once_and_made_up_social_friends_count_for_nothing()
    {
        const string follow = "/coupon/getreward";
        (TestClient bram, _) = await Meet("Bram");
        string link = InviteLink.For((await RecordOf(client)).InvitationCode);
        Assert.False(await client.Call<bool>("/fbfriend/invite", new[] { "1", "2" }));
        // A player's own link is refused like an unknown coupon.
        Assert.Equal(InvalidCouponCode, await client.Fail(follow, link));
        Assert.Equal(InvaildDeepLinkURL, await bram.Fail(follow, "soup"));
        await bram.Call<object>(follow, link);
        Assert.Equal(AlreadyReceivedCouponCode, await bram.Fail(follow, link));
        Assert.Single(await MailOf(bram, MailType_CouponRewardGem));
        // The follower's gems and the owner's stamina both arrive by mail.
        Assert.Single(await MailOf(client, MailType_InviteEventRewardStamina));

        await bram.Call<object>("/account/linkaccount", new AccountLinkRequestInfo { PlatformType = PlatformTypes.FACEBOOK, AccessToken = "1" });
        await client.Call<bool>("/fbfriend/invite", new[] { "1", "2" });
        // The same two names were sent twice, and the list holds two, not four.
        Assert.Equal(2, Read(player => player.Account.FacebookInvitedFriendsList.Count));
    }

    /// <summary>
    /// Takes the request at the head of the list and throws if there is none. It must run inside Do
    /// or AssertRefused, which supply the transaction.
    /// </summary>
    private void AcceptFirst(Player player) => Realm.Friendships.Accept(player, Realm.Friendships.RequestsTo(player)[0]);

    private static Task<AccountEnquiryResult[]> FriendsOf(TestClient who) => who.Call<AccountEnquiryResult[]>("/friend/enquiryallfriend");

    private static Task<FriendSystemData> RecordOf(TestClient who) => who.Call<FriendSystemData>("/friend/getfriendsystemdata");
}
