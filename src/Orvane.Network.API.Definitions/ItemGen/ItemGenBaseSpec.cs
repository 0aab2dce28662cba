/*
 * Describes a base item as its table row gives it: its category, who can use it, its main value,
 * its price and where it drops. The places lie in separate columns, which DropPlaces gathers.
 */
namespace Orvane.Network.API.Definitions.ItemGen;

/// <summary>A row of ItemGenSpec_BaseItem.</summary>
public class ItemGenBaseSpec
{
    /// <summary>
    /// Also the UniqueIndex of a row that has not been filled.
    /// </summary>
    public const int InvalidIndex = 0;

    public int UniqueIndex;
    public string UiNameId;
    public ItemCategory ItemCategory;
    public ItemSubCategory ItemSubCategory;
    public ClassType UseClass1;
    public ClassType UseClass2;
    public string IconName;
    public string IconName2;
    public Rarity Rarity;
    public int EquipGachaID;
    public int MimicGachaID;
    public int MaterialGachaID;
    /// <summary>
    /// Is 1 unless the row sets it, so an item does not stack by default.
    /// </summary>
    public int MaxStack = 1;
    public ItemMainValueType MainValueType;
    public float MainValueBase;
    public float MainValueGrowth;
    public int Price;
    public int PriceBonus;
    public ItemOptionType OptionType;
    public int FixedOption;
    public string DropPlace;
    public string DropPlace2;
    public string DropPlace3;
    public string UsePlace;
    public int DisassembleBonusItem;
    public int DisassembleBonusCount;
    public int DisassembleBonusDropSetId;
    public int HasPassiveID;
    public ItemQuestType QuestType;
    public bool UserCreated;
    public bool IsHonor;

    /// <summary>
    /// Skips null and empty columns and keeps the order: "A", "" and "B" give "A", "B". The columns
    /// are copied at the call, but the filter runs anew each time the result is looped over.
    /// </summary>
    public IEnumerable<string> DropPlaces() => new[] { DropPlace, DropPlace2, DropPlace3 }.Where(place => !string.IsNullOrEmpty(place));
}
