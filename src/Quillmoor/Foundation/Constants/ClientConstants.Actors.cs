namespace Quillmoor;

public static partial class ClientConstants
{
    // Times in seconds, chances from 0 to 1
    public const float StayChance = 0.25f;
    public const float IdleChance = 0.02f;
    public const float StandUpFromChairChance = 0.02f;
    public const float walkChanceOnBattle = 0;
    public const int WanderingStayTickCount = 100;
    public const int AttackStayTickCount = 30;
    public const float RespawnTime = 3;
    public const float MinimumDistanceOfNewTargetPosition = 2;
    public const float WalkTargetPositionDistanceError = 0.01f;
    public const float RunTargetPositionDistanceError = 0.04f;
    public const float RelayTargetTransitionTimeInS = 0.3f;
    public const float NoblesseAppearanceChance = 0.03f;
    public const int NoblesseClickCount = 10;
    public const int FingerWakeUpCount = 10;
    public const float StandUpFromDungeonPortalDistancePerSecDefault = 5;
    public const float FlyingFromPortalChance = 0.1f;
    public const float FlyingFromPortalDistancePerSecDefault = 8;
    public const float DungeonRecallTime = 3;
    public const float MaxWaitTimeForBattle = 10;
    public const int CitizenCountMaxAtInit = 4;
    public const int DoorLeftIndex = 0;
    public const int DoorRightIndex = 1;
    public const int WeaponLeftIndex = 0;
    public const int WeaponRightIndex = 1;
    public const int InvalidEventIndex = -1;
    public const int InvalidInternalID = 0;
    public const byte InvalidPinIndex = 0;
    public const byte MaxPinIndex = 3;

    // Props dropped in the inn, in percent
    public const int DropPropPercentOnWalking = 10;
    public const int DropPropPercentOnDrinking = 30;
    public const int DropPropPercentOnPicking = 10;
    public const int DropPropPercentOnPickingGold = 5;
    public const int DropPropPercentOnPickingGem = 50;

    // Work
    public const int WorkBoostCheckPeriod = 2;
    public const int WorkBoostablePercentage = 10;
    public const int WorkBoostEventDuration = 30;
    public const float BoostAnimSpeed = 10;
    public const float WaitingRatioToAutoEarning = 0.1f;
    public const int BlacksmithMaterialEventMaxCount = 10;

    // Fusion, in seconds
    public const float FusionSubjectTimeLimit = 4;
    public const float FusionSubjectTimeLimitForTheLastOne = 2;
    public const float FusionSubjectColorTimeLimit = 2;
    public const float FusionHideWaitTimeBase = 2;
    public const float FusionInitWaitTimeBaseLong = 1;
    public const float FusionInitWaitTimeBaseShort = 0.3f;
}
