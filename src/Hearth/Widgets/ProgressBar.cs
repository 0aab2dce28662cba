namespace Hearth;

/// <summary>Fills a picture up to its value.</summary>
public sealed class ProgressBar : SceneComponent
{
    private float value;

    /// <summary>0 to 1; stored clamped.</summary>
    public float Value
    {
        get => value;
        set
        {
            float next = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (next == this.value) return;
            this.value = next;
            Show();
            Changed?.Invoke();
        }
    }

    /// <summary>Called only when the value really changes.</summary>
    public Action? Changed { get; set; }

    public PictureWidget? Foreground
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    private void Show()
    {
        if (Foreground is { } picture) picture.FillAmount = value;
    }
}
