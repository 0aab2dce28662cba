/*
 * Shows one amount that was won, together with the icon of its currency. Create pushes the window,
 * fills the controls that Layout has bound through the out parameters, and only then shows it, so
 * every control it writes to must be bound in Layout.
 */
namespace Quillmoor;

/// <summary>The medals, gold or stamina that a draw has paid.</summary>
public sealed class UiWinAmountOfGameRoomClearingHouseRewardGachaPopup : UiPopUp
{
    public Label ConfirmButtonText, RewardValueLabel;
    public Sprite CostIcon;

    public static void Create(CostType type, int value)
    {
        var window = Push<UiWinAmountOfGameRoomClearingHouseRewardGachaPopup>();
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.MessageLabel.Text = ConstString.UI_SellItem_Result;
        window.ConfirmButtonText.Text = ConstString.Confirm;
        // Groups the digits by threes: 12345 becomes 12,345 where the culture groups with commas,
        // and zero still shows as 0.
        window.RewardValueLabel.Text = $"{value:#,##0}";
        // Any other cost type keeps the "gift" picture that the layout put there.
        if (type is CostType.Medal or CostType.Gold or CostType.Stamina) window.CostIcon.SpriteName = Kit.IconOf(type);
        window.Show();
    }

    [Sample]
    private static void Sample() => Create(CostType.Medal, 100);

    [Layout("UI2/Window/GameRoom/GameRoomClearingHouse/WinAmountOfGameRoomClearingHouseRewardGachaPopup")]
    private static SceneObject Layout()
    {
        const int height = 180, iconSize = 110;
        UiWinAmountOfGameRoomClearingHouseRewardGachaPopup win = new();
        return Form(win,
            Kit.Showcase("Reward", height, Kit.Vertical("Parts", 4,
                Kit.Picture("Currency", "gift", iconSize).Into(out win.CostIcon),
                Kit.Title("Amount", 44, width: Kit.PopUpInside, color: Hue.Gain).Into(out win.RewardValueLabel))),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonText)));
    }
}
