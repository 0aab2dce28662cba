namespace Quillmoor;

public static class NewMarkStorageProcedure
{
    /// <summary>Puts the marks from before the last restart on the menu, which has just been built.</summary>
    public static void InitializeAllNewItemEvents()
    {
        LocalStorageDataManager storage = GameInstance.Instance.PlayerData.LocalStorage;
        storage.NewHeroStroage.InitializeNewItemEvents();
        storage.NewEquipmentStorage.InitializeNewItemEvents();
        storage.NewQuestStorage.InitializeNewItemEvents();
    }
}
