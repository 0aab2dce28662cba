namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActorSpecManager() : ClientTable<PropActorSpec>("PropActorSpec_Data")
{
    public PropActorSpec FindByName(string uniqueName) =>
        SpecList.Find(row => row.UniqueName == uniqueName) ?? throw new KeyNotFoundException("Failed to find ActorSpecName : " + uniqueName);
}
