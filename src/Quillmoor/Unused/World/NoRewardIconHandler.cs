/*
 * Shows a short-lived mark over a point of the world. ShowIcon makes it from the template and
 * gives it the point and level, Started begins the tweens and sets its end, and LateFrame places
 * it anew each frame, so it stays over the point when the camera moves.
 */
namespace Quillmoor;

/// <summary>A mark that rises where a tap has brought nothing. It is shown while its level is.</summary>
public sealed class NoRewardIconHandler : SceneComponent
{
    private const string Template = "UI2/NoRewardIcon";
    private const float BeginScale = .3f, FinalScale = .8f, Lift = 15, Rise = 80, RiseDelaySeconds = .3f, MoveSeconds = .5f, Seconds = 2.5f;
    private const int Size = 64;

    public SceneObject Contents;

    private LevelData? ownerLevel;
    private Vector3 initPosition;
    private float deltaScreenY;

    public static void ShowIcon(Vector3 worldPos, LevelData? ownerLevel)
    {
        NoRewardIconHandler mark = Templates.Create<NoRewardIconHandler>(Template, MainViewTargetGroupController.Instance!.InnView.Owner)!;
        mark.ownerLevel = ownerLevel;
        mark.initPosition = worldPos;
    }

    protected override void Started()
    {
        // Grows from .3, the scale Layout gives it.
        Tween.Scale(Owner, new(FinalScale), MoveSeconds, Clock.Game);
        // Waits .3 seconds, then climbs for .5, so it hangs still from .8 until it is destroyed at
        // 2.5.
        Tween.Value(Owner, 0, Rise, MoveSeconds, Clock.Game, rise => deltaScreenY = rise, Ease.Linear).After(RiseDelaySeconds);
        Owner.Destroy(Seconds);
    }

    protected override void LateFrame()
    {
        // A mark without a level is removed at its first LateFrame.
        if (ownerLevel is null)
        {
            Owner.Destroy();
            return;
        }

        Contents.Active = ownerLevel.Status.IsMainCamVisible;
        // The height above the point goes from 15 to 95.
        Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(initPosition) + Vector3.UnitY * (deltaScreenY + Lift);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        NoRewardIconHandler mark = new() { Contents = Kit.Picture("Contents", "web", Size) };
        return new SceneObject("NoRewardIcon") { LocalScale = new(BeginScale) }.With(mark).With(mark.Contents);
    }
}
