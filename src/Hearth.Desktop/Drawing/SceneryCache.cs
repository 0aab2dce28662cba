namespace Hearth.Desktop;

/// <summary>Keeps the resting scenery of a view as a picture, drawn again only when the camera or something in it changes.</summary>
internal sealed class SceneryCache(Canvases canvases)
{
    private readonly List<DrawnBody> bodies = [];
    private Matrix4x4 toClip;
    private Color background;
    private RenderTexture? picture;
    private bool isCached;

    private readonly record struct DrawnBody(Mesh? Mesh, Matrix4x4 Place, Material? Material, Color Tint, Texture? Texture, int Version);

    /// <summary>
    /// Begins the target with the scenery. While things move nothing is kept: a copy is worth its time from the second picture on.
    /// </summary>
    public void Draw(DrawTarget target, View view, in Matrix4x4 toClip, Action<View> drawScenery)
    {
        bool isSame = Update(view, toClip);
        RenderTexture? last = picture;
        picture = canvases.Keep(last, target.Width, target.Height, target.Samples);
        isSame &= picture == last;
        DrawTarget cached = GpuTexture.Of(picture)!.TargetOf(picture);

        if (isSame && isCached)
        {
            cached.CopyTo(target);
            return;
        }

        target.Begin();
        drawScenery(view);
        isCached = isSame;
        if (!isSame) return;
        target.CopyTo(cached);
        target.Begin();
    }

    /// <summary>False if something has changed since the last picture.</summary>
    private bool Update(View view, in Matrix4x4 toClip)
    {
        bool isSame = this.toClip == toClip && background == view.Camera.Background && bodies.Count == view.SceneryCount;
        this.toClip = toClip;
        background = view.Camera.Background;
        if (bodies.Count > view.SceneryCount) bodies.RemoveRange(view.SceneryCount, bodies.Count - view.SceneryCount);
        for (int i = 0; i < view.SceneryCount; i++)
        {
            MeshBody body = view.Bodies[i];
            Material? material = body.DrawnMaterial;
            DrawnBody now = new(body.Mesh, body.Owner.Matrix, material, material?.Tint ?? default, material?.Texture, body.Mesh?.Version ?? 0);
            if (i == bodies.Count) bodies.Add(now);
            else if (bodies[i] != now) bodies[i] = now;
            else continue;
            isSame = false;
        }

        return isSame;
    }
}
