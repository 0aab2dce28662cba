namespace Quillmoor;

[Awaits("Shops")]
public sealed class PeddlerIndicator : ButtonIndicator;
