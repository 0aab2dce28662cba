/*
 * Holds the active cameras, bodies and effects, and fills each drawing camera's View from them
 * before the host gets it. Components enter and leave the lists through Enlist and Remove. Drawing
 * sorts the cameras first, then gathers scenery, other bodies and effects for one camera at a
 * time. The View belongs to its camera and is refilled for each picture.
 */
namespace Hearth;

internal static partial class Pictures
{
    private static readonly List<Camera> Cameras = [];
    private static readonly List<MeshBody> Bodies = [];
    private static readonly List<Effect> Effects = [];

    /// <summary>Cameras of the same order draw in the order in which they became active.</summary>
    internal static void Enlist(Camera camera) => Cameras.Add(camera);

    internal static void Enlist(MeshBody body) => Bodies.Add(body);

    internal static void Enlist(Effect effect) => Effects.Add(effect);

    internal static void Remove(Camera camera) => Cameras.Remove(camera);

    internal static void Remove(MeshBody body) => Bodies.Remove(body);

    internal static void Remove(Effect effect) => Effects.Remove(effect);

    internal static Camera? CameraOn(SceneObject thing)
    {
        Camera? nearest = null;
        float least = float.PositiveInfinity;
        Vector3 place = thing.Position;
        foreach (Camera camera in Cameras)
        {
            if (!camera.Sees(thing) || !camera.TakesSteps) continue;
            float distance = Vector3.DistanceSquared(camera.Eye, place);
            // Squared distances order the same as true ones. At a tie the camera earlier in the
            // list stays, and null comes back if none qualifies.
            if (distance < least) (nearest, least) = (camera, distance);
        }

        return nearest;
    }

    private static void DrawViews()
    {
        SortCameras();
        for (int i = 0; i < Cameras.Count; i++)
        {
            Camera camera = Cameras[i];
            // The pattern fails for a missing target as well as for a released one, so both are
            // passed over.
            if (!camera.TakesSteps || camera.Target is not { IsReleased: false }) continue;
            Look(camera);
            Host.Current.Graphics.DrawView(camera.View);
        }
    }

    private static void Look(Camera camera)
    {
        View view = camera.View;
        view.Camera = camera;
        view.Bodies.Clear();
        view.Effects.Clear();
        view.Effects.Right = camera.Owner.Right;
        view.Effects.Up = camera.Owner.Up;
        Matrix4x4 toClip = camera.ViewMatrix * camera.Projection;
        AddBodies(view, toClip, scenery: true);
        // Bodies below this index are scenery and those from it on are not, which holds only while
        // the scenery is added first.
        view.SceneryCount = view.Bodies.Count;
        AddBodies(view, toClip, scenery: false);
        foreach (Effect effect in Effects)
            if (effect.Enabled && camera.Sees(effect.Owner) && effect.Owner.FindAbove<InterfaceRoot>() is null) effect.Draw(view.Effects);
    }

    private static void AddBodies(View view, in Matrix4x4 toClip, bool scenery)
    {
        foreach (MeshBody body in Bodies)
        {
            // Reading Mesh makes a LateMesh on the spot, so the cheap tests stand before it and a
            // hidden body doesn't have its mesh built here.
            if (body.IsScenery != scenery || !body.Visible || body.Mesh is null || !view.Camera.Sees(body.Owner)) continue;
            if (body.TakesSteps && IsInView(body, toClip)) view.Bodies.Add(body);
        }
    }

    /// <summary>By the box around the mesh, with room for what bones move out of it.</summary>
    private static bool IsInView(MeshBody body, in Matrix4x4 worldToClip)
    {
        Mesh mesh = body.Mesh!;
        Vector3 half = (mesh.Highest - mesh.Lowest) / 2;
        // Adds half the diagonal on each side: a half size of (1, 2, 2) has length 3 and becomes
        // (4, 5, 5).
        if (body.Owner.Get<ClipPlayer>() is not null) half += new Vector3(half.Length());
        Vector4 at = new((mesh.Lowest + mesh.Highest) / 2, 1);
        Matrix4x4 toClip = body.Owner.Matrix * worldToClip;
        // Vectors are rows here, so a clip coordinate is the dot product of a point with a column.
        // Sums and differences of columns are thus the view's six planes in the body's own space,
        // with depth running from 0 to w.
        Vector4 x = Column(toClip.M11, toClip.M21, toClip.M31, toClip.M41), y = Column(toClip.M12, toClip.M22, toClip.M32, toClip.M42);
        Vector4 z = Column(toClip.M13, toClip.M23, toClip.M33, toClip.M43), w = Column(toClip.M14, toClip.M24, toClip.M34, toClip.M44);
        return Inside(w + x) && Inside(w - x) && Inside(w + y) && Inside(w - y) && Inside(z) && Inside(w - z);

        // The right side is how far the box reaches towards the plane. With normal (1, 0, 0), a
        // centre at -3 and a half size of 2 is out, since -3 < -2; with 4 it is in. Planes needn't
        // have unit length, as both sides scale alike.
        bool Inside(Vector4 plane) => Vector4.Dot(plane, at) >= -Vector3.Dot(half, Vector3.Abs(plane.AsVector3()));
        static Vector4 Column(float a, float b, float c, float d) => new(a, b, c, d);
    }

    private static void SortCameras()
    {
        // Insertion sort in place; the strict comparison never swaps equal orders, which keeps
        // their sequence in the list.
        for (int i = 1; i < Cameras.Count; i++)
            for (int k = i; k > 0 && Cameras[k - 1].Order > Cameras[k].Order; k--) (Cameras[k - 1], Cameras[k]) = (Cameras[k], Cameras[k - 1]);
    }
}
