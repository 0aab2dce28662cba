namespace Hearth.Desktop;

/// <summary>What is kept of a camera from picture to picture.</summary>
internal sealed class ViewState(Canvases canvases)
{
    public SceneryCache Scenery { get; } = new(canvases);

    /// <summary>For motion blur.</summary>
    public RenderTexture? LastPicture { get; set; }

    /// <summary>What the camera's texture shows, unless it is blurred.</summary>
    public PictureKey Unblurred { get; set; }

    public void ForgetLastPicture()
    {
        LastPicture?.Release();
        LastPicture = null;
    }

    /// <param name="Number">Of the picture, counted from the program's start.</param>
    public readonly record struct PictureKey(RenderTexture? Target, int Number, Matrix4x4 ToClip, int Scenery, int Bodies);
}
