namespace Quillmoor;

/// <summary>
/// The square icon of heroes, items, currencies and pictures. What it shows is drawn by one of its four controls; the last update decides which.
/// </summary>
public sealed partial class StandardIconHandler : SceneComponent
{
    public const float SpacedScale = .9f;

    private const string SlotSprite = "ui_img_itemslot", ClosedSlotSprite = "ui_img_itemslot_gray";

    public HeroStandardIconControl HeroIconControl;
    public EquipmentStandardIconControl EquipmentIconControl;
    public MiscItemStandardIconControl MiscItemIconControl;
    public OtherItemStandardIconControl OtherItemIconControl;
    public StandardIconCheckControl CheckControl;
    public HeroStateLabelControl HeroStateLabelControl;
    public ItemStateLabelControl ItemStateLabelControl;
    public ItemSellCostControl ItemSellCostControl;
    public ItemSellCountControl ItemSellCountControl;

    /// <summary>The number of a place in a formation.</summary>
    public Label FormationNumberLabel;

    /// <summary>All that can be seen.</summary>
    public SceneObject VisibleContents;

    /// <summary>Keeps a hidden icon draggable.</summary>
    public SceneObject UnvisibleDragHandler;
    public StandardIconFaderControl Fader;

    /// <summary>What an empty icon shows instead of <see cref="Contents"/>.</summary>
    public SceneObject EmptyContents;
    public SceneObject Contents;
    public Sprite BaseIcon;
    public PrismControl Prism;
    private bool isSetUp;

    public HandlerType IconType { get; set; } = HandlerType.None;

    public ItemCountShowLocationType ItemCountLocationType { get; set; }

    public ItemInstance? TargetItemData => IconType switch
    {
        HandlerType.Consumable => MiscItemIconControl.TargetItem,
        HandlerType.Equipment => EquipmentIconControl.TargetItem,
        _ => null,
    };

    public static StandardIconHandler CreateIconObjectUnder(SceneObject parent)
    {
        StandardIconHandler icon = CommonProcedure.CreateInstanceUnder<StandardIconHandler>(parent, TemplatePath)!;
        icon.Owner.LocalScale = Vector3.One;
        icon.Owner.LocalPosition = default;
        icon.SetUp();
        return icon;
    }

    /// <summary>Also empties the controls that don't draw this kind.</summary>
    public void SetIconType(HandlerType kind)
    {
        IconType = kind;
        if (kind != HandlerType.Hero) HeroIconControl.Clear();
        if (kind != HandlerType.Equipment) EquipmentIconControl.Clear();
        if (kind != HandlerType.Consumable) MiscItemIconControl.Clear();
        if (kind is HandlerType.Hero or HandlerType.Equipment or HandlerType.Consumable) OtherItemIconControl.Clear();
    }

    /// <param name="forDisplay">Shows a kind rather than one of it: without counts and levels.</param>
    public void UpdateFrom(HeroSpec heroSpec, bool forDisplay) => UpdateFrom(HeroDataManager.CreateDummyHeroData(heroSpec, 1), forDisplay);

    public void UpdateFrom(HeroData? heroData, bool forDisplay) => HeroIconControl.UpdateFrom(heroData, forDisplay, true);

    public void UpdateFrom(ItemInstance? item, bool forDisplay)
    {
        if (item is null || item.IsEquipment) EquipmentIconControl.UpdateFrom(item, forDisplay, true);
        if (item is null || !item.IsEquipment) MiscItemIconControl.UpdateFrom(item, forDisplay);
    }

    /// <summary>A thing that nobody has yet, as among rewards. Its quality is open unless players make it.</summary>
    public void UpdateFrom(ItemGenBaseSpec? itemSpec, int stackCount, bool setAsReward)
    {
        if (itemSpec is null) return;
        ItemInstance item = Game.ItemGenSpec.CreateVanillaItem(itemSpec, fromGacha: true);
        item.InnerGrade = itemSpec.UserCreated ? ItemInnerGrade.Grade5 : ItemInnerGrade.Invalid;
        item.SetStackCount(stackCount);
        UpdateFrom(item, setAsReward);
    }

    public void UpdateFrom(ItemGenBaseSpec? itemSpec, bool setAsReward) => UpdateFrom(itemSpec, 1, setAsReward);

    public void ShowBaseIcon() => ShowEmpty(true);

    public void HideBaseIcon() => ShowEmpty(false);

    public bool IsCleared() => EmptyContents.Active;

    public void SetBaseIcon(string name) => BaseIcon.SpriteName = name;

    public void ShowContents()
    {
        VisibleContents.Active = true;
        UnvisibleDragHandler.Active = false;
    }

    public void HideAllContentsToMakeInvisibleIcon()
    {
        VisibleContents.Active = false;
        UnvisibleDragHandler.Active = true;
        SetBaseIcon(SlotSprite);
    }

    public void UpdateFormationNumber(int index)
    {
        SetBaseIcon(SlotSprite);
        FormationNumberLabel.Text = index.ToString(CultureInfo.InvariantCulture);
    }

    public void ClearAndShowUnavailableFormationBackgroundImage()
    {
        SetBaseIcon(ClosedSlotSprite);
        FormationNumberLabel.Text = "";
        ShowBaseIcon();
    }

    public void ClearAndShowBaseBackgroundImage()
    {
        ClearAndShowBaseBackgroundImage(IconType);
        FormationNumberLabel.Text = "";
    }

    public void ClearAndShowBaseBackgroundImage(HandlerType kind)
    {
        if (kind != HandlerType.Equipment) HeroIconControl.Clear();
        if (kind != HandlerType.Hero) EquipmentIconControl.Clear();
        if (kind is not (HandlerType.Equipment or HandlerType.Hero)) MiscItemIconControl.Clear();
    }

    /// <summary>Leaves a gap between an icon and its neighbours.</summary>
    /// <param name="place">What gets smaller: the icon itself, or what it stands in.</param>
    public void SetIconSizeZeroPointNine(SceneObject place)
    {
        place.Scaled(SpacedScale);
        ReachIntoGap();
    }

    /// <summary>A finger has the whole place of an icon that doesn't fill it.</summary>
    public void ReachIntoGap()
    {
        const float growth = 1.1112f;
        TouchBox touch = Owner.Get<TouchBox>()!;
        touch.Width *= growth;
        touch.Height *= growth;
    }

    /// <summary>Lifts the whole icon over its neighbours.</summary>
    public void RefreshDepth(int depth)
    {
        foreach (Widget widget in Owner.FindAll<Widget>()) widget.Depth += depth;
    }

    public void SetItemCountLocationType(ItemCountShowLocationType kind) => ItemCountLocationType = kind;

    protected override void Created() => SetUp();

    /// <summary>An icon under an inactive parent is filled before it wakes, and must not be emptied then.</summary>
    private void SetUp()
    {
        if (isSetUp) return;
        isSetUp = true;
        FormationNumberLabel.Text = "";
        HeroIconControl.Clear();
        EquipmentIconControl.Clear();
        MiscItemIconControl.Clear();
        OtherItemIconControl.Clear();
        if (Owner.Get<ClickOnDragViewHandler>() is { } presses) presses.OnClickedEvent += OnClickedEvent;
        SetButtonColorForActive();
        ShowContents();
        Prism.Hide();
    }

    private void ShowEmpty(bool isEmpty)
    {
        EmptyContents.Active = isEmpty;
        Contents.Active = !isEmpty;
    }
}
