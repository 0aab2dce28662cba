/*
 * Sorts equipment and other items: it names their sort keys, lists the keys that break ties after
 * the chosen one, and turns an item into a number for a given key. GetValue applies the direction
 * and leaves the number to ValueOf, which reads simple properties directly and sends the remaining
 * keys through StatOf to GetItemValue. Keys for other items have no values of their own; they are
 * passed on to the equipment key of the same name. Two tables, built once when the class is
 * initialized, link sort keys to stats and stats to main value types.
 */
namespace Quillmoor;

public static partial class SortingTypeExtentions
{
    /// <summary>
    /// The order in which ties are broken once the chosen key has been compared. Type, Accuracy,
    /// Evade and Quest are not in it, so they take part only when they are the chosen key.
    /// </summary>
    private static readonly EquipSortingType[] EquipPhases =
    [
        EquipSortingType.Grade, EquipSortingType.Honor, EquipSortingType.Reinforcement, EquipSortingType.PhysicalAtk, EquipSortingType.MagicalAtk,
        EquipSortingType.PhysicalAC, EquipSortingType.MagicalAC, EquipSortingType.HP, EquipSortingType.Critical, EquipSortingType.CriticalDmg,
        EquipSortingType.Atk_Multiply, EquipSortingType.AC_Multiply, EquipSortingType.HP_Multiply, EquipSortingType.CriticalDmg_Addition,
    ];

    /// <summary>
    /// The reverse of ToParamType. Types without a stat are filtered out first, as they would share
    /// the key Invalid. ToDictionary throws on a duplicate key, so no two of the remaining types
    /// may map to the same stat.
    /// </summary>
    private static readonly Dictionary<ParamType, ItemMainValueType> MainValues =
        Enum.GetValues<ItemMainValueType>().Where(type => type.ToParamType() != ParamType.Invalid).ToDictionary(type => type.ToParamType());

    /// <summary>All but two are called like their stats.</summary>
    private static readonly Dictionary<EquipSortingType, ParamType> StatKeys = Enum.GetValues<EquipSortingType>().ToDictionary(type => type, type =>
        type == EquipSortingType.Accuracy ? ParamType.Hit
        : type == EquipSortingType.Evade ? ParamType.Dodge
        : Enum.TryParse(type.ToString(), out ParamType stat) ? stat : ParamType.Invalid);

    /// <summary>
    /// Tie-breakers for items that are not equipment; Quest joins only as the chosen key.
    /// </summary>
    private static readonly MiscSortingType[] MiscPhases = [MiscSortingType.Type, MiscSortingType.Grade, MiscSortingType.Honor];

    /// <summary>
    /// Honor and Quest have no case and give NoName, although both can be sorted by.
    /// </summary>
    public static string ToString(EquipSortingType type) => type switch
    {
        EquipSortingType.Grade => ConstString.UI_Sorting_Grade,
        EquipSortingType.Reinforcement => ConstString.UI_Sorting_Reinforcement,
        EquipSortingType.PhysicalAtk => ConstString.UI_Sorting_PhysicalAttack,
        EquipSortingType.MagicalAtk => ConstString.UI_Sorting_MagicalAttack,
        EquipSortingType.PhysicalAC => ConstString.UI_Sorting_PhysicalDefence,
        EquipSortingType.MagicalAC => ConstString.UI_Sorting_MagicalDefence,
        EquipSortingType.HP => ConstString.UI_Sorting_HP,
        EquipSortingType.Critical => ConstString.UI_Sorting_Critical,
        EquipSortingType.Accuracy => ConstString.UI_Sorting_Accuracy,
        EquipSortingType.Evade => ConstString.UI_Sorting_Evade,
        EquipSortingType.Type => ConstString.UI_Sorting_Type,
        EquipSortingType.CriticalDmg => ConstString.UI_Sorting_CriticalDmg,
        EquipSortingType.Atk_Multiply => ConstString.UI_Sorting_AtkMultiply,
        EquipSortingType.HP_Multiply => ConstString.UI_Sorting_HPMultiply,
        EquipSortingType.AC_Multiply => ConstString.UI_Sorting_ACMultiply,
        EquipSortingType.CriticalDmg_Addition => ConstString.UI_Sorting_CriticalAddition,
        _ => NoName,
    };

