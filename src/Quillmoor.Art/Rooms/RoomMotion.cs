namespace Quillmoor.Art.Rooms;

/// <summary>What a named clip does with one part of a room.</summary>
internal readonly record struct RoomMotion(string Clip, int Bone, Movement Movement)
{
    /// <summary>One clip of all motions with the same name. A clip of a single part leaves the others to what else is playing.</summary>
    public static Clip ToClip(IEnumerable<RoomMotion> ofOneName)
    {
        RoomMotion[] motions = [.. ofOneName];
        (string name, int bone, Movement first) = motions[0];
        return new(name, first.Length, Shape) { Loops = first.Loops, Bone = motions.Length == 1 ? bone : -1 };

        void Shape(float time, Pose pose)
        {
            foreach (RoomMotion motion in motions) pose[motion.Bone] = motion.Movement.At(time / first.Length);
        }
    }
}
