namespace Hearth;

public readonly record struct ClipEvent(float Time, string Name);

/// <summary>A named movement: a function from time to pose, and events on the way.</summary>
public sealed class Clip(string name, float length, Action<float, Pose> shape)
{
    public string Name { get; } = name;

    public float Length { get; } = length;

    public bool Loops { get; init; }

    /// <summary>In the order of their time.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>Writes the pose at a time from 0 to the length into a pose at rest.</summary>
    public Action<float, Pose> Shape { get; } = shape;
}
