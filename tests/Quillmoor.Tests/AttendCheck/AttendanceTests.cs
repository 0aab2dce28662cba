/*
 * Plays the attendance calendars and the presents of the first days while the test clock jumps
 * over hours and days. ComeBackAfter restarts the client and enters again, whereas "skip" lets
 * time pass in a running game. Results are read from three places: the stamps in an open calendar,
 * the mails in the box, and the number of sync requests that the proxy has seen.
 */
using Quillmoor.Server.Families;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AttendCheckTests;

public sealed class AttendanceTests : IDisposable
{
    private const string Sync = "/attendcheck/updateandget";

    private readonly PlayedGame game = new();

    public AttendanceTests() => game.StartOn("device");

    public void Dispose() => game.Dispose();

    [Fact]
    public void AfterFortyDaysAwayAllThreeCalendarsGreetInTurnButOnlyOnce()
    {
        EnterAs("mid");
        ComeBackAfter(days: 40);
        Assert.Equal(13, Stamps<UiWinAttendCheckCalendar>());
        Play("key Escape");
        Assert.Equal(1, Stamps<UiWinEventAttendCalendar>());
        Play("tap UiWinEventAttendCalendar/Close");
        Assert.Equal(1, Stamps<UiWinComebackAttendCalendar>());
        Play("key Escape", "gone UiWinComebackAttendCalendar");
        // One mail for each of the three calendars. The restart on the same day below must leave
        // the number at 3 and open no window.
        Assert.Equal(3, Gifts("AttendReward"));

        ComeBackAfter(days: 0);
        Assert.Equal((0, 3), (Stack.Count, Gifts("AttendReward")));
        Play("tap InnMenu/Arrow", "tap InnMenu/Attendance", "tap UiWinAttendCheckCalendar/Close", "tap UiWinEventAttendCalendar/Close");
        Assert.Equal(1, Stamps<UiWinComebackAttendCalendar>());
    }

    [Fact]
    public void ADayThatBeginsWhileTheGameRunsBringsItsGiftToTheMailBoxAndTheCalendarStartsOver()
    {
        EnterAs("mid");
        // Puts the record at the end of its period, so that the next day wraps round and the
        // calendar shows a single stamp.
        game.OnServer((_, player) => AttendCheckFamily.RecordOf(player).LastReceivedIndex = SharedConstants.AttendCheckRewardTablePeriodDays);
        int gifts = Gifts("AttendReward"), syncs = game.Proxy.Count(Sync);
        Play("skip 14h", "wait 3");
        // The new day costs one request and opens no window over the running game.
        Assert.Equal((syncs + 1, 0), (game.Proxy.Count(Sync), Stack.Count));

        Play("tap InnMenu/Mail", "tap UiWinMailBox/Close", "tap InnMenu/Mail", "tap UiWinMailBox/Close");
        Play("tap InnMenu/Arrow", "tap InnMenu/Attendance");
        Assert.Equal((1, gifts + 1), (Stamps<UiWinAttendCheckCalendar>(), Gifts("AttendReward")));
    }

    /// <summary>The game looks at the clock ten times a second.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(6)]
    public void TheFirstTapAfterANightIsFelt(int framesAwake)
    {
        EnterAs("mid");
        // The place is looked up before the clock jumps, so that only the chosen number of frames
        // lies between the new day and the tap.
        Vector2 quests = SceneNames.MiddleOf(SceneNames.FindAll("MenuCategory_Quest").Single());
        int syncs = game.Proxy.Count(Sync);
        game.Clock.Skip(TimeSpan.FromDays(1));
        for (int i = 0; i < framesAwake; i++) Step();
        Touch.Press(quests);
        // The finger stays down for three frames, so the sync may fall between press and release.
        // The tap must still open the quests.
        for (int i = 0; i < 3; i++) Step();
        Touch.Release(quests);
        Await<UiWinQuest>();
        Assert.Equal(syncs + 1, game.Proxy.Count(Sync));
    }

