/*
 * Compares the client's stamina with the server's, but skips this while the client is below its
 * maximum and its next supply time has come.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class StaminaMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        AccountData account = client.AccountData;
        bool isAboutToAsk = account.Stamina < account.MaxStamina && account.StaminaNextSupplyTime <= TimeManager.Now;
        if (!isAboutToAsk) check.Same("stamina", account.Stamina, server.Account.stamina);
    }
}
