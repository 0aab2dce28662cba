namespace Quillmoor;

/// <summary>One thing that floats over an actor, and goes when the actor does.</summary>
public abstract class HeadEventBase : SceneComponent
{
    public Actor TargetActor { get; private set; } = null!;

    public HeadEventType HeadEventType { get; private set; }

    /// <summary>What it follows: the point over a hero's head, or any other actor itself.</summary>
    public SceneObject PlaceHolder { get; private set; } = null!;

    /// <summary>The screen whose picture carries it.</summary>
    public ScreenType ViewType { get; private set; }

    public int BaseMinDepth { get; private set; }

    /// <summary>Above the place holder, in units of the world.</summary>
    public virtual float YOffset => 0;

    protected Vector3 WorldPosition => PlaceHolder.Position + TargetActor.Owner.Aside + Vector3.UnitY * YOffset;

    public virtual void Initialize(Actor actor, ScreenType viewType, HeadEventType type)
    {
        TargetActor = actor;
        HeadEventType = type;
        Owner.LocalScale = Vector3.One;
        PlaceHolder = actor is HeroActor hero ? hero.actionControl.boxConnector.IndicatorPos : actor.Owner;
        ViewType = viewType;
        BaseMinDepth = ClientConstants.BaseMaxDepthOnTextures.GetValueOrDefault(type)
            + MainViewTargetGroupController.Instance!.GetViewTexture(viewType).Depth;
    }

    public virtual void Remove()
    {
        if (!this.Exists()) return;
        Owner.Active = false;
        Owner.Destroy();
    }

    public abstract void SetDepth();

    public virtual void Show() { }

    public virtual void Hide() { }

    /// <summary>Makes a template on the picture in which the actor's level is seen.</summary>
    public static T CreateOver<T>(Actor actor, string template) where T : HeadEventBase =>
        Templates.Create<T>(template, MainViewTargetGroupController.Instance!.GetViewOfLevel(actor.ContainingLevel).Floating)!;

    protected virtual void UpdatePosition() => Owner.Position = WorldPosition;

    protected virtual void UpdateChild() { }

    /// <summary>
    /// Late, so that it does not trail behind a body or a camera that has moved in this frame. Nothing floats over somebody whom a doorway hides.
    /// </summary>
    protected override void LateFrame()
    {
        if (!TargetActor.Exists())
        {
            Remove();
            return;
        }

        Vector3 scale = TargetActor.MaterialControl.FadeControl.IsSeen ? Vector3.One : Vector3.Zero;
        if (Owner.LocalScale != scale) Owner.LocalScale = scale;
        UpdatePosition();
        UpdateChild();
    }
}
