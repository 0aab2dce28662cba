/*
 * Sends equipment and crafting operations under /item, all through RequestWithLoading. Simple
 * operations build their request object from plain arguments, while modification and
 * reclassification take a ready-made one. Modification is a small workflow: ModifyBegin opens it,
 * ModifyBoost may act on it, and ModifyDone or ModifyCancel ends it.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Wearing, improving, making and taking apart items.</summary>
public class Item(RawClientRequestHelper client)
{
    /// <summary>
    /// Takes item IDs as a list, so several pieces can go on in one request, whereas Unequip
    /// removes by a single slot index.
    /// </summary>
    public void Equip(long heroID, List<long> itemIDs, CallbackDelegate? callback) =>
        client.RequestWithLoading("/item/equip", new ItemEquipInfo { HeroID = heroID, ItemIDs = itemIDs }, callback);

    public void Unequip(long heroID, int slotIndex, CallbackDelegate? callback) =>
        client.RequestWithLoading("/item/unequip", new ItemUnequipInfo { HeroID = heroID, EquippedItemIndex = slotIndex }, callback);

    public void Disassemble(List<long> itemIdList, CallbackDelegate<DisassembledEquipmentsInfo>? callback) =>
        client.RequestWithLoading("/item/disassemble", new DisassembleEquipmentsRequestInfo { DisassembleEquipmentIdList = itemIdList }, callback);

    /// <summary>
    /// newLevel is passed as a level, not as an increase. NewReinforceLeveL must keep its odd
    /// capital, since C# names are case-sensitive.
    /// </summary>
    public void Reinforce(long itemId, int newLevel, Dictionary<int, int> materials, CallbackDelegate<ReinforceEquipmentPermitInfo>? callback) =>
        client.RequestWithLoading("/item/reinforce",
            new ReinforceEquipmentRequestInfo { EquipmentId = itemId, NewReinforceLeveL = newLevel, UsedMaterials = materials }, callback);

    public void ModifyBegin(ModifyWorkBeginRequestInfo info, CallbackDelegate<ModifyWorkInfo>? callback) =>
        client.RequestWithLoading("/item/modifybegin", info, callback);

    public void ModifyBoost(ModifyWorkBoostRequestInfo info, CallbackDelegate? callback) =>
        client.RequestWithLoading("/item/modifyboost", info, callback);

    public void ModifyCancel(ModifyWorkCancelRequestInfo info, CallbackDelegate? callback) =>
        client.RequestWithLoading("/item/modifycancel", info, callback);

    /// <summary>
    /// Only this step of the modification delivers a completion permit; boost and cancel confirm
    /// without data.
    /// </summary>
    public void ModifyDone(ModifyWorkCompleteRequestInfo info, CallbackDelegate<ModifyWorkCompletePermitInfo>? callback) =>
        client.RequestWithLoading("/item/modifydone", info, callback);

    /// <summary>
    /// Widens the index to long, so the payload is typed as long; the conversion loses nothing.
    /// </summary>
    public void Craft(int itemIndex, CallbackDelegate<ItemInfo>? callback) =>
        client.RequestWithLoading("/item/craft", (long)itemIndex, callback);

    public void Reclassify(ReclassifyRequestInfo info, CallbackDelegate<ItemInfo>? callback) =>
        client.RequestWithLoading("/item/reclassify", info, callback);
}
