namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActor : Actor;
