using System.Runtime.CompilerServices;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Portraits;

/// <summary>Half-length pictures of those who speak, carved finer than any body and posed by mood, from the same designs.</summary>
internal static class Portrait
{
    /// <summary>In units of the interface.</summary>
    public const int Width = 840, Height = 840;

    /// <summary>What the text box hides of the picture's foot, and what is free between that box and the bar at the top.</summary>
    private const int Hidden = 36, Free = 712;

    /// <summary>What lies beyond the scene's edge on the side of the figure's right hand.</summary>
    private const int Beyond = 236;

    /// <summary>The faces of those who are broader than that are smaller, or nothing else would fit beside them.</summary>
    private const float Bulk = .7f;

    private const float Margin = 12, FaceRadius = 190;

    /// <summary>Samples along each side of a pixel, and the most for a unit of the interface.</summary>
    private const float Fine = 2, Finest = 2.8f;

    private const int Block = 2;

    private static readonly Vector3 ToLight = Vector3.Normalize(new(-.48f, -.46f, .74f));
    private static readonly Vector2 Largest = new(530, 600);
    private static readonly Vector3 Ink = MeshKit.Rgb(Palette.Ink);

    /// <param name="density">Pixels for a unit of the interface.</param>
    public static Picture Paint(string figure, Mood mood, float density)
    {
        Sculpture who = Sculpture.Of(Designs.Find(figure)!, mood);
        (FigureKit kit, Physique physique) = (who.Kit, who.Physique);
        float unit = MathF.Max(density, MathF.Min(density * Fine, Finest));
        float scale = FaceRadius * unit / MathF.Max(physique.FaceSize, Bulk * physique.Width);
        if (!who.IsHalfLength)
        {
            (Vector2 first, Vector2 last) = Sitter.AtRest(who, scale).Bounds;
            Vector2 room = Largest * unit / (last - first);
            scale *= Math.Clamp(MathF.Min(room.X, room.Y), .8f, 1.52f);
        }

        Sitter sitter = new(who, scale);
        sitter.Move(Place(sitter, who, scale, unit));
        int faceSize = (int)(2 * kit.HeadSize.X * kit.Build.Head * kit.Build.Size * kit.Scale * scale);
        SKRectI part = PartFor(sitter, unit);
        sitter.Move(new(-part.Left * unit, -part.Top * unit));
        FaceMap? face = kit.Features is { } features ? new(kit, sitter, PaintedFace.Make(features, mood, faceSize)) : null;
        (int wide, int high) = ((int)(part.Width * unit), (int)(part.Height * unit));
        using Scratch<byte> pixels = new(wide * high * 4);
        Develop(sitter, face, pixels, wide, high, unit);
        return Painting.Make((int)(Width * density), (int)(Height * density), canvas =>
        {
            canvas.Scale(density / unit);
            using SKImage image = SKImage.FromPixels(Painting.Form(wide, high), pixels.Address, wide * 4);
            canvas.DrawImage(image, part.Left * unit, part.Top * unit, new SKSamplingOptions(SKFilterMode.Linear));
        });
    }

    /// <summary>What the figure and the line around it need of the picture, in units.</summary>
    private static SKRectI PartFor(Sitter sitter, float unit)
    {
        const int line = 6;
        (Vector2 first, Vector2 last) = (sitter.Bounds.First / unit, sitter.Bounds.Last / unit);
        SKRectI part = new((int)first.X - line, (int)first.Y - line, (int)last.X + line, (int)last.Y + line);
        part.Intersect(new(0, 0, Width, Height));
        // whole pixels at every density
        return new(part.Left & ~1, part.Top & ~1, part.Right, part.Bottom);
    }

    /// <summary>Tall hats and long tools move all a little.</summary>
    private static Vector2 Place(Sitter sitter, Sculpture who, float scale, float unit)
    {
        const float mostDown = 60, mostBack = 70;
        (Vector2 first, Vector2 last) = sitter.Bounds;
        float foot = (Height - Hidden) * unit;
        float down = who.IsHalfLength ? foot + who.Physique.PivotOf(Bone.Torso).Y * scale : foot - 330 * unit + who.Physique.Face.Y * scale;
        float lowest = who.Spills ? MathF.Min(last.Y, 0) : last.Y;
        down = MathF.Max(down, foot + Margin * unit - lowest);
        down += Math.Clamp(foot - Free * unit - (down + first.Y), 0, mostDown * unit);
        float right = Width / 2f * unit - who.Physique.Face.Z * MathF.Sin(Bust.Yaw) * scale;
        // a hand may be beyond the scene's edge, but nothing is cut where all see it
        right += Math.Clamp((Beyond + Margin) * unit - right - first.X, 0, (who.IsHalfLength ? 80 : 110) * unit);
        right -= Math.Clamp(right + last.X - (Width - Margin) * unit, 0, mostBack * unit);
        return new(right, down);
    }

    private static void Develop(Sitter sitter, FaceMap? face, Scratch<byte> pixels, int width, int height, float unit)
    {
        using NearestFaces seen = new(width, height, sitter.Places, sitter.Indices);
        using LampView lamp = new(sitter, ToLight, width, height);
        using InkLines ink = new(sitter, seen, unit);
        ToyPaint paint = new(sitter, seen, lamp, new Creases(sitter, seen, 40 * unit), face, ToLight);
        Bands.Run(height, (top, bottom) =>
        {
            for (int y = top; y < bottom; y += Block)
                for (int x = 0; x < width; x += Block) Fill(pixels.All, x, y, seen, ink, paint);
        });
    }

    /// <summary>A block of samples; they share one colour unless shapes meet or something is painted there.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Fill(Span<byte> pixels, int left, int top, NearestFaces seen, InkLines ink, ToyPaint paint)
    {
        (int right, int bottom) = (Math.Min(left + Block, seen.Width), Math.Min(top + Block, seen.Height));
        Vector3? shared = paint.IsEven(left, top, right, bottom) ? paint.At(left, top) : null;
        for (int y = top; y < bottom; y++)
            for (int x = left; x < right; x++)
            {
                int at = y * seen.Width + x;
                float line = ink.Covers[at];
                bool isClear = seen.Faces[at] < 0;
                if (isClear && line == 0) continue;
                Vector3 color = isClear || line == 1 ? Ink : Vector3.Lerp(shared ?? paint.At(x, y), Ink, line);
                float cover = isClear ? line : 1;
                color = Vector3.Clamp(color, Vector3.Zero, Vector3.One) * (255 * cover) + new Vector3(.5f);
                Span<byte> pixel = pixels.Slice(at * 4, 4);
                (pixel[0], pixel[1], pixel[2], pixel[3]) = ((byte)color.X, (byte)color.Y, (byte)color.Z, (byte)(cover * 255 + .5f));
            }
    }
}
