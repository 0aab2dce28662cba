namespace Quillmoor;

/// <summary>Takes the new mark off the menu's heroes when the player has seen all heroes and gear.</summary>
public sealed class HeroAndEquipmentNewMarkControl
{
    private bool showHeroInventory, showEquipmentInventory;

    private static LocalStorageDataManager Storage => GameInstance.Instance.PlayerData.LocalStorage;

    public void EnteredHeroInventory() => showHeroInventory = true;

    public void EnteredEquipmentInventory() => showEquipmentInventory = true;

    /// <summary>Forgets what is new in the lists that the player has opened.</summary>
    public void RemoveNewMarks()
    {
        if (showHeroInventory) Storage.NewHeroStroage.RemoveAll();
        if (showEquipmentInventory) Storage.NewEquipmentStorage.RemoveAll();
        CheckInventoryMark();
    }

    public void CheckInventoryMark()
    {
        if (Storage.NewHeroStroage.GetDataList().Count > 0 || Storage.NewEquipmentStorage.GetDataList().Count > 0) return;
        GameInstance.Instance.GlobalObjects.InnBottomMenu.ClearNewEvent(MenuItemType.HeroInventory);
    }
}
