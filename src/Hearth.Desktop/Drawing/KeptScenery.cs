using System.Numerics;

namespace Hearth.Desktop;

/// <summary>The resting scenery of a view in a picture of its own, drawn again only when the camera or something in it changes.</summary>
internal sealed class KeptScenery
{
    private readonly List<Seen> seen = [];
    private Matrix4x4 seenBy;
    private Color background;
    private RenderTexture? picture;
    private bool isDrawn;

    private readonly record struct Seen(Mesh? Mesh, Matrix4x4 Place, Material? Material, Color Tint, Texture? Texture, int Version);

    /// <summary>
    /// Fills the target with the kept picture, or draws it. While things move nothing is kept: a copy is worth its time from the second
    /// picture on.
    /// </summary>
    public void Fill(DrawTarget target, View view, in Matrix4x4 toClip, Action<View> draw)
    {
        bool isSame = Note(view, toClip);
        if (picture is null || picture.Width != target.Width || picture.Height != target.Height || picture.Samples != target.Samples)
        {
            picture?.Release();
            picture = new(target.Width, target.Height) { Samples = target.Samples };
            isSame = false;
        }

        DrawTarget kept = GpuTexture.Of(picture)!.TargetOf(picture);

        if (isSame && isDrawn)
        {
            kept.CopyTo(target);
            return;
        }

        target.Begin();
        draw(view);
        isDrawn = isSame;
        if (!isSame) return;
        target.CopyTo(kept);
        target.Begin();
    }

    private bool Note(View view, in Matrix4x4 toClip)
    {
        bool isSame = seenBy == toClip && background == view.Camera.Background && seen.Count == view.SceneryCount;
        (seenBy, background) = (toClip, view.Camera.Background);
        if (seen.Count > view.SceneryCount) seen.RemoveRange(view.SceneryCount, seen.Count - view.SceneryCount);
        for (int i = 0; i < view.SceneryCount; i++)
        {
            MeshBody body = view.Bodies[i];
            Material? material = body.DrawnMaterial;
            Seen now = new(body.Mesh, body.Owner.Matrix, material, material?.Tint ?? default, material?.Texture, body.Mesh?.Version ?? 0);
            if (i == seen.Count) seen.Add(now);
            else if (seen[i] != now) seen[i] = now;
            else continue;
            isSame = false;
        }

        return isSame;
    }
}
