namespace Hearth;

public sealed class ProgressBar : SceneComponent
{
    /// <summary>0 to 1; stored clamped.</summary>
    public float Value { get; set; }

    /// <summary>Called only when the value really changes.</summary>
    public Action? Changed { get; set; }

    /// <summary>Grows with the value: by its fill amount if it is a filled sprite, else by its width.</summary>
    public Widget? Foreground { get; set; }

    public Widget? Background { get; set; }
}
