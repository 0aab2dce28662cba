namespace Quillmoor;

/// <summary>Turns the rays behind a reward.</summary>
public sealed class ResultLightRotator : SceneComponent
{
    public const string textureName = "img_light1";

    /// <summary>The light; by default its own object.</summary>
    public SceneObject? Transform;

    /// <summary>In degrees, and degrees a frame.</summary>
    public float rotateZ, rotateDelta = .3f;

    protected override void EachFrame()
    {
        (Transform ?? Owner).Angles = new(0, 0, rotateZ);
        rotateZ = (rotateZ - rotateDelta) % 360;
    }
}
