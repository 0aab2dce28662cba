/*
 * Passes while no inventory chosen by the two flags is using temporary slots, and otherwise opens
 * the popup for the first one that is.
 */
namespace Quillmoor;

/// <summary>No inventory holds more than its size; one that is exactly full passes.</summary>
public sealed class CheckInventorySpace : ConditionBase
{
    public bool CheckEquipInventory, CheckMiscInventory;

    /// <summary>
    /// Worked out anew at each read. Equipment comes first, so when both are overfull the popup
    /// names equipment.
    /// </summary>
    private InventoryType? Overfull =>
        CheckEquipInventory && IsOverfull(InventoryType.Equipment) ? InventoryType.Equipment
        : CheckMiscInventory && IsOverfull(InventoryType.Miscellaneous) ? InventoryType.Miscellaneous
        : null;

    public override bool CanPass() => Overfull is null;

    public override void AfterFailure()
    {
        if (Overfull is { } type) CommonProcedure.CreateNotEnoughInventoryPopUp(type);
    }

    private static bool IsOverfull(InventoryType type) => Game.PlayerData.InventoryData.IsUsingTemporarySlots(type);
}
