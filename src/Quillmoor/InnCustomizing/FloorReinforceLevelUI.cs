namespace Quillmoor;

/// <summary>The gauge on the sign of a floor that is being reinforced.</summary>
[Awaits("Inn management")]
public sealed class FloorReinforceLevelUI : SceneComponent;
