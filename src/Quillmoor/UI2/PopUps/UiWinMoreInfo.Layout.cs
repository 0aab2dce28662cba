/*
 * Builds the explanation popup and later fits its page to the text. Layout stores the built parts
 * in the window's fields, which FitPage reads, so FitPage has to come after the text is set.
 */
namespace Quillmoor;

public sealed partial class UiWinMoreInfo
{
    /// <summary>A longer text scrolls.</summary>
    private const int HighestText = 720;

    [Layout("UI2/Window/MoreInfoPopUp/WinPopUpMoreInfo")]
    private static SceneObject Layout()
    {
        UiWinMoreInfo win = new();
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Picture("Page", width: Kit.PopUpInside, height: HighestText)
                .With(UiScrollTextBox.Build("Info", Kit.PopUpInside, HighestText).Into(out win.InfoText)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.CloseButtonText))).Into(out win.TitleLabel);
    }

    /// <summary>The page ends where its text does.</summary>
    private void FitPage()
    {
        Panel view = InfoText.ScrollView.Panel!;
        // A text 300 high with a line gap of 6 gives a page of 306; one of 1000 is cut to 720 and
        // scrolls.
        int height = Math.Min(HighestText, (int)InfoText.Text.TextSize.Y + InfoText.Text.LineGap);
        InfoText.Owner.Parent!.Get<Widget>()!.Height = height;
        // Only the height changes; the region keeps its place and width.
        view.ClipRegion = view.ClipRegion with { Height = height };
        InfoText.ScrollView.ResetPosition();
    }
}
