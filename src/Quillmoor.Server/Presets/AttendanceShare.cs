/*
 * Writes an attendance record that counts as received now and is next checked at midnight, then
 * ends both offers for newcomers: one by its flag, the other by its index and end time.
 */
using Quillmoor.Server.Families;

namespace Quillmoor.Server.Presets;

/// <summary>A regular who has had today's gift, and the presents for newcomers long ago.</summary>
internal sealed class AttendanceShare(Realm realm) : PresetShare(realm)
{
    public override void Fill(Player player, AccountPreset preset)
    {
        AttendInfo attendance = AttendCheckFamily.RecordOf(player);
        attendance.LastReceivedIndex = Choose(preset, mid: 12, late: 218);
        attendance.LastAttendRewardReceived = true;
        attendance.LastCheckDate = Clock.Now;
        attendance.NextCheckTime = Clock.NextMidnight;

        player.Account.D1RetentionRewardPossible = false;
        D5RetentionInfo campaign = RetentionFamily.CampaignOf(player);
        // One past the last row: a table of 5 gives 6.
        campaign.NextReceivedIndex = Tables.D5Retention.SpecList.Count + 1;
        campaign.EndTime = Clock.Now;
    }
}
