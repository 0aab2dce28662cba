namespace Quillmoor.Art.Figures;

/// <summary>
/// What a figure does by itself, whatever clip the game plays: it blinks, casts a shadow, dresses for the night, and is finer in a close-up.
/// </summary>
internal sealed class FigureBody : SceneComponent
{
    /// <summary>A weapon whose object the game has moved to a point of this name hangs on the back.</summary>
    public const string Stowed = "WeaponSwap_";

    /// <summary>The part of the picture's height that a unit takes when the corners of a coarse figure begin to show.</summary>
    private const float CloseUp = .09f;

    private const double BlinkEvery = 3.1, BlinkLength = .12;
    private static readonly string[] RestingClips = ["SitLoop_01", "SleepLLoop_01", "SleepRLoop_01"];
    private static readonly Bone[] Planted = [Bone.Root, Bone.LegL, Bone.LegR, Bone.ShinL, Bone.ShinR, Bone.Main, Bone.Off, Bone.Rest];
    private static readonly Pose Resting = new(Bones.Count);
    private static uint bodies;

    public Cut Cut = null!;
    public FigureModel Model = null!;
    public ClipPlayer Player = null!;
    public MeshBody Body = null!;
    public SceneObject Shadow = null!;

    /// <summary>Right and left.</summary>
    public SceneObject[] Weapons = [];

    private double blinkShift;
    private bool isAbed, isDressedForBed, isNear;
    private Task<FigureModel>? fineModel;

    protected override void Created()
    {
        if (bodies == 0) Scene.SceneReset += CountAnew;
        blinkShift = new Dice(Palette.Hash(Cut.Name) + bodies++).Roll() * BlinkEvery;
        Player.Adjust = Adjust;
        Player.On(Cue.Bedtime, PrepareNightClothes);
        Player.Play("Stand_01");
    }

    private static void CountAnew()
    {
        bodies = 0;
        Scene.SceneReset -= CountAnew;
    }

    protected override void LateFrame()
    {
        Body.ShadowWidth = Shadow.Active && !isAbed ? 1.45f * Model.Width + .1f : 0;
        if (isNear || fineModel is not null) RefineForCloseUp();
        if (isAbed == isDressedForBed) return;
        isDressedForBed = isAbed;
        Body.Mesh = isAbed ? FigureArt.Model(Cut with { IsNight = true }).Mesh : Model.Mesh;
    }

    /// <summary>Only while the camera is there, and once the mesh is ready: it is made beside the frames.</summary>
    private void RefineForCloseUp()
    {
        if (isNear && !isAbed)
        {
            fineModel ??= Task.Run(() => FigureArt.Model(Cut with { IsFar = false }));
            if (!fineModel.IsCompletedSuccessfully) return;
            Body.Mesh = fineModel.Result.Mesh;
            if (Body.Material.OutlineWidth == 0) Body.Material.OutlineWidth = FigureTemplate.InkLine;
            return;
        }

        fineModel = null;
        if (!isDressedForBed) Body.Mesh = Model.Mesh;
        if (Body.Material.OutlineWidth == FigureTemplate.InkLine) Body.Material.OutlineWidth = 0;
    }

    /// <summary>Beside the frames, during the yawn, so that no frame has to wait for the mesh.</summary>
    private void PrepareNightClothes() => Task.Run(() => FigureArt.Model(Cut with { IsNight = true }));

    private void Adjust(Pose pose)
    {
        Support support = Support.Of(pose);
        if (support.Sit + support.Lie is > .45f and < 1) StayPut(pose);
        isAbed = Support.Of(pose).Abed > .5f;
        if (Model.Manner.Anatomy == Anatomy.Person) LookUp(pose);
        Model.Fit(pose);
        if (IsStowed(Weapons[0])) Model.Stow(pose, Bone.Main);
        if (IsStowed(Weapons[1])) Model.Stow(pose, Bone.Off);
        double now = Player.Clock == Clock.Game ? GameTime.Now : GameTime.RealNow;
        if (!Player.IsPaused && (now + blinkShift) % BlinkEvery < BlinkLength) pose[(int)Bone.Eyes].Scale.Y = Bones.ClosedEyes;
    }

    private void LookUp(Pose pose)
    {
        isNear = false;
        if (Camera.On(Owner) is not { } camera) return;
        isNear = Cut.IsFar && IsCloseUp(camera);
        Vector3 forward = Owner.Forward, gaze = camera.Owner.Forward;
        float level = MathF.Max(new Vector2(gaze.X, gaze.Z).Length(), 1e-3f);
        Posing.LookUp(pose, -(forward.X * gaze.X + forward.Z * gaze.Z) / level, -float.RadiansToDegrees(MathF.Asin(gaze.Y)));
    }

    private bool IsCloseUp(Camera camera)
    {
        if (camera.OrthographicSize != 0) return false;
        float seenHeight = 2 * Vector3.Distance(camera.Eye, Owner.Position) * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2));
        return seenHeight * CloseUp < 1;
    }

    private static bool IsStowed(SceneObject weapon) => weapon.Parent?.Name.StartsWith(Stowed, StringComparison.Ordinal) == true;

    /// <summary>The game blends a stretch or a flinch over whatever plays; that must not lift a guest half off the seat or the bed.</summary>
    private void StayPut(Pose pose)
    {
        foreach (string name in RestingClips)
        {
            if (!Player.IsPlaying(name)) continue;
            Clip clip = Player.ClipOf(name)!;
            Resting.Clear();
            clip.Shape(Player.TimeOf(name) % clip.Length, Resting);
            foreach (Bone bone in Planted) pose[(int)bone] = Resting[(int)bone];
        }
    }
}
