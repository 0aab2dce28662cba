namespace Quillmoor;

/// <summary>The modification of one item's options, on one workbench.</summary>
public sealed class BlacksmithLabor : FacilityLabor
{
    /// <summary>As it was at the start, before any boost.</summary>
    public int WorkDurationInSecond { get; init; }

    public int WorkbenchIndex { get; init; }

    /// <summary>Looked up each time: a refresh of the bag or of the heroes replaces all their items.</summary>
    public required ItemInstance TargetItem
    {
        get => Game.PlayerData.InventoryData.FindEquipmentItemWithHeroInventory(field.InstanceID) ?? field;
        init;
    }

    public required ItemGenModifySpec ModifySpec { get; init; }

    protected override WorkType WorkType => WorkType.Modify;

    protected override int PricedSeconds => ModifySpec.RunningTime;
}
