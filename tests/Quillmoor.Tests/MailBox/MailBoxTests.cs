/*
 * Plays the mailbox from both ends: the server side sends gifts and letters, and the client reads,
 * collects, answers and deletes them through its windows. Mail sent with OnServer is not on the
 * client's list until that is refreshed, so tests that send it late call UpdateNow first. Refusals
 * set on the proxy stay in force until ClearRules, and a stopped clock moves by the skips alone.
 * Restart enters the same account again to see what was really stored.
 */
using ChatServer.Definitions;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.MailBoxTests;

public sealed class MailBoxTests : IDisposable
{
    private readonly PlayedGame game = new();

    public MailBoxTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    /// <summary>
    /// Goes through Game at each use, so it gives the data of the current session after a restart
    /// too.
    /// </summary>
    private static PlayerData Player => Game.PlayerData;

    /// <summary>
    /// Whether the mail button in the inn's menu shows its mark for news.
    /// </summary>
    private static bool IsMarked => MenuPanel.Instance!.InnMenuController.NewMailNotiIcon.Owner.Active;

    public void Dispose() => game.Dispose();

    [Fact]
    public void EveryKindOfGiftIsCollectedAndKept()
    {
        (long gold, int heroes, int gear) = Owned();
        Assert.True(IsMarked);
        Play("tap InnMenu/Mail", "tap Collect all");
        UIMailBoxGoods[] sums = Await<UIWinAmountOfGoodsGainedforMailBox>().Goods;
        // Compares the first two rows of the sum, sprite and text together; the hero and the gear
        // are counted further down.
        Assert.Equal([("staminaicon", "20"), ("coinicon", "2,500")],
            sums.Take(2).Select(row => (row.CostIcon.SpriteName, row.RewardValueLabel.Text)));
        UiWinRewardMailTab gifts = Stack.FindWindow<UiWinMailBox>()!.RewardMailTab;
        Play("tap OK", "gone " + nameof(UIWinAmountOfGoodsGainedforMailBox), "wait 1");
        // Collect all may leave gifts behind, yet the button already looks off because none of
        // them can be taken in bulk.
        Assert.True(gifts.AllButton.LooksOff);
        Play("tap Collect all");
        // The button still answers a tap, with a message. What is left is then collected one at a
        // time until HasRewards turns false, so each pass has to take away a gift or the loop
        // would not end.
        Dismiss(ConstString.UI_MailBox_NoMail);
        while (Player.MailBox.HasRewards) Play("tap UiWinMailBoxItem/Collect", "tap OK");
        // The mark takes in letters as well as gifts, so one letter has to be read before it can
        // go out.
        Play("wait Gifts/Empty", "tap Letters tab/Picture", "tap UiWinTextMailBoxItem/Read", "tap UiWinPopUpReceiveTextMail/Close");
        Assert.False(IsMarked);

        Restart();
        // Owned is read again after the restart, so the 2,500 coins, the hero and the piece of
        // gear must come from the stored account.
        Assert.Equal((gold + 2_500, heroes + 1, gear + 1), Owned());
        Assert.False(IsMarked);

        static (long, int, int) Owned() =>
            (PlayedGame.Account.GoldCount, Player.HeroManager.AllHiredHeroes.Count, Player.InventoryData.EquipItemList.Count);
    }

