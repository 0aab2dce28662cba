namespace Quillmoor;

/// <summary>Tells that a view holds more than it shows. It stands beside the view's object and moves itself to the middle of the view.</summary>
public abstract class ScrollIndicatorBase : SceneComponent
{
    protected bool IsReady { get; private set; }

    protected abstract bool IsContentReady { get; }

    /// <summary>Measures anew, for other content.</summary>
    public void Refresh()
    {
        if (ActiveInTree) Run(SetUpSoon());
    }

    protected abstract void SetUp();

    protected override void Activated() => Refresh();

    protected void PlaceOver(Panel panel, bool isVertical) =>
        Owner.LocalPosition = panel.Owner.LocalPosition + (isVertical ? new Vector3(0, panel.Clip.Y, 0) : new(panel.Clip.X, 0, 0));

    /// <summary>A window fills its content in the frame in which it is made.</summary>
    private IEnumerator<Wait> SetUpSoon()
    {
        if (!IsContentReady) yield return Wait.Frame;
        SetUp();
        IsReady = true;
    }
}
