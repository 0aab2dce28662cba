/*
 * Moves the caption and the arrow by a fixed step in each frame, so their speed follows the frame
 * rate: a full turn takes 360 frames.
 */
namespace Quillmoor;

/// <summary>While automatic skills are on, their caption breathes and their arrow turns.</summary>
public sealed class AutoSkillMarkAnimationControl : SceneComponent
{
    private const float arrowRotateDelta = 1, scaleDelta = .012f, scaleMin = .9f, scaleMax = 1, FullTurn = 360;

    public SceneObject AutoText, Arrow;

    private float arrowRotateZ;
    private int scaleDeltaDirection = 1;

    public void UpdateContents()
    {
        float scale = Math.Clamp(AutoText.LocalScale.X + scaleDeltaDirection * scaleDelta, scaleMin, scaleMax);
        // The clamp lands exactly on a limit, so the comparison holds and the direction turns.
        // From 1 down to .9 takes nine steps of .012.
        if (scale is scaleMin or scaleMax) scaleDeltaDirection = scale == scaleMax ? -1 : 1;
        AutoText.Scaled(scale);
        Arrow.LocalAngles = new(0, 0, -arrowRotateZ);
        arrowRotateZ = (arrowRotateZ + arrowRotateDelta) % FullTurn;
    }

    protected override void EachFrame() => UpdateContents();
}
