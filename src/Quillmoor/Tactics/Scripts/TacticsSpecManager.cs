/*
 * Keeps the loaded scripts in one dictionary, which Create fills through TacticsSpecLoader and
 * FindByName reads.
 */
namespace Quillmoor;

/// <summary>All scripts by their names.</summary>
public sealed class TacticsSpecManager
{
    private readonly Dictionary<string, Tactics> tacticsNameMap = [];

    public IReadOnlyDictionary<string, Tactics> TacticsNameMap => tacticsNameMap;

    public static TacticsSpecManager Create()
    {
        TacticsSpecManager manager = new();
        TacticsSpecLoader.LoadFromFiles(manager, TacticsSpecLoader.ReadBuiltInFiles());
        return manager;
    }

    /// <summary>
    /// Headers and scripts that failed to load were not registered, so asking for one throws just
    /// as a misspelt name does.
    /// </summary>
    public Tactics FindByName(string uniqueName) =>
        tacticsNameMap.GetValueOrDefault(uniqueName) ?? throw new KeyNotFoundException($"Failed to find Tactics : '{uniqueName}'");

    /// <summary>
    /// A second script of the same name replaces the first.
    /// </summary>
    internal void Register(Tactics tactics) => tacticsNameMap[tactics.UniqueName] = tactics;
}
