namespace Quillmoor;

public static partial class ClientConstants
{
    public const float InnLevelHeight = 7.5f;
    public const float InnBottomDecoLevelHeight = 7.2f;
    public const float DungeonFrameHeight = 0.5f;
    public const float DungeonLevelHeight = 8;
    public const float ModuleDgnZDistance = 36;
    public const float WallPosXMin = -6;
    public const float WallPosXMax = 6;
    public const float WallPosZMin = 1;
    public const float WallPosZMax = 11;
    public const float InvalidCamerPositionY = float.PositiveInfinity;
    public const float FrontAngleY = 180;
    public const float MainCameraFov = 46.1f;
    public const int ScreenTargetWidth = 720;
    public const int ScreenTargetHeight = 1280;
    public const float UIMagnificationValue = 640;
    public const float HitEffectBasePositionHeightOffset = 1.47f;
    public const float UserSwordRainBaseHeightInDungeon = 5;
    public const float UserSwordRainBaseHeightInPvP = 10;

    public static readonly Vector3 InnLevelCenterOffset = new(0, 3.75f, 0);
    public static readonly Vector3 InvalidPosition = new(0, 0, 0);
    public static readonly Vector3 CameraInvisiblePosition = new(0, -100, 0);
    public static readonly Vector3 UICameraInvisiblePosition = new(0, -10000, 0);
    public static readonly Vector3 InnNotiGridAnchorPos = new(520, 1161, 0);
    public static readonly Vector3 UserSKillManagerAnchorPos = new(0, 0, 0);
}
