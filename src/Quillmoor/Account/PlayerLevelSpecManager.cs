namespace Quillmoor;

public sealed class PlayerLevelSpecManager;
