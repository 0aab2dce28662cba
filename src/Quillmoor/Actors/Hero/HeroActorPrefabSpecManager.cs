/*
 * Indexes the table's rows once, at construction, by UniqueName. FindByName gives null for an
 * unknown name, while two rows with one name make the constructor throw.
 */
namespace Quillmoor;

/// <summary>Says of each body's template whose clips it uses.</summary>
public sealed class HeroActorPrefabSpecManager : ClientTable<HeroActorPrefabSpec>
{
    private readonly Dictionary<string, HeroActorPrefabSpec> actorPrefabNameMap;

    public HeroActorPrefabSpecManager() : base(ClientConstants.SpecName_HeroActorPrefabSpec) =>
        actorPrefabNameMap = SpecList.ToDictionary(row => row.UniqueName);

    public HeroActorPrefabSpec? FindByName(string uniqueName) => actorPrefabNameMap.GetValueOrDefault(uniqueName);
}
