namespace Quillmoor;

internal static class LoadingBar
{
    /// <summary>A gauge that shows its value at once, so that it always agrees with the percentage written on it.</summary>
    public static SceneObject Build(string name, float x, float y, int width)
    {
        SceneObject made = Kit.Gauge(name, x, y, width, 28, Hue.Lamp).Into(out Gauge glide).Into(out ProgressBar bar);
        glide.Enabled = false;
        bar.Foreground = glide.Fill;
        return made;
    }
}
