/*
 * Builds a sheet from a grid of corners that the caller supplies, with normals taken from
 * neighbouring corners. Rows counts lines of corners but columns counts cells: 3 rows and 4
 * columns make 15 corners and 8 quads.
 */
namespace Quillmoor.Art.Meshes;

public partial class MeshKit
{
    /// <summary>A thin surface; without a lining only its outside shows, where columns run to the right while rows run up.</summary>
    public void Cloth(int rows, int columns, uint? lining, Func<int, int, (Vector3 At, uint Color)> corner)
    {
        ShapeCount++;
        int wide = columns + 1;
        Span<Vector3> places = stackalloc Vector3[rows * wide], normals = stackalloc Vector3[rows * wide];
        Span<uint> colors = stackalloc uint[rows * wide];
        for (int i = 0; i < places.Length; i++) (places[i], colors[i]) = corner(i / wide, i % wide);
        for (int i = 0; i < places.Length; i++)
        {
            (int row, int column) = (i / wide, i % wide);
            // At a border the corner itself stands in for the missing neighbour. With a single row
            // or no column this difference is zero and there is no normal.
            Vector3 along = places[column < columns ? i + 1 : i] - places[column > 0 ? i - 1 : i];
            Vector3 up = places[row < rows - 1 ? i + wide : i] - places[row > 0 ? i - wide : i];
            normals[i] = Vector3.Normalize(Vector3.Cross(along, up));
        }

        foreach (bool isInside in lining is null ? (bool[])[false] : [false, true])
        {
            // The lining needs corners of its own, as its normals and colour differ.
            int first = vertices.Count;
            for (int i = 0; i < places.Length; i++)
                Corner(places[i], isInside ? -normals[i] : normals[i], isInside ? lining!.Value : colors[i]);
            for (int i = wide; i < places.Length; i++)
            {
                if (i % wide == columns) continue;
                (int a, int b) = (first + i - wide, first + i);
                if (isInside) Quad(a, b, b + 1, a + 1);
                else Quad(a, a + 1, b + 1, b);
            }
        }
    }
}
