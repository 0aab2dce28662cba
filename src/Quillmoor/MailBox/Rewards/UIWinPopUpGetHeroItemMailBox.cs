namespace Quillmoor;

/// <summary>Shows an item or a hero that has come by mail.</summary>
public sealed partial class UIWinPopUpGetHeroItemMailBox : UiWindow
{
    public Label MainTitleLabel, SubTitleLabel, ConfirmButtonLabel;
    public StandardIconDefaultHolder IconHolder;

    public static UIWinPopUpGetHeroItemMailBox Create(ItemInstance item) =>
        Create(ConstString.UI_GetItemFromMail, icon => icon.UpdateFrom(item, forDisplay: false));

    public static UIWinPopUpGetHeroItemMailBox Create(HeroData hero) =>
        Create(ConstString.UI_GetHeroFromMail, icon => icon.UpdateFrom(hero, forDisplay: false));

    private static UIWinPopUpGetHeroItemMailBox Create(string subTitle, Action<StandardIconHandler> fill)
    {
        UIWinPopUpGetHeroItemMailBox window =
            MainUiConnector.Instance.WindowStack.PushWindow<UIWinPopUpGetHeroItemMailBox>(UiWindowStack.WinPrefabPath_PopUpGetHeroItemMailBox);
        window.MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.SubTitleLabel.Text = subTitle;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        fill(window.IconHolder.Icon);
        window.Show();
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        return window;
    }
}
