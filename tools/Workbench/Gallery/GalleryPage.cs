namespace Quillmoor.Workbench.Gallery;

/// <param name="Build">Gets the root of the interface in an empty scene.</param>
public sealed record GalleryPage(string Name, Action<SceneObject> Build)
{
    /// <summary>Seconds after which a window has come to rest.</summary>
    public const float AtRest = 1.3f;

    /// <summary>When its pictures are taken, in seconds; several stand side by side in one file.</summary>
    public float[] Moments { get; init; } = [AtRest];

    /// <summary>Chooses the forms of the characters that several languages share.</summary>
    public string Language { get; init; } = "en";
}
