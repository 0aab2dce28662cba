/*
 * Pins down the rules of CommonCalculator that depend on the date: daily and weekly resets,
 * package periods, event periods and ages. Each test passes the current time in as an argument,
 * built by Time from a UTC text, so results do not hang on the day of the run. Where the zone of
 * the device could matter, DeviceSettings changes it for the length of one test. Most cases come
 * in pairs on both sides of a boundary, and a change to a rule should move both.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Orvane.Base.Common.Tests.Rules;

public class CalendarTests
{
    /// <summary>
    /// The start returned is strictly later than now: at the very moment a week begins, on Sunday 3
    /// May at 00:00, the answer is already the 10th.
    /// </summary>
    [Theory]
    [InlineData("2026-05-02 23:59", "2026-05-03 00:00")]
    [InlineData("2026-05-03 00:00", "2026-05-10 00:00")]
    public void WeeksBeginOnSunday(string now, string next) => Assert.Equal(Time(next), CommonCalculator.NextWeeklyMissionStartTime(Time(now)));

    /// <summary>Half an hour before and after midnight in UTC, in the night in which Europe's clocks go back.</summary>
    [Theory]
    [InlineData("UTC")]
    [InlineData("Asia/Seoul")]
    [InlineData("America/Bogota")]
    [InlineData("Europe/Berlin")]
    public void DaysAreTheSameWhereverTheDeviceIs(string zone)
    {
        using DeviceSettings device = new(zone);
        // In Seoul both moments fall on Sunday, at 08:30 and 09:30, and in Bogota both on
        // Saturday, at 18:30 and 19:30. Code that used the local date would see one day where UTC
        // has two.
        UTCDateTime saturday = Time("2026-10-24 23:30"), sunday = Time("2026-10-25 00:30");
        Assert.Equal(Time("2026-10-25 00:00"), CommonCalculator.NextDailyMissionStartTime(saturday));
        Assert.Equal(Time("2026-10-26 00:00"), CommonCalculator.NextDailyMissionStartTime(sunday));
        Assert.Equal(Time("2026-11-01 00:00"), CommonCalculator.NextWeeklyMissionStartTime(sunday));
        // The shop is open on Saturday and closed on Sunday, judged by the UTC day.
        Assert.Equal((true, false), (CommonCalculator.IsLuckyShopOpened(saturday), CommonCalculator.IsLuckyShopOpened(sunday)));

        // The remaining count starts at 0, and the update refills it once the UTC day differs from
        // that of the stamp. At 23:59 it is still 0; at 00:30, just one hour after the stamp, it
        // is at its maximum.
        FriendSystemData friends = new() { FriendDeleteTimeStamp = saturday };
        friends.FriendDeleteCountStatusUpdate(saturday.AddMinutes(29));
        Assert.Equal(0, friends.FriendDeleteRemainingCount);
        friends.FriendDeleteCountStatusUpdate(sunday);
        Assert.Equal(SharedConstants.MaxFriendShipDeleteRemainingCount, friends.FriendDeleteRemainingCount);
    }

    /// <summary>
    /// A used up Day package returns after a full 24 hours, not at midnight. A Week package returns
    /// at the next reset day, but one bought on Monday 4 May at 10:00 waits until the 11th at
    /// 10:00, seven whole days. A Month package returns when the calendar month changes, and March
    /// of another year counts as a change. With 0 of 1 bought, the Week package can be bought again
    /// a minute later.
    /// </summary>
    [Theory]
    [InlineData(CashShopPackageIntervalType.Day, 9, "2026-05-01 10:00", "2026-05-02 09:59", false)]
    [InlineData(CashShopPackageIntervalType.Day, 9, "2026-05-01 10:00", "2026-05-02 10:00", true)]
    // Saturday 2 May, reset on Monday 4 May
    [InlineData(CashShopPackageIntervalType.Week, 1, "2026-05-02 10:00", "2026-05-03 23:59", false)]
    [InlineData(CashShopPackageIntervalType.Week, 1, "2026-05-02 10:00", "2026-05-04 00:00", true)]
    [InlineData(CashShopPackageIntervalType.Week, 1, "2026-05-04 10:00", "2026-05-10 12:00", false)]
    [InlineData(CashShopPackageIntervalType.Week, 1, "2026-05-04 10:00", "2026-05-11 09:59", false)]
    [InlineData(CashShopPackageIntervalType.Week, 1, "2026-05-04 10:00", "2026-05-11 10:00", true)]
    [InlineData(CashShopPackageIntervalType.Week, 0, "2026-05-04 10:00", "2026-05-04 10:01", true)]
    [InlineData(CashShopPackageIntervalType.Month, 1, "2026-03-01 10:00", "2026-03-31 23:59", false)]
    [InlineData(CashShopPackageIntervalType.Month, 1, "2025-03-31 10:00", "2026-03-01 10:00", true)]
    [InlineData(CashShopPackageIntervalType.Month, 1, "2026-03-31 10:00", "2026-04-01 00:00", true)]
    [InlineData(CashShopPackageIntervalType.Year, 0, "2026-01-01 10:00", "2026-12-31 10:00", false)]
    [InlineData(CashShopPackageIntervalType.Limited, 1, "2020-01-01 10:00", "2026-12-31 10:00", false)]
    public void PackagesComeBackWithTheirPeriod(CashShopPackageIntervalType period, int bought, string last, string now, bool enabled)
    {
        // UniqueIndex is the key in both dictionaries below, the times of the last purchases and
        // the bought counts.
        CashShopSpec package = new()
        {
            UniqueIndex = 5,
            ShopType = CashShopType.PackageShop,
            PurchaseDuration = period,
            ResetDayOfWeek = DayOfWeek.Monday,
            MaxPurchaseCount = 1,
        };
        Assert.Equal(enabled, CommonCalculator.PackageProductEnable(package, new() { [5] = Time(last) }, new() { [5] = bought }, Time(now)));
        // Without any purchase records the package is on offer whatever its period, Limited
        // included.
        Assert.True(CommonCalculator.PackageProductEnable(package, null, null, Time(now)));
    }

    /// <summary>
    /// Sales stop for the last five minutes before the reset on Monday 4 May at 00:00, and resume
    /// at the reset itself.
    /// </summary>
    [Theory]
    [InlineData("2026-05-03 23:54:59", true)]
    [InlineData("2026-05-03 23:55:00", false)]
    [InlineData("2026-05-04 00:00:00", true)]
    public void WeeklyPackagesPauseBeforeTheReset(string now, bool purchasable) => Assert.Equal(
        purchasable, CommonCalculator.IsWeeklyPackagePurchasable(Time(now), new() { ResetDayOfWeek = DayOfWeek.Monday }));

    /// <summary>
    /// The value 305 is read as 3 for product 1001 and 5 for product 1002. Other indexes get 0, and
    /// so does 1001 when its product id lacks the .event ending.
    /// </summary>
    [Theory]
    [InlineData(1001, ".event", 3)]
    [InlineData(1002, ".event", 5)]
    [InlineData(1003, ".event", 0)]
    [InlineData(1001, "", 0)]
    public void OneEventValueHoldsTwoLimits(int index, string postfix, int limit)
    {
        EventInfo events = new() { CashProductDiscountEventInfo = new() { EventValue = 305 } };
        CashShopSpec product = new() { UniqueIndex = index, PurchaseProductID = "gems" + postfix };
        Assert.Equal(limit, CommonCalculator.GetCashDiscountProductPurchaseLimit(events, product));
    }

    [Fact]
    public void ACollaborationRunsInItsPeriodOnly()
    {
        // The period includes its begin and excludes its end, so periods that follow each other
        // without a gap do not overlap.
        UTCDateTime begin = Time("2026-07-01 00:00");
        EventInfo events = new()
        {
            CollaborationDungeonEventInfo = new()
            {
                EventBeginTime = begin,
                EventEndTime = begin.AddDays(7),
                EventValue = (int)CollaborationType.Summer,
            },
        };
        Assert.Equal(CollaborationType.Summer, CommonCalculator.GetCollaborationStatus(events, begin));
        Assert.Equal(CollaborationType.None, CommonCalculator.GetCollaborationStatus(events, begin.AddDays(7)));
        // The collaboration's value also switches on the limited event of the same season, and no
        // other season's: Summer runs while Halloween does not.
        Assert.True(CommonCalculator.IsEventActivated(events, LimitedEventType.Summer, begin));
        Assert.False(CommonCalculator.IsEventActivated(events, LimitedEventType.Halloween, begin));
        // An event that is not scheduled begins at MaxValue, so comparing now with its begin finds
        // it still ahead.
        Assert.Equal(UTCDateTime.MaxValue, CommonCalculator.EventBeginTime(events, LimitedEventType.Halloween));
    }

    /// <summary>
    /// Year and month of birth are all that is given, so the age goes up on the first day of the
    /// birth month, here June.
    /// </summary>
    [Theory]
    [InlineData("2020-06-01 00:00", 20)]
    [InlineData("2020-05-31 00:00", 19)]
    public void AgeCountsWholeMonths(string now, int age) => Assert.Equal(age, CommonCalculator.GetAge(2000, 6, Time(now)));

    /// <summary>
    /// The trailing Z marks the text as UTC, which keeps the zone set by DeviceSettings out of the
    /// expected values.
    /// </summary>
    private static UTCDateTime Time(string utc) => UTCDateTime.Parse(utc + "Z");
}
