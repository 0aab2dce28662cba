namespace Quillmoor;

public sealed partial class UIWinPopUpStaminaRefillCostSelect
{
    [Layout(UiWindowStack.WinPrefabPath_WinPopUpStaminaRefillCostSelect)]
    private static SceneObject Layout()
    {
        const int width = PopUpWidth - 88, height = PopUpHeight + 80, buttonY = ButtonY - 40;
        UIWinPopUpStaminaRefillCostSelect win = new();
        SceneObject made = Form(win, height,
            UISelectBoxListItem.Build("Gems", 0, 18, width, win.OnClicked_Gem, out win.UseGemItem),
            UISelectBoxListItem.Build("Friendship points", 0, -68, width, win.OnClicked_FriendshipPoint, out win.UseFriendshipItem),
            Kit.Button("Cancel", -133, buttonY, 240, Tone.Wood, win.OnClicked_Cancel).Into(out win.CancelButtonLabel),
            Kit.Button("OK", 133, buttonY, 240, Tone.Leaf, win.OnClicked_OK).Into(out win.ConfirmButtonLabel));
        win.MessageLabel.Height = 80;
        win.MessageLabel.Owner.LocalPosition = new(0, 112, 0);
        return made;
    }
}
