namespace Quillmoor;

[Awaits("Heroes")]
public sealed class HeroReinforceEventControl;
