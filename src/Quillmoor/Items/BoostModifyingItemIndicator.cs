namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BoostModifyingItemIndicator : BoostIndicator;
