namespace Hearth.Desktop.Tests;

internal static class Shapes
{
    private static readonly Vector3[] Ways = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];

    /// <summary>A box of one colour around the origin, its faces towards the outside.</summary>
    public static Mesh Box(Vector3 size, Color color, float bone = 0)
    {
        List<Vector3> at = [], normals = [];
        List<ushort> indices = [];
        foreach (Vector3 way in Ways)
        {
            Vector3 side = new(way.Y, way.Z, way.X), up = Vector3.Cross(way, side);
            ushort first = (ushort)at.Count;
            foreach ((int x, int y) in new[] { (-1, -1), (1, -1), (1, 1), (-1, 1) })
            {
                at.Add((way + side * x + up * y) * size / 2);
                normals.Add(way);
            }

            foreach (int i in new[] { 0, 1, 2, 0, 2, 3 }) indices.Add((ushort)(first + i));
        }

        return new([.. at], [.. normals], [.. at.Select(_ => new Vector2(bone, 0))], [.. at.Select(_ => color.Bytes)], [.. indices]);
    }

    /// <summary>Eight faces between six points, with normals that lead away from the middle.</summary>
    public static Mesh Gem(float radius) => new(
        [.. Ways.Select(way => way * radius)], Ways, new Vector2[6], [.. Ways.Select(_ => uint.MaxValue)],
        [0, 2, 4, 2, 1, 4, 1, 3, 4, 3, 0, 4, 2, 0, 5, 1, 2, 5, 3, 1, 5, 0, 3, 5]);
}
