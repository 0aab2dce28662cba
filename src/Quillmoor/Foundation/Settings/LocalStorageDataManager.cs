/*
 * The mark stores start empty and name their files by the account's user ID, so Load has to wait
 * until the account data is there.
 */
namespace Quillmoor;

/// <summary>What this machine remembers of the signed-in account.</summary>
public sealed class LocalStorageDataManager
{
    public NewHeroStorage NewHeroStroage { get; } = new();

    public NewEquipmentStorage NewEquipmentStorage { get; } = new();

    public NewQuestStorage NewQuestStorage { get; } = new();

    public NewSpecialDungeonStorage NewSpecialDungeonStorage { get; } = new();

    public ArenaPartySkillDataLocalStorage ArenaPartySkillDataStorage { get; } = new();

    /// <summary>
    /// Lights nothing on the menu: NewMarkStorageProcedure replays the hero, gear and quest marks
    /// later.
    /// </summary>
    public void Load()
    {
        NewHeroStroage.Load();
        NewEquipmentStorage.Load();
        NewQuestStorage.Load();
        NewSpecialDungeonStorage.Load();
        ArenaPartySkillDataStorage.Load();
    }
}
