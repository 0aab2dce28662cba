using System.Numerics;
using Hearth;
using Quillmoor.Art.Figures;
using SkiaSharp;

namespace Quillmoor.Art.Interface;

/// <summary>Those who speak in scenes: "portrait_" and the name of any figure. The foot of the picture is hidden by the text box.</summary>
internal static class StoryPortraits
{
    private const string Prefix = "portrait_";
    private const int Width = 520, Height = 520, FaceRadius = 132, FaceFromTop = 280, HiddenFoot = 46;

    public static SpritePart? Find(string name) =>
        name.StartsWith(Prefix, StringComparison.Ordinal) && name[Prefix.Length..] is var figure && Designs.Find(figure) is not null
            ? new(Width, Height, 0, brush => Paint(brush, figure))
            : null;

    private static void Paint(Brush brush, string figure)
    {
        float density = brush.Canvas.TotalMatrix.ScaleX;
        Vector2 face = new Vector2(Width / 2f, FaceFromTop) * density;
        Picture photo = FigureArt.CloseUp(figure, (int)(Width * density), (int)(Height * density), face, FaceRadius * density);
        using SKImage image = Painting.Image(photo);
        float down = Math.Max(0, ClearRowsBelow(photo) / density - HiddenFoot);
        brush.Canvas.DrawImage(image, SKRect.Create(0, down, Width, Height), new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>Creatures without a body below their face would float above the text box.</summary>
    private static int ClearRowsBelow(Picture photo)
    {
        int lastInk = photo.Pixels.AsSpan().LastIndexOfAnyExcept((byte)0);
        return photo.Height - 1 - lastInk / (photo.Width * 4);
    }
}
