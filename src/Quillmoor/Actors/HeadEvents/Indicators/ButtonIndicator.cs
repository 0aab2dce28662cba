namespace Quillmoor;

/// <summary>A button over an actor. A tap takes it away, unless a subclass knows better.</summary>
public partial class ButtonIndicator : HeadEventUIBase, ILitAsOne
{
    public Sprite MainSprite;
    public Sprite Icon;
    public QuestNotiIconControl MainQuestNotificationIcon;

    public override float YOffset => 1;

    public override float UiWidth => MainSprite.Width;

    public override float UiHeight => MainSprite.Height;

    /// <summary>The room, with whoever has the button over the head.</summary>
    public Area Light
    {
        get
        {
            const int aboveBubbles = 36;
            if (TargetActor.ContainingLevel?.LvRendering is not { UiLimit: var limit }) return default;
            (float ground, float ceiling) = (limit.X, limit.Y + aboveBubbles);
            return LitAsOne.OnScreen(Owner.Parent!, new(0, (ground + ceiling) / 2, InterfaceRoot.ReferenceWidth, ceiling - ground));
        }
    }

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

    /// <summary>It stays below the gauge of a floor that is being built, which has a button, too.</summary>
    protected override void UpdatePosition()
    {
        base.UpdatePosition();
        if (FloorReinforceLevelUI.Of(TargetActor.ContainingLevel) is not { } gauge) return;
        float covered = UiHeight / 2 + (Owner.Position.Y - gauge.Foot) * InterfaceRoot.UnitsPerWorldUnit;
        Owner.LocalPosition -= Vector3.UnitY * MathF.Max(0, covered);
    }

    public void ShowMainQuestNoti() => MainQuestNotificationIcon.Show();

    public void HideMainQuestNoti() => MainQuestNotificationIcon.Hide();
}
