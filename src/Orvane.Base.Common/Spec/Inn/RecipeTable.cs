/*
 * Gathers the five numbered material and quantity columns of each recipe into two parallel lists
 * at load, so that one position in both describes one material.
 */
namespace Orvane.Base.Common.Spec;

public abstract class RecipeTable<T> : SpecTable<T> where T : RecipeSpec, new()
{
    protected RecipeTable(ITableSource tables, string name) : base(tables, name)
    {
        foreach (T row in SpecList)
        {
            row.MaterialId = [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5];
            row.Quantity = [row.Quantity1, row.Quantity2, row.Quantity3, row.Quantity4, row.Quantity5];
        }
    }

    public T? FindByIndex(int key) => SpecList.Find(row => row.Key == key);

    /// <summary>
    /// Hands out SpecList itself, not a copy.
    /// </summary>
    public List<T> GetAllSpecs() => SpecList;
}
