using Hearth;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Clips;

/// <summary>Clips are written as the viewer sees a figure that looks at him; these turn their numbers into the game's axes.</summary>
internal static class Posing
{
    /// <summary>Degrees. Leg or arm forward and lean back are negative x.</summary>
    public static void Turn(this Pose pose, Bone bone, float x, float y = 0, float z = 0) => pose[(int)bone].Angles = new(x, -y, -z);

    public static void Move(this Pose pose, Bone bone, float x, float y, float z) => pose[(int)bone].Shift = new(-x, y, z);

    /// <summary>The whole body is pressed together (below 1) or stretched, and keeps its volume.</summary>
    public static void Squash(this Pose pose, float high)
    {
        float wide = 1 / MathF.Sqrt(high);
        pose[(int)Bone.Root].Scale = new(wide, high, wide);
    }

    public static void Eyes(this Pose pose, float open) => pose[(int)Bone.Eyes].Scale = new(1, MathF.Max(.08f, open), 1);

    public static void Mouth(this Pose pose, float open) => pose[(int)Bone.Mouth].Scale = new(.9f + .1f * open, open, 1);

    public static void Hide(this Pose pose, Bone bone) => pose[(int)bone].Scale = default;

    /// <summary>Both hands are empty.</summary>
    public static void Unarm(this Pose pose)
    {
        pose.Hide(Bone.Main);
        pose.Hide(Bone.Off);
    }

    public static float Wave(float time, float period, float phase = 0) => MathF.Sin((time / period + phase) * MathF.Tau);
}

/// <summary>A value at a time. On the way to it, it eases in and out; a strike speeds up until it lands.</summary>
internal readonly record struct Key(float Time, float Value, bool Strikes = false)
{
    public static implicit operator Key((float Time, float Value) key) => new(key.Time, key.Value);

    public static Key Strike(float time, float value) => new(time, value, true);

    public static float At(float time, params ReadOnlySpan<Key> keys)
    {
        if (time <= keys[0].Time) return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time) continue;
            float u = (time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time);
            return keys[i - 1].Value + (keys[i].Value - keys[i - 1].Value) * (keys[i].Strikes ? u * u * u : u * u * (3 - 2 * u));
        }

        return keys[^1].Value;
    }
}
