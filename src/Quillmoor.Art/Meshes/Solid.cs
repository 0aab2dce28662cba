namespace Quillmoor.Art.Meshes;

/// <summary>The box around a part: what light, walkers and fingers meet.</summary>
public readonly record struct Solid(Vector3 Lowest, Vector3 Highest)
{
    public static Solid Around(Vector3 middle, Vector3 size) => new(middle - size / 2, middle + size / 2);
}
