namespace Quillmoor.Art.Tests.Figures;

/// <summary>Finds parts of a mesh that touch nothing else: all surfaces are strewn with crumbs, and neighbouring crumbs join their parts.</summary>
internal static class LooseParts
{
    /// <summary>How far apart they lie; narrower gaps are not found.</summary>
    private const float Crumb = .022f;

    private static readonly Vector3[] Around =
        [.. from x in (int[])[-1, 0, 1] from y in (int[])[-1, 0, 1] from z in (int[])[-1, 0, 1] select new Vector3(x, y, z)];

    /// <summary>The middle of everything that does not hang together with the largest part.</summary>
    public static IEnumerable<Vector3> Find(Mesh mesh, Func<int, bool> which)
    {
        int[] owners = [.. Enumerable.Range(0, mesh.Positions.Length)];
        int[] corners = [.. mesh.Indices.Chunk(3).Where(triangle => which(triangle[0])).SelectMany(triangle => triangle)];
        Dictionary<Vector3, int> crumbs = [];
        for (int i = 0; i < corners.Length; i += 3)
        {
            Join(corners[i], corners[i + 1]);
            Join(corners[i], corners[i + 2]);
            Vector3 a = mesh.Positions[corners[i]], b = mesh.Positions[corners[i + 1]] - a, c = mesh.Positions[corners[i + 2]] - a;
            int many = 1 + (int)(MathF.Max(MathF.Max(b.Length(), c.Length()), (b - c).Length()) / Crumb);
            for (int u = 0; u <= many; u++) for (int v = 0; u + v <= many; v++) Drop(a + (b * u + c * v) / many, corners[i]);
        }

        return corners.Distinct().GroupBy(Owner).OrderByDescending(part => part.Count()).Skip(1)
            .Select(part => part.Aggregate(Vector3.Zero, (sum, corner) => sum + mesh.Positions[corner]) / part.Count());

        void Drop(Vector3 at, int corner)
        {
            Vector3 place = Vector3.Round(at / Crumb);
            if (crumbs.TryGetValue(place, out int there))
            {
                Join(corner, there);
                return;
            }

            crumbs[place] = corner;
            foreach (Vector3 way in Around) if (crumbs.TryGetValue(place + way, out int neighbour)) Join(corner, neighbour);
        }

        void Join(int one, int other) => owners[Owner(one)] = Owner(other);

        int Owner(int corner)
        {
            while (owners[corner] != corner) corner = owners[corner] = owners[owners[corner]];
            return corner;
        }
    }
}