    [Fact]
    public void GreetingsWaitInTheMailUntilThereIsRoomForThem()
    {
        game.OnServer((realm, player) =>
        {
            // ToList copies the IDs first, since Remove changes the collection they come from.
            player.Letters.Ids.ToList().ForEach(id => player.Letters.Remove(id));
            // With the points at their maximum, the five sent below cannot be taken in, while the
            // three gems can.
            player.Friends.FriendShipPoint = realm.Tables.Constants.MaxFriendShipPoint;
            realm.Mail.Send(player, SharedConstants.MailType_AttendRewardGem, new() { Money = { [CostType.Gem] = 3 } });
            realm.Mail.Send(player, SharedConstants.MailType_FriendshipPoint, new() { Money = { [CostType.FriendshipPoint] = 5 } });
        });
        FriendProcedure.Friends.SyncToServer();
        // The first Collect all takes the gems and passes over the points. The second finds
        // nothing it could take and says so.
        Play("tap InnMenu/Mail", "wait 1", "tap Collect all", "tap UIWinAmountOfGoodsGainedforMailBox/OK", "tap Collect all");
        Dismiss(ConstString.UI_MailBox_NoMail);
        Play("tap UiWinMailBoxItem/Collect");
        Dismiss(ConstString.UI_Friendshippoint_Full);
        // The gift that did not fit stays in the mail, so the mark has to stay as well.
        Assert.True(IsMarked);
    }

    [Fact]
    public void OneMailWithGearAndSeveralHeroesPaysThemAllAndTheChatHearsOfRareGear()
    {
        int heroes = Player.HeroManager.AllHiredHeroes.Count;
        game.OnServer((realm, player) =>
        {
            player.Letters.Ids.ToList().ForEach(id => player.Letters.Remove(id));
            // The type is a plain text instead of one of the shared constants, and the row must
            // still read "A present for you!".
            realm.Mail.Send(player, "Something new", new()
            {
                Heroes = ["Bodo_01", "Pott_01"],
                Items = realm.Rewards.DrawEquipment(ItemSubCategory.Weapon, Rarity.Grade5, count: 2),
                Money = { [CostType.PaidGem] = 5, [CostType.InfiniteCoin] = 6 },
            }, foundAt: SharedConstants.Location_GuildShop);
        });
        Play("tap InnMenu/Mail", "expect UiWinMailBoxItem A present for you!", "tap Collect all", "wait UiWinPopUpCashShopEquipGachaResult");
        Assert.False(IsMarked);
        Play("tap UiWinPopUpCashShopEquipGachaResult/OK");
        Assert.Equal(heroes + 2, Player.HeroManager.AllHiredHeroes.Count);
        // One message for each of the two weapons. They go out on their own time, so the test
        // waits for the count instead of checking it once.
        Until(() => game.Proxy.Count(ChatPaths.SendMessage) == 2);
    }

    [Fact]
    public void AGiftCountsDownExpiresAndLeavesItsRowFitForTheNext()
    {
        // Stopped so that the countdown can be checked at an exact moment, whatever time the
        // commands take.
        game.Clock.IsStopped = true;
        Play("tap InnMenu/Mail", "expect UiWinMailBoxItem 29d");
        MailInfoViewOnly first = Player.MailBox.Items.First(mail => mail.MailBoxType == MailBoxType.GiftMailBox).SourceData;
        // Leaves 59.5 seconds, which must be shown as 00:01:00, so the countdown rounds up.
        // Skipping 58 more leaves 1.5, and the running clock sees to the rest.
        game.Clock.Skip(first.ExpireTime - TimeManager.Now - TimeSpan.FromSeconds(59.5));
        Play("expect UiWinMailBoxItem 00:01:00", "skip 58s");
        game.Clock.IsStopped = false;
        Play("expect UiWinMailBoxItem 00:00:00");
        // A row that has run out may remain in view, but its button must be gone.
        Assert.DoesNotContain(Window<UiWinMailBox>().Owner.FindAll<UiWinMailBoxItem>(),
            row => row.ExpireTimeText.Text == "00:00:00" && row.ActionButton.Owner.Active);
        // The new gift must show its own text and an active button, even where a row that has
        // expired is used for it.
        game.OnServer((realm, player) => realm.Mail.Send(player, SharedConstants.MailType_AttendRewardGem, new() { Money = { [CostType.Gem] = 3 } }));
        Player.MailBox.UpdateNow();
        Play("expect UiWinMailBoxItem Daily gift: 3 gems", "tap UiWinMailBoxItem/Collect", "wait UIWinAmountOfGoodsGainedforMailBox");
    }

