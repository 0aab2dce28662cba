namespace Hearth;

/// <summary>A moment of a clip; <paramref name="Number"/> and <paramref name="Text"/> are arguments for its receivers.</summary>
public readonly record struct ClipEvent(float Time, string Name, float Number = 0, string? Text = null);

/// <summary>A named movement: a function from time to pose, and events on the way.</summary>
public sealed class Clip(string name, float length, Action<float, Pose> shape)
{
    public string Name { get; } = name;

    public float Length { get; } = length;

    public bool Loops { get; init; }

    /// <summary>The only bone that the clip moves, or -1. The last such clip that began has its bone, whatever the other clips do.</summary>
    public int Bone { get; init; } = -1;

    /// <summary>In the order of their time.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>Writes the pose at a time from 0 to the length into a pose at rest.</summary>
    public Action<float, Pose> Shape { get; } = shape;
}
