using System.Text.Json;
using SkiaSharp;

namespace Playthrough;

/// <summary>Reads what a script has taken of the screen.</summary>
internal static class Screen
{
    /// <summary>Every text of a dump that can be seen, with its height on the screen.</summary>
    public static List<(string Text, float Y)> Texts(string dump)
    {
        using JsonDocument tree = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(InstalledGame.Pictures, dump)));
        return [.. tree.RootElement.EnumerateArray().SelectMany(Texts)];
    }

    public static void AssertShows(string dump, string text) => Assert.Contains(text, Texts(dump).Select(shown => shown.Text));

    /// <summary>A blank view or a lost texture leaves a picture with few colours, or with black in it.</summary>
    public static void AssertIsPainted(string picture)
    {
        using SKBitmap bitmap = SKBitmap.Decode(Path.Combine(InstalledGame.Pictures, picture));
        SKColor[] pixels = bitmap.Pixels;
        Assert.True(pixels.Distinct().Count() > 5000, $"{picture} has few colours.");
        Assert.True(pixels.Count(pixel => pixel.Red + pixel.Green + pixel.Blue < 16) < pixels.Length / 100, $"{picture} has black in it.");
    }

    private static IEnumerable<(string, float)> Texts(JsonElement thing)
    {
        if (thing.TryGetProperty("text", out JsonElement text) && thing.GetProperty("alpha").GetSingle() > 0)
            yield return (text.GetString()!, thing.GetProperty("y").GetSingle());
        if (!thing.TryGetProperty("children", out JsonElement children)) yield break;
        foreach ((string, float) below in children.EnumerateArray().SelectMany(Texts)) yield return below;
    }
}
