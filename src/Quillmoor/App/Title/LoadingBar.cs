namespace Quillmoor;

internal static class LoadingBar
{
    private const int Width = 560, Height = 28;

    /// <summary>A gauge that shows its value at once, so that it always agrees with the percentage written on it.</summary>
    public static SceneObject Build(string name)
    {
        SceneObject made = Kit.Gauge(name, Width, Height, Hue.Lamp).Into(out Gauge glide).Into(out ProgressBar bar);
        glide.Enabled = false;
        bar.Foreground = glide.Fill;
        return made;
    }
}
