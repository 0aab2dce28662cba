namespace Quillmoor.Server.Players;

/// <summary>Payments from the account. Bought gems and gold are spent first, as the client counts them.</summary>
internal static class Wallet
{
    public static void PayGems(AccountInfo account, int cost)
    {
        if (account.gem < cost) throw new GameServerException(ServerFailureType.NotEnoughGem);
        account.gem -= cost;
        account.paidgem = Math.Max(0, account.paidgem - cost);
    }
}
