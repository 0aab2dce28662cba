/*
 * Builds the rename popup: the name field with its check button, the rule on changes, the gem
 * price and the two answers.
 */
namespace Quillmoor;

public sealed partial class UiWinPopupChangeUserName
{
    [Layout("UI2/Window/Account/WinPopupChangeUserName")]
    private static SceneObject Layout()
    {
        // The field takes the width that the check button and the gap leave over.
        const int gap = 12, checkWidth = 156, fieldWidth = Kit.PopUpInside - checkWidth - gap;
        UiWinPopupChangeUserName win = new();
        // In the price row, Price sets GemCost through its out parameter before With reads it, so
        // the order of that chain matters.
        return Kit.PopUp(win, null,
            Kit.Horizontal("Choice", gap,
                Kit.Field("Name", fieldWidth, TextRule.UserName).Into(out win.UserNameInput).Into(out win.UserNameInputLabel),
                Kit.Button("Check", checkWidth, Tone.Sky, win.OnClickIsExistButton, height: 54).Into(out win.IsExistButtonLabel)),
            Kit.Message("Rule", 23, Hue.Plum).Into(out win.NickNameBlockDescriptionLabel),
            Kit.Price("Price", CostType.Gem, out win.GemCost).Into(out win.ChangeNameGemCostLabel).With(win.GemCost),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClickCancelButton).Into(out win.CancelButtonLabel),
                Kit.Answer("OK", Tone.Honey, win.OnClickConfirmButton).Into(out win.ConfirmButtonLabel))).Into(out win.TitleLabel);
    }
}
