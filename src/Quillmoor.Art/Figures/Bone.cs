namespace Quillmoor.Art.Figures;

/// <summary>Every figure hangs on the same bones, so that all can share their clips. L is the figure's own left.</summary>
internal enum Bone
{
    Root,
    Torso,
    Head,
    Eyes,
    ArmL,
    ArmR,
    ForeL,
    ForeR,

    /// <summary>What the right hand holds. It hangs on the torso, so that clips aim it freely, and is carried to the hand afterwards.</summary>
    Main,

    /// <summary>What the left hand holds.</summary>
    Off,
    LegL,
    LegR,
    ShinL,
    ShinR,

    /// <summary>Cape or wings.</summary>
    Back,
    Tail,

    /// <summary>What swings on the head: a plume, a plait.</summary>
    Tip,
    Mouth,
    Skirt,

    /// <summary>Moves nothing. Clips write their <see cref="Clips.Support"/> here.</summary>
    Rest,
}

internal static class Bones
{
    public const int Count = (int)Bone.Rest + 1;

    /// <summary>Closed eyes are pressed to a line of this part of their height.</summary>
    public const float ClosedEyes = .14f;

    private static readonly string[] Names = Enum.GetNames<Bone>();

    private static readonly int[] Parents =
    [
        -1, (int)Bone.Root, (int)Bone.Torso, (int)Bone.Head, (int)Bone.Torso, (int)Bone.Torso, (int)Bone.ArmL, (int)Bone.ArmR, (int)Bone.Torso,
        (int)Bone.Torso, (int)Bone.Root, (int)Bone.Root, (int)Bone.LegL, (int)Bone.LegR, (int)Bone.Torso, (int)Bone.Root, (int)Bone.Head,
        (int)Bone.Head, (int)Bone.Root, (int)Bone.Root,
    ];

    /// <summary>Pivots of a person of usual build, as the viewer sees him.</summary>
    public static Vector3[] Person() =>
    [
        new(0, .34f, 0), new(0, .36f, 0), new(0, .80f, 0), new(0, 1.08f, .3f), new(.185f, .70f, 0), new(-.185f, .70f, 0), new(.215f, .55f, 0),
        new(-.215f, .55f, 0), new(-.225f, .40f, .02f), new(.225f, .42f, .02f), new(.095f, .34f, 0), new(-.095f, .34f, 0), new(.095f, .19f, 0),
        new(-.095f, .19f, 0), new(0, .74f, -.13f), new(0, .34f, -.15f), new(0, 1.3f, -.2f), new(0, .96f, .3f), new(0, .36f, 0), default,
    ];

    public static Skeleton Skeleton(Vector3[] pivots) => new(Names, Parents, [.. pivots.Select(MeshKit.ToGame)]);
}
