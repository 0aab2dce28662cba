namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class PartyDataManager;
