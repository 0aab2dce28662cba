/*
 * Lets the player choose between gems and friendship points for a stamina refill and reports the
 * choice, leaving the payment to the caller's handler. Create shows the missing stamina and both
 * costs. A tap on a row goes through Choose, which stores the type and moves the mark; OK and
 * Cancel pass the stored type on through Dismiss.
 */
namespace Quillmoor;

/// <summary>Asks what shall pay for full stamina.</summary>
public sealed partial class UIWinPopUpStaminaRefillCostSelect : UiPopUp
{
    public Label CancelButtonLabel, ConfirmButtonLabel;
    public UISelectBoxListItem UseGemItem, UseFriendshipItem;
    private Action<StaminaRefillType>? okHandler, cancelHandler;
    private StaminaRefillType refillType;

    public static UIWinPopUpStaminaRefillCostSelect Create(Action<StaminaRefillType>? okHandler, Action<StaminaRefillType>? cancelHandler)
    {
        UIWinPopUpStaminaRefillCostSelect window = Push<UIWinPopUpStaminaRefillCostSelect>();
        window.okHandler = okHandler;
        window.cancelHandler = cancelHandler;
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        AccountData account = Game.PlayerData.AccountData;
        // Stamina above the maximum shows as 0, not as a negative number: 40 of 100 gives 60,
        // while 130 of 100 gives 0.
        window.SetMessage(string.Format(ConstString.UI_StaminaRefillMsg, Math.Max(account.MaxStamina - account.Stamina, 0)));
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        QuillmoorConstants constants = Game.QuillmoorConstantSpecManager.Constants;
        window.UseGemItem.Init(CostType.Gem, constants.StaminaRefillGemCost);
        window.UseFriendshipItem.Init(CostType.FriendshipPoint, constants.StaminaRefillFriendshipCost);
        // Marks gems before the window shows, so that OK has a valid choice even if no row was
        // tapped.
        window.OnClicked_Gem();
        window.Show();
        return window;
    }

    public void OnClicked_Gem() => Choose(StaminaRefillType.FullGem, UseGemItem, UseFriendshipItem);

    public void OnClicked_FriendshipPoint() => Choose(StaminaRefillType.FullFriendshipPoint, UseFriendshipItem, UseGemItem);

    public void OnClicked_OK() => Dismiss(() => okHandler?.Invoke(refillType));

    public void OnClicked_Cancel() => Dismiss(() => cancelHandler?.Invoke(refillType));

    /// <summary>
    /// Sets the type and both icons together, so that the marked row is the one reported.
    /// </summary>
    private void Choose(StaminaRefillType type, UISelectBoxListItem chosen, UISelectBoxListItem other)
    {
        refillType = type;
        chosen.SetSelectedIcon();
        other.ResetSelectedIcon();
    }
}
