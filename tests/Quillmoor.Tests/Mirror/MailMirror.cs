using Quillmoor.Server.Families;
using Quillmoor.Server.Players;
using Quillmoor.Server.Services;

namespace Quillmoor.Tests.Mirror;

/// <summary>
/// Mail taken goes on the server before the next refresh, and other players may write at any time. What the game itself sends in answer to
/// the player is in the mail box at once, but for the gifts of attendance and for what a new day brings with whatever is asked first.
/// </summary>
internal sealed class MailMirror : IMirrorShare
{
    /// <summary>For a quest that was done, but not handed in, before its event ended.</summary>
    public static readonly string[] FinishedQuest =
    [
        SharedConstants.MailType_FinishedQuest_Gold, SharedConstants.MailType_FinishedQuest_Gem, SharedConstants.MailType_FinishedQuest_Mileage,
        SharedConstants.MailType_FinishedQuest_Thing,
    ];

    private static readonly string[] SeenLater =
    [
        SharedConstants.MailType_GuildAttendReward, SharedConstants.MailType_D1RetentionReward, SharedConstants.MailType_InfiniteRankReward,
        .. FinishedQuest,
    ];

    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        foreach (MailInfoViewOnly mail in client.MailBox.MailList)
        {
            if (!server.Letters.TryGetValue(mail.ID, out Letter? letter)) continue;
            check.Same($"mail {mail.ID} read and locked", (mail.TextMailRead, mail.IsLocked), (letter.View.TextMailRead, letter.View.IsLocked));
        }

        HashSet<long> known = [.. client.MailBox.MailList.Select(mail => mail.ID)];
        foreach (MailInfoViewOnly mail in server.Letters.Select(letter => letter.View).Where(mail => mail.ExpireTime > TimeManager.Now))
            if (mail.SenderName.Length == 0 && !SeenLater.Contains(mail.MailType) && !known.Contains(mail.ID))
                check.Same($"a {mail.MailType} in the mail box", false, true);

        if (client.AccountData.AttendCheckSyncronizer.CurrentAttendInfo is { LastAttendRewardReceived: true } attendance)
            check.Same("daily gifts", attendance.LastReceivedIndex, AttendCheckFamily.RecordOf(server).LastReceivedIndex);
    }
}
