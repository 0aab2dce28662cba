namespace Quillmoor;

public delegate void InventoryIconContextDelegate<T>(InventoryIconContext<T> context, bool isLongPress);

/// <summary>
/// How one entry of a grid looks. A grid has far fewer icons than entries, so screens change this, and the icon that shows the entry follows.
/// It lasts until its list is built again.
/// </summary>
public sealed class InventoryIconContext<T>
{
    /// <summary>None for an empty slot.</summary>
    public T? TargetData { get; set; }

    public bool IsChecked { get; set; }

    /// <summary>False dims the icon.</summary>
    public bool IsButtonColorActive { get; set; } = true;

    public bool IsInPartyLabelActive { get; set; }

    /// <summary>Units chosen for sale.</summary>
    public int SellCount { get; set; }

    /// <summary>Asks a hero's icon to read its hero again, once.</summary>
    public bool IsNeedToCheckParty { get; set; }

    public bool IsSellTarget => SellCount > 0;

    /// <summary>Checked and dimmed, or neither.</summary>
    public void SetSelected(bool isSelected)
    {
        IsChecked = isSelected;
        IsButtonColorActive = !isSelected;
    }
}
