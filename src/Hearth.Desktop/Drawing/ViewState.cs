using System.Numerics;

namespace Hearth.Desktop;

/// <summary>What is kept of a camera from picture to picture.</summary>
internal sealed class ViewState
{
    private RenderTexture? rough;

    public SceneryCache Scenery { get; } = new();

    /// <summary>For motion blur.</summary>
    public RenderTexture? LastPicture { get; set; }

    /// <summary>What the camera's texture shows, unless it is blurred.</summary>
    public PictureKey Unblurred { get; set; }

    /// <summary>Where to draw first when the texture has one sample a pixel: its edges are smoothed on the way. Otherwise null.</summary>
    public RenderTexture? RoughFor(RenderTexture texture)
    {
        if (rough is not null && (texture.Samples > 1 || rough.Width != texture.Width || rough.Height != texture.Height))
        {
            rough.Release();
            rough = null;
        }

        return texture.Samples > 1 ? null : rough ??= new(texture.Width, texture.Height);
    }

    public void ForgetLastPicture()
    {
        LastPicture?.Release();
        LastPicture = null;
    }

    /// <param name="Number">Of the picture, counted from the program's start.</param>
    public readonly record struct PictureKey(RenderTexture? Target, int Number, Matrix4x4 ToClip, int Scenery, int Bodies);
}
