/*
 * Builds boxes from separate faces, edge strips and corner triangles. Box settles the size of the
 * bevel and hands one BoxShape to Face, Edge and BrokenCorner, which number their parts by axis
 * and sign and turn the winding where a sign mirrors them. With uncut faces a bevelled box has 96
 * corners and 44 triangles, a sharp one 24 and 12.
 */
namespace Quillmoor.Art.Meshes;

public partial class MeshKit
{
    private static readonly Vector3[] Axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    /// <summary>A box with its edges broken by <paramref name="bevel"/>. With <paramref name="top"/> the colour changes upwards.</summary>
    public void Box(Vector3 middle, Vector3 size, uint color, float bevel = .03f, uint? top = null)
    {
        Vector3 half = size / 2;
        float longest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        if (longest < Smallest) return;
        ShapeCount++;
        Note(middle, half * .98f);
        // At most .8 of the smallest half, so that faces keep some area: a plate .05 thick gets
        // .02 instead of .03. The limits are compared with the size before Place scales it.
        bevel = longest < SharpBelow ? 0 : MathF.Min(bevel, MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * .8f);
        BoxShape shape = new(middle, half, half - new Vector3(bevel), color, top ?? color);
        Matrix4x4 normalPlace = NormalPlace();
        for (int face = 0; face < 6; face++) Face(shape, face, normalPlace);
        if (bevel <= 0) return;
        for (int edge = 0; edge < 12; edge++) Edge(shape, edge, normalPlace);
        for (int corner = 0; corner < 8; corner++) BrokenCorner(shape, corner, normalPlace);
    }

    private readonly record struct BoxShape(Vector3 Middle, Vector3 Half, Vector3 Inner, uint Bottom, uint Top)
    {
        /// <summary>
        /// The height counts from the box's middle: -Half.Y gives Bottom, 0 an even mix and Half.Y
        /// Top.
        /// </summary>
        public uint ColorAt(float height) => Bottom == Top ? Bottom : Palette.Mix(Bottom, Top, (height / Half.Y + 1) / 2);
    }

    private void Face(in BoxShape box, int face, in Matrix4x4 normalPlace)
    {
        (int axis, float side) = (face / 2, face % 2 * 2 - 1);
        (int across, int up) = ((axis + 1) % 3, (axis + 2) % 3);
        // Face 3, for example, is axis 1 with side 1, the top. The side is also a factor of u, so
        // that u cross v points outwards on both faces of an axis and one order of corners serves
        // for all six.
        Vector3 normal = Axes[axis] * side, u = Axes[across] * side * box.Inner[across], v = Axes[up] * box.Inner[up];
        (int columns, int rows) = (Cells(box.Inner[across]), Cells(box.Inner[up]));
        int start = vertices.Count;
        for (int row = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
            {
                Vector3 at = normal * box.Half[axis] + u * (2f * column / columns - 1) + v * (2f * row / rows - 1);
                Corner(box.Middle + at, normal, box.ColorAt(at.Y), normalPlace);
            }

        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                int first = start + row * (columns + 1) + column;
                Quad(first, first + 1, first + columns + 2, first + columns + 1);
            }
    }

    private void Edge(in BoxShape box, int edge, in Matrix4x4 normalPlace)
    {
        (int axis, int which) = (edge / 4, edge % 4);
        (int one, int other) = ((axis + 1) % 3, (axis + 2) % 3);
        (float sideOne, float sideOther) = ((which & 1) * 2 - 1, (which & 2) - 1);
        Vector3 along = Axes[axis] * box.Inner[axis], b = Axes[one] * sideOne, d = Axes[other] * sideOther, flat = Vector3.Normalize(b + d);
        (Vector3 atP, Vector3 atQ) = HasRoundEdges ? (b, d) : (flat, flat);
        // The strip runs from p, on the rim of one face, to q, on the rim of the other; both reach
        // along the edge only as far as the inner box, where the corner triangles begin.
        Vector3 p = b * box.Half[one] + d * box.Inner[other], q = b * box.Inner[one] + d * box.Half[other];
        uint color = Palette.Light(box.ColorAt(p.Y), .18f);
        int first = Corner(box.Middle + p - along, atP, color, normalPlace), second = Corner(box.Middle + p + along, atP, color, normalPlace);
        int third = Corner(box.Middle + q + along, atQ, color, normalPlace), fourth = Corner(box.Middle + q - along, atQ, color, normalPlace);
        // One negative side mirrors the strip, which would turn its front inwards; two cancel out.
        if (sideOne * sideOther > 0) Quad(first, fourth, third, second);
        else Quad(first, second, third, fourth);
    }

    private void BrokenCorner(in BoxShape box, int corner, in Matrix4x4 normalPlace)
    {
        Vector3 signs = Signs(corner), flat = Vector3.Normalize(signs), outer = box.Half, inner = box.Inner;
        uint color = box.ColorAt(signs.Y * outer.Y);
        int x = Corner(box.Middle + new Vector3(outer.X, inner.Y, inner.Z) * signs, NormalOn(0), color, normalPlace);
        int y = Corner(box.Middle + new Vector3(inner.X, outer.Y, inner.Z) * signs, NormalOn(1), color, normalPlace);
        int z = Corner(box.Middle + new Vector3(inner.X, inner.Y, outer.Z) * signs, NormalOn(2), color, normalPlace);
        if (signs.X * signs.Y * signs.Z > 0) Triangle(x, y, z);
        else Triangle(x, z, y);

        // With round edges each corner takes the normal of the face it touches, so the light runs
        // on without a step; otherwise all three share the slant's own.
        Vector3 NormalOn(int axis) => HasRoundEdges ? Axes[axis] * signs[axis] : flat;
    }

    /// <summary>
    /// A half of .5 with cells of .3 gives 4. At least 1, because Face divides by it.
    /// </summary>
    private int Cells(float half) => float.IsFinite(Cell) ? Math.Clamp((int)MathF.Ceiling(2 * half / Cell), 1, 24) : 1;
}
