namespace Quillmoor;

/// <summary>Arrows for any vertical view, by the bounds of what is in it.</summary>
public sealed class VerticalScrollIndicatorWithScrollView : ScrollIndicatorBase
{
    /// <summary>A view comes to rest on whole units, its content need not.</summary>
    private const float Slack = 1;

    public ScrollView ScrollView;

    /// <summary>Is waited for, if there is one.</summary>
    public AdvenceListContent? TargetList;
    public Sprite IconUp, IconDown;

    protected override bool IsContentReady => TargetList?.IsReady ?? true;

    private ScrollIndicatorSpriteControl Arrows => field ??= new(IconUp, IconDown);

    protected override void Activated()
    {
        Arrows.ResetIndicators();
        base.Activated();
    }

    protected override void SetUp()
    {
        PlaceOver(ScrollView.Panel!, isVertical: true);
        Arrows.Place(ScrollView.Panel!.Clip, isVertical: true);
    }

    protected override void EachFrame()
    {
        if (!IsReady) return;
        (Area content, Area view) = (ScrollView.ContentBounds, ScrollView.Panel!.Clip);
        Arrows.Pulse(content.Top > view.Top + Slack, content.Bottom < view.Bottom - Slack);
    }
}
