/*
 * Lays out the agreement window: scrolling rules, a box to tick and a pair of answer buttons. The
 * parts bind to the window's handlers and hand it the labels and sprites that its Init fills in
 * later, so the window object is made before them.
 */
namespace Quillmoor;

public sealed partial class UiWinPolicyAgreement
{
    [Layout("UI2/Window/PolicyAgreementPopUp/WinPopUpPolicyAgreement")]
    private static SceneObject Layout()
    {
        const int answersY = -410;
        UiWinPolicyAgreement win = new();
        // No close handler is given, which leaves Cancel and OK as the ways out.
        return Kit.Window(win, Kit.WindowWidth, height: 980, close: null,
            UiScrollTextBox.Build("Rules", 570, 700).At(-6, 76).Into(out win.InfoText),
            AgreeBox(win).At(0, -326),
            AnswerPair.Left("Cancel", win.OnCancel, answersY).Into(out win.CancelButtonText),
            AnswerPair.Right("OK", win.OnConfirm, answersY).Into(out win.ConfirmButtonText)).Into(out win.TitleLabel);
    }

    private static SceneObject AgreeBox(UiWinPolicyAgreement win)
    {
        const int boxX = -256;
        // One button covers box, tick and label, so a tap on the text also toggles the tick. The
        // label starts at -256 + 38 = -218, to the right of the box.
        return new SceneObject("Agree")
        {
            new TouchBox { Width = 560, Height = 60 },
            new Button { Clicked = win.OnAgreed },
            Kit.Picture("Box", "input", 46).At(boxX, 0),
            Kit.Picture("Tick", "tick", 36).At(boxX, 2).Into(out win.CheckFlagSprite),
            Kit.Text("Label", 24, width: 480, pivot: Pivot.Left).At(boxX + 38, 0).Into(out win.AgreeLabel),
        };
    }

    [Sample]
    private static void Sample() => Create(WindowSamples.Nothing);
}