    /// <summary>
    /// Honor serves as a tie-breaker but has no text, so it gives NoName, as Quest does.
    /// </summary>
    public static string ToString(MiscSortingType type) => type switch
    {
        MiscSortingType.Type => ConstString.UI_Sorting_Type,
        MiscSortingType.Grade => ConstString.UI_Sorting_Grade,
        _ => NoName,
    };

    /// <summary>
    /// The chosen key moves to the front and the others keep their order: HP gives HP, Grade,
    /// Honor, Reinforcement and so on, without a second HP further down.
    /// </summary>
    public static List<EquipSortingType> SortingMethodPhases(EquipSortingType type) => LedBy(type, EquipPhases);

    /// <summary>
    /// Grade, for example, gives Grade, Type, Honor.
    /// </summary>
    public static List<MiscSortingType> SortingMethodPhases(MiscSortingType type) => LedBy(type, MiscPhases);

    /// <summary>Quest items stay in front in both directions.</summary>
    public static float GetValue(EquipSortingType type, ItemInstance item, bool isAscending) =>
        isAscending && type != EquipSortingType.Quest ? -ValueOf(type, item) : ValueOf(type, item);

    /// <summary>Quest items stay in front in both directions.</summary>
    public static float GetValue(MiscSortingType type, ItemInstance item, bool isAscending) => type switch
    {
        MiscSortingType.Type => GetValue(EquipSortingType.Type, item, isAscending),
        MiscSortingType.Grade => GetValue(EquipSortingType.Grade, item, isAscending),
        MiscSortingType.Honor => GetValue(EquipSortingType.Honor, item, isAscending),
        MiscSortingType.Quest => GetValue(EquipSortingType.Quest, item, isAscending),
        _ => 0,
    };

    /// <summary>What the main value and the options of an item give of a stat together.</summary>
    public static float GetItemValue(ItemInstance item, ParamType stat)
    {
        // The main value counts only if the item's main value type is the one that belongs to this
        // stat. An item with a main value of 100 HP and HP options of 20 and 5 yields 125 for HP,
        // but 0 for a stat that it doesn't carry.
        float sum = item.BaseSpec!.MainValueType == MainValueTypeFromItemOptionValueType(stat) ? item.MainValue : 0;
        // Options and OptionValues run in parallel: the same slot holds the option's index in one
        // and its amount in the other.
        for (int slot = 0; slot < item.Options.Length; slot++)
        {
            // A slot without an option has no spec to look up.
            if (item.Options[slot] == ItemGenOptionSpec.InvalidOptionIndex) continue;
            // An option that the spec table doesn't know gives null here, which equals no stat, so
            // it adds nothing. Several options of one stat add up.
            if (Game.ItemGenSpec.FindOption(item.Options[slot])?.ParamType == stat) sum += item.OptionValues[slot];
        }

        return sum;
    }

    /// <summary>
    /// Gives Invalid for a stat that no main value type stands for; such a stat can still come from
    /// options.
    /// </summary>
    public static ItemMainValueType MainValueTypeFromItemOptionValueType(ParamType stat) =>
        MainValues.GetValueOrDefault(stat, ItemMainValueType.Invalid);

    /// <summary>The stat behind a key; <see cref="ParamType.Invalid"/> for keys that are no stat.</summary>
    public static ParamType StatOf(EquipSortingType type) => StatKeys.GetValueOrDefault(type, ParamType.Invalid);

    /// <summary>
    /// The value before the direction is applied. Enum-valued keys sort by their numeric value,
    /// yes-or-no keys give 1 or 0, and whatever is not listed is taken as a stat: Accuracy, for
    /// example, becomes the sum of Hit over the main value and the options.
    /// </summary>
    private static float ValueOf(EquipSortingType type, ItemInstance item) => type switch
    {
        EquipSortingType.Grade => (int)item.ItemRarity,
        EquipSortingType.Honor => OneIf(item.BaseSpec!.IsHonor),
        EquipSortingType.Reinforcement => item.ReinforceLevel,
        EquipSortingType.Type => (int)item.BaseSpec!.ItemSubCategory,
        EquipSortingType.Quest => OneIf(item.IsQuestItem),
        EquipSortingType.Invalid => 0,
        _ => GetItemValue(item, StatOf(type)),
    };
}
