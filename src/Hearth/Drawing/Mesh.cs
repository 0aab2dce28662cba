namespace Hearth;

/// <summary>
/// Triangles, clockwise seen from the front. In a body's mesh the texture coordinate is (bone, finish), with finish 0 to 1 for gloss and
/// 2 for what glows; in scenery it is a place in the texture, and colours hold half the light.
/// </summary>
public sealed class Mesh(Vector3[] positions, Vector3[] normals, Vector2[] coordinates, uint[] colors, ushort[] indices)
{
    public Vector3[] Positions { get; } = positions;

    public Vector3[] Normals { get; } = normals;

    public Vector2[] Coordinates { get; } = coordinates;

    /// <summary>Bytes R, G, B, A in memory order. Whoever changes them calls <see cref="ColorsChanged"/>.</summary>
    public uint[] Colors { get; } = colors;

    public ushort[] Indices { get; } = indices;

    public int Triangles => Indices.Length / 3;

    public Vector3 Lowest { get; } = positions.Length == 0 ? default : positions.Aggregate(Vector3.Min);

    public Vector3 Highest { get; } = positions.Length == 0 ? default : positions.Aggregate(Vector3.Max);

    /// <summary>What the host keeps for it.</summary>
    public object? Handle { get; set; }

    /// <summary>Counts the changes of the colours.</summary>
    public int Version { get; private set; }

    public void ColorsChanged() => Version++;

    /// <summary>The same shape with colours that can change without showing on the other users of this mesh.</summary>
    public Mesh WithOwnColors() => new(Positions, Normals, Coordinates, [.. Colors], Indices);
}
