namespace Quillmoor;

/// <summary>A button over an actor. A tap takes it away, unless a subclass knows better.</summary>
public partial class ButtonIndicator : HeadEventUIBase
{
    public Sprite MainSprite;
    public Sprite Icon;
    public QuestNotiIconControl MainQuestNotificationIcon;

    public override float YOffset => 1;

    public override float UiWidth => MainSprite.Width;

    public override float UiHeight => MainSprite.Height;

    public override void Show()
    {
        MainSprite.Owner.Active = IsContainingLevelSeenByMainCamera();
        SetDepth();
    }

    public override void Hide() => MainSprite.Owner.Active = false;

    public override void SetDepth()
    {
        int depth = BaseMinDepth + TargetActor.InnHeadEvent.UIDepth;
        MainSprite.Depth = Icon.Depth = depth;
        MainQuestNotificationIcon.SetDepth(depth + 2, glowDepth: depth + 1);
    }

    public override void Remove()
    {
        TargetActor?.InnHeadEvent.ButtonIndicatorManager.ClearItem(this);
        base.Remove();
    }

    public void ShowMainQuestNoti() => MainQuestNotificationIcon.Show();

    public void HideMainQuestNoti() => MainQuestNotificationIcon.Hide();
}
