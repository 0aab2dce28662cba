/*
 * Carries one sort key and shows it as a caption with a round mark. CurrentItemType tells which of
 * the three key fields to read, for the caption as well as for a click. A click only reports the
 * key to the controller, which then calls ActiveItem or InactiveItem on its items.
 */
using static Quillmoor.SortingTypeExtentions;

namespace Quillmoor;

/// <summary>One key of a <see cref="WinSortController"/>. Only the value of its own kind counts.</summary>
public sealed class WinSortItem : SceneComponent
{
    public SceneObject RoundIcon;
    public Label ItemName;
    /// <summary>
    /// The fields of the other kinds stay Invalid, so selecting a real hero key cannot mark an
    /// equipment item. Selecting Invalid would mark each item whose field of that kind was left
    /// unset.
    /// </summary>
    public HeroSortingType HeroSortingType = HeroSortingType.Invalid;
    public EquipSortingType EquipSortingType = EquipSortingType.Invalid;
    public MiscSortingType MiscSortingType = MiscSortingType.Invalid;
    public SortItemType CurrentItemType = SortItemType.Invalid;
    private WinSortController? controller;

    /// <summary>
    /// Sets the kind and its field together, which Init and the click handler rely on. A null key
    /// also reaches the last arm and throws.
    /// </summary>
    public static WinSortItem For(Enum key) => key switch
    {
        HeroSortingType hero => new() { CurrentItemType = SortItemType.Hero, HeroSortingType = hero },
        EquipSortingType equip => new() { CurrentItemType = SortItemType.Equip, EquipSortingType = equip },
        MiscSortingType misc => new() { CurrentItemType = SortItemType.Misc, MiscSortingType = misc },
        _ => throw new ArgumentException($"{key} is no sort key.", nameof(key)),
    };

    public void Init(WinSortController owner)
    {
        controller = owner;
        ItemName.Text = CurrentItemType switch
        {
            SortItemType.Hero => SortingTypeExtentions.ToString(HeroSortingType),
            SortItemType.Equip => SortingTypeExtentions.ToString(EquipSortingType),
            SortItemType.Misc => SortingTypeExtentions.ToString(MiscSortingType),
            _ => throw new InvalidProgramException(),
        };
    }

    public void ActiveItem() => RoundIcon.Active = true;

    public void InactiveItem() => RoundIcon.Active = false;

    /// <summary>
    /// Needs Init first, as the controller is null until then. The item does not light itself,
    /// because the controller must also put out the others.
    /// </summary>
    public void OnRoundButtonClicked()
    {
        switch (CurrentItemType)
        {
            case SortItemType.Hero: controller!.SelectSortType(HeroSortingType); break;
            case SortItemType.Equip: controller!.SelectSortType(EquipSortingType); break;
            case SortItemType.Misc: controller!.SelectSortType(MiscSortingType); break;
            default: throw new InvalidProgramException();
        }
    }
}
