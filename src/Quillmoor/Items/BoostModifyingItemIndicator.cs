namespace Quillmoor;

[Awaits("Items")]
public sealed class BoostModifyingItemIndicator : BoostIndicator;
