namespace Quillmoor;

/// <summary>The flights of the dungeon's camera. Each is a few shots, between which the camera glides.</summary>
public static class DungeonCameraClips
{
    public const string Enter = "DungeonEnterCam", Clear = "DungeonClearCam";

    /// <summary>Where the eye rests in the rig, and how far it looks down. Stages are made to be seen from there.</summary>
    public const float EyeHeight = 21, EyeDistance = 26.2f, Tilt = 31;

    public static readonly IReadOnlyList<string> Skills = ["DungeonUseActiveSkillCam", "DungeonUseActiveSkillCam2", "DungeonUseActiveSkillCam3"];

    private static readonly Vector3 Eye = new(0, EyeHeight, -EyeDistance);
    private static readonly Vector3 Gaze = new(0, -MathF.Sin(float.DegreesToRadians(Tilt)), MathF.Cos(float.DegreesToRadians(Tilt)));
    private static readonly Vector3 Tunnels = new(0, 1, 12), Party = new(0, 1, 4.5f), Winners = new(0, 1.2f, 7.2f), Chest = new(0, .9f, 5.2f);
    private static readonly Vector3 Caster = new(0, 1, 0);

    public static IEnumerable<Clip> All() =>
    [
        Flight(Enter,
            [new(0, Tunnels, Distance: 50), new(.5f, Tunnels, Distance: 49), new(1.7f, Party, Distance: 33), Resting(2.6f)],
            new(.7f, nameof(DungeonCameraController.AnimEvent_ShowReady)),
            new(1.7f, nameof(DungeonCameraController.AnimEvent_HideReady)),
            new(1.8f, nameof(DungeonCameraController.AnimEvent_ShowGo)),
            new(2.55f, nameof(DungeonCameraController.AnimEvent_HideGo))),
        Flight(Clear,
            [
                new(0, Winners, Distance: 30, Turn: 5), new(1.1f, Winners, Distance: 31.5f),
                new(1.8f, Chest, Distance: 32), new(3.6f, Chest, Distance: 31),
            ],
            new(1.2f, nameof(DungeonCameraController.AnimEvent_ShowTreasureBox)),
            new(2.1f, nameof(DungeonCameraController.AnimEvent_OpenTreasureBox))),

        // In game time, which a cut-in slows to a sixth.
        Flight(Skills[0], [new(0, Caster, Distance: 30), new(.2f, Caster, Distance: 18)]),
        Flight(Skills[1], [new(0, Caster, Distance: 22, Turn: -5), new(.2f, Caster, Distance: 20, Turn: 5)]),
        Flight(Skills[2], [new(0, Caster, Distance: 16, Turn: 4), new(.2f, Caster, Distance: 26)]),
    ];

    private static Shot Resting(float time) => new(time, Eye + Gaze * EyeDistance, EyeDistance);

    private static Clip Flight(string name, Shot[] shots, params ClipEvent[] events) =>
        new(name, shots[^1].Time, (time, pose) => Shape(shots, time, ref pose[0])) { Events = events };

    private static void Shape(Shot[] shots, float time, ref BonePose rig)
    {
        int next = 1;
        while (next < shots.Length - 1 && shots[next].Time < time) next++;
        Shot from = shots[next - 1], to = shots[next];
        float linear = (time - from.Time) / (to.Time - from.Time), eased = linear * linear * (3 - 2 * linear);
        rig.Angles = new(0, float.Lerp(from.Turn, to.Turn, eased), 0);

        // Turning the rig turns the gaze, but the eye stays where it is beside the camera's object.
        Vector3 gaze = Vector3.Transform(Gaze, rig.Turn) * float.Lerp(from.Distance, to.Distance, eased);
        rig.Shift = Vector3.Lerp(from.Focus, to.Focus, eased) - gaze - Eye;
    }

    /// <param name="Focus">What is in the middle of the picture, measured from the holder.</param>
    /// <param name="Turn">Degrees about the upright axis.</param>
    private readonly record struct Shot(float Time, Vector3 Focus, float Distance, float Turn = 0);
}
