namespace Quillmoor;

public sealed class HeroData;
