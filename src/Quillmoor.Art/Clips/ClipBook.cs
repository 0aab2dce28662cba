using Hearth;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Clips;

/// <summary>The clips of all bodies by name.</summary>
public static class ClipBook
{
    private static readonly Dictionary<string, Clip> Common = new Clip[]
    {
        new("Stand_01", Everyday.StandLength, Everyday.Stand) { Loops = true },
        new("Walk_01", Everyday.WalkLength, Everyday.Walk) { Loops = true },
        new("Run_01", Everyday.RunLength, Everyday.Run) { Loops = true },
        new("Attack_01", Blows.SlashLength, Blows.Slash) { Events = [new(Blows.SlashHit, "ActorAction_LogicalTargetHit")] },
    }.ToDictionary(clip => clip.Name, StringComparer.Ordinal);

    /// <summary>For face icons: nothing before the face.</summary>
    public static void Portrait(Pose pose)
    {
        pose.Unarm();
        pose.Turn(Bone.Head, 2, 0, 3);
        pose.Turn(Bone.ArmL, 0, 0, 10);
        pose.Turn(Bone.ArmR, 0, 0, -10);
    }

    public static Clip Find(string name) => Common[name];
}
