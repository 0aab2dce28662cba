using System.Collections.Concurrent;

namespace Quillmoor.Art.Clips;

/// <summary>The clips of all bodies. The game asks for each by two names: its own, and that with "_event" behind it.</summary>
internal static class ClipBook
{
    public const string TwinSuffix = "_event";

    /// <summary>Seconds by which loose parts are late.</summary>
    private const float Lag = .07f;

    private static readonly ConcurrentDictionary<Manner, OrderedDictionary<string, Clip>> Made = new();

    public static OrderedDictionary<string, Clip> Of(Manner manner) => Made.GetOrAdd(manner, Make);

    /// <summary>For face icons and scenes: chin up, nothing before the face.</summary>
    /// <param name="bearing">Trunk and head, if somebody holds them in his own way.</param>
    public static void Portrait(Anatomy anatomy, Pose pose, Stance? bearing = null)
    {
        Stance stance = new Stance { Head = new(-9, 0, 3), Bare = 1 }.Arms(new(0, 0, 10));
        if (bearing is { } trunk) stance = stance with { Torso = trunk.Torso, Head = trunk.Head };
        Posing.Write(anatomy, stance, stance, 0, pose);
    }

    private static OrderedDictionary<string, Clip> Make(Manner manner)
    {
        OrderedDictionary<string, Clip> clips = new(StringComparer.Ordinal);
        foreach ((string name, Motion motion) in new Repertoire(manner).All())
        {
            Action<float, Pose> shape = Shape(manner.Anatomy, motion);
            foreach (string known in (string[])[name, name + TwinSuffix])
                clips[known] = new(known, motion.Length, shape) { Loops = motion.Loops, Events = motion.Events };
        }

        return clips;
    }

    private static Action<float, Pose> Shape(Anatomy anatomy, Motion motion)
    {
        // whole beats only, so that one clip goes on where the other has ended
        float beatsPerSecond = MathF.Round(motion.Length / Posing.BeatOf(anatomy)) / motion.Length;
        return (time, pose) =>
        {
            float earlier = time >= Lag ? time - Lag : motion.Loops ? time - Lag + motion.Length : 0;
            Posing.Write(anatomy, motion.At(time), motion.At(earlier), Motion.Wave(time * beatsPerSecond), pose);
        };
    }
}
