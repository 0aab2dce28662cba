using Orvane.Network.API.Definitions.PacketInfo;
using Orvane.Network.API.Definitions.Spec;
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class MainQuestMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        MainQuestDataManager quests = client.MainQuestDataManager;
        MainQuestInfo saved = server.Account.MainQuestInfo;
        check.Same("main quest", quests.CurrQuestIndex + (quests.IsHandingIn ? 1 : 0), saved.CurrentQuestIndex);
        check.Same("main quest's instance", quests.CurrentInstanceID, saved.CurrentInstanceID);
        // The server hears nothing of the taps of a game in the inn.
        if (quests.CurrentQuestSpec?.RequestType != PubRequestType.Playing)
            check.Same("main quest's progress", quests.CurrentProgress, saved.CurrentProgress);
    }
}
