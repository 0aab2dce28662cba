/*
 * Keeps the player's choice among a grid of heroes or items. SetCandidates cuts the candidates
 * into rows of five, whose Data handles the taps: it asks CanSelectMore and the validator, then
 * calls OnIconSelected or OnIconDeselected. These change the lists in SelectedData and tell the
 * listener through a callback. IconType decides which of the two lists is used, so SetCandidates
 * has to set it before icons are looked up.
 */
using System.Collections;

namespace Quillmoor;

/// <summary>A grid of heroes or items of which the player ticks some. New candidates leave the choice as it is.</summary>
public sealed class UiIconSelectionController : SceneComponent
{
    public AdvenceListContent IconCandidates;

    /// <summary>A long touch is a tap, and opens no details.</summary>
    public bool IgnoreLongTouch;
    /// <summary>
    /// Checked only when an icon is about to be added; lowering it removes nothing already chosen.
    /// With 0 nothing can be chosen.
    /// </summary>
    public int MaxSelectionCount = 1;
    public bool ChangeSelectedIconBySelectOtherWhenMaxIsOne = true;

    /// <summary>The window's veto on choosing an icon.</summary>
    public Func<UiIconSelectionController, StandardIconHandler, bool>? ValidateCheckFunctor { get; set; }

    public Action<StandardIconHandler>? OnSelectedCallback { get; set; }

    /// <summary>
    /// Not called when a new pick replaces the old one; then only OnSelectedCallback runs.
    /// </summary>
    public Action<StandardIconHandler>? OnDeselectedCallback { get; set; }

    public UiIconSelectedData SelectedData
    {
        get => field ??= UiIconSelectedData.Of(Owner);
        set;
    }

    public HandlerType IconType => SelectedData.IconType;

    public int CurrentSelectedCount => SelectedData.GetSelectedIconCount();

    public ItemInstance? LastSelectedItem => CurrentSelectedCount == 0 ? null : SelectedData.SelectedItemList[CurrentSelectedCount - 1];

    private bool ReplacesChoice => MaxSelectionCount == 1 && ChangeSelectedIconBySelectOtherWhenMaxIsOne;

    private IList Chosen => IconType == HandlerType.Hero ? SelectedData.SelectedHeroList : SelectedData.SelectedItemList;

    public static SceneObject Build(string name, int width, int height, out UiIconSelectionController controller)
    {
        int pitch = width / UiIconSelectionRow.IconCount;
        controller = new() { SelectedData = new() };
        return Kit.Rows(name, width, height, pitch, UiIconSelectionRow.Build(pitch)).WithWholeMarks().Into(out controller.IconCandidates)
            .With(controller).With(controller.SelectedData);
    }

    public void SetCandidates(List<HeroData> heroList) => SetRows(HandlerType.Hero, heroList, heroes => new(this, heroes));

    public void SetCandidates(List<ItemInstance> itemList) => SetRows(HandlerType.Equipment, itemList, items => new(this, items));

    public bool CanSelectMore() => ReplacesChoice || Chosen.Count < MaxSelectionCount;

    /// <summary>
    /// Compares the hero or item shown, not the icon, so an icon that has been given other data
    /// still answers rightly.
    /// </summary>
    public bool IsSelected(StandardIconHandler icon) => Chosen.Contains(ShownBy(icon));

    public void OnIconSelected(StandardIconHandler icon)
    {
        if (ReplacesChoice && Chosen.Count == 1)
        {
            // Has to come before Clear, since IsSelected looks in the same list. If no icon in the
            // rows shows the old choice, there is no tick to remove.
            IconCandidates.GetItemList().Cast<UiIconSelectionRow>().SelectMany(row => row.Icons).FirstOrDefault(IsSelected)
                ?.CheckControl.SetChecked(false);
            Chosen.Clear();
        }

        Chosen.Add(ShownBy(icon));
        OnSelectedCallback?.Invoke(icon);
    }

    public void OnIconDeselected(StandardIconHandler icon)
    {
        if (!IsSelected(icon)) return;
        Chosen.Remove(ShownBy(icon));
        OnDeselectedCallback?.Invoke(icon);
    }

    public void CopyData(UiIconSelectedData destination)
    {
        destination.SetDataFromSelectedData(SelectedData);
        destination.SetDataCallback?.Invoke();
    }

    private object? ShownBy(StandardIconHandler icon) => IconType == HandlerType.Hero ? icon.HeroIconControl.TargetHeroData : icon.TargetItemData;

    private void SetRows<T>(HandlerType kind, List<T> candidates, Func<T[], UiIconSelectionRow.Data> rowOf)
    {
        // Set before the rows, because a row being filled asks IsSelected, which picks its list by
        // this kind.
        SelectedData.IconType = kind;
        // Twelve candidates give rows of 5, 5 and 2; an empty list gives none.
        IconCandidates.SetData([.. candidates.Chunk(UiIconSelectionRow.IconCount).Select(rowOf)], resetScroll: true);
    }
}
