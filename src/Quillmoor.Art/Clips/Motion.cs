namespace Quillmoor.Art.Clips;

/// <summary>Stances over time, before they have a name and a body.</summary>
internal sealed record Motion(float Length, Func<float, Stance> At)
{
    public bool Loops { get; init; }

    public ClipEvent[] Events { get; init; } = [];

    /// <summary>Goes round and round; <paramref name="at"/> is asked with the part of a turn.</summary>
    public static Motion Cycle(float length, Func<float, Stance> at) => new(length, time => at(time / length)) { Loops = true };

    public static float Wave(float turns, float ahead = 0) => MathF.Sin((turns + ahead) * MathF.Tau);

    public Motion Tell(float time, string name) => this with { Events = [.. Events.Append(new(time, name)).OrderBy(one => one.Time)] };

    /// <summary>Lays a movement over it that is strongest in the middle and gone at both ends; it is asked with seconds.</summary>
    public Motion With(Func<float, Stance> more) =>
        this with { At = time => At(time) + Stance.Mix(default, more(time), MathF.Min(1, 2 * MathF.Sin(time / Length * MathF.PI))) };
}
