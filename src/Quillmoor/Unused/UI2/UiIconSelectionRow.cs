/*
 * Lays out five icon places and fills them from one slice of the candidates. The list hands a Data
 * to OnSetItemData, and UpdateTo then writes every icon, its tick and its click handler. A tap
 * comes back to the Data, which checks it and passes it to Toggle. Toggle asks the controller,
 * which owns the choice, and sets the tick to match; the tick itself is only a display.
 */
namespace Quillmoor;

/// <summary>Five candidates of a <see cref="UiIconSelectionController"/>.</summary>
public sealed class UiIconSelectionRow : BaseListItem
{
    public const int IconCount = 5;

    private const float IconShare = .9f;

    public List<SceneObject> IconHolders = [];

    /// <summary>
    /// Made at the first read and then kept, so IconHolders has to be complete by then.
    /// </summary>
    public List<StandardIconHandler> Icons => field ??= IconHolders.ConvertAll(MakeIcon);

    public static SceneObject Build(int pitch)
    {
        UiIconSelectionRow row = new();
        // Centres the places on the row: with a pitch of 100 they stand at -200, -100, 0, 100 and
        // 200. The scale brings StandardIconHandler.Size down or up to 90, nine tenths of the
        // pitch.
        for (int i = 0; i < IconCount; i++)
            row.IconHolders.Add(Kit.Group("Place").At((i - (IconCount - 1) / 2f) * pitch, 0).Scaled(pitch * IconShare / StandardIconHandler.Size));
        return Kit.Group("Row", [.. row.IconHolders]).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // An object of another type is only logged, and the icons keep what they showed.
        if (obj is Data data) data.UpdateTo(this);
        else DebugPellix.LogError("Failed to convert to UiIconSelectionRow.Data");
    }

    private static StandardIconHandler MakeIcon(SceneObject holder)
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(holder);
        icon.ReachIntoGap();
        return icon;
    }

    public sealed class Data
    {
        public Data(UiIconSelectionController owner, IReadOnlyList<HeroData> heroes)
        {
            OwnerController = owner;
            IconHandlerType = HandlerType.Hero;
            HeroData = heroes;
        }

        public Data(UiIconSelectionController owner, IReadOnlyList<ItemInstance> items)
        {
            OwnerController = owner;
            IconHandlerType = HandlerType.Equipment;
            ItemData = items;
        }

        public HandlerType IconHandlerType { get; }

        /// <summary>
        /// Each constructor fills one of the two lists and leaves the other empty, so UpdateTo can
        /// tell the kind by the counts alone.
        /// </summary>
        public IReadOnlyList<HeroData> HeroData { get; } = [];

        public IReadOnlyList<ItemInstance> ItemData { get; } = [];

        public UiIconSelectionController OwnerController { get; }

        public void UpdateTo(UiIconSelectionRow row)
        {
            foreach ((int index, StandardIconHandler icon) in row.Icons.Index())
            {
                icon.SetbuttonColorActiveInForce();
                // With two items, places 0 and 1 fail the hero test and show items, while 2 to 4
                // are cleared.
                if (index < HeroData.Count) ShowHero(icon, HeroData[index]);
                else if (index < ItemData.Count) ShowItem(icon, ItemData[index]);
                else icon.ClearAndShowBaseBackgroundImage(HandlerType.None);
                // Taken anew from the controller, so a choice made earlier shows its tick again
                // when its row is refilled. The IsCleared test keeps empty places from being
                // looked up.
                icon.CheckControl.SetChecked(!icon.IsCleared() && OwnerController.IsSelected(icon));
            }
        }

        public void ClickHandlerForHero(StandardIconHandler icon, bool isLongTouch)
        {
            if (icon.HeroIconControl.TargetHeroData is not { } hero) return;
            // A ticked hero can be unticked even if no longer free; IsFree matters only for a new
            // pick.
            if (isLongTouch && !OwnerController.IgnoreLongTouch) UiWinHeroManagement.Create(hero);
            else if (icon.CheckControl.IsChecked || IsFree(hero)) Toggle(icon);
        }

        public void ClickHandlerForItem(StandardIconHandler icon, bool isLongTouch)
        {
            if (icon.TargetItemData is not { } item) return;
            if (isLongTouch && !OwnerController.IgnoreLongTouch)
            {
                if (item.IsEquipment) UiWinPopUpEquipDetail.Create(item);
                else UiWinPopUpConsumableDetail.Create(item);
            }

            Toggle(icon);
        }

        private static bool IsFree(HeroData hero) =>
            HeroProcedure.CanRecruit(hero) && hero.ActionType.IsActionType(HeroActionType.DoNothing) && hero.GetInterruptFlag() == InterruptType.None;

        private void ShowHero(StandardIconHandler icon, HeroData hero)
        {
            icon.UpdateFrom(hero, forDisplay: false);
            icon.HeroStateLabelControl.SetUpdatingStateLabelForHero();
            icon.HeroStateLabelControl.SetUpdatingBlindByHeroState();
            icon.SetClickHandler(ClickHandlerForHero);
        }

        private void ShowItem(StandardIconHandler icon, ItemInstance item)
        {
            icon.UpdateFrom(item, forDisplay: false);
            icon.SetClickHandler(ClickHandlerForItem);
        }

        private void Toggle(StandardIconHandler icon)
        {
            if (icon.CheckControl.IsChecked)
            {
                OwnerController.OnIconDeselected(icon);
                // Follows the controller's call, so the deselect callback runs while the icon
                // still has its tick.
                icon.CheckControl.SetChecked(false);
            }
            else if (OwnerController.CanSelectMore() && OwnerController.ValidateCheckFunctor?.Invoke(OwnerController, icon) != false)
            {
                OwnerController.OnIconSelected(icon);
                icon.CheckControl.SetChecked(true);
            }
        }
    }
}
