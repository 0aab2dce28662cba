namespace Hearth;

/// <summary>Named sprites, painted when they are first asked for.</summary>
/// <param name="prepare">Does, on any thread, what takes long in painting a sprite.</param>
public sealed class Atlas(string name, Func<string, SpritePicture?> paint, Action<string>? prepare = null)
{
    private readonly Dictionary<string, SpritePicture?> sprites = new(StringComparer.Ordinal);

    public string Name { get; } = name;

    /// <summary>For a sprite that will be wanted soon, and takes too long for a frame.</summary>
    /// <returns>Ends when it can be shown at once.</returns>
    public Task Prepare(string sprite)
    {
        if (prepare is null || sprite.Length == 0) return Task.CompletedTask;
        if (!IsPainted(sprite, out SpritePicture? known)) return Workers.Run(() => prepare(sprite));
        known?.Region.Page.Use();
        return Task.CompletedTask;
    }

    /// <summary>Null, and a line in the log, for a name that nobody can paint.</summary>
    /// <param name="mayMiss">Nothing is logged.</param>
    public SpritePicture? Find(string sprite, bool mayMiss = false)
    {
        if (sprite.Length == 0) return null;
        if (IsPainted(sprite, out SpritePicture? known)) return known;
        try { known = paint(sprite); }
        catch (Exception error) { Log.Exception(error); }
        if (known is null && !mayMiss) Log.Once($"The atlas '{Name}' has no sprite '{sprite}'.");
        return sprites[sprite] = known;
    }

    /// <summary>A sprite whose texture has been released is painted anew.</summary>
    private bool IsPainted(string sprite, out SpritePicture? known) =>
        sprites.TryGetValue(sprite, out known) && known?.Region.Page.IsReleased != true;
}
