/*
 * Three marks that share one scheme: a list asks for a mark, which sets IsOn, and the icon has it
 * evaluated again when its content changes. The two superior marks judge the item the icon shows,
 * the equippable one an empty place. The inventory is searched anew at each evaluation, so the
 * answer is as fresh as the last call and costs a walk through the list.
 */
namespace Quillmoor;

/// <summary>A mark on the icon of a piece of gear, for lists that ask for it.</summary>
public abstract class EquipmentStandardIconMark : SceneComponent
{
    public SceneObject Mark;
    public StandardIconHandler BaseIcon;

    protected static List<ItemInstance> Inventory => Game.PlayerData.InventoryData.EquipItemList;

    protected bool IsOn { get; set; }

    protected ItemInstance? Shown => BaseIcon.EquipmentIconControl.TargetItem;

    /// <summary>
    /// IsOn stays as it is, so the next evaluation can light the mark again.
    /// </summary>
    public void Hide() => Mark.Active = false;
}

/// <summary>Tells at an empty place of a hero that the inventory holds something for it.</summary>
public sealed class EquipmentStandardIconEquippableIndicator : EquipmentStandardIconMark
{
    private ItemSlotType slotType;
    private HeroSpec targetHeroSpec = null!;

    public void ShowEquippableItemIndicator(ItemSlotType type, HeroSpec heroSpec)
    {
        IsOn = true;
        slotType = type;
        targetHeroSpec = heroSpec;
        // An occupied icon only keeps the request; it is answered when the icon is emptied.
        if (BaseIcon.IsCleared()) SetIndicator();
    }

    /// <summary>
    /// IsOn has to be tested first: before a request there is no hero to compare with, and the
    /// search would fail on null.
    /// </summary>
    public void SetIndicator() => Mark.Active = IsOn && Inventory.Exists(item =>
        item.BaseSpec!.ItemSubCategory == ItemSlotTypeHelper.ToSubCategory(slotType)
        && EquippableClassProcedure.GetEquippableClassTypes(item).Contains(targetHeroSpec.HeroClassType));

    public void RemoveIndicator()
    {
        IsOn = false;
        Hide();
    }
}

/// <summary>Marks gear that beats what it would replace.</summary>
public sealed class EquipmentStandardIconSuperiorIndicator : EquipmentStandardIconMark
{
    private ItemInstance? comparisonTarget;

    /// <param name="target">Without one everything is better.</param>
    public void EnableSuperiorMark(ItemInstance? target)
    {
        // Only notes the wish. The mark changes with the next TryShow, so this comes before the
        // icon is filled.
        IsOn = true;
        comparisonTarget = target;
    }

    /// <summary>
    /// Main values count only within one type: 120 beats 100 if both have the same type, and equal
    /// values give no mark.
    /// </summary>
    public void TryShow() => Mark.Active = IsOn && Shown is { } item
        && (comparisonTarget is not { } other || (other.MainValue < item.MainValue && other.BaseSpec!.MainValueType == item.BaseSpec!.MainValueType));
}

/// <summary>Marks worn gear for which the inventory holds something better.</summary>
public sealed class EquipmentStandardIconHasSuperiorCandidateIndicator : EquipmentStandardIconMark
{
    public static bool IsSameClassEquipable(ItemInstance candidate, ItemInstance item)
    {
        (ItemGenBaseSpec one, ItemGenBaseSpec other) = (candidate.BaseSpec!, item.BaseSpec!);
        // One shared class is enough. Invalid in the second place means none and is left out, or
        // two items with a single class each would match through their empty second places.
        return one.ItemCategory == other.ItemCategory && (Fits(one.UseClass1) || (one.UseClass2 != ClassType.Invalid && Fits(one.UseClass2)));

        bool Fits(ClassType type) => type == other.UseClass1 || type == other.UseClass2;
    }

    /// <summary>
    /// The comparison is strict, so an item that is itself in the inventory is not its own better
    /// candidate.
    /// </summary>
    public static bool HasSuperiorCandidate(ItemInstance item) => Inventory.Exists(candidate =>
        IsSameClassEquipable(candidate, item)
        && candidate.BaseSpec!.MainValueType == item.BaseSpec!.MainValueType && item.MainValue < candidate.MainValue);

    public void EnableMark()
    {
        IsOn = true;
        TryShow();
    }

    public void TryShow() => Mark.Active = IsOn && Shown is { } item && HasSuperiorCandidate(item);
}
