namespace Quillmoor;

/// <summary>Shows an item or a hero that has come by mail, or several items that somebody gives.</summary>
public sealed partial class UIWinPopUpGetHeroItemMailBox : UiWindow
{
    public Label MainTitleLabel, SubTitleLabel, NameLabel, ConfirmButtonLabel;
    public StandardIconDefaultHolder IconHolder;
    public StandardIconDefaultHolders Gifts;
    private Action? closed;

    public static UIWinPopUpGetHeroItemMailBox Create(ItemInstance item) =>
        Create(ConstString.UI_GetItemFromMail, ItemTexts.Name(item), window => window.IconHolder.Icon.UpdateFrom(item, forDisplay: false));

    public static UIWinPopUpGetHeroItemMailBox Create(List<ItemInstance> gifts, Action? closed = null) =>
        Create(ConstString.UI_GetItemFromMail, string.Join(", ", gifts.Select(ItemTexts.NameWithLevel)), window =>
        {
            window.closed = closed;
            window.IconHolder.Owner.Active = false;
            QuestIconRow.Fill(window.Gifts, gifts, (icon, item) => icon.UpdateFrom(item, forDisplay: false));
        });

    public static UIWinPopUpGetHeroItemMailBox Create(HeroData hero) =>
        Create(ConstString.UI_GetHeroFromMail, UiWinHeroDetailUpdatorName.NameOf(hero),
            window => window.IconHolder.Icon.UpdateFrom(hero, forDisplay: false));

    protected override void OnClosedEvent() => closed?.Invoke();

    private static UIWinPopUpGetHeroItemMailBox Create(string subTitle, string name, Action<UIWinPopUpGetHeroItemMailBox> fill)
    {
        UIWinPopUpGetHeroItemMailBox window = Push<UIWinPopUpGetHeroItemMailBox>();
        window.MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.SubTitleLabel.Text = subTitle;
        window.NameLabel.Text = name;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        fill(window);
        window.Show();
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        return window;
    }
}
