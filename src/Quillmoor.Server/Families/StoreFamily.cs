/*
 * Answers every store request with the same failure: each operation goes straight to Refuse, which
 * throws InvalidOperation, so none of them reads or changes anything of the player's.
 */
namespace Quillmoor.Server.Families;

/// <summary>No inn has a store that takes goods on consignment.</summary>
internal sealed class StoreFamily(Realm realm) : Family(realm)
{
    [Operation("/store/registerequipmentstosell")]
    public void RegisterEquipmentsToSell(Player player) => Refuse();

    [Operation("/store/buyequipmentbyhero")]
    public void BuyEquipmentByHero(Player player) => Refuse();

    [Operation("/store/closestore")]
    public void CloseStore(Player player) => Refuse();

    private static void Refuse() => throw new GameServerException(ServerFailureType.InvalidOperation);
}
