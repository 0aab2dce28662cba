using Quillmoor.Art.Figures;
using Quillmoor.Art.Portraits;

namespace Quillmoor.Art.Interface;

/// <summary>
/// Those who speak in scenes: "portrait_", the name of any figure, and the mood if it isn't calm, like "portrait_Clang_01_Glad". The foot of the
/// picture is hidden by the text box.
/// </summary>
internal static class StoryPortraits
{
    private const string Prefix = "portrait_";

    /// <summary>Taken ahead, until they are shown.</summary>
    private static readonly Recent<Sitting, Picture> Photos = new(6, Take);

    /// <summary>
    /// Each is as large as a hundred icons, so they have textures of their own. Of so many, far more than a scene shows and awaits at a time, the
    /// one goes that was not used the longest.
    /// </summary>
    private const int MostKept = 12;

    private static readonly List<Texture> Kept = [];

    private readonly record struct Sitting(string Figure, Mood Mood, float Density);

    public static SpritePart? Find(string name) => Read(name) is { } sitting
        ? new(Portrait.Width, Portrait.Height, 0, brush => Paint(brush, sitting with { Density = brush.Canvas.TotalMatrix.ScaleX }))
        : null;

    /// <summary>Null for other sprites. On the main thread.</summary>
    public static SpritePicture? Show(string name)
    {
        if (Read(name) is not { } sitting) return null;
        Picture photo = Photos.Take(sitting);
        Texture texture = new(photo);
        if (Kept.Count == MostKept)
        {
            Texture unused = Kept.MinBy(kept => kept.LastUse)!;
            unused.Release();
            Kept.Remove(unused);
        }

        Kept.Add(texture);
        return new(new(texture, 0, 0, photo.Width, photo.Height), 0, sitting.Density) { Headroom = EmptyRows(photo) / sitting.Density };
    }

    /// <summary>Takes the photo, which is the slow part; on any thread.</summary>
    public static void Prepare(string name)
    {
        if (Read(name) is { } sitting) _ = Photos[sitting];
    }

    private static Sitting? Read(string name)
    {
        if (!name.StartsWith(Prefix, StringComparison.Ordinal)) return null;
        string figure = name[Prefix.Length..];
        int end = figure.LastIndexOf('_');
        Mood mood = Mood.Calm;
        if (end > 0 && !char.IsDigit(figure[^1]) && Enum.TryParse(figure[(end + 1)..], out mood)) figure = figure[..end];
        return Designs.Find(figure) is null ? null : new(figure, mood, Sprites.Density);
    }

    private static int EmptyRows(Picture photo) => photo.Pixels.AsSpan().IndexOfAnyExcept((byte)0) / (photo.Width * 4);

    private static Picture Take(Sitting who) => Portrait.Paint(who.Figure, who.Mood, who.Density);

    private static void Paint(Brush brush, Sitting sitting)
    {
        using SKImage image = Painting.Image(Photos[sitting]);
        brush.Canvas.DrawImage(image, SKRect.Create(Portrait.Width, Portrait.Height), new SKSamplingOptions(SKFilterMode.Linear));
    }
}
