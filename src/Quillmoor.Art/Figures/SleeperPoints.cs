namespace Quillmoor.Art.Figures;

/// <summary>
/// A clip carries a sleeper into bed while its object stays before it. This takes along the box for fingers and the point over the head.
/// It goes by the clips, not by the pose, which unseen bodies don't have.
/// </summary>
internal sealed class SleeperPoints : SceneComponent
{
    private const float HeadRoom = .3f;

    public FigureModel Model = null!;
    public ClipPlayer Player = null!;
    public SceneObject Indicator = null!, PickingBox = null!;

    private Vector3 standingIndicator;
    private int side;

    protected override void Created()
    {
        standingIndicator = Indicator.LocalPosition;
        Player.On(Cue.InBed, LieDown);
    }

    protected override void LateFrame()
    {
        if (side == 0) return;
        if (Player.Shows(side > 0 ? "SleepLStart_01" : "SleepRStart_01") || Player.Shows(side > 0 ? "SleepLLoop_01" : "SleepRLoop_01")) return;
        side = 0;
        Indicator.LocalPosition = standingIndicator;
        PickingBox.LocalPosition = default;
        PickingBox.LocalRotation = Quaternion.Identity;
    }

    private void LieDown()
    {
        side = Player.Shows("SleepLStart_01") ? 1 : -1;
        Vector3 hips = Repertoire.ToMattress;
        float soles = -hips.X - Model.PivotOf(Bone.Root).Y;
        Indicator.LocalPosition = new(side * (soles + Model.Face.Y), hips.Y + 2 * Model.FaceSize + HeadRoom, hips.Z);
        PickingBox.LocalPosition = new(side * soles, hips.Y + Model.Width / 2, hips.Z);
        PickingBox.LocalAngles = new(0, 0, -90 * side);
    }
}
