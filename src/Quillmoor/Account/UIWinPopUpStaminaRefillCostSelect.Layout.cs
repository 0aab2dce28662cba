/*
 * Builds the popup that asks how to pay for stamina: two selectable rows above Cancel and OK. The
 * window object comes first, because the rows and answers bind to its handlers and fill its
 * fields.
 */
namespace Quillmoor;

public sealed partial class UIWinPopUpStaminaRefillCostSelect
{
    [Layout("UI2/Window/PopUp/WinPopUpStaminaRefillCostSelect")]
    private static SceneObject Layout()
    {
        UIWinPopUpStaminaRefillCostSelect win = new();
        return Form(win,
            Kit.Vertical("Ways to pay", gap: 12,
                UISelectBoxListItem.Build("Gems", Kit.PopUpInside, win.OnClicked_Gem, out win.UseGemItem),
                UISelectBoxListItem.Build("Friendship points", Kit.PopUpInside, win.OnClicked_FriendshipPoint, out win.UseFriendshipItem)),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClicked_Cancel).Into(out win.CancelButtonLabel),
                Kit.Answer("OK", Tone.Leaf, win.OnClicked_OK).Into(out win.ConfirmButtonLabel)));
    }

    [Sample]
    private static void Sample() => Create(null, null);
}
