namespace Quillmoor;

public static class NewMarkStorageProcedure
{
    /// <summary>Puts the marks from before the last restart on the menu, which has just been built.</summary>
    public static void InitializeAllNewItemEvents()
    {
        PlayerData player = Game.PlayerData;
        LocalStorageDataManager storage = player.LocalStorage;
        // Another device may have let them go, and nobody could ever look at them here.
        storage.NewHeroStroage.KeepOnly(player.HeroManager.ContainsId);
        storage.NewEquipmentStorage.KeepOnly(id => player.InventoryData.FindEquipmentItem(id) is not null);
        storage.NewHeroStroage.InitializeNewItemEvents();
        storage.NewEquipmentStorage.InitializeNewItemEvents();
        storage.NewQuestStorage.InitializeNewItemEvents();
    }
}
