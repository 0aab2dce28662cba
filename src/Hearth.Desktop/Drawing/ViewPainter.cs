using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws what a camera sees into its texture.</summary>
internal sealed class ViewPainter
{
    private const int TrianglesAtOnce = 12000;

    /// <summary>Depth from -1 to 1, and the top row first in the texture.</summary>
    private static readonly Matrix4x4 ToTexture = new(1, 0, 0, 0, 0, -1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    private readonly BodyPainter bodies = new();
    private readonly SpritePainter sprites = new();
    private readonly PostProcessor postProcessor = new();
    private readonly Canvases canvases = new();

    /// <summary>By size: where all pictures begin that have one sample a pixel. Their edges are smoothed on the way into the texture.</summary>
    private readonly Dictionary<(int, int), RenderTexture> roughs = [];

    private readonly List<(bool IsSeeThrough, float Distance, int Index)> order = [];
    private readonly Action meanwhile;
    private readonly Action<View> drawScenery;
    private int waiting, number;

    /// <param name="meanwhile">Called after each body.</param>
    public ViewPainter(Action meanwhile) => (this.meanwhile, drawScenery) = (meanwhile, DrawScenery);

    public void BeginPicture()
    {
        number++;
        canvases.ReleaseUnused();
    }

    public void Draw(View view)
    {
        Camera camera = view.Camera;
        RenderTexture texture = camera.Target!;
        if (GpuTexture.Of(texture) is not { } card) return;
        ViewState state = (ViewState)(view.Handle ??= new ViewState(canvases));
        RenderTexture? rough = texture.Samples > 1 ? null : RoughFor(texture.Width, texture.Height);
        DrawTarget result = card.TargetOf(texture, hasDepth: rough is null);
        Matrix4x4 toClip = camera.ViewMatrix * camera.Projection * ToTexture;
        card.MarkChanged();

        // Behind an opening window, the picture from a moment ago does as well; the window has enough to draw.
        ViewState.PictureKey key = new(texture, number, toClip, view.SceneryCount, view.Bodies.Count);
        bool isStillThere = camera.Blur && state.Unblurred == key with { Number = number - 1 };
        state.Unblurred = camera.Blur ? default : key;
        if (isStillThere)
        {
            postProcessor.Blur(card, result);
            return;
        }

        waiting = 0;
        DrawTarget target = rough is null ? result : GpuTexture.Of(rough)!.TargetOf(rough);
        target.Begin();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        bodies.Begin(camera, toClip);
        sprites.Begin(view);
        if (view.SceneryCount > 0) state.Scenery.Draw(target, view, toClip, drawScenery);
        else Gl.Clear(camera.Background);
        sprites.DrawShadows(toClip);
        DrawBodies(view, view.SceneryCount, view.Bodies.Count);
        sprites.DrawEffects(toClip);
        target.End();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        if (rough is not null) postProcessor.Smooth(GpuTexture.Of(rough)!, result);
        postProcessor.Apply(camera, card, result, state);
    }

    private RenderTexture RoughFor(int width, int height) =>
        roughs[(width, height)] = canvases.Keep(roughs.GetValueOrDefault((width, height)), width, height, samples: 1);

    private void DrawScenery(View view)
    {
        Gl.Clear(view.Camera.Background);
        DrawBodies(view, 0, view.SceneryCount);
    }

    /// <summary>Solid ones from near to far, so that what they hide costs little; then the others from far to near.</summary>
    private void DrawBodies(View view, int first, int end)
    {
        (Vector3 eye, Vector3 way) = (view.Camera.Eye, view.Camera.Owner.Forward);
        order.Clear();
        for (int i = first; i < end; i++)
        {
            MeshBody body = view.Bodies[i];
            if (body.DrawnMaterial is not { } material) continue;
            bool isSeeThrough = BodyPainter.IsSeeThrough(material);
            order.Add((isSeeThrough, isSeeThrough ? -Vector3.Dot(body.Owner.Position - eye, way) : FarSide(body, way), i));
        }

        order.Sort();
        foreach ((bool isSeeThrough, float _, int index) in order)
        {
            if (isSeeThrough) Rlgl.EnableColorBlend();
            else Rlgl.DisableColorBlend();
            Draw(view.Bodies[index], isSeeThrough);
            HandOver(view.Bodies[index].Mesh!.Triangles);
        }

        Rlgl.EnableColorBlend();
    }

    /// <summary>The software renderer prepares triangles on this thread; its other threads can fill in the earlier ones meanwhile.</summary>
    private void HandOver(int triangles)
    {
        meanwhile();
        if (!Gl.IsSoftware || (waiting += triangles) < TrianglesAtOnce) return;
        Gl.Flush();
        waiting = 0;
    }

    /// <summary>Bodies are posed while they are drawn; one that fails must not take the picture with it.</summary>
    private void Draw(MeshBody body, bool seeThrough)
    {
        try
        {
            if (seeThrough) bodies.DrawSeeThrough(body);
            else bodies.Draw(body);
        }
        catch (Exception error)
        {
            Rlgl.ColorMask(true, true, true, true);
            Log.Once($"'{body.Owner.Path}' can't be drawn: {error}");
        }
    }

    /// <summary>How far a body reaches along a direction. A backdrop has its middle anywhere, but always reaches farthest.</summary>
    private static float FarSide(MeshBody body, Vector3 way)
    {
        Matrix4x4 place = body.Owner.Matrix;
        Vector3 own = Vector3.TransformNormal(way, Matrix4x4.Transpose(place));
        return Vector3.Dot(place.Translation, way) + Vector3.Sum(Vector3.Max(body.Mesh!.Lowest * own, body.Mesh.Highest * own));
    }
}
