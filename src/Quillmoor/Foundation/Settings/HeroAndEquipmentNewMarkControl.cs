namespace Quillmoor;

public sealed class HeroAndEquipmentNewMarkControl;
