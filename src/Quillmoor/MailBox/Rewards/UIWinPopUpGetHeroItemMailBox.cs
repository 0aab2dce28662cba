/*
 * Presents one thing received by mail, with its icon and name. The two public Create methods
 * differ only in the texts and in how the icon is filled, and both hand these to the private one,
 * which pushes, fills and shows the window.
 */
namespace Quillmoor;

/// <summary>Shows an item or a hero that has come by mail.</summary>
public sealed partial class UIWinPopUpGetHeroItemMailBox : UiWindow
{
    public Label MainTitleLabel, SubTitleLabel, NameLabel, ConfirmButtonLabel;
    public StandardIconDefaultHolder IconHolder;

    public static UIWinPopUpGetHeroItemMailBox Create(ItemInstance item) =>
        Create(ConstString.UI_GetItemFromMail, ItemTexts.Name(item), icon => icon.UpdateFrom(item, forDisplay: false));

    public static UIWinPopUpGetHeroItemMailBox Create(HeroData hero) =>
        Create(ConstString.UI_GetHeroFromMail, UiWinHeroDetailUpdatorName.NameOf(hero), icon => icon.UpdateFrom(hero, forDisplay: false));

    private static UIWinPopUpGetHeroItemMailBox Create(string subTitle, string name, Action<StandardIconHandler> fill)
    {
        UIWinPopUpGetHeroItemMailBox window = Push<UIWinPopUpGetHeroItemMailBox>();
        window.MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.SubTitleLabel.Text = subTitle;
        window.NameLabel.Text = name;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        // Filled through a callback because an item and a hero need different overloads of
        // UpdateFrom, and the icon exists only once the window has been pushed.
        fill(window.IconHolder.Icon);
        window.Show();
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        return window;
    }
}
