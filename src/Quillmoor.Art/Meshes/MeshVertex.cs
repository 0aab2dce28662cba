namespace Quillmoor.Art.Meshes;

/// <summary>A corner under work; the finished mesh keeps colours in bytes.</summary>
public struct MeshVertex
{
    public Vector3 Position, Normal;

    public Vector2 Coordinate;

    public Vector3 Color;

    /// <summary>1 for what needs light, more for what shines by itself.</summary>
    public float Glow;

    public int Piece;

    /// <summary>
    /// The number of the ball, rod or cloth that it belongs to: an ink line can run where two of them meet.
    /// Less than 0 for what grows out of another shape without a seam.
    /// </summary>
    public int Shape;
}
