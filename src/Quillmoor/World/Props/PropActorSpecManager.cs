/*
 * Indexes the prop table by UniqueName and fills in the sound fields derived from SoundInit, which
 * PropActor.Init hands to the sound control. A repeated name makes the constructor throw, and
 * FindByName throws for an unknown one.
 */
namespace Quillmoor;

/// <summary>The kinds of props.</summary>
public sealed class PropActorSpecManager : ClientTable<PropActorSpec>
{
    private readonly Dictionary<string, PropActorSpec> actorNameMap = [];

    public PropActorSpecManager() : base(ClientConstants.SpecName_PropActorSpec)
    {
        foreach (PropActorSpec row in SpecList)
        {
            row.SoundNames = [row.SoundInit];
            row.SoundCount = row.SoundNames.Length;
            actorNameMap.Add(row.UniqueName, row);
        }
    }

    public PropActorSpec FindByName(string uniqueName) =>
        actorNameMap.GetValueOrDefault(uniqueName) ?? throw new KeyNotFoundException("Failed to find ActorSpecName : " + uniqueName);
}
