using System.Numerics;

namespace Hearth.Desktop;

/// <summary>What is kept of a camera from picture to picture.</summary>
internal sealed class ViewMemory
{
    public KeptScenery Scenery { get; } = new();

    /// <summary>The last picture, for motion blur.</summary>
    public RenderTexture? Last { get; set; }

    /// <summary>What the texture shows now, if it is sharp.</summary>
    public Shot Sharp { get; set; }

    public void ForgetLast()
    {
        Last?.Release();
        Last = null;
    }

    /// <param name="Number">Of the picture, counted from the program's start.</param>
    public readonly record struct Shot(RenderTexture? Target, int Number, Matrix4x4 ToClip, int Scenery, int Bodies);
}
