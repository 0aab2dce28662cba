/*
 * Turns the sprite's owner by each frame's share of a full circle: at 2 seconds a turn, a step of
 * .1 gives 18 degrees.
 */
namespace Quillmoor;

/// <summary>Spins a sprite, in game time.</summary>
public sealed class UiSpriteAutoRotator : SceneComponent
{
    /// <summary>
    /// The order matters: the number picks the axis component.
    /// </summary>
    public enum Direction
    {
        X,
        Y,
        Z,
    }

    public Direction RotateDirection = Direction.Z;
    public Sprite TargetSprite;
    public float SecondsInRotation = 1;

    protected override void EachFrame()
    {
        if (!TargetSprite.Exists()) return;
        Vector3 axis = default;
        axis[(int)RotateDirection] = 1;
        TargetSprite.Owner.Turn(axis, GameTime.Step * 360 / SecondsInRotation);
    }
}
