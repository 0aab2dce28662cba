/*
 * Holds a recipe with its cost, time, options and up to four materials. The table fills numbered
 * columns such as Option1 and Material1, and the arrays and Materials are filled from them
 * afterwards. ItemGenMaterials.ParseFrom does that step for the materials.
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
    public int Option1, Option2, Option3, Option4, Option5;
    /// <summary>
    /// The columns begin at 2, while the MainValueBonus array has five places.
    /// </summary>
    public float MainValueBonus2, MainValueBonus3, MainValueBonus4, MainValueBonus5;
    public int Material1, Quantity1, Material2, Quantity2, Material3, Quantity3, Material4, Quantity4;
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
    /// Counts the array and not the columns Option1 to Option5, so it gives 0 until Options is
    /// filled. Options of 12, 7, 0, 0, 0 give 2.
    /// </summary>
    public int GetValidOptionCount() => Options.Count(option => option != ItemGenOptionSpec.InvalidOptionIndex);
}

public class ItemGenMaterial { public int ItemUniqueIndex; public int Count; }

public class ItemGenMaterials
{
    public const int MaxCount = 4;

    /// <summary>
    /// The places are null until they are set; ParseFrom replaces the whole array.
    /// </summary>
    public ItemGenMaterial[] List = new ItemGenMaterial[MaxCount];

    /// <summary>
    /// Gives four entries in column order whatever the recipe uses. An unused column pair stays as
    /// an entry with index 0 and count 0, so whoever loops over the list must skip those.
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
