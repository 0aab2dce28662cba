namespace Quillmoor.Server.Families;

/// <summary>The broker has no offers yet.</summary>
[Awaits("Exploration")]
internal sealed class MercenaryBrokerFamily(Realm realm) : Family(realm)
{
    public override void Prepare(Player player) => player.Account.MercenaryBroker ??= new() { TradeIds = [], NextUpdateTime = Clock.Now };
}
