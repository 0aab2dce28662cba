namespace Quillmoor;

/// <summary>A button in the row at the foot of the inn: opens a window or folds out its items.</summary>
public sealed class MenuCategory : MenuButton
{
    public const string Template = "UI2/Menu/MenuCategory";

    /// <summary>Items come out from behind their category, and a second tap never meets one that is still on its way back.</summary>
    private const int Depth = 1000;

    private readonly List<MenuItem> items = [];

    public MenuCategorySpec Spec { get; private set; } = null!;

    public int CategoryIndex { get; private set; }

    /// <summary>In the order of their rows' rank.</summary>
    public IReadOnlyList<MenuItem> Items => items;

    public bool Selected => ParentMenuControl.SelectedIndex == CategoryIndex;

    public bool HasNewEvents => items.Exists(item => item.HasNewEvent);

    /// <summary>It stays out of sight until its first item comes.</summary>
    public static MenuCategory Create(MenuControl menu, MenuCategoryInfo info, int index)
    {
        MenuCategory made = Templates.Create<MenuCategory>(Template, menu.Categories)!;
        made.Owner.Name = "MenuCategory_" + info.Spec.CategoryType;
        made.Spec = info.Spec;
        made.CategoryIndex = index;
        made.Initialize(menu, info.DisplayName, info.SpriteName, info.Spec.CategoryType == MenuCategoryType.CashShop);
        made.SetDepth(Depth);
        made.Owner.LocalPosition = new(index * MenuControl.PlaceWidth, 0, 0);
        made.Face.Owner.Active = false;
        return made;
    }

    public void AddItem(MenuItemInfo info)
    {
        items.Insert(items.FindLastIndex(item => item.Order <= info.Order) + 1, MenuItem.Create(ParentMenuControl, this, info));
        for (int i = 0; i < items.Count; i++) items[i].Place(i, items.Count);
        Face.Owner.Active = true;
    }

    public void OnClickCategorySelectButton() => ParentMenuControl.SelectCategory(Selected ? -1 : CategoryIndex);

    /// <summary>False if it has opened a window instead: then the next tap on it must do so again.</summary>
    public bool ShowMenuItems()
    {
        switch (Spec.CategoryType)
        {
            case MenuCategoryType.Guild: GuildProcedure.Open(); return false;
            case MenuCategoryType.Quest: UiWinQuest.Create(); return false;
            case MenuCategoryType.Management: UiWinHeroManagement.Create(); return false;
            case MenuCategoryType.CashShop when IsShopLocked(): return false;
            default: items.ForEach(item => item.ShowAndAnimation()); return true;
        }
    }

    public void HideMenuItems() => items.ForEach(item => item.HideAndAnimation());

    public void UpdateNewIcon() => Show(NewEventNotiControl, HasNewEvents);

    private static bool IsShopLocked() => ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.CashShop, notify: true);

    [Layout(Template)]
    private static SceneObject Layout()
    {
        MenuCategory category = new();
        return Build(category, "MenuCategory", category.OnClickCategorySelectButton);
    }
}
