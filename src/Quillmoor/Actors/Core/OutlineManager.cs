namespace Quillmoor;

/// <summary>Has nothing to do: each body keeps its own outline in its <see cref="ActorMaterialOutlineControl"/>.</summary>
public sealed class OutlineManager : SceneComponent;
