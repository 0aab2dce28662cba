namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BoostAlchemyIndicator : BoostIndicator;
