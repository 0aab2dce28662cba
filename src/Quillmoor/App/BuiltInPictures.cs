namespace Quillmoor;

/// <summary>Pictures that come with the program, by resource path: title and loading screen need them before anything is downloaded.</summary>
public static class BuiltInPictures
{
    private static readonly Dictionary<string, Texture?> Made = [];

    public static Texture? Load(string path)
    {
        if (Made.TryGetValue(path, out Texture? known) && known is not { IsReleased: true }) return known;
        return Made[path] = new Bundle(path, [new("texture", path, [])]).Get<Texture>(path);
    }

    public static void Release(Texture? picture)
    {
        picture?.Release();
        foreach ((string path, Texture? known) in Made)
            if (known == picture) Made.Remove(path);
    }
}
