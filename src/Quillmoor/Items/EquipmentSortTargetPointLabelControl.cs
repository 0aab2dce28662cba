namespace Quillmoor;

/// <summary>The value by which a list of gear is sorted, on the icon of each piece.</summary>
[Awaits("Items")]
public sealed class EquipmentSortTargetPointLabelControl : SceneComponent
{
    public void SetSortType(ParamType type) { }

    public void SetItem(ItemInstance item) { }

    public void Hide() { }
}