    [Fact]
    public void ANewcomerNeedNotStartTheGameAnewForThePresentsOfTheFirstDays()
    {
        EnterAs("new");
        for (int day = 1; day <= 3; day++)
        {
            Play("skip 1d", "tap InnMenu/Mail", "wait 1", "tap UiWinMailBox/Close", "tap InnMenu/Mail", "tap UiWinMailBox/Close");
            // The mails add up without a restart: 1 after the first day, 2 after the second, 3
            // after the third.
            Assert.Equal(day, Gifts("FirstInstall"));
        }
    }

    [Fact]
    public void ADayThatShouldHaveTurnedIsAskedForAMinuteLater()
    {
        EnterAs("mid");
        AttendCheckSyncronizer attendance = PlayedGame.Account.AttendCheckSyncronizer;
        // Makes the check due at once, and registering again afterwards lets the changed time
        // count. Entering made the first request; the second may come only when 55 + 5 seconds
        // have passed.
        attendance.CurrentAttendInfo!.NextCheckTime = TimeManager.Now;
        attendance.RegisterUpdateEvent();
        Play("skip 55s");
        Assert.Equal(1, game.Proxy.Count(Sync));
        Play("skip 5s");
        Assert.Equal(2, game.Proxy.Count(Sync));
    }

    [Fact]
    public void ANewcomerIsLeftInPeaceAtFirstAndGetsAHeroOnTheSecondDay()
    {
        EnterAsGuest("Marla");
        Assert.Equal((0, 1, 0), (Stack.Count, Gifts("AttendReward"), Gifts("FirstInstall")));
        Play("tap D1RetentionRewardIcon/StandardIconHandler");
        Dismiss(ConstString.UI_D1RetentionRewardNotYet);
        // The countdown can be compared to the second only while the clock stands still. Skipping
        // all but 1:02:03 of the remaining time must show 01, 02 and 03.
        game.Clock.IsStopped = true;
        game.Clock.Skip(Game.PlayerData.D1RetentionReward.RemainTime - new TimeSpan(1, 2, 3));
        Play("expect Time/Hours 01", "expect Time/Minutes 02", "expect Time/Seconds 03");
        game.Clock.IsStopped = false;

        ComeBackAfter(days: 1);
        Assert.Equal([1f, 0, 0, 0, 0], Await<UIWinD5Retention>().ReceivedSprites.Select(mark => mark.Alpha));
        Play("key Escape");
        Assert.Equal(2, Stamps<UiWinAttendCheckCalendar>());
        // A refused claim must leave the icon in place, so that the same tap succeeds once the
        // rule is lifted.
        game.Proxy.Refuse("/d1retentionreward/", ServerFailureType.NoSpec);
        Play("key Escape", "wait D1RetentionRewardIcon/Ready", "tap D1RetentionRewardIcon/StandardIconHandler");
        Dismiss(ConstString.UI_FailureText);
        game.Proxy.ClearRules();
        Play("tap D1RetentionRewardIcon/StandardIconHandler");
        Dismiss(ConstString.UI_D1RetentionRewarded);
        Play("gone D1RetentionRewardIcon");

        ComeBackAfter(days: 0);
        // After another restart the gift is still there once, and the icon does not return.
        Assert.Equal((1, null), (Gifts("D1Retention"), MenuPanel.Instance!.InnMenuController.D1RetentionIcon));
    }

    /// <summary>
    /// Matches a part of the mail type's name and counts the whole box, so callers compare totals,
    /// not new arrivals.
    /// </summary>
    private static int Gifts(string kind) => Game.PlayerData.MailBox.MailList.Count(mail => mail.MailType.Contains(kind));

    private static int Stamps<T>() where T : UiWinAttendCalendar
    {
        T calendar = Await<T>();
        // Only fully opaque marks count, so a stamp that is still fading in gets a second to
        // finish. The calendar stays open, and the caller has to close it.
        Play("wait 1");
        return calendar.CalanderItemList.Count(cell => cell.CheckSprite is { Owner.Active: true, Alpha: 1 });
    }

    private void ComeBackAfter(int days)
    {
        game.StartOn("device");
        // Time passes before Start is tapped, so the account enters on the later day. With 0 days
        // this is a plain restart.
        game.Clock.Skip(TimeSpan.FromDays(days));
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
        Play("wait 1");
    }
}
