namespace Quillmoor;

/// <summary>A number that floats over a body.</summary>
[Awaits("Combat")]
public abstract class DamageTextBase : SceneComponent;
