/*
 * Connects a list's measurements to two arrows and the inherited bar. Activation resets the arrows
 * before the base starts the set-up, and each later data reset measures again through Refresh.
 */
namespace Quillmoor;

/// <summary>Arrows, and perhaps a scroll bar, for a recycling list. It hears by itself when the list gets other data.</summary>
public sealed class ScrollIndicator : ScrollBarIndicator
{
    public AdvenceListContent TargetList;
    public Sprite IconUpOrLeft, IconDownOrRight;

    protected override bool IsContentReady => TargetList.IsReady;

    private ScrollIndicatorSpriteControl Arrows => field ??= new(IconUpOrLeft, IconDownOrRight);

    /// <summary>
    /// Made once, so the start offset it first measured outlasts every Refresh.
    /// </summary>
    private ScrollIndicatorChecker Checker => field ??= IsVertical ? new ScrollIndicatorVerticalChecker() : new ScrollIndicatorHorizontalChecker();

    protected override void Created() => TargetList.OnDataReset += Refresh;

    protected override void Activated()
    {
        Arrows.ResetIndicators();
        base.Activated();
    }

    protected override void SetUp()
    {
        // Must come before Follow, which reads the measured sizes at once.
        Checker.Init(TargetList, ClippingPanel);
        Follow(Checker);
        Arrows.Place(ClippingPanel.Clip, IsVertical);
    }

    protected override void EachFrame()
    {
        if (IsReady) Arrows.Pulse(Checker.ScrollUpOrLeftNotiRequired(), Checker.ScrollDownOrRightNotiRequired());
    }
}
