namespace Quillmoor;

/// <summary>The menu along the foot of the inn. Tables say what is in it, and an item comes with the floor it belongs to.</summary>
public sealed partial class MenuControl : SceneComponent
{
    public int SpacingHeight;
    public float BottomMenuAlphaSeconds = .3f, BottomMenuSpeedSeconds = .3f, BottomMenuMovePosition = 300;
    public SceneObject Categories;

    private static readonly Vector3 ShownPosition = new(-360, -575, 0);

    private readonly List<MenuCategory> categoryList = [];
    private Action<MenuItemType>? onNewEventSet, onNewEventCleared;
    private Action? onMainQuestCleared;
    private Tween? slide, fade;
    private Vector3 slideFrom;
    private float fadeFrom, alpha = 1;

    /// <summary>The category whose items are out; -1 for none.</summary>
    public int SelectedIndex { get; private set; } = -1;

    public IReadOnlyList<MenuCategory> CategoryList => categoryList;

    /// <summary>Whether the menu is shown, or on its way.</summary>
    public bool MenuStatus { get; private set; } = true;

    /// <summary>A tutorial drives the menu: touches elsewhere don't close a category.</summary>
    public bool IsMyTutorialGoing { get; set; }

    public MenuCategory InnMenuCategoryForTutorial => CategoryOf(MenuCategoryType.Inn);

    public MenuCategory ShopMenuCategoryForTutorial => CategoryOf(MenuCategoryType.CashShop);

    public MenuItem? CashShopMenuItemForTutorial => FindItem(MenuItemType.CashShop);

    public MenuItem? HonorShopMenuItemForTutorial => FindItem(MenuItemType.HonorShop);

    public MenuItem? PubMenuItemForTutorial => FindItem(MenuItemType.Pub);

    /// <summary>Lets the open window hear of new marks, in place of the one that did before.</summary>
    public void Set_OnNewEventSet(Action<MenuItemType> handler) => onNewEventSet = handler;

    public void Clear_OnNewEventSet() => onNewEventSet = null;

    public void Set_OnNewEventCleared(Action<MenuItemType> handler) => onNewEventCleared = handler;

    public void Clear_OnNewEventCleared() => onNewEventCleared = null;

    public void Set_OnMainQuestCleared(Action handler) => onMainQuestCleared = handler;

    public void Clear_OnMainQuestCleared() => onMainQuestCleared = null;

    public void AddCategory(MenuCategoryInfo info)
    {
        if (categoryList.Exists(category => category.Spec.UniqueName == info.UniqueName))
            throw new InvalidOperationException("Menu Category is Already Added UniqueName: " + info.UniqueName);
        categoryList.Add(MenuCategory.Create(this, info, categoryList.Count));
    }

    public void AddMenuItem(MenuCategoryType category, MenuItemInfo info)
    {
        if (HasMenuItem(info.MenuItemType)) throw new InvalidOperationException("MenuItem Already Added. UniqueName: " + info.UniqueName);
        CategoryOf(category).AddItem(info);
    }

    /// <summary>One more thing that a tap on the item does. The lucky shop is the only item that a menu may lack.</summary>
    public void AddMenuItemEvent(MenuItemType type, Action action)
    {
        if (type != MenuItemType.LuckyShop || HasMenuItem(type)) ItemOf(type).Clicked += _ => action();
    }

    public bool HasMenuItem(MenuItemType type) => FindItem(type) is not null;

    public bool HasNewEvent(MenuItemType type) => FindItem(type) is { HasNewEvent: true };

    public void SetNewEvent(MenuItemType type)
    {
        SetNewEvent(type, true);
        onNewEventSet?.Invoke(type);
    }

    public void ClearNewEvent(MenuItemType type)
    {
        SetNewEvent(type, false);
        onNewEventCleared?.Invoke(type);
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
        onMainQuestCleared?.Invoke();
    }

