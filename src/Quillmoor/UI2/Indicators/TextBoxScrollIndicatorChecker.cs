/*
 * Passes a text's size along the scroll axis to the shared measuring; Init must run before scroll
 * values are read, and again for another text.
 */
namespace Quillmoor;

/// <summary>Measures a scrolling text.</summary>
public abstract class TextBoxScrollIndicatorChecker(bool isVertical) : ScrollChecker(isVertical)
{
    public void Init(UiScrollTextBox textBox, Panel panel) => Measure(panel, IsVertical ? textBox.Text.Height : textBox.Text.Width);
}

public sealed class TextBoxScrollIndicatorVerticalChecker() : TextBoxScrollIndicatorChecker(isVertical: true);

public sealed class TextBoxScrollIndicatorHorizontalChecker() : TextBoxScrollIndicatorChecker(isVertical: false);
