namespace Hearth;

/// <summary>Shows where a list stands. With a <see cref="View"/> it follows by itself and hides when all fits.</summary>
public sealed class ScrollBar : SceneComponent
{
    public ScrollView? View { get; set; }

    public bool IsHorizontal { get; set; }

    public Widget? Background { get; set; }

    /// <summary>Its own length counts; the bar only places it.</summary>
    public Widget? Thumb { get; set; }

    /// <summary>0 at the start, 1 at the end; a list pulled past its ends goes beyond.</summary>
    public float Value { get; set; }

    /// <summary>Of background and thumb.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Places the thumb now instead of in the next frame.</summary>
    public void Refresh() { }
}
