namespace Quillmoor;

/// <summary>A button in the row at the foot of the inn: opens a window or folds out its items.</summary>
public sealed class MenuCategory : MenuButton
{
    public const string Template = "UI2/Menu/MenuCategory";

    /// <summary>The row's smaller buttons stand on the same ground as the large ones.</summary>
    private const float SmallScale = .8f, SmallDrop = -12.4f;

    private readonly List<MenuItem> items = [];

    public MenuCategorySpec Spec { get; private set; }

    public int CategoryIndex { get; private set; }

    /// <summary>In the order of their rows' rank.</summary>
    public IReadOnlyList<MenuItem> Items => items;

    public bool Selected => ParentMenuControl.SelectedIndex == CategoryIndex;

    public bool HasNewEvents => items.Exists(item => item.HasNewEvent);

    private bool IsLarge => Spec.CategoryType is MenuCategoryType.CashShop or MenuCategoryType.Inn;

    /// <summary>It stays out of sight until its first item comes.</summary>
    public static MenuCategory Create(MenuControl menu, MenuCategorySpec spec, int index)
    {
        MenuCategory made = Templates.Create<MenuCategory>(Template, menu.Categories)!;
        made.Owner.Name = "MenuCategory_" + spec.CategoryType;
        (made.Spec, made.CategoryIndex) = (spec, index);
        made.Initialize(menu, GameInstance.Instance.MenuCategoryLangSpec.FindByName(spec.UiNameId), spec.ButtonIconName, spec.CategoryType == MenuCategoryType.CashShop);
        made.Owner.LocalPosition = made.IsLarge ? new(index * (menu.SpacingWidth + 148) + 62, 0, 0) : new(index * (menu.SpacingWidth + 108) + 142, SmallDrop, 0);
        if (!made.IsLarge) made.Owner.LocalScale = new(SmallScale, SmallScale, 1);
        made.Face.Owner.Active = false;
        return made;
    }

    public void AddItem(MenuItemSpec spec)
    {
        int place = items.FindLastIndex(item => item.Spec.Order <= spec.Order) + 1;
        items.Insert(place, MenuItem.Create(ParentMenuControl, this, spec));
        for (int i = 0; i < items.Count; i++) items[i].Place(i, items.Count);
        Face.Owner.Active = true;
    }

    public void OnClickCategorySelectButton() => ParentMenuControl.SelectCategory(Selected ? -1 : CategoryIndex);

    public void ShowMenuItems()
    {
        switch (Spec.CategoryType)
        {
            case MenuCategoryType.Guild: UiWinGuild.Create(); break;
            case MenuCategoryType.Quest: UiWinQuest.Create(); break;
            case MenuCategoryType.Management: UiWinHeroManagement.Create(); break;
            default: items.ForEach(item => item.ShowAndAnimation()); break;
        }
    }

    public void HideMenuItems() => items.ForEach(item => item.HideAndAnimation());

    public void UpdateNewIcon() => Show(NewEventNotiControl, HasNewEvents);

    [Layout(Template)]
    private static SceneObject Layout()
    {
        MenuCategory category = new();
        return Build(category, "MenuCategory", category.OnClickCategorySelectButton);
    }
}
