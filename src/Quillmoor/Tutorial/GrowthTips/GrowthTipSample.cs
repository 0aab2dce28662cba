/*
 * Opens a sample window whose "Tips" group starts without tips; the generator on it creates them
 * and picks one.
 */
namespace Quillmoor;

/// <summary>A window that carries the growth tips.</summary>
public sealed class GrowthTipSample : UiWindow
{
    private const int Margin = 40, TopAndFoot = 170;

    public Label TitleLabel;

    [Sample]
    private static void Open()
    {
        GrowthTipSample window = Push<GrowthTipSample>();
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.Show();
    }

    [Layout("Samples/GrowthTips")]
    private static SceneObject Layout()
    {
        GrowthTipSample win = new();
        // Sized from the card's full measures: 608 + 40 wide and 360 + 170 high.
        return Kit.Window(win, GrowthTipControl.Width + Margin, GrowthTipControl.Height + TopAndFoot, win.OnButtonClicked_Base_Close,
            Kit.Group("Tips").With(new GrowthTipControlGenerator())).Into(out win.TitleLabel);
    }
}
