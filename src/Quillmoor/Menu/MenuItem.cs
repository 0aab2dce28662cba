namespace Quillmoor;

/// <summary>A button that folds out of its category and opens the window of a floor or a shop.</summary>
public sealed class MenuItem : MenuButton
{
    public const string Template = "UI2/Menu/MenuItem";

    private const float AnimationTime = .5f;
    private const int Height = 124;

    private int itemIndex, itemCount;

    public MenuItemSpec Spec { get; private set; }

    public MenuCategory ParentCategory { get; private set; }

    /// <summary>Something behind the button waits for the player. The floor's sign shows it too.</summary>
    public bool HasNewEvent
    {
        get;
        set
        {
            field = value;
            Show(NewEventNotiControl, value);
            if (SignOf(FloorOf(Spec.MenuItemType)) is not { } sign) return;
            if (value) sign.ShowCompleteNotiDot();
            else sign.HideCompleteNotiDot();
        }
    }

    public static MenuItem Create(MenuControl menu, MenuCategory category, MenuItemSpec spec)
    {
        MenuItem made = Templates.Create<MenuItem>(Template, category.Owner)!;
        made.Owner.Name = "MenuItem_" + spec.UniqueName;
        (made.Spec, made.ParentCategory) = (spec, category);
        made.Initialize(menu, GameInstance.Instance.MenuItemLangSpec.FindByName(spec.UiNameId), spec.ButtonIconName, spec.MenuItemType == MenuItemType.CashShop);
        made.Face.Alpha = 0;
        return made;
    }

    /// <summary>The dots on the sign of the inn's floor of a type, if there is one.</summary>
    public static LevelBaseUIForInnNotiDotControl? SignOf(LevelType floor) => floor == LevelType.None ? null
        : (GameInstance.Instance.PlayerData.LevelManager.FindLevel(floor)?.LevelUi as LevelBaseUIForInn)?.NotiDotControl;

    /// <summary>Folds the item back onto its category; earlier ones lie on top.</summary>
    public void Place(int index, int count)
    {
        (itemIndex, itemCount) = (index, count);
        Owner.LocalPosition = default;
        int depth = (count - index) * 10;
        BackgroundSprite.Depth = depth;
        DisplayNameLabel.Depth = EventTexture.Depth = depth + 1;
        MainQuestNotiControl.SetDepth(depth + 3, depth + 2);
        NewEventNotiControl.SetDepth(depth + 3, depth + 2);
    }

    public void ShowAndAnimation()
    {
        int height = ParentMenuControl.SpacingHeight + Height;
        Fold(1, new(0, height + .75f * itemIndex * height, 0));
    }

    public void HideAndAnimation() => Fold(0, default);

    public void OnClickedSelf()
    {
        MenuItemActionProcedure.GetMenuItemAction(Spec.ActionType)();
        if (ParentCategory.Selected) ParentMenuControl.SelectCategory(-1);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        MenuItem item = new();
        return Build(item, "MenuItem", item.OnClickedSelf);
    }

    protected override void EachFrame()
    {
        if (Spec.MenuItemType == MenuItemType.LuckyShop)
            BackgroundSprite.SpriteName = CommonCalculator.IsLuckyShopOpened(TimeManager.ServerNow) ? "ui_btn_main_37" : "ui_btn_main_37_gray";
    }

    private static LevelType FloorOf(MenuItemType type) => type switch
    {
        MenuItemType.Blacksmith => LevelType.Blacksmith,
        MenuItemType.Restaurant => LevelType.Restaurant,
        MenuItemType.TrainingRoom => LevelType.TrainingRoom,
        MenuItemType.GameRoom => LevelType.GameRoom,
        MenuItemType.AlchemyRoom => LevelType.Shop,
        MenuItemType.Bedroom => LevelType.Bedroom,
        MenuItemType.Pub => LevelType.Pub,
        MenuItemType.Library => LevelType.InnOwnerRoom,
        MenuItemType.Lobby => LevelType.Lobby,
        _ => LevelType.None,
    };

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
