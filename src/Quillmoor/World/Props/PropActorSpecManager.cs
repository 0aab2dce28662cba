namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActorSpecManager() : SpecTable<PropActorSpec>("PropActorSpec_Data");
