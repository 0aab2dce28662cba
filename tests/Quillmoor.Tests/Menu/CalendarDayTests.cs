/*
 * Starts the game on 28 days in a row and compares the notice board with a calendar worked out
 * here from the date alone. Each day the clock is moved on, the game started again and its list of
 * faults checked before AssertOffers opens the board. That method counts days from a fixed Monday
 * and derives week and weekday, so its rules repeat in cycles of four and eight weeks.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.MenuTests;

public sealed class CalendarDayTests
{
    private const int DaysPlayed = 28, FirstQuestWithAllOpen = 16;

    private static readonly DateTimeOffset FirstMonday = new(2026, 1, 5, 0, 0, 0, TimeSpan.Zero);
    private static readonly string[] Visitors = ["Gorvath", "Lindelle", "BeachDay", "PumpkinNight"];
    private static readonly string[] Weekends = ["Experience", "Summons", "Gems", "Market", "Experience", "HonorGuests", "Stars", "GoodShelf"];

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void EveryDayOfFourWeeksStartsAndOffersWhatTheCalendarSays(int yearsOn)
    {
        using PlayedGame game = new() { OpensNoticeBoard = true };
        // Five years are 1,825 days, or 260 weeks and 5 days, so the second run also begins on a
        // different weekday.
        game.Clock.Skip(TimeSpan.FromDays(365 * yearsOn));
        game.StartOn("device");
        EnterAs("new");
        MainQuestSteps.JumpTo(game, FirstQuestWithAllOpen, prepare: (_, player) =>
        {
            player.Account.level++;
            player.Account.UnlockedExplorationRegions = [1];
        });
        for (int day = 0; day < DaysPlayed; day++)
        {
            game.Clock.Skip(TimeSpan.FromDays(1));
            game.StartOn("device");
            EnterAgain();
            Assert.Empty(game.Faults);
            AssertOffers((game.Clock.GetUtcNow() - FirstMonday).Days);
        }
    }

    private static void AssertOffers(int day)
    {
        // Weekdays count from Monday as 0 and weeks of the cycle from 0. Day 20 gives 2 weeks and
        // weekday 6, a Sunday: BeachDay is visiting, the weekend offer is Gems, and the guest book
        // is out, as 2 * 7 + 6 is at least 13.
        const int wednesday = 2, saturday = 5, beachWeek = 2, schoolWeek = 3, guestBookBegins = 13;
        (int weeks, int weekday) = Math.DivRem(day, 7);
        int week = weeks % Visitors.Length;
        bool hasVisitor = weekday > wednesday;
        List<string> expected = [hasVisitor ? Visitors[week] : "Goblins", "Welcome", "Neighbours", "TestStore", "Invitations"];
        if (weekday == wednesday) expected.Add("DoubleGold");
        if (weekday >= saturday) expected.Add(Weekends[weeks % Weekends.Length]);
        if (week == schoolWeek && !hasVisitor) expected.Add("HighestLevels");
        if (week * 7 + weekday >= guestBookBegins) expected.Add("GuestBook");

        UiWinNotice board = UiWinNotice.Create()!;
        // Both sides are sorted, so the order on the board does not matter, but a missing, extra
        // or doubled notice does.
        Assert.Equal(expected.Select(name => "Notice_" + name).Order(), board.Notices.Select(notice => notice.UiTitleNameID).Order());
        Assert.Equal(hasVisitor && week == beachWeek, Game.EventQuestManager.Indicator is not null);
        foreach (NoticeSpec notice in board.Notices)
        {
            board.Select(notice);
            Assert.Equal(notice.Type == NoticeType.Event, board.EventList.Owner.FindAll<UiWinNoticeEventItem>().Count > 0);
        }
    }
}
