using Orvane.Network.API.Definitions.PacketInfo;
using Quillmoor.Server.Families;
using Quillmoor.Server.Players;
using Quillmoor.Server.Services;

namespace Quillmoor.Tests.Mirror;

/// <summary>Mail comes and goes on the server between two refreshes, so only what both sides hold is compared.</summary>
internal sealed class MailMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        foreach (MailInfoViewOnly mail in client.MailBox.MailList)
        {
            if (!server.Letters.TryGetValue(mail.ID, out Letter? letter)) continue;
            check.Same($"mail {mail.ID} read and locked", (mail.TextMailRead, mail.IsLocked), (letter.View.TextMailRead, letter.View.IsLocked));
        }

        if (client.AccountData.AttendCheckSyncronizer.CurrentAttendInfo is { LastAttendRewardReceived: true } attendance)
            check.Same("daily gifts", attendance.LastReceivedIndex, AttendCheckFamily.RecordOf(server).LastReceivedIndex);
    }
}
