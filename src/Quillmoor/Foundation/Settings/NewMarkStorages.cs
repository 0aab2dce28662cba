/*
 * Ties lists of unseen ids to a file per account, and through hooks to the menu: the base class
 * writes a change first, then calls them.
 */
namespace Quillmoor;

/// <summary>Marks that belong to the signed-in account and show on an item of the inn's menu.</summary>
public abstract class AccountMarkStorage<T>(string fileName) : NewMarkLocalStorageBase<T>
{
    protected override string SavePath => LocalFile.PathForAccount(fileName);

    protected static MenuControl Menu => Game.GlobalObjects.InnBottomMenu;
}

public sealed class NewHeroStorage() : AccountMarkStorage<long>("new_hero")
{
    protected override void OnAddNewItem(long id) => Menu.SetNewEvent(MenuItemType.HeroInventory);
}

/// <summary>
/// Shares the heroes' menu item, so neither store clears it when emptied:
/// HeroAndEquipmentNewMarkControl does, once both are empty.
/// </summary>
public sealed class NewEquipmentStorage() : AccountMarkStorage<long>("new_equip")
{
    protected override void OnAddNewItem(long id) => Menu.SetNewEvent(MenuItemType.HeroInventory);
}

public sealed class NewQuestStorage() : AccountMarkStorage<int>("new_Quest")
{
    protected override void OnAddNewItem(int id) => Menu.SetNewEvent(MenuItemType.Quest);

    protected override void OnRemoveAllNewItems() => Menu.ClearNewEvent(MenuItemType.Quest);
}

/// <summary>
/// Overrides no hook, so its ids change without touching the menu.
/// </summary>
public sealed class NewSpecialDungeonStorage() : AccountMarkStorage<string>("new_special_dungeon");
