namespace Quillmoor;

/// <summary>A fading scroll bar for a long text. The window refreshes it when it sets another text later.</summary>
public sealed class TextBoxScrollIndicator : ScrollBarIndicator
{
    public UiScrollTextBox ScrollTextBox;

    protected override bool IsContentReady => ScrollTextBox.IsReady;

    private TextBoxScrollIndicatorChecker Checker =>
        field ??= IsVertical ? new TextBoxScrollIndicatorVerticalChecker() : new TextBoxScrollIndicatorHorizontalChecker();

    protected override void SetUp()
    {
        Checker.Init(ScrollTextBox, ClippingPanel);
        Follow(Checker);
    }
}
