namespace Quillmoor;

[Awaits("Heroes")]
public sealed class FusionControl;
