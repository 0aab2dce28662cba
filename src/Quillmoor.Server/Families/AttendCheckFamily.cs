/*
 * Gives the attendance gifts of the daily, event and comeback calendars by mail. UpdateAndGet
 * begins a new day once NextCheckTime is reached, and BeginDay then decides which counts start
 * over and clears the day's flags. TrySendRewardMail calls it first and sends at most once a day.
 * The state lies in the player's AttendInfo, where each calendar's LastReceivedIndex counts the
 * gifts already sent.
 */
using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Families;

/// <summary>The three calendars. Each day with a visit brings the next gift of each; days without one cost nothing.</summary>
internal sealed class AttendCheckFamily(Realm realm) : Family(realm)
{
    /// <summary>
    /// The types go by position: gold, gem, honor point, stamina, hero, item. The three sets must
    /// keep the same order.
    /// </summary>
    private static readonly MailTypes Daily = new(
        MailType_AttendRewardGold, MailType_AttendRewardGem, MailType_AttendRewardHonorPoint,
        MailType_AttendRewardStamina, MailType_AttendRewardHero, MailType_AttendRewardItem);

    private static readonly MailTypes Event = new(
        MailType_EventAttendRewardGold, MailType_EventAttendRewardGem, MailType_EventAttendRewardHonorPoint,
        MailType_EventAttendRewardStamina, MailType_EventAttendRewardHero, MailType_EventAttendRewardItem);

    private static readonly MailTypes Comeback = new(
        MailType_ComebackAttendRewardGold, MailType_ComebackAttendRewardGem, MailType_ComebackAttendRewardHonorPoint,
        MailType_ComebackAttendRewardStamina, MailType_ComebackAttendRewardHero, MailType_ComebackAttendRewardItem);

    /// <summary>
    /// The event found counts only if it is active at this moment; otherwise there is none.
    /// </summary>
    private EventTimeInfo? RunningEvent =>
        Tables.Calendar.Next(LimitedEventType.AttendCheck, Clock.Now) is { } next && next.IsEventActivated(Clock.Now) ? next : null;

    public static AttendInfo RecordOf(Player player) => player.Record<AttendInfo>("attendance");

    /// <summary>The day turns here rather than in CatchUp, which also runs when somebody else looks at the player: that is no visit.</summary>
    [Operation("/attendcheck/updateandget")]
    public AttendInfo UpdateAndGet(Player player)
    {
        AttendInfo attendance = RecordOf(player);
        // A visit at exactly the midnight noted already begins the new day.
        if (attendance.NextCheckTime <= Clock.Now) BeginDay(attendance);
        return attendance;
    }

    [Operation("/attendcheck/trysendrewardmail")]
    public void TrySendRewardMail(Player player)
    {
        AttendInfo attendance = UpdateAndGet(player);
        // One flag guards all three calendars, and BeginDay alone clears it, so a second call on
        // the same day sends nothing.
        if (attendance.LastAttendRewardReceived) return;
        attendance.LastAttendRewardReceived = true;
        // Raised before the lookup, so a count of 0 fetches day 1. The count itself goes on
        // growing; AttendDayInCycle brings it into the cycle.
        Send(player, Daily, Tables.Attendance.Get(CommonCalculator.AttendDayInCycle(++attendance.LastReceivedIndex)));

        // In an event of 7 days, a count of 6 sends the seventh gift, and a count of 7 sends no
        // more.
        if (attendance.Event_LastReceivedIndex < CommonCalculator.AttendEventDays(RunningEvent))
        {
            attendance.Event_LastAttendRewardReceived = true;
            attendance.Event_LastReceivedDate = Clock.Now;
            Send(player, Event, Tables.Attendance.EventGet(++attendance.Event_LastReceivedIndex));
        }

        // No limit is checked here; BeginDay switches the calendar off once its gifts are used up.
        if (attendance.Comeback_AttendRewardEnabled)
        {
            attendance.Comeback_LastAttendRewardReceived = true;
            attendance.Comeback_LastReceivedDate = Clock.Now;
            Send(player, Comeback, Tables.Attendance.ComebackGet(++attendance.Comeback_LastReceivedIndex));
        }
    }

    /// <summary>
    /// Compares the present with the old NextCheckTime in whole days, so 2 days and 23 hours count
    /// as 2. Who has never received a daily gift cannot come back.
    /// </summary>
    private void BeginDay(AttendInfo attendance)
    {
        // The last visit ended at that midnight at the latest.
        if (attendance.LastReceivedIndex > 0 && (Clock.Now - attendance.NextCheckTime).Days >= ComebackDayCount)
        {
            attendance.Comeback_AttendRewardEnabled = true;
            attendance.Comeback_RewardStartDate = Clock.Now;
            attendance.Comeback_LastReceivedIndex = 0;
        }

        // Stands after the restart above, which sets the count to 0; the other way round, a full
        // count from an earlier comeback would be judged first.
        if (attendance.Comeback_LastReceivedIndex >= ComebackAttendCheckRewardTablePeriodDays) attendance.Comeback_AttendRewardEnabled = false;
        // The count starts over when no event runs or the last gift came before this one began;
        // within the same event it is kept.
        if (RunningEvent is not { } running || attendance.Event_LastReceivedDate < running.EventBeginTime) attendance.Event_LastReceivedIndex = 0;
        attendance.LastCheckDate = Clock.Now;
        // Replaced only now, since the comparison above needs the old value.
        attendance.NextCheckTime = Clock.NextMidnight;
        attendance.LastAttendRewardReceived = attendance.Event_LastAttendRewardReceived = attendance.Comeback_LastAttendRewardReceived = false;
    }

    /// <summary>
    /// The reward type picks both the kind of mail and its contents. Heroes and equipment are drawn
    /// at the moment of sending, so the mail already holds the result.
    /// </summary>
    private void Send(Player player, MailTypes types, AttendSpec day) => Mail.Send(player, types.For(day.RewardType), day.RewardType switch
    {
        CostType.Hero => new() { Heroes = [Rewards.DrawHero(day.RewardHeroGrade, day.RewardHeroGrade, day.RewardHonorHero)] },
        CostType.Equipment => new() { Items = Rewards.DrawEquipment(day.RewardItemSubCategory, day.RewardItemRarity, day.RewardCount) },
        _ => Goods.Of(day.RewardType, day.RewardCount),
    });
}
