namespace Quillmoor;

/// <summary>Takes the new mark off the menu's heroes when the player has seen all heroes and gear.</summary>
public sealed class HeroAndEquipmentNewMarkControl
{
    private bool showHeroInventory, showEquipmentInventory;

    private static LocalStorageDataManager Storage => Game.PlayerData.LocalStorage;

    public void EnteredHeroInventory() => showHeroInventory = true;

    public void EnteredEquipmentInventory() => showEquipmentInventory = true;

    /// <summary>Forgets what is new in the lists that the player has opened since the last call.</summary>
    public void RemoveNewMarks()
    {
        if (showHeroInventory) Storage.NewHeroStroage.RemoveAll();
        if (showEquipmentInventory) Storage.NewEquipmentStorage.RemoveAll();
        showHeroInventory = showEquipmentInventory = false;
        CheckInventoryMark();
    }

    /// <summary>The player has seen the hero, or it has left.</summary>
    public void ForgetHero(long id) => Forget(Storage.NewHeroStroage, id);

    /// <summary>The player has seen the piece, or it is gone.</summary>
    public void ForgetEquipment(long id) => Forget(Storage.NewEquipmentStorage, id);

    public void CheckInventoryMark()
    {
        if (Storage.NewHeroStroage.GetDataList().Count > 0 || Storage.NewEquipmentStorage.GetDataList().Count > 0) return;
        MenuControl menu = Game.GlobalObjects.InnBottomMenu;
        if (menu.HasMenuItem(MenuItemType.HeroInventory)) menu.ClearNewEvent(MenuItemType.HeroInventory);
    }

    private void Forget(NewMarkLocalStorageBase<long> storage, long id)
    {
        if (!storage.Has(id)) return;
        storage.Remove(id);
        CheckInventoryMark();
    }
}
