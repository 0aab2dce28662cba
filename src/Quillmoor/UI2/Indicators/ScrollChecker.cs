namespace Quillmoor;

/// <summary>Measures where a view stands in its content, along one axis. Where it stood when it was first measured counts as the start.</summary>
public abstract class ScrollChecker(bool isVertical)
{
    private Panel panel = null!;
    private float? viewOffset;
    private float viewSize, length;

    protected bool IsVertical => isVertical;

    /// <summary>Grows towards the end.</summary>
    protected float Scrolled => isVertical ? viewOffset!.Value - Offset : Offset - viewOffset!.Value;

    private float Offset => isVertical ? panel.ClipOffset.Y : panel.ClipOffset.X;

    public float GetViewSize() => viewSize;

    /// <summary>0 at the start, 1 at the end.</summary>
    public float CurrentScrollValue() => length == viewSize ? 0 : Scrolled / (length - viewSize);

    /// <summary>The length of the thumb, which shrinks while the content is pulled beyond an end.</summary>
    public float CalculateScrollSize() => viewSize * viewSize / MathF.Max(viewSize + MathF.Abs(Offset), length + MathF.Max(0, Offset));

    protected void Measure(Panel clipping, float contentLength)
    {
        panel = clipping;
        length = contentLength;
        viewSize = isVertical ? panel.Clip.Height : panel.Clip.Width;
        viewOffset ??= Offset;
    }
}
