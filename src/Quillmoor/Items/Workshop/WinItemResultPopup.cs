namespace Quillmoor;

/// <summary>A piece of equipment as it comes from the anvil.</summary>
public abstract class WinItemResultPopup : UiWindow
{
    protected const int ShowcaseHeight = 150;

    public Label TitleLabel, ItemNameLabel, ConfirmButtonText;
    public UiWinPopUpEquipDetailItemInfo EquipmentStatController;
    public FacebookShareButton FBShareButton;

    public ItemInstance TargetItemData { get; private set; } = null!;

    protected static T Push<T>(ItemInstance item) where T : WinItemResultPopup
    {
        T window = Push<T>();
        window.TargetItemData = item;
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.ConfirmButtonText.Text = ConstString.Confirm;
        window.EquipmentStatController.UpdateFrom(item);
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        return window;
    }

    protected void OfferSharing(FacebookShareType type)
    {
        FBShareButton.Owner.Active = true;
        FBShareButton.Init(type);
        FBShareButton.Show();
    }

    protected override void OnShowAgainAnimationDone() => FBShareButton.SetAbleToTakeScreenShot();

    /// <summary>The news about the item stands where the panel would say its name, which is part of the news.</summary>
    /// <param name="highlight">What has changed, in front of the rays.</param>
    /// <param name="icon">The item's, if that is the highlight.</param>
    protected SceneObject Form(SceneObject highlight, UiWinPopUpItemDetailIconHolder? icon = null)
    {
        SceneObject made = Kit.PopUp(this, OnButtonClicked_Base_Close,
            Kit.Showcase("Showcase", ShowcaseHeight, highlight),
            UiWinPopUpEquipDetailItemInfo.Build("Item", Kit.PopUpInside, icon).Into(out EquipmentStatController),
            FacebookShareButton.Build("Sharing", Kit.PopUpInside).Into(out FBShareButton).Hidden(),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, OnButtonClicked_Base_Close).Into(out ConfirmButtonText))).Into(out TitleLabel);
        ItemNameLabel = EquipmentStatController.ItemNameLabel;
        return made;
    }
}
