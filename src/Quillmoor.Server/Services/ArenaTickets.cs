namespace Quillmoor.Server.Services;

/// <summary>The tickets of the arena and of the honor arena, which come back one at a time.</summary>
internal sealed class ArenaTickets(Realm realm) : RealmPart(realm)
{
    public ArenaTerms Terms(bool isHonor) => ArenaTerms.Of(Tables.Constants, isHonor);

    /// <summary>As it is now, with what has come back meanwhile.</summary>
    public Stock Of(Player player, bool isHonor)
    {
        Stock stock = player.Record<Stock>(isHonor ? "honor-arena-tickets" : "arena-tickets");
        for (; stock.Missing > 0 && stock.NextSupply <= Clock.Now; stock.Missing--) stock.NextSupply += Terms(isHonor).SupplyInterval;
        return stock;
    }

    public int Count(Player player, bool isHonor) => Terms(isHonor).MaxTickets - Of(player, isHonor).Missing;

    public void Spend(Player player, bool isHonor)
    {
        Require.That(Count(player, isHonor) > 0, ServerFailureType.NotEnoughArenaTicket);
        Stock stock = Of(player, isHonor);
        if (stock.Missing++ == 0) stock.NextSupply = Clock.Now + Terms(isHonor).SupplyInterval;
    }

    /// <summary>Nobody pays for tickets that they have.</summary>
    public void Refill(Player player, bool isHonor)
    {
        Stock stock = Of(player, isHonor);
        Require.That(stock.Missing > 0, ServerFailureType.InvalidOperation);
        stock.Missing = 0;
    }

    public sealed class Stock
    {
        public int Missing { get; set; }

        /// <summary>Means nothing while none is missing.</summary>
        public UTCDateTime NextSupply { get; set; }
    }
}
