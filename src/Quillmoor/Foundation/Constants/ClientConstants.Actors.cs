namespace Quillmoor;

public static partial class ClientConstants
{
    // Times in seconds, chances from 0 to 1
    public const float WalkTargetPositionDistanceError = 0.01f;
    public const float RunTargetPositionDistanceError = 0.04f;
    public const int InvalidEventIndex = -1;

    // Props dropped in the inn, in percent
    public const int DropPropPercentOnPicking = 10;
    public const int DropPropPercentOnPickingGold = 5;
    public const int DropPropPercentOnPickingGem = 50;

    // Work
    public const int WorkBoostCheckPeriod = 2;
    public const int WorkBoostablePercentage = 10;
    public const int BlacksmithMaterialEventMaxCount = 10;
}
