/*
 * Builds a popup with a message, one enlarged prize icon and an OK button that closes it. Form
 * stores the changing parts in the window's fields, and Open fills them before the window is
 * shown.
 */
namespace Quillmoor;

/// <summary>Shows one hero or item that the player has just got.</summary>
public abstract class UIWinPopUpShopPrize : UiPopUp
{
    private const int StageHeight = 200;
    private const float IconScale = 1.4f;

    public Label ConfirmLabel;
    public SceneObject IconPlace;

    protected static SceneObject Form(UIWinPopUpShopPrize win) => Kit.PopUp(win, null,
        Kit.Headline("Message").Into(out win.MessageLabel),
        Kit.Showcase("Prize", StageHeight, Kit.Group("Place").Scaled(IconScale).Taken(out win.IconPlace)),
        Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel))).Into(out win.TitleLabel);

    /// <summary>
    /// T picks the concrete window to push. The prize draws itself into a new icon object made
    /// under IconPlace, which gives it the place's scale of 1.4.
    /// </summary>
    protected static T Open<T>(string message, GachaPrize prize) where T : UIWinPopUpShopPrize
    {
        T window = Push<T>();
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.MessageLabel.Text = message;
        window.ConfirmLabel.Text = ConstString.Confirm;
        prize.FillIcon(StandardIconHandler.CreateIconObjectUnder(window.IconPlace));
        window.Show();
        return window;
    }
}
