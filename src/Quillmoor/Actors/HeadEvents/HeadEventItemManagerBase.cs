namespace Quillmoor;

/// <summary>The head events of one kind over one actor.</summary>
public abstract class HeadEventItemManagerBase(Actor actor)
{
    public Actor TargetActor { get; } = actor;

    /// <summary>The item that stands for this kind when the group chooses what to show.</summary>
    public HeadEventBase? RepresentativeEvent { get; protected set; }

    protected InnHeadEvent Group => TargetActor.InnHeadEvent;

    protected ScreenType Screen => ScreenTypeProcedure.GetScreenType(TargetActor.ContainingLevel);

    public void CheckVisibility()
    {
        if (CanBeShown()) Show();
        else Hide();
    }

    public virtual bool CanBeShown() => Group.CurrentShowingType != HeadEventType.Disabled;

    public abstract void Clear();

    public abstract void Show();

    public abstract void Hide();
}
