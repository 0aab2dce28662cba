/*
 * Explains the super grand slam in a small window with a crown, a summary and one benefit. The
 * help button of UIWinPopUpHonorArenaSuperGrandSlammerInfo opens it. Layout makes the labels
 * without words and Create writes them before Show, so a label added to one needs its text in the
 * other.
 */
namespace Quillmoor;

public sealed class UIWinPopUpHonorArenaSuperGrandSlamHelp : UiWindow
{
    public Label TitleLabel, SummaryLabel, BenefitTitleLabel1, ConfirmLabel;

    public static UIWinPopUpHonorArenaSuperGrandSlamHelp Create()
    {
        UIWinPopUpHonorArenaSuperGrandSlamHelp window = Push<UIWinPopUpHonorArenaSuperGrandSlamHelp>();
        window.TitleLabel.Text = ConstString.UI_HonorArena_SuperGrandSlamHelp;
        window.SummaryLabel.Text = ConstString.UI_HonorArena_SuperGrandSlamHelp_Summary;
        window.BenefitTitleLabel1.Text = ConstString.UI_HonorArena_SuperGrandSlamHelp_Benefit1;
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.Show();
        return window;
    }

    [Layout("UI2/Window/HonorArena/SuperGrandSlamInfo/WinPopUpHonorArenaSuperGrandSlamHelp")]
    private static SceneObject Layout()
    {
        const int showcase = 150, crown = 120;
        UIWinPopUpHonorArenaSuperGrandSlamHelp win = new();
        // The pop-up and its OK button share one close handler, as there is nothing to decide
        // here.
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Showcase("Crown", showcase, Kit.Picture("Picture", "crown", crown)),
            Kit.Message("Summary").Into(out win.SummaryLabel),
            Kit.Message("Benefit", color: Hue.Heading).Into(out win.BenefitTitleLabel1),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel))).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => Create();
}
