/*
 * Compares the account's balances one by one, so that a report names the currency that drifted.
 * Bought gold and bought gems have their own comparisons beside the main counts, so a drift in
 * either shows by itself.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class CurrencyMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        AccountData account = client.AccountData;
        check.Same("gold", account.GoldCount, server.Account.gold);
        check.Same("bought gold", account.ChargedGoldCount, server.Account.paidgold);
        check.Same("gems", account.GemCount, server.Account.gem);
        check.Same("bought gems", account.ChargedGemCount, server.Account.paidgem);
        check.Same("honor points", account.Mileage, server.Account.mileage);
        check.Same("medals", account.GameRoomMedal, server.Account.gameroommedal);
        check.Same("endless dungeon coins", account.InfiniteCoinAmount, server.Account.infiniteCoin);
        check.Same("advent points", account.AdventPoint, server.Account.adventpoint);
        // The server keeps these points with the player's friends, not in the account. While the
        // client has no FriendSystemData, they are not compared.
        if (account.FriendSyncronizer.FriendSystemData is not null)
            check.Same("friendship points", account.FriendshipPoint, server.Friends.FriendShipPoint);
    }
}
