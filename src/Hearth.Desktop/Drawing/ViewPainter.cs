using System.Numerics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws what a camera sees into its texture.</summary>
internal sealed class ViewPainter
{
    /// <summary>Depth from -1 to 1, and the top row first in the texture.</summary>
    private static readonly Matrix4x4 ToTexture = new(1, 0, 0, 0, 0, -1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    private readonly BodyPainter bodies = new();
    private readonly SpritePainter sprites = new();
    private readonly Lens lens = new();
    private readonly List<MeshBody> seeThrough = [];
    private readonly Action<View> drawScenery;

    public ViewPainter() => drawScenery = DrawScenery;

    public void Draw(View view)
    {
        Camera camera = view.Camera;
        RenderTexture texture = camera.Target!;
        if (GpuTexture.Of(texture) is not { } card) return;
        DrawTarget target = card.TargetOf(texture);
        ViewMemory memory = (ViewMemory)(view.Handle ??= new ViewMemory());
        Matrix4x4 toClip = camera.ViewMatrix * camera.Projection * ToTexture;

        target.Begin();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        bodies.Begin(camera, toClip);
        sprites.Begin(view);
        if (view.SceneryCount > 0) memory.Scenery.Fill(target, view, toClip, drawScenery);
        else Clear(camera);
        sprites.DrawShadows(toClip);
        DrawBodies(view, view.SceneryCount, view.Bodies.Count);
        sprites.DrawEffects(toClip);
        target.End();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        lens.Apply(camera, card, target, memory);
    }

    private static void Clear(Camera camera)
    {
        uint color = camera.Background.Premultiplied;
        Rlgl.ClearColor((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
        Rlgl.ClearScreenBuffers();
    }

    private void DrawScenery(View view)
    {
        Clear(view.Camera);
        DrawBodies(view, 0, view.SceneryCount);
    }

    private void DrawBodies(View view, int first, int end)
    {
        Rlgl.DisableColorBlend();
        for (int i = first; i < end; i++)
        {
            MeshBody body = view.Bodies[i];
            if (body.DrawnMaterial is { } material && (material.Tint.A < 1 || material.Shading == Shading.Plain)) seeThrough.Add(body);
            else Draw(body, seeThrough: false);
        }

        Rlgl.EnableColorBlend();
        if (seeThrough.Count == 0) return;
        SortByDistance(view.Camera.Owner);
        foreach (MeshBody body in seeThrough) Draw(body, seeThrough: true);
        seeThrough.Clear();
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

    /// <summary>Far ones first; equal ones stay in order.</summary>
    private void SortByDistance(SceneObject eye)
    {
        (Vector3 from, Vector3 way) = (eye.Position, eye.Forward);
        for (int i = 1; i < seeThrough.Count; i++)
            for (int k = i; k > 0 && Distance(seeThrough[k - 1]) < Distance(seeThrough[k]); k--)
                (seeThrough[k - 1], seeThrough[k]) = (seeThrough[k], seeThrough[k - 1]);

        float Distance(MeshBody body) => Vector3.Dot(body.Owner.Position - from, way);
    }
}