    [Fact]
    public void ARefusedRefreshIsAskedForAgainAMinuteLater()
    {
        int known = Player.MailBox.MailList.Count;
        game.OnServer((realm, player) => realm.Mail.Send(player, SharedConstants.MailType_AttendRewardGem, new() { Money = { [CostType.Gem] = 3 } }));
        game.Proxy.Refuse("/mailbox/getall", ServerFailureType.CouchbaseLockFailed);
        Player.MailBox.UpdateNow();
        Play("wait 1");
        // The failed refresh happens in the background, so it may not open a window.
        Assert.Equal(0, Stack.Count);
        game.Proxy.ClearRules();
        // The rule has been lifted, but the client is not told to refresh again: passing a minute
        // must be enough for it to ask by itself.
        Play("skip 1m", "wait 1");
        Assert.Equal(known + 1, Player.MailBox.MailList.Count);
    }

    [Fact]
    public void ALetterGoesOnlyWhenItIsSentOrThrownAway()
    {
        Play("tap InnMenu/Mail", "tap Letters tab/Picture", "tap UiWinTextMailBoxItem/Read", "tap Reply");
        // Leaving by key or by button must ask first, and cancelling that question must keep
        // subject and body as typed.
        Play("tap UiWinPopUpSendTextMail/Subject", "type Tea", "key Escape", "key Escape", "tap UiWinSimpleConfirm/Cancel",
            "tap UiWinPopUpSendTextMail/Body", "type Yes!", "tap UiWinPopUpSendTextMail/Cancel", "tap UiWinSimpleConfirm/Cancel");
        Assert.Equal(("Tea", "Yes!"), Written());
        // Once the question is confirmed the draft is thrown away, so the next reply starts empty.
        Play("key Escape", "tap UiWinSimpleConfirm/OK", "gone UiWinPopUpSendTextMail", "tap Reply");
        Assert.Equal(("", ""), Written());

        // The var pattern matches whatever Await returns, so the default arm only completes the
        // expression.
        static (string, string) Written() => Await<UiWinPopUpSendTextMail>() is var letter ? (letter.MailTitle.Value, letter.Message.Value) : default;
    }

