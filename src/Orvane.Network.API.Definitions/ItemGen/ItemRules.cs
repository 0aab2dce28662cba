/*
 * Holds the table rows behind item options, rarities, modifying, reinforcing and crafting.
 * Materials come as up to five numbered pairs of item and quantity. The modify and reinforce rows
 * also have lists for them, which are null until they are filled after the table is read; the
 * craft row has the columns only.
 */
namespace Orvane.Network.API.Definitions.ItemGen;

/// <summary>A row of ItemGenSpec_Option.</summary>
public class ItemGenOptionSpec
{
    /// <summary>
    /// Marks an empty option place; ItemGenRecipe.GetValidOptionCount leaves it out of its count.
    /// </summary>
    public const int InvalidOptionIndex = 0;

    public int UniqueIndex;
    public ItemOptionType OptionType;
    public ItemSourceType CreatePlace;
    public Rarity Rarity;
    public int Frequency;
    public ParamType ParamType;
    /// <summary>
    /// ValueMin and ValueMax bound the option's value, which applies to the parameter in ParamType.
    /// </summary>
    public float ValueMin;
    public float ValueMax;
    public string UiDescriptionId;
    public bool IsHonor;
}

/// <summary>A row of ItemGenSpec_RarityConfig.</summary>
public class ItemGenRarityConfigSpec
{
    public Rarity ConfigRarity;
    public int Frequency;
    public int OptionCount;
}

/// <summary>A row of ItemGenSpec_ItemModifyData.</summary>
public class ItemGenModifySpec
{
    public Rarity Rarity;
    public int Cost;
    public int RunningTime;
    public int Material1;
    public int Quantity1;
    public int Material2;
    public int Quantity2;
    public int Material3;
    public int Quantity3;
    public int Material4;
    public int Quantity4;
    public int Material5;
    public int Quantity5;
    public int FixCost1;
    public int FixCost2;
    public int FixCost3;
    public int BlacksmithPoint;
    public int RewardBlacksmithPoint;
    public bool IsHonor;

    // Not columns: filled once the table has been read.
    public List<(int ItemIndex, int Quantity)> Materials;
    /// <summary>
    /// Null until filled, like Materials; its columns are FixCost1 to FixCost3.
    /// </summary>
    public List<int> FixCosts;
}

/// <summary>A row of ItemGenSpec_ItemReinforceData.</summary>
public class ItemGenReinforceSpec
{
    public ItemReinforceCategory Type;
    public bool IsHonor;
    public Rarity Rarity;
    /// <summary>
    /// A row serves a range of reinforcement levels, so type, honor and rarity alone may not be
    /// enough to find the right one.
    /// </summary>
    public int ReinforceLvMin;
    public int ReinforceLvMax;
    public int GoldCost;
    public int Material1;
    public int Quantity1;
    public int Material2;
    public int Quantity2;
    public int Material3;
    public int Quantity3;
    public int Material4;
    public int Quantity4;
    public int Material5;
    public int Quantity5;

    // Not columns: filled once the table has been read.
    public List<int> Materials;
    /// <summary>
    /// Runs beside Materials: the same position in both lists must mean the same material, so add
    /// to or filter both together. ItemGenModifySpec keeps each pair in one tuple instead.
    /// </summary>
    public List<int> Quantitiies;
}

/// <summary>A row of ItemGenSpec_ItemCraftData.</summary>
public class ItemCraftSpec
{
    /// <summary>
    /// Ties the row to a recipe by its index, where 0 is ItemGenRecipe.InvalidIndex.
    /// </summary>
    public int RecipeIndex;
    public int DropSetID;
    public int GoldCost;
    public int Material1;
    public int Quantity1;
    public int Material2;
    public int Quantity2;
    public int Material3;
    public int Quantity3;
    public int Material4;
    public int Quantity4;
    public int Material5;
    public int Quantity5;
    public string TargetSilhouetteIconName;
}
