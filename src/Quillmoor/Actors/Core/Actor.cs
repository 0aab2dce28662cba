namespace Quillmoor;

/// <summary>Anybody who stands in a level.</summary>
[Awaits("Actors")]
public abstract class Actor : SceneComponent;
