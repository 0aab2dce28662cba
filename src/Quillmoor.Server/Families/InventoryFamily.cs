using Orvane.Base.Common.Rules;

namespace Quillmoor.Server.Families;

internal sealed class InventoryFamily(Realm realm) : Family(realm)
{
    [Operation("/inventory/extend")]
    public void Extend(Player player, ExtendInventoryRequestInfo request)
    {
        ref int size = ref SizeOf(player.Account, request.TargetInventoryType);
        if (InventorySizes.IsMax(size)) throw new GameServerException(ServerFailureType.MaxInventorySpace);
        Wallet.PayGems(player.Account, Tables.Constants.InventoryExtendGemCost);
        size += Tables.Constants.InventoryExtendedSize;
    }

    private static ref int SizeOf(AccountInfo account, InventoryType type)
    {
        switch (type)
        {
            case InventoryType.Hero: return ref account.invenSizeHero;
            case InventoryType.Equipment: return ref account.invensizeequip;
            case InventoryType.Miscellaneous: return ref account.invensizematerial;
            default: throw new GameServerException(ServerFailureType.InvalidInventoryType);
        }
    }
}
