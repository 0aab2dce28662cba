/*
 * Builds the guerrilla event's button and keeps its two marks current. InitButton sets the
 * caption, reads the marks once and subscribes to changes of the dungeon list; ShowButton reads
 * them again, and Destroy ends the subscription.
 */
namespace Quillmoor;

/// <summary>Opens the guerrilla stages. Its marks say that one has been found, and that the hot time runs.</summary>
public sealed class GuerrillaDungeonButton : EventDungeonButton
{
    public SceneObject HotTimeGroup, HasDungeonNotiGroup;
    private Tween? hotTimeTween;

    public static GuerrillaDungeonButton Create() => Create<GuerrillaDungeonButton>(ClientConstants.EventDungoneButtonGuerrilla);

    public override void ShowButton()
    {
        base.ShowButton();
        UpdateGuerrillaIcon();
    }

    public override void Destroy()
    {
        // Unsubscribes before the object goes, or a later change of the list would still call
        // UpdateGuerrillaIcon on a destroyed button.
        Game.GuerrillaDungeonDataManager.RemoveDungeonListChangedEvent(UpdateGuerrillaIcon);
        base.Destroy();
    }

    public void OnGuerillaIconClicked() => UiWinPopUpGuerrillaStageSelection.Create();

    public void UpdateGuerrillaIcon()
    {
        HasDungeonNotiGroup.Active = Game.GuerrillaDungeonDataManager.OpenedStageCount() > 0;
        HotTimeGroup.Active = GuerrillaDungeonDataManager.IsHotTime;
        // The old pulse is killed and the scale put back to one before another starts, so repeated
        // updates neither stack tweens nor leave the mark at a size from the middle of a pulse.
        hotTimeTween?.Kill();
        HotTimeGroup.LocalScale = Vector3.One;
        if (HotTimeGroup.Active) hotTimeTween = TweenProcedure.Pulse(HotTimeGroup);
    }

    protected override void InitButton()
    {
        DungeonLabel.Text = ConstString.BattleMenuName_GuerrillaDungeon;
        UpdateGuerrillaIcon();
        Game.GuerrillaDungeonDataManager.AddDungeonListChangedEvent(UpdateGuerrillaIcon);
    }

    [Layout(ClientConstants.EventDungoneButtonGuerrilla)]
    private static SceneObject Layout()
    {
        const int markY = 40;
        GuerrillaDungeonButton button = new();
        return MedalButton.Build(nameof(GuerrillaDungeonButton), "menu_goblin", button.OnGuerillaIconClicked,
            Kit.Picture("Hot time", "flame", 48).At(-44, markY).Taken(out button.HotTimeGroup),
            Kit.Picture("Found", "badge", 30).At(42, markY).Taken(out button.HasDungeonNotiGroup)).Into(out button.DungeonLabel).With(button);
    }
}
