namespace Quillmoor;

/// <summary>Flies backwards until it has fallen to the ground, and leaves an impact there.</summary>
public sealed class MeteoMove : SceneComponent
{
    private const float ImpactSeconds = 5;

    public float speed;
    public Func<SceneObject>? boomEffect;

    /// <summary>Its own height counts towards the fall.</summary>
    public SceneObject parent;
    public float startHeight;

    protected override void EachFrame()
    {
        Owner.Position -= Owner.Forward * GameTime.Step * speed;
        float fall = startHeight + parent.LocalPosition.Y;
        Vector3 place = Owner.LocalPosition;
        if (place.Y >= -fall) return;
        Owner.LocalPosition = new(place.X, place.Z - fall, 0);
        if (boomEffect is not null)
        {
            SceneObject impact = Scene.Build(boomEffect);
            impact.Position = Owner.Position;
            impact.Destroy(ImpactSeconds);
        }

        Owner.Destroy();
    }
}
