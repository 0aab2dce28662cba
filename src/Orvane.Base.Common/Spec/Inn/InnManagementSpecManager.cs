/*
 * Indexes the rows of the inn's floors twice, by level together with floor and by ID, and keeps
 * them in SortIndex order for listing.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>What each level of each inn floor costs and brings.</summary>
public sealed class InnManagementSpecManager
{
    private readonly List<InnManagementSpec> sorted;
    private readonly Dictionary<(int Class, LevelType Floor), InnManagementSpec> byClass = [];
    private readonly Dictionary<int, InnManagementSpec> byId = [];

    public InnManagementSpecManager(ISpecLoader<InnManagementSpec> specLoader)
    {
        sorted = [.. specLoader.GetAllSpecList().OrderBy(row => row.SortIndex)];
        foreach (InnManagementSpec row in sorted)
        {
            if (!byClass.TryAdd((row.Class, row.FloorLevelType), row))
                throw new InvalidDataException($"duplicated key:{row.Class}, {row.FloorLevelType}");
            // Unlike the pair above, a repeated ID does not throw: the row that sorts later
            // replaces the earlier one.
            byId[row.UniqueID] = row;
        }
    }

    public InnManagementSpec? TryGet(int level, LevelType floorType) => byClass.GetValueOrDefault((level, floorType));

    public InnManagementSpec? FindByID(int id) => byId.GetValueOrDefault(id);

    /// <summary>
    /// A copy, so callers may reorder it freely, but the rows in it are shared.
    /// </summary>
    public List<InnManagementSpec> GetSortedAll() => [.. sorted];
}
