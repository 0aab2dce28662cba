namespace Hearth;

/// <summary>
/// Makes its object take touches: of all boxes under the finger the one on top gets them, and every component of its object hears them.
/// It is as large as the object's widget until it gets a size of its own.
/// </summary>
public sealed class TouchBox : SceneComponent
{
    /// <summary>Its middle, from the middle of the widget.</summary>
    public float X { get; set; }

    public float Y { get; set; }

    [NotCopied]
    public float Width { get; set; }

    [NotCopied]
    public float Height { get; set; }

    /// <summary>Takes touches even where nothing of its object can be seen, as a shield does.</summary>
    public bool AlwaysBlocks { get; set; }
}
