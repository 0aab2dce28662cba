/*
 * Finds what is painted at a point of the head by projecting it flat onto a picture of the face.
 * The constructor joins all steps, from the sitter's place through the head to pixels, in one
 * matrix. At blends four pixels into colour and cover, while IsBare tests only the nearest one.
 * Both answer for the face's own shapes and treat others as unpainted.
 */
using System.Runtime.CompilerServices;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Portraits;

/// <summary>Lays the painted face on the head, straight from the front.</summary>
internal sealed class FaceMap
{
    private readonly Picture painted;
    private readonly Matrix4x4 toFace;
    private readonly int first, last;

    public FaceMap(FigureKit kit, Sitter sitter, Picture painted)
    {
        (this.painted, first, last) = (painted, kit.FaceShapes.First, kit.FaceShapes.Last);
        Vector3 middle = kit.Build.Place(Bone.Head, kit.HeadMiddle), corner = kit.Build.Place(Bone.Head, kit.HeadMiddle + kit.HeadSize);
        Vector3 half = new(painted.Width / 2f, painted.Height / 2f, 1), size = (corner - middle) * kit.Scale;
        // The middle of the head lands on the middle of the picture with Z 0, and y is turned over
        // because rows count downwards. In a picture 256 wide, x becomes 127.5 there and 255.5 at
        // the corner.
        toFace = sitter.ToHead * Matrix4x4.CreateTranslation(-middle * kit.Scale) * Matrix4x4.CreateScale(half * new Vector3(1, -1, 1) / size)
            * Matrix4x4.CreateTranslation(half - new Vector3(.5f, .5f, 1));
    }

    /// <summary>What is painted on a shape at a place of the picture: its colour, and how much of the skin it covers.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Vector4 At(int shape, Vector3 place)
    {
        if (shape < first || shape > last) return default;
        Vector3 at = Vector3.Transform(place, toFace);
        (int left, int top) = ((int)at.X, (int)at.Y);
        // Below 0 lies the back half of the head, where the face would show a second time. The
        // last column and row drop out because the blend reads one pixel further.
        if (at.Z < 0 || left < 0 || top < 0 || left >= painted.Width - 1 || top >= painted.Height - 1) return default;
        (float u, float v) = (at.X - left, at.Y - top);
        return Vector4.Lerp(
            Vector4.Lerp(Pixel(left, top), Pixel(left + 1, top), u), Vector4.Lerp(Pixel(left, top + 1), Pixel(left + 1, top + 1), u), v) / 255;
    }

    /// <summary>Whether nothing is painted on a shape there.</summary>
    public bool IsBare(int shape, Vector3 place)
    {
        if (shape < first || shape > last) return true;
        Vector3 at = Vector3.Transform(place, toFace);
        (int x, int y) = ((int)(at.X + .5f), (int)(at.Y + .5f));
        // The fourth byte of a pixel is its cover, 0 where nothing is painted.
        return at.Z < 0 || x < 0 || y < 0 || x >= painted.Width || y >= painted.Height || painted.Pixels[(y * painted.Width + x) * 4 + 3] == 0;
    }

    private Vector4 Pixel(int x, int y)
    {
        ReadOnlySpan<byte> pixel = painted.Pixels.AsSpan((y * painted.Width + x) * 4, 4);
        return new(pixel[0], pixel[1], pixel[2], pixel[3]);
    }
}