    /// <summary>For a mark that follows a condition. It tells of changes alone, and a menu without the item has nothing to mark.</summary>
    public void FollowNewEvent(MenuItemType type, bool isNew)
    {
        if (!HasMenuItem(type) || HasNewEvent(type) == isNew) return;
        if (isNew) SetNewEvent(type);
        else ClearNewEvent(type);
    }

    /// <summary>To be called whenever a main quest may have opened something.</summary>
    public void ShowLocks()
    {
        categoryList.Find(category => category.Spec.CategoryType == MenuCategoryType.CashShop)?.ShowLock(MainQuestLockContentType.CashShop);
        FindItem(MenuItemType.HonorShop)?.ShowLock(MainQuestLockContentType.HonorShop);
    }

    public void SelectCategory(int index)
    {
        if (index == SelectedIndex) return;
        SelectedIndex = index;
        bool isFoldedOut = false;
        foreach (MenuCategory category in categoryList)
        {
            if (category.Selected) isFoldedOut = category.ShowMenuItems();
            else category.HideMenuItems();
        }

        if (!isFoldedOut) SelectedIndex = -1;

        bool areFloorsOut = categoryList.Exists(category => category.Selected && category.Spec.CategoryType == MenuCategoryType.Inn);
        MenuPanel.Instance?.InnMenuController.MakeWayForFloors(areFloorsOut);
    }

    /// <summary>Refused while an emergency request runs.</summary>
    public void ShowBottomMenu()
    {
        if (MainTopPanel.Instance.EmergencyController.IsRunning) return;
        Owner.Active = MenuStatus = true;
        Slide();
    }

    public void HideBottomMenu()
    {
        MenuStatus = false;
        Slide();
    }

    protected override void EachFrame()
    {
        if (SelectedIndex >= 0 && !IsMyTutorialGoing && BottomMenus.IsLeft(Categories)) SelectCategory(-1);
    }

    /// <summary>Every drag sends the menu away and back, so the same two tweens serve each time, from wherever it is.</summary>
    private void Slide()
    {
        slideFrom = Owner.LocalPosition;
        fadeFrom = alpha;
        slide ??= Tween.Value(Owner, 0, 1, BottomMenuSpeedSeconds, Clock.Real, Move).Then(() => Owner.Active &= MenuStatus);
        fade ??= Tween.Value(Owner, 0, 1, BottomMenuAlphaSeconds, Clock.Real, Fade);
        slide.Restart();
        fade.Restart();
    }

    private void Move(float share)
    {
        Vector3 to = MenuStatus ? ShownPosition : ShownPosition - new Vector3(0, BottomMenuMovePosition, 0);
        Owner.LocalPosition = Vector3.Lerp(slideFrom, to, share);
    }

    private void Fade(float share)
    {
        alpha = float.Lerp(fadeFrom, MenuStatus ? 1 : 0, share);
        foreach (MenuCategory category in categoryList) category.Face.Alpha = alpha;
    }

    private void SetNewEvent(MenuItemType type, bool isNew)
    {
        MenuItem item = ItemOf(type);
        item.HasNewEvent = isNew;
        item.ParentCategory.UpdateNewIcon();
    }

    private void ShowMainQuest(MenuCategoryType categoryType, MenuItemType itemType, bool isShown)
    {
        MenuCategory category = CategoryOf(categoryType);
        category.UpdateMainQuestIcon(isShown);
        category.Items.First(item => item.MenuItemType == itemType).UpdateMainQuestIcon(isShown);
    }

    private MenuCategory CategoryOf(MenuCategoryType type) => categoryList.First(category => category.Spec.CategoryType == type);

    private MenuItem ItemOf(MenuItemType type) => FindItem(type) ?? throw new InvalidOperationException("Can't Find MenuItem. UniqueName: " + type);

    /// <summary>Marks ask every second, and an enumerator over the interface would allocate each time.</summary>
    private MenuItem? FindItem(MenuItemType type)
    {
        foreach (MenuCategory category in categoryList)
            for (int i = 0; i < category.Items.Count; i++)
                if (category.Items[i].MenuItemType == type) return category.Items[i];
        return null;
    }
}
