namespace Quillmoor;

public sealed class FontManager : SceneComponent;
