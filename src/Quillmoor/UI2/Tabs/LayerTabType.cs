namespace Quillmoor;

/// <summary>Chooses the look of a bar of tabs.</summary>
public enum LayerTabType
{
    Inn,
    Dungeon,
    CashShop,

    /// <summary>Buttons whose captions keep the look that the layout gave them.</summary>
    New,
    InnerTab,
}
