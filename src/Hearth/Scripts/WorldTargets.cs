namespace Hearth;

/// <summary>Finds where the screen shows the colliders of a thing in the world.</summary>
internal static class WorldTargets
{
    /// <summary>Parts of a collider's size: its middle first, then places that may look out from behind something.</summary>
    private static readonly Vector3[] Aims = [new(0, 0, 0), new(0, .3f, 0), new(-.3f, 0, 0), new(.3f, 0, 0), new(0, -.3f, 0)];

    /// <param name="At">On the reference screen.</param>
    /// <param name="IsInFront">No other collider lies before it there.</param>
    public readonly record struct Spot(Vector2 At, bool IsInFront);

    public static bool IsInWorld(SceneObject thing) => thing.FindAbove<InterfaceRoot>() is null && thing.Find<Collider>(inactive: true) is not null;

    public static IEnumerable<Spot> SpotsOf(SceneObject thing) =>
        from picture in Scene.FindAll<TextureWidget>()
        from camera in Scene.FindAll<Camera>()
        where camera.Enabled && camera.Target is not null && camera.Target == picture.Texture
        from collider in thing.FindAll<Collider>()
        from aim in Aims
        let spot = SpotOf(collider.PointAt(aim), thing, camera, picture)
        where spot is not null
        select spot.Value;

    private static Spot? SpotOf(Vector3 point, SceneObject thing, Camera camera, TextureWidget picture)
    {
        Vector3 seen = camera.WorldToView(point);
        if (seen is not { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 }) return null;
        Vector2 inView = new(seen.X, seen.Y);
        List<Hit> hits = [];
        Picking.Along(camera.ViewToRay(inView), camera.Far, hits);
        int rank = hits.FindIndex(hit => hit.Collider.Owner.IsBelow(thing));
        if (rank < 0) return null;
        Vector2 inPicture = picture.Bounds.Middle + (inView - new Vector2(.5f)) * picture.Bounds.Size;
        return new(Vector2.Transform(inPicture, InterfaceRoot.PlaceOf(picture.Owner)), IsInFront: rank == 0);
    }
}
