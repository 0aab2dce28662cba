namespace Quillmoor;

/// <summary>Pictures that come with the program, by resource path: title and loading screen need them before anything is downloaded.</summary>
public static class BuiltInPictures
{
    private static readonly Dictionary<string, Task<Texture?>> Made = [];

    /// <summary>Paints it now, unless it is there or on its way.</summary>
    public static Texture? Load(string path) => (Find(path) ?? (Made[path] = Task.FromResult(Paint(path)))).Result;

    /// <summary>Paints beside the frames, for pictures so large that a frame would stall. They are shown at their own size.</summary>
    public static Task<Texture?> Prepare(string path) => Find(path) ?? (Made[path] = PaintBeside(path));

    /// <summary>Gives the widget its picture as soon as that is painted.</summary>
    public static IEnumerator<Wait> Show(string path, TextureWidget widget)
    {
        Task<Texture?> painting = Prepare(path);
        yield return Wait.Until(() => painting.IsCompleted);
        widget.Texture = painting.Result;
    }

    public static void Release(string path)
    {
        if (Made.Remove(path, out Task<Texture?>? painting) && painting.IsCompleted) painting.Result?.Release();
    }

    private static Task<Texture?>? Find(string path) =>
        Made.TryGetValue(path, out Task<Texture?>? known) && known is not { IsCompleted: true, Result: null or { IsReleased: true } } ? known : null;

    private static Task<Texture?> PaintBeside(string path) => Workers.Run(() =>
    {
        Texture? painted = Paint(path);
        painted?.HasMipmaps = false;
        return painted;
    });

    private static Texture? Paint(string path) => new Bundle(path, [new("texture", path, [])]).Get<Texture>(path);
}
