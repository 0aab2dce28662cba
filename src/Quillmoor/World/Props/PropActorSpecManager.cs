namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActorSpecManager() : ClientTable<PropActorSpec>("PropActorSpec_Data");
