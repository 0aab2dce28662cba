/*
 * Makes and moves one reward icon. CreateAndShowIcon builds it under the picture of the inn view,
 * then SetItem, SetGold or SetGem fills it, and Show comes last to fix its world point, start the
 * tweens and set its end. From then on LateFrame places the root each frame.
 */
namespace Quillmoor;

/// <summary>An icon that grows out of a point of the inn, rises and goes. It stays over that point while the camera moves.</summary>
public sealed class TrashPickingEventRewardIconHandler : SceneComponent
{
    private const string Template = "UI2/TrashPickingEvent/TrashPickingEventRewardIcon";
    private const float BeginScale = .2f, FinalScale = .7f, Rise = 160, RiseSeconds = .5f, Seconds = 1.2f;

    private static readonly Vector3 Offset = new(.2f, -.1f, 0);

    public StandardIconDefaultHolder Icon;
    public SceneObject Contents;

    private Vector3? basePos;

    public static TrashPickingEventRewardIconHandler CreateAndShowIcon()
    {
        SceneObject picture = MainViewTargetGroupController.Instance!.InnView.Texture.Owner;
        TrashPickingEventRewardIconHandler made = Templates.Create<TrashPickingEventRewardIconHandler>(Template, picture)!;
        made.Icon.Icon.SetClickHandlerType(StandardIconClickHandler.NoClick);

        // Or it would keep a finger from the guest behind it.
        foreach (TouchBox box in made.Owner.FindAll<TouchBox>(inactive: true)) box.Enabled = false;
        return made;
    }

    public void SetItem(ItemInstance item) => Icon.Icon.MiscItemIconControl.UpdateFrom(item, forDisplay: false);

    public void SetGold(int count) => Icon.Icon.OtherItemIconControl.UpdateFromGold(count);

    public void SetGem(int count) => Icon.Icon.OtherItemIconControl.UpdateFromGem(count);

    public void Show(Vector3 worldPos, int depth)
    {
        // Until this is set LateFrame leaves the icon where it is.
        basePos = worldPos + Offset;
        // Adds to each widget's own depth, so their order within the icon is kept.
        foreach (Widget widget in Owner.FindAll<Widget>(inactive: true)) widget.Depth += depth;
        Owner.LocalScale = new(BeginScale);
        Tween.Scale(Owner, new(FinalScale), RiseSeconds, Clock.Game);
        // The rise moves Contents and not the root, whose position LateFrame overwrites each
        // frame.
        Tween.Move(Contents, Vector3.UnitY * Rise, RiseSeconds, Clock.Game, Ease.Linear);
        // Growth and rise take the first .5 s, and the icon then rests for .7 s.
        Owner.Destroy(Seconds);
    }

    protected override void LateFrame()
    {
        if (basePos is { } point) Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(point, Game.CameraManager.InnCamera);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        TrashPickingEventRewardIconHandler reward = new() { Icon = new() };
        reward.Contents = new("Contents") { reward.Icon };
        return new("RewardIcon") { reward, reward.Contents };
    }
}
