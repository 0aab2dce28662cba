/*
 * Represents one tickable filter entry and passes clicks on to its controller. An item is created
 * by For, which fixes its kind and value, and is then bound by Init, which also sets its label. A
 * click flips the tick, lets the controller update the chosen list, and finally raises the event
 * of the item's kind. The controller in turn sets ticks through ActiveItem, InactiveItem and
 * CheckIcon, none of which touch the list or raise events.
 */
using static Quillmoor.FilteringTypeExtentions;

namespace Quillmoor;

/// <summary>One entry of a <see cref="WinFilterController"/>. Its events come after the controller has changed its list.</summary>
public sealed class WinFilterItem : SceneComponent
{
    public SceneObject CheckIcon;
    public Label ItemName;
    public Sprite? GradeSprite;
    public HeroFilteringType HeroFilteringType = HeroFilteringType.Invalid;
    public EquipFilteringType EquipFilteringType = EquipFilteringType.Invalid;
    public MiscFilteringType MiscFilteringType = MiscFilteringType.Invalid;
    /// <summary>
    /// Decides which of the three values above counts; the other two stay Invalid. While this is
    /// Invalid itself, Entry throws.
    /// </summary>
    public FilterItemType CurrentItemType = FilterItemType.Invalid;
    private WinFilterController? controller;

    public event Action<WinFilterItem, HeroFilteringType, bool>? OnHeroFilteringChanged;

    public event Action<WinFilterItem, EquipFilteringType, bool>? OnEquipFilteringChanged;

    public event Action<WinFilterItem, MiscFilteringType, bool>? OnMiscFilteringChanged;

    /// <summary>The value of its own kind.</summary>
    public Enum Entry => CurrentItemType switch
    {
        FilterItemType.Hero => HeroFilteringType,
        FilterItemType.Equip => EquipFilteringType,
        FilterItemType.Misc => MiscFilteringType,
        _ => throw new InvalidProgramException(),
    };

    /// <summary>
    /// The runtime type of the boxed value selects the kind, so a value of any other enum is
    /// refused.
    /// </summary>
    public static WinFilterItem For(Enum entry) => entry switch
    {
        HeroFilteringType hero => new() { CurrentItemType = FilterItemType.Hero, HeroFilteringType = hero },
        EquipFilteringType equip => new() { CurrentItemType = FilterItemType.Equip, EquipFilteringType = equip },
        MiscFilteringType misc => new() { CurrentItemType = FilterItemType.Misc, MiscFilteringType = misc },
        _ => throw new ArgumentException($"{entry} is no filter entry.", nameof(entry)),
    };

    /// <summary>
    /// Has to run before the first click, which needs the controller, and after the kind is set,
    /// because Entry throws without one.
    /// </summary>
    public void Init(WinFilterController owner)
    {
        controller = owner;
        switch (Entry)
        {
            case HeroFilteringType hero: WinFilterItemLabelSettingControl.SetHeroFilterLabel(ItemName, GradeSprite, hero); break;
            case EquipFilteringType equip: WinFilterItemLabelSettingControl.SetEquipmentFilterLabel(ItemName, GradeSprite, equip); break;
            case MiscFilteringType misc: WinFilterItemLabelSettingControl.SetMiscitemFilterLabel(ItemName, GradeSprite, misc); break;
        }
    }

    public void ActiveItem() => CheckIcon.Active = true;

    public void InactiveItem() => CheckIcon.Active = false;

    public void OnCheckButtonClicked()
    {
        WinFilterController owner = controller!;
        // Flipped before the controller is told, because its answer may set the ticks of the whole
        // group again. The new state is kept for the choice between add and remove and for the
        // event.
        bool isChecked = CheckIcon.Active = !CheckIcon.Active;
        switch (Entry)
        {
            case HeroFilteringType hero: Toggle(hero, owner.AddFilterType, owner.RemoveFilterType, OnHeroFilteringChanged); break;
            case EquipFilteringType equip: Toggle(equip, owner.AddFilterType, owner.RemoveFilterType, OnEquipFilteringChanged); break;
            case MiscFilteringType misc: Toggle(misc, owner.AddFilterType, owner.RemoveFilterType, OnMiscFilteringChanged); break;
        }

        // T follows from the entry, and with it the matching overloads of AddFilterType and
        // RemoveFilterType. If removing throws, the event is not raised.
        void Toggle<T>(T entry, Action<T> add, Action<T> remove, Action<WinFilterItem, T, bool>? changed)
        {
            (isChecked ? add : remove)(entry);
            changed?.Invoke(this, entry, isChecked);
        }
    }
}
