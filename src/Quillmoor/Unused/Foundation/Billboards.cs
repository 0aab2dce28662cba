namespace Quillmoor;

/// <summary>Keeps its object turned against the view of the dungeon's camera.</summary>
public sealed class MeshBillboard : SceneComponent
{
    private SceneObject targetCameraObject = null!;

    protected override void Created() => targetCameraObject = Game.CameraManager.DungeonCamera.Owner;

    protected override void EachFrame() => Owner.Rotation = Maths.Look(-targetCameraObject.Forward, Vector3.UnitY);
}

/// <summary>Keeps its object upright and looking the way that the present camera looks at it, so that its front is seen.</summary>
public sealed class UpBillboard : SceneComponent
{
    private static readonly Vector3 worldUp = Vector3.UnitY;

    protected override void Started() => Run(Aim());

    private IEnumerator<Wait> Aim()
    {
        while (true)
        {
            Owner.LookAt(Game.CameraManager.GetCurrentViewCamera().Owner.Position, worldUp);
            Owner.Turn(Vector3.UnitY, 180);
            yield return Wait.Seconds(.01f);
        }
    }
}
