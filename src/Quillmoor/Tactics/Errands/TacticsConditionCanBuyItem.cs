namespace Quillmoor;

/// <summary>The level is a store with something on sale.</summary>
public sealed class TacticsConditionCanBuyItem : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context)
    {
        StoreDataManager stores = Game.PlayerData.StoreDataManager;
        return Answer(context.OwnerActor.ContainingLevel is { InstanceID: var id }
            && stores.HasStore(id) && stores.GetOnConsignmentSaleProducts(id).Length > 0);
    }
}
