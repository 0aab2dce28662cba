/*
 * Describes recipes by numbered columns and by arrays made for looping over them. The arrays and
 * Materials are filled in a separate step after reading, and ParseFrom builds the materials from
 * the columns. Until that step, the arrays hold zeros and Materials is null.
 */
namespace Orvane.Network.API.Definitions.ItemGen;

/// <summary>What a blacksmith makes of which materials.</summary>
public class ItemGenRecipe
{
    public const int InvalidIndex = 0;

    public int UniqueIndex;
    public string UiName;
    public int BaseItemId;
    public int SetIndex;
    public bool IsPreOpen;
    public string IconName;
    public int ProductCost;
    public int Option1;
    public int Option2;
    public int Option3;
    public int Option4;
    public int Option5;
    /// <summary>
    /// Four columns, 2 to 5, face the five slots of MainValueBonus.
    /// </summary>
    public float MainValueBonus2;
    public float MainValueBonus3;
    public float MainValueBonus4;
    public float MainValueBonus5;
    public int Material1;
    public int Quantity1;
    public int Material2;
    public int Quantity2;
    public int Material3;
    public int Quantity3;
    public int Material4;
    public int Quantity4;
    public int ProductTimeInSec;
    public int HeroExp;
    public ProductType ProductCategory;
    public int RecipeLevel;

    // Not columns: filled once the table has been read.
    public int[] Options = new int[5];
    public float[] MainValueBonus = new float[5];
    public float[] SubValueBonus = new float[5];
    public ItemGenMaterials Materials;

    /// <summary>
    /// Counts over Options, not the Option1 to Option5 columns, so the array must be filled first.
    /// If two of the five entries equal InvalidOptionIndex, the result is 3.
    /// </summary>
    public int GetValidOptionCount() => Options.Count(option => option != ItemGenOptionSpec.InvalidOptionIndex);
}

public class ItemGenMaterial
{
    public int ItemUniqueIndex;
    public int Count;
}

public class ItemGenMaterials
{
    public const int MaxCount = 4;

    /// <summary>
    /// Starts as four null elements, not four empty materials; ParseFrom replaces the whole array.
    /// </summary>
    public ItemGenMaterial[] List = new ItemGenMaterial[MaxCount];

    /// <summary>
    /// Keeps unused slots too: a recipe with two materials still yields four entries, the last two
    /// copying their columns. Later changes to the recipe don't reach the result.
    /// </summary>
    public static ItemGenMaterials ParseFrom(ItemGenRecipe recipe) => new()
    {
        List =
        [
            new() { ItemUniqueIndex = recipe.Material1, Count = recipe.Quantity1 },
            new() { ItemUniqueIndex = recipe.Material2, Count = recipe.Quantity2 },
            new() { ItemUniqueIndex = recipe.Material3, Count = recipe.Quantity3 },
            new() { ItemUniqueIndex = recipe.Material4, Count = recipe.Quantity4 },
        ],
    };
}
