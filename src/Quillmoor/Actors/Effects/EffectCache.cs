namespace Quillmoor;

[Awaits("Actors")]
public sealed class EffectCache : SceneComponent;
