/*
 * Turns a distance function into a mesh. Moulded samples the distance on a grid, puts one corner
 * into each cell that the skin passes through, and then lays a quad across each grid edge whose
 * ends lie on different sides, joining the corners of the four cells around it. Neighbouring quads
 * share their corners, so the light runs smoothly.
 */
namespace Quillmoor.Art.Meshes;

public partial class MeshKit
{
    /// <summary>
    /// CellEdges refers to these by index, so both lists must change together.
    /// </summary>
    private static readonly (int X, int Y, int Z)[] CellCorners =
        [(0, 0, 0), (1, 0, 0), (0, 1, 0), (1, 1, 0), (0, 0, 1), (1, 0, 1), (0, 1, 1), (1, 1, 1)];

    private static readonly (int From, int To)[] CellEdges =
        [(0, 1), (2, 3), (4, 5), (6, 7), (0, 2), (1, 3), (4, 6), (5, 7), (0, 4), (1, 5), (2, 6), (3, 7)];

    /// <summary>
    /// The skin of a shape that is given by its distance from any point, less than 0 inside: so parts can melt into one another like clay.
    /// </summary>
    /// <param name="cell">The size of its facets.</param>
    public void Moulded(Vector3 lowest, Vector3 highest, float cell, Func<Vector3, float> distance, Func<Vector3, uint> color)
    {
        Vector3 room = (highest - lowest) / cell;
        (int wide, int high, int deep) = ((int)room.X + 2, (int)room.Y + 2, (int)room.Z + 2);
        using Scratch<float> field = new(wide * high * deep);
        // a block that is far from the skin needs no more than its middle
        const int Block = 4;
        // A block's outermost samples lie 1.5 * √3, or about 2.6 cells, from its middle. If the
        // distance grows by no more than 1 per unit of length, none of them can have another sign
        // than a middle farther off than this. A function that overstates distances would lose
        // parts of the skin.
        const float Reach = 2.7f;
        for (int top = 0; top < deep; top += Block)
            for (int row = 0; row < high; row += Block)
                for (int column = 0; column < wide; column += Block)
                {
                    float middle = distance(lowest + cell * (new Vector3(column, row, top) + new Vector3((Block - 1) / 2f)));
                    bool isFar = MathF.Abs(middle) > cell * Reach;
                    for (int i = 0; i < Block * Block * Block; i++)
                    {
                        (int x, int y, int z) = (column + i % Block, row + i / Block % Block, top + i / (Block * Block));
                        // Blocks may stick out over the end of the grid.
                        if (x >= wide || y >= high || z >= deep) continue;
                        field[At(x, y, z)] = isFar ? middle : distance(lowest + cell * new Vector3(x, y, z));
                    }
                }

        ShapeCount++;
        Matrix4x4 normalPlace = NormalPlace();
        using Scratch<int> corners = new(field.Length);
        Span<float> around = stackalloc float[8];
        for (int z = 0; z < deep - 1; z++)
            for (int y = 0; y < high - 1; y++)
                for (int x = 0; x < wide - 1; x++)
                {
                    int inside = 0;
                    for (int i = 0; i < 8; i++)
                    {
                        around[i] = field[At(x + CellCorners[i].X, y + CellCorners[i].Y, z + CellCorners[i].Z)];
                        if (around[i] < 0) inside++;
                    }

                    if (inside is 0 or 8) continue;
                    (Vector3 sum, int crossed) = (default, 0);
                    foreach ((int from, int to) in CellEdges)
                    {
                        if (around[from] < 0 == around[to] < 0) continue;
                        // The crossing is where the distance would be 0 on a straight line: from
                        // -.2 to .6 that is a quarter of the way. The signs differ, so the divisor
                        // is never 0.
                        sum += Vector3.Lerp(Offset(from), Offset(to), around[from] / (around[from] - around[to]));
                        crossed++;
                    }

                    Vector3 at = lowest + cell * (new Vector3(x, y, z) + sum / crossed);
                    // Filed under the cell's lowest sample. Cells without skin get no entry, and
                    // Join reads none of them, since all four cells around a crossed edge have
                    // skin.
                    corners[At(x, y, z)] = Corner(at, Slope(at), color(at), normalPlace);
                }

        // Starts at 1 because Join looks one cell back. Edges from sample 0 get no quad, so the
        // skin is closed only if it stays more than a cell away from lowest.
        for (int z = 1; z < deep - 1; z++)
            for (int y = 1; y < high - 1; y++)
                for (int x = 1; x < wide - 1; x++)
                {
                    bool isInside = field[At(x, y, z)] < 0;
                    Join(At(x + 1, y, z), At(x, y - 1, z - 1), At(x, y, z - 1), At(x, y, z), At(x, y - 1, z));
                    Join(At(x, y + 1, z), At(x - 1, y, z - 1), At(x - 1, y, z), At(x, y, z), At(x, y, z - 1));
                    Join(At(x, y, z + 1), At(x - 1, y - 1, z), At(x, y - 1, z), At(x, y, z), At(x - 1, y, z));

                    void Join(int next, int a, int b, int c, int d)
                    {
                        if (field[next] < 0 == isInside) return;
                        // The front must face outwards, so the order depends on which end of the
                        // edge is inside.
                        if (isInside) Quad(corners[a], corners[b], corners[c], corners[d]);
                        else Quad(corners[a], corners[d], corners[c], corners[b]);
                    }
                }

        int At(int x, int y, int z) => (z * high + y) * wide + x;

        Vector3 Slope(Vector3 at)
        {
            // Only the direction counts, as Corner normalizes it; so the differences aren't
            // divided by the step.
            float step = cell * .5f, here = distance(at);
            return new(distance(at + new Vector3(step, 0, 0)) - here, distance(at + new Vector3(0, step, 0)) - here,
                distance(at + new Vector3(0, 0, step)) - here);
        }

        static Vector3 Offset(int corner) => new(CellCorners[corner].X, CellCorners[corner].Y, CellCorners[corner].Z);
    }
}
