namespace Orvane.Base.Common.Spec;

public sealed class AlchemySpecManager(ITableSource tables) : RecipeTable<AlchemySpec>(tables, SharedConstants.SpecName_AlchemySpec)
{
    /// <summary>The recipes of all room levels.</summary>
    public List<AlchemySpec> AvailableSpec(bool onlyOpened) => [.. SpecList.Where(row => row.IsOpen || !onlyOpened).OrderBy(row => row.UniqueID)];

    /// <summary>The recipes that a room of this level offers.</summary>
    public List<AlchemySpec> AvailableSpec(int level) => AvailableSpec(onlyOpened: true).FindAll(row => row.AlchemyMakeLevel <= level);
}
