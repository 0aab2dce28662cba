/*
 * Heights, distances and reference points of the inn and the dungeons.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    public const float InnLevelHeight = 7.5f;
    public const float DungeonLevelHeight = 8;
    public const float ModuleDgnZDistance = 36;
    /// <summary>
    /// The wall limits are offsets from the room's position: in a room at X 20, TowardInsideWall
    /// keeps X between 14 and 26.
    /// </summary>
    public const float WallPosXMin = -6;
    public const float WallPosXMax = 6;
    public const float WallPosZMin = 1;
    public const float WallPosZMax = 11;
    public const float FrontAngleY = 180;

    /// <summary>
    /// Half of InnLevelHeight, 7.5 / 2 = 3.75; change both together.
    /// </summary>
    public static readonly Vector3 InnLevelCenterOffset = new(0, 3.75f, 0);
    /// <summary>
    /// Equals default(Vector3), so a position that was never set compares as invalid.
    /// </summary>
    public static readonly Vector3 InvalidPosition = new(0, 0, 0);
    public static readonly Vector3 CameraInvisiblePosition = new(0, -100, 0);
    public static readonly Vector3 UICameraInvisiblePosition = new(0, -10000, 0);
}
