namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BoostCookingIndicator : BoostIndicator;
