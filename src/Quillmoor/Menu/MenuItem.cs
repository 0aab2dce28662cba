namespace Quillmoor;

/// <summary>A button that folds out of its category and opens the window of a floor or a shop.</summary>
public sealed class MenuItem : MenuButton
{
    public const string Template = "UI2/Menu/MenuItem";

    private const float AnimationTime = .5f;
    private const int Height = 124;

    /// <summary>So small, the items of all floors fit below the top bar.</summary>
    private const float Scale = .88f;

    private int itemIndex, itemCount;

    public event Action<MenuItem>? Clicked;

    public MenuItemType MenuItemType { get; private set; }

    /// <summary>Lower ones stand nearer to their category.</summary>
    public int Order { get; private set; }

    public MenuCategory ParentCategory { get; private set; } = null!;

    /// <summary>Something behind the button waits for the player. The floor's sign shows it too.</summary>
    public bool HasNewEvent
    {
        get;
        set
        {
            field = value;
            UpdateNewIconSlot();
        }
    }

    public static MenuItem Create(MenuControl menu, MenuCategory category, MenuItemInfo info)
    {
        MenuItem made = Templates.Create<MenuItem>(Template, category.Owner)!;
        made.Owner.Name = "MenuItem_" + info.UniqueName;
        made.MenuItemType = info.MenuItemType;
        made.Order = info.Order;
        made.ParentCategory = category;
        made.Initialize(menu, info.DisplayName, info.SpriteName, info.MenuItemType == MenuItemType.CashShop);
        made.Face.Alpha = 0;
        return made;
    }

    /// <summary>The dots on the sign of the inn's floor of a type, if there is one.</summary>
    public static LevelBaseUIForInnNotiDotControl? SignOf(LevelType floor) => floor == LevelType.None ? null
        : (Game.PlayerData.LevelManager.FindLevel(floor)?.LevelUi as LevelBaseUIForInn)?.NotiDotControl;

    /// <summary>Folds the item back onto its category; earlier ones lie on top.</summary>
    public void Place(int index, int count)
    {
        itemIndex = index;
        itemCount = count;
        Tween.KillAll(Owner);
        Owner.LocalPosition = default;
        SetDepth((count - index) * 10);
    }

    public void ShowAndAnimation()
    {
        int height = ParentMenuControl.SpacingHeight + Height;
        Fold(1, new(0, height + .75f * itemIndex * height, 0));
    }

    public void HideAndAnimation() => Fold(0, default);

    public void OnClickedSelf()
    {
        Clicked?.Invoke(this);
        if (ParentCategory.Selected) ParentMenuControl.SelectCategory(-1);
        UpdateNewIconSlot();
    }

    public void UpdateNewIconSlot()
    {
        Show(NewEventNotiControl, HasNewEvent);
        if (SignOf(LevelTypeProcedure.GetLevelType(MenuItemType)) is not { } sign) return;
        if (HasNewEvent) sign.ShowCompleteNotiDot();
        else sign.HideCompleteNotiDot();
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        MenuItem item = new();
        SceneObject made = Build(item, "MenuItem", item.OnClickedSelf);
        item.Face.Owner.LocalScale = new(Scale, Scale, 1);
        return made;
    }

    protected override void EachFrame()
    {
        base.EachFrame();
        if (MenuItemType == MenuItemType.LuckyShop)
            BackgroundSprite.SpriteName = CommonCalculator.IsLuckyShopOpened(TimeManager.Now) ? "ui_btn_main_37" : "ui_btn_main_37_gray";
    }

    /// <summary>Lower items arrive first.</summary>
    private void Fold(float alpha, Vector3 to)
    {
        Tween.KillAll(Owner);
        Tween.KillAll(Face.Owner);
        if (alpha > 0) Owner.LocalPosition = default;
        Tween.Fade(Face, alpha, AnimationTime, Clock.Game);
        Tween.Move(Owner, to, (itemIndex + 1f) / itemCount * AnimationTime, Clock.Game);
    }
}
