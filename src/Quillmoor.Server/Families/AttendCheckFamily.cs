namespace Quillmoor.Server.Families;

[Awaits("Attendance")]
internal sealed class AttendCheckFamily(Realm realm) : Family(realm)
{
    /// <summary>The calendars as they stand. Rewards wait for the mail that brings them.</summary>
    [Operation("/attendcheck/updateandget")]
    public AttendInfo UpdateAndGet(Player player)
    {
        AttendInfo attendance = player.Record<AttendInfo>("attendance");
        if (attendance.NextCheckTime <= Clock.Now)
        {
            attendance.LastCheckDate = Clock.Now;
            attendance.NextCheckTime = Clock.NextMidnight;
            attendance.LastAttendRewardReceived = false;
        }
        return attendance;
    }
}
