namespace Quillmoor;

/// <summary>The menu along the foot of the inn. Tables say what is in it, and an item comes with the floor it belongs to.</summary>
public sealed class MenuControl : SceneComponent
{
    public int SpacingWidth, SpacingHeight;
    public float BottomMenuAlphaSeconds = .3f, BottomMenuSpeedSeconds = .3f, BottomMenuMovePosition = 300;
    public SceneObject Categories;

    private static readonly Vector3 ShownPosition = new(-360, -575, 0);

    private readonly List<MenuCategory> categoryList = [];

    /// <summary>The open category; -1 for none.</summary>
    public int SelectedIndex { get; private set; } = -1;

    public IReadOnlyList<MenuCategory> CategoryList => categoryList;

    /// <summary>Whether the menu is shown, or on its way.</summary>
    public bool MenuStatus { get; private set; } = true;

    /// <summary>A tutorial drives the menu: touches elsewhere don't close a category.</summary>
    public bool IsMyTutorialGoing { get; set; }

    /// <summary>Hears of a new mark; one window at a time.</summary>
    public Action<MenuItemType>? OnNewEventSet { get; set; }

    public Action<MenuItemType>? OnNewEventCleared { get; set; }

    public Action? OnMainQuestCleared { get; set; }

    public void AddCategory(MenuCategorySpec spec)
    {
        if (categoryList.Exists(category => category.Spec.UniqueName == spec.UniqueName))
            throw new InvalidOperationException("Menu Category is Already Added UniqueName: " + spec.UniqueName);
        categoryList.Add(MenuCategory.Create(this, spec, categoryList.Count));
    }

    /// <summary>Also for a floor that is built while the player is in the inn.</summary>
    public void AddMenuItem(MenuItemSpec spec)
    {
        if (HasMenuItem(spec.MenuItemType)) throw new InvalidOperationException("MenuItem Already Added. UniqueName: " + spec.UniqueName);
        CategoryOf(spec.CategoryType).AddItem(spec);
    }

    public bool HasMenuItem(MenuItemType type) => FindItem(type) is not null;

    public bool HasNewEvent(MenuItemType type) => FindItem(type) is { HasNewEvent: true };

    public void SetNewEvent(MenuItemType type)
    {
        SetNewEvent(type, true);
        OnNewEventSet?.Invoke(type);
    }

    public void ClearNewEvent(MenuItemType type)
    {
        SetNewEvent(type, false);
        OnNewEventCleared?.Invoke(type);
    }

    public void SetNewMainQuest(MenuCategoryType categoryType, MenuItemType itemType, LevelType levelType)
    {
        ShowMainQuest(categoryType, itemType, true);
        MenuItem.SignOf(levelType)?.ShowMainQuestNotiDot();
    }

    public void ClearNewMainQuest(MenuCategoryType categoryType, MenuItemType itemType, LevelType levelType)
    {
        ShowMainQuest(categoryType, itemType, false);
        MenuItem.SignOf(levelType)?.HideMainQuestNotiDot();
        OnMainQuestCleared?.Invoke();
    }

    public void SelectCategory(int index)
    {
        if (index == SelectedIndex) return;
        SelectedIndex = index;
        foreach (MenuCategory category in categoryList)
        {
            if (category.Selected) category.ShowMenuItems();
            else category.HideMenuItems();
        }
    }

    /// <summary>Refused while an emergency request runs.</summary>
    public void ShowBottomMenu()
    {
        if (MainTopPanel.Instance.EmergencyController.IsRunning) return;
        Owner.Active = MenuStatus = true;
        Slide(ShownPosition, 1);
    }

    public void HideBottomMenu()
    {
        MenuStatus = false;
        Slide(ShownPosition - new Vector3(0, BottomMenuMovePosition, 0), 0).Then(() => Owner.Active = false);
    }

    protected override void EachFrame()
    {
        if (SelectedIndex >= 0 && !IsMyTutorialGoing && Touch.IsDown && Touch.Pressed?.IsBelow(Owner) != true) SelectCategory(-1);
    }

    private Tween Slide(Vector3 to, float alpha)
    {
        Tween.KillAll(Owner);
        foreach (MenuCategory category in categoryList)
        {
            Tween.KillAll(category.Face.Owner);
            Tween.Fade(category.Face, alpha, BottomMenuAlphaSeconds, Clock.Real);
        }

        return Tween.Move(Owner, to, BottomMenuSpeedSeconds, Clock.Real);
    }

    private void SetNewEvent(MenuItemType type, bool isNew)
    {
        MenuItem item = FindItem(type) ?? throw new InvalidOperationException("Can't Find MenuItem. UniqueName: " + type);
        item.HasNewEvent = isNew;
        item.ParentCategory.UpdateNewIcon();
    }

    private void ShowMainQuest(MenuCategoryType categoryType, MenuItemType itemType, bool isShown)
    {
        MenuCategory category = CategoryOf(categoryType);
        category.UpdateMainQuestIcon(isShown);
        category.Items.First(item => item.Spec.MenuItemType == itemType).UpdateMainQuestIcon(isShown);
    }

    private MenuCategory CategoryOf(MenuCategoryType type) => categoryList.First(category => category.Spec.CategoryType == type);

    private MenuItem? FindItem(MenuItemType type)
    {
        foreach (MenuCategory category in categoryList)
            foreach (MenuItem item in category.Items)
                if (item.Spec.MenuItemType == type) return item;
        return null;
    }
}
