using Orvane.Client.Network.Definitions;
using static Orvane.Base.Common.Constant.SharedConstants;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class MailTests : RealmTest
{
    private const string Run = "/mailbox/runaction", Delete = "/mailbox/delete", Lock = "/mailbox/changelockstatus", Write = "/mailbox/sendtextmail";

    [Fact]
    public async Task A_mail_pays_once_and_only_its_owner_and_not_after_its_time()
    {
        long gold = Read(player => player.Account.gold);
        long gift = Send(MailType_AttendRewardGold, Goods.Of(CostType.Gold, 100)), old = Send(MailType_AttendRewardGold, Goods.Of(CostType.Gold, 7));
        (TestClient thief, _) = await Meet("Bram");
        Assert.Empty(await MailOf(thief));
        Assert.Empty(await Claim(thief, gift));
        await thief.Call<object>(Delete, new[] { gift });
        Assert.Equal(InvalidMailAction, await thief.Fail(Lock, gift));

        Assert.Equal(100, Assert.Single(await Claim(client, gift, gift)).GetResult<IssueMoneyResult>()!.Count);
        await Restart();
        Assert.Empty(await Claim(client, gift));
        clock.Now += TimeSpan.FromDays(30);
        Assert.Empty(await Claim(client, old));
        Assert.Equal(gold + 100, Read(player => player.Account.gold));
    }

    /// <summary>In days by the machine's clock: when it was sent, what the clock has shown since, and how long it is still there then.</summary>
    [Theory]
    [InlineData(0, new[] { 365, 0 }, 30)]
    [InlineData(0, new[] { 365, 0, 29 }, 1)]
    [InlineData(0, new[] { 365, 0, 30 }, 0)]
    [InlineData(365, new[] { 0, 10 }, 20)]
    [InlineData(0, new[] { -8 }, 30)]
    [InlineData(0, new[] { -8, 0, 10 }, 20)]
    [InlineData(-8, new[] { 0, 10 }, 20)]
    public async Task A_gift_is_there_as_long_as_promised_whatever_the_clock_has_shown(int sent, int[] shown, int left)
    {
        clock.Error = TimeSpan.FromDays(sent);
        long gift = Send(MailType_AttendRewardGold, Goods.Of(CostType.Gold, 7));
        MailInfoViewOnly? mail = null;
        foreach (int day in shown)
        {
            clock.Error = TimeSpan.FromDays(day);
            mail = (await MailOf(client)).SingleOrDefault(other => other.ID == gift);
        }

        Assert.Equal(left, mail is null ? 0 : (mail.ExpireTime - Realm.Clock.Now).TotalDays);
    }

    [Fact]
    public async Task A_year_ahead_takes_no_hero_away_however_many_points_expire_with_it()
    {
        string hero = Read(player => player.Heroes.First().UniqueName);
        long[] gifts = [Send(MailType_AttendRewardHero, new() { Heroes = [hero] }), Send(MailType_AttendRewardGem, Goods.Of(CostType.Gem, 5))];
        Do(player => Enumerable.Range(0, 300).ToList().ForEach(
            _ => Realm.Mail.Send(player, MailType_FriendshipPoint, Goods.Of(CostType.FriendshipPoint, 1))));
        clock.Error = TimeSpan.FromDays(365);
        Assert.Empty(await MailOf(client));
        clock.Error = default;
        Assert.Equal(gifts, (await MailOf(client)).Select(mail => mail.ID).Where(gifts.Contains).Reverse());
    }

    [Fact]
    public async Task Friendship_points_wait_in_the_mail_while_there_is_no_room_for_them()
    {
        Do(player => Realm.Wallet.Earn(player, CostType.FriendshipPoint, Realm.Tables.Constants.MaxFriendShipPoint - 3));
        long[] greetings = [.. Enumerable.Range(0, 2).Select(_ => Send(MailType_FriendshipPoint, Goods.Of(CostType.FriendshipPoint, 5)))];
        MailActionResult claimed = Assert.Single(await Claim(client, greetings));
        Assert.Equal((greetings[0], 3), (claimed.MailID, claimed.GetResult<IssueMoneyResult>()!.Count));
        Assert.Equal(greetings[1], Assert.Single(await MailOf(client)).ID);
    }

    [Fact]
    public async Task A_letter_bears_its_writers_name_and_stays_until_it_is_unlocked_and_deleted()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        (TestClient bram, _) = await Meet("Bram");
        Assert.Equal(NonexistentAccount, await bram.Fail(Write, Letter("Nobody", "Hello")));
        foreach (string title in (string[])["", " \u3164\u200B", "one\nline", new('a', TextRule.LetterTitle.Longest + 1)])
            Assert.Equal(InvalidMailAction, await bram.Fail(Write, Letter("Marla", title)));
        await bram.Call<object>(Write, Letter("Marla", "Hello"));
        clock.Now += TimeSpan.FromDays(400);

        long id = Assert.Single(await MailOf(client)).ID;
        Assert.Equal(MailActionTypes.TextMail, Assert.Single(await Claim(client, id)).ActionType);
        MailInfoViewOnly locked = await client.Call<MailInfoViewOnly>(Lock, id);
        Assert.Equal(("Bram", "Hello", true, true), (locked.SenderName, locked.Parameters["title"], locked.TextMailRead, locked.IsLocked));
        Assert.Equal(CannotDeleteLockedMail, await client.Fail(Delete, new[] { id }));
        await client.Call<MailInfoViewOnly>(Lock, id);
        await client.Call<object>(Delete, new[] { id });
        Assert.Empty(await MailOf(client));
    }

    [Fact]
    public async Task Letters_find_who_has_changed_the_name_and_a_flood_of_them_ends_for_the_day()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        (TestClient bram, _) = await Meet("Bram");
        Do(marla => Realm.Players.Rename(marla, "Martha"));
        for (int i = 0; i < MostTextMailsADay; i++) await bram.Call<object>(Write, Letter("Marla", "Hello"));
        Assert.Equal(Packet_LimitExceeded, await bram.Fail(Write, Letter("Martha", "Hello")));
        Assert.Equal(MostTextMailsADay, (await MailOf(client)).Length);
        clock.Now += TimeSpan.FromDays(1);
        await bram.Call<object>(Write, Letter("Martha", "Hello"));
    }

    [Fact]
    public void What_no_mail_can_bring_is_refused_when_it_is_sent()
    {
        Goods medals = Goods.Of(CostType.Medal, 5);
        Assert.Equal(InvalidCostType, Assert.Throws<GameServerException>(() => Send(MailType_AttendRewardGold, medals)).FailureType);
    }

    private static TextMailSendRequestInfo Letter(string to, string title) => new() { ReceiverName = to, Title = title, Message = "Tea?" };

    private static Task<MailActionResult[]> Claim(TestClient who, params long[] ids) => who.Call<MailActionResult[]>(Run, ids);

    private static Task<MailInfoViewOnly[]> MailOf(TestClient who) => who.Call<MailInfoViewOnly[]>("/mailbox/getall");

    private long Send(string type, Goods goods) => Read(player => Realm.Mail.Send(player, type, goods).View.ID);
}