    [Fact]
    public void LettersAreAnsweredLockedAndDeleted()
    {
        Play("tap InnMenu/Mail", "tap Letters tab/Picture", "tap UiWinTextMailBoxItem/Read", "tap UiWinPopUpReceiveTextMail/Lock", "tap Reply");
        string neighbour = Await<UiWinPopUpSendTextMail>().ReceiverNameLabel.Text;
        // A subject made of markup alone shows nothing to its reader and must count as empty,
        // although the field has characters in it.
        Play("tap UiWinPopUpSendTextMail/Subject", "type [FF0000][-]", "tap UiWinPopUpSendTextMail/Body", "type Yes!", "tap Send");
        Dismiss(ConstString.UI_EmptyTitleOrBodyTextMail);
        Play("tap UiWinPopUpSendTextMail/Subject", "type Tea", "tap UiWinPopUpSendTextMail/Cancel", "tap UiWinSimpleConfirm/Cancel");
        // Each kind of failure has its own message. The letter stays open after a refusal, so Send
        // can be tapped again without writing anything anew.
        game.Proxy.Refuse("/mailbox/sendtextmail", ServerFailureType.NonexistentAccount);
        Play("tap Send");
        Dismiss(ConstString.UI_CannotFindUser);
        game.Proxy.Refuse("/mailbox/sendtextmail", ServerFailureType.Packet_LimitExceeded);
        Play("tap Send");
        Dismiss(ConstString.UI_TooManyTextMails);
        game.Proxy.ClearRules();
        Play("tap Send");
        Dismiss(string.Format(ConstString.UI_SendTextMailCompletedMsgFormat, neighbour));
        Play("tap UiWinPopUpReceiveTextMail/Close", "tap UiWinTextMailBoxItem/Delete");
        Dismiss(ConstString.UI_CannotDeleteLockedTextMail);

        Restart();
        Play("tap InnMenu/Mail", "tap Letters tab/Picture");
        // Both the lock and the sender must come back from the stored account.
        Assert.Equal((neighbour, true), (Letters()[0].SenderName, Letters()[0].IsLocked));
        game.OnServer((realm, player) => realm.Mail.SendSmallTalk(realm.Players.FindByName(neighbour)!, player));
        Player.MailBox.UpdateNow(Stack.RefreshTop);
        Play("wait 1", "tap UiWinTextMailBoxItem/Delete", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_DeleteTextMailCompletedMsg);
        // None of the letters still there may be deleted at this point. Reading one and tapping
        // its Lock button then gives Delete all one candidate.
        Play("tap Delete all");
        Dismiss(ConstString.UI_NoCandidateDeleteTextMailMsg);
        Play("tap UiWinTextMailBoxItem/Read", "tap UiWinPopUpReceiveTextMail/Lock", "tap UiWinPopUpReceiveTextMail/Close", "tap Delete all");
        Assert.Equal(string.Format(ConstString.UI_DeleteAllTextMailQuestion, 1, 0), Await<UiWinSimpleConfirm>().MessageLabel.Text);
        Play("tap UiWinSimpleConfirm/Cancel");
        // Cancelling leaves both letters. Confirming takes one and leaves the locked one, which
        // the closing message counts as 1 and 1.
        Assert.Equal(2, Letters().Count);
        Play("tap Delete all", "tap UiWinSimpleConfirm/OK");
        Dismiss(string.Format(ConstString.UI_DeleteSomeTextMailCompletedMsg, 1, 1));
        Assert.True(Assert.Single(Letters()).IsLocked);

        // Filters the current list at each call, so its counts follow deletions and refreshes.
        static List<MailInfoViewOnly> Letters() => Player.MailBox.MailList.FindAll(mail => MailBox.KindOf(mail) == MailBoxType.TextMail);
    }

    [Fact]
    public void ALetterFullOfMarkupBracesAndLineBreaksIsPlainText()
    {
        // Brackets look like markup and braces like format places, while the breaks and wide
        // letters strain the layout. The whole text must arrive unchanged.
        string body = "[00FF00]{sender_name} {1}[-]" + new string('\n', 200) + new string('W', 200);
        game.OnServer((realm, player) =>
        {
            realm.Mail.SendText(player, [player], new() { Title = "Once, any title was taken", Message = body });
            // Written into the stored letter after sending, to get a title with an unclosed brace,
            // which string.Format would reject, and a line break, which the row must show as a
            // space.
            player.Letters.Last().View.Parameters[SharedConstants.MailParameter_Title] = "[FF0000]{0}\n{2";
        });
        Play("tap InnMenu/Mail", "tap Letters tab/Picture", "wait 1");
        // Picks the row by its index, since the window may have several row objects.
        Label row = Window<UiWinMailBox>().Owner.FindAll<UiWinTextMailBoxItem>().Single(item => item.ItemIndex == 0).TextLabel;
        Assert.Equal(("[FF0000]{0} {2\nFrom Marigold", false), (row.Text, row.ReadsMarkup));

        Play("tap UiWinTextMailBoxItem/Read");
        UiWinPopUpReceiveTextMail letter = Await<UiWinPopUpReceiveTextMail>();
        Assert.Equal((body, false, false), (letter.MailBody.Text.Text, letter.MailBody.Text.ReadsMarkup, letter.MailTitleLabl.ReadsMarkup));
        // Nothing was written, so Cancel must close the reply without asking.
        Play("tap Reply", "tap UiWinPopUpSendTextMail/Cancel", "tap UiWinPopUpReceiveTextMail/Close");
    }

    /// <summary>
    /// Uses the same device name and enters without a preset, so the account from before is loaded.
    /// The wait gives the mail time to arrive.
    /// </summary>
    private void Restart()
    {
        game.StartOn("device");
        EnterAgain();
        Play("wait 1");
    }
}
