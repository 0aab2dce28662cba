namespace Hearth.Desktop;

/// <summary>What is kept of a camera from picture to picture.</summary>
internal sealed class ViewMemory
{
    public KeptScenery Scenery { get; } = new();

    /// <summary>The last picture, for motion blur.</summary>
    public RenderTexture? Last { get; set; }

    public void ForgetLast()
    {
        Last?.Release();
        Last = null;
    }
}
