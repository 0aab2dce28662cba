/*
 * Fills the gear side of a standard icon from one item: picture, level, wearer, state, inner grade
 * and marks. UpdateFrom does this in one go, once the inherited SetTarget has accepted the item.
 * The private switches belong to the icon and not to the item, so they outlast a change of item,
 * and Empty leaves them alone too.
 */
namespace Quillmoor;

/// <summary>Gear and runes in a standard icon.</summary>
public sealed class EquipmentStandardIconControl : ItemStandardIconControl
{
    public Label ReinforceLevelLabel;
    public SceneObject ItemInnerGradeArea;
    public Sprite ItemInnerGradeSprite;
    public EquipmentStandardIconEquippableIndicator EquippableIndicator;
    public EquipmentStandardIconSuperiorIndicator SuperiorMark;
    public EquipmentStandardIconHasSuperiorCandidateIndicator HasSuperiorMark;
    public Sprite Rune;
    public Sprite RuneBackground;
    public EquipmentSortTargetPointLabelControl SortTarget;
    private bool showEquippedFlag = true, isUpdatingBlindByEquipmentState, isUpdatingStateLabelForEquipment;

    /// <param name="activeColorState">Whether the icon is bright while nothing keeps the item busy.</param>
    public void UpdateFrom(ItemInstance? itemData, bool forDisplay, bool activeColorState)
    {
        // The rest counts on a true answer to mean that there is an item.
        if (!SetTarget(itemData, HandlerType.Equipment)) return;
        ItemInstance item = itemData!;
        // This only shows the label, it does not hide one: that is left to Empty. A level of 0
        // gets no "+0".
        if (!forDisplay && item.ReinforceLevel > 0) Show(ReinforceLevelLabel, "+" + Number(item.ReinforceLevel));
        if (showEquippedFlag && item.IsWorn) StateLabelControl.SetEquippedState(item.OwnerHeroInstanceId);
        else if (showEquippedFlag) StateLabelControl.TurnOffEquipStateGroup();
        SetMainIcon();
        // Quest items show their state even in lists that have not asked for it.
        if (isUpdatingStateLabelForEquipment || item.IsQuestItem)
            StateLabelControl.UpdateEquipmentStatusType(item, isUpdatingBlindByEquipmentState, activeColorState);
        EquippableIndicator.Hide();
        // Both marks read the item back from the icon, so they have to come after SetTarget.
        SuperiorMark.TryShow();
        HasSuperiorMark.TryShow();
        ShowInnerGrade(item.InnerGrade);
        SortTarget.SetItem(item);
    }

    public void SetMainIcon()
    {
        ItemGenBaseSpec spec = TargetItem!.BaseSpec!;
        // Hidden first, or an icon that goes from a rune to other gear would keep the rune's two
        // sprites.
        Hide(Rune, RuneBackground);
        if (spec.ItemCategory != ItemCategory.Rune)
        {
            ShowPicture(spec.IconName);
            return;
        }

        // A rune is drawn with its own picture and background, so the usual picture is cleared.
        ItemIconControl.Clear();
        Show(Rune, spec.IconName);
        Show(RuneBackground, spec.IconName2);
    }

    public void ShowInnerGrade(ItemInnerGrade grade)
    {
        ItemInnerGradeArea.Active = true;
        ItemInnerGradeSprite.SpriteName = EquipmentInnerGradeSpriteNameProcedure.GetInnerGradeSpriteName(grade);
        (ItemInnerGradeSprite.Width, ItemInnerGradeSprite.Height) = grade switch
        {
            ItemInnerGrade.Grade5 => (20, 22),
            ItemInnerGrade.Grade6 => (30, 22),
            _ => (17, 17),
        };
        // The prism goes with grade 6 alone. The other branch is needed because icons are filled
        // again: one that goes from grade 6 to 3 would keep it.
        if (grade == ItemInnerGrade.Grade6) BaseIcon.Prism.Show();
        else BaseIcon.Prism.Hide();
    }

    /// <summary>
    /// Leaves the prism as it is; Empty hides that separately.
    /// </summary>
    public void HideInnerGrade() => ItemInnerGradeArea.Active = false;

    /// <summary>Shows what belongs in an empty place.</summary>
    public void SetEmptyEquipmentBackground(ItemSlotType category)
    {
        BaseIcon.ShowBaseIcon();
        string? sprite = category switch
        {
            ItemSlotType.Weapon => "ui_img_itemslot_weapon",
            ItemSlotType.Armor => "ui_img_itemslot_armor",
            ItemSlotType.Accessory => "ui_img_itemslot_accessory",
            ItemSlotType.AtkRune => "ui_img_runeslot1",
            ItemSlotType.DefRune => "ui_img_runeslot2",
            ItemSlotType.HpRune => "ui_img_runeslot3",
            ItemSlotType.AtkRelic => "ui_img_relicslot1",
            ItemSlotType.DefRelic => "ui_img_relicslot2",
            ItemSlotType.HpRelic => "ui_img_relicslot3",
            _ => null,
        };
        // A slot type without a picture of its own keeps what ShowBaseIcon has set.
        if (sprite is not null) BaseIcon.SetBaseIcon(sprite);
    }

    /// <summary>The item counts as seen from now on.</summary>
    public void ShowNewMark()
    {
        // The sprite stays lit on this icon while the item's id is handed over to be forgotten. An
        // empty icon only lights the sprite.
        NewSprite.Active = true;
        if (TargetItem is { } item) Game.NewMarkControl.ForgetEquipment(item.InstanceID);
    }

    /// <summary>
    /// Lasts for the icon's life and clears no flag that is already up, so it belongs before the
    /// first item.
    /// </summary>
    public void HideEquippedFlag() => showEquippedFlag = false;

    public void SetUpdatingStateLabelForEquipment()
    {
        // Takes effect at once on an item already shown, as bright. Later items follow the
        // activeColorState given to UpdateFrom.
        isUpdatingStateLabelForEquipment = true;
        if (TargetItem is { } item) StateLabelControl.UpdateEquipmentStatusType(item, isUpdatingBlindByEquipmentState, true);
    }

    /// <summary>The item's state also dims the icon from now on.</summary>
    public void SetUpdatingBlindByEquipmentState()
    {
        isUpdatingBlindByEquipmentState = true;
        if (TargetItem is { } item) StateLabelControl.UpdateEquipmentStatusType(item, true, true);
    }

    /// <summary>
    /// Redraws nothing: the change shows with the next state update.
    /// </summary>
    public void ClearUpdatingBlindByEquipmentState() => isUpdatingBlindByEquipmentState = false;

    public void SetSortType(ParamType type) => SortTarget.SetSortType(type);

    public void DefaultClickHandler()
    {
        if (TargetItem is { } item) UiWinPopUpEquipDetail.Create(item);
    }

    protected override void Empty()
    {
        base.Empty();
        Hide(ReinforceLevelLabel, Rune, RuneBackground);
        // Not simply hidden like the rest: this mark is meant for an empty place, and lights up
        // here if it was asked for while an item was still shown.
        EquippableIndicator.SetIndicator();
        SuperiorMark.Hide();
        HasSuperiorMark.Hide();
        SortTarget.Hide();
        HideInnerGrade();
        BaseIcon.Prism.Hide();
    }
}
