/*
 * Indexes the lobby table's rows by level once, at construction.
 */
namespace Quillmoor;

/// <summary>What each level of the lobby allows.</summary>
public sealed class LobbySpecManager : ClientTable<LobbySpec>
{
    private readonly Dictionary<int, LobbySpec> specPerLevelMap;

    /// <summary>
    /// Two rows with the same LobbyLevel make ToDictionary throw.
    /// </summary>
    public LobbySpecManager() : base("LobbySpec_Data") => specPerLevelMap = SpecList.ToDictionary(row => row.LobbyLevel);

    public LobbySpec? GetSpecOfLevel(int level) => specPerLevelMap.GetValueOrDefault(level);
}
