/*
 * Sizes and moves an optional scroll bar from what a ScrollChecker measures. A subclass calls
 * Follow in its SetUp with a checker that has already been initialised; only after that does
 * IsReady let LateFrame read it. From then on each late frame fades the bar and updates its thumb.
 */
namespace Quillmoor;

/// <summary>An indicator that may have a scroll bar, which fades in while the view moves and out when it rests.</summary>
public abstract class ScrollBarIndicator : ScrollIndicatorBase
{
    private const float FadeInSpeed = 6, FadeOutSpeed = 3, Slowest = .01f;

    public bool IsVertical = true;
    public Panel ClippingPanel;

    /// <summary>One that follows no view by itself.</summary>
    public ScrollBar? ScrollBar;
    private ScrollChecker checker = null!;

    protected void Follow(ScrollChecker measured)
    {
        checker = measured;
        PlaceOver(ClippingPanel, IsVertical);
        if (ScrollBar is null) return;
        SetLength(ScrollBar.Background, checker.GetViewSize());
        MoveThumb(ScrollBar);
    }

    protected override void LateFrame()
    {
        if (!IsReady || ScrollBar is null) return;
        bool isMoving = ClippingPanel.Owner.Get<ScrollView>() is { } view
            && (view.IsDragging || view.Momentum.Length() > Slowest || view.IsSpringing);
        // Per unit of real time, so at a step of .02 the bar gains .12 while moving and loses .06
        // at rest.
        ScrollBar.Alpha = Math.Clamp(ScrollBar.Alpha + GameTime.RealStep * (isMoving ? FadeInSpeed : -FadeOutSpeed), 0, 1);
        MoveThumb(ScrollBar);
    }

    private void MoveThumb(ScrollBar bar)
    {
        SetLength(bar.Thumb, checker.CalculateScrollSize());
        bar.Value = checker.CurrentScrollValue();
    }

    private void SetLength(Widget? widget, float length)
    {
        if (IsVertical) widget?.Height = (int)MathF.Round(length);
        else widget?.Width = (int)MathF.Round(length);
    }
}
