using Kestrom.Engine.UserNameVerification;

namespace Quillmoor;

public sealed partial class UiWinPopupChangeUserName
{
    private const int CheckWidth = 156, FieldWidth = Kit.PopUpInside - CheckWidth - 12;

    [Layout(UiWindowStack.WinPrefabPath_UiWinPopupChangeUserName)]
    private static SceneObject Layout()
    {
        UiWinPopupChangeUserName win = new();
        SceneObject made = Kit.PopUp(win, null,
            Kit.Group("Choice", 0, 0,
                Kit.Field("Name", (FieldWidth - Kit.PopUpInside) / 2f, 0, FieldWidth).Into(out win.UserNameInput).Into(out win.UserNameInputLabel)
                    .CountingTo(SharedConstants.UserNameMaxUTF8Bytes, UserNameVerifier.LengthOf),
                Kit.Button("Check", (Kit.PopUpInside - CheckWidth) / 2f, 0, CheckWidth, Tone.Sky, win.OnClickIsExistButton, height: 54)
                    .Into(out win.IsExistButtonLabel)),
            Kit.Message("Rule", 23, Hue.Plum).Into(out win.NickNameBlockDescriptionLabel),
            Kit.Price("Price", 0, 0, CostType.Gem, out win.GemCost).Into(out win.ChangeNameGemCostLabel).With(win.GemCost),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClickCancelButton).Into(out win.CancelButtonLabel),
                Kit.Answer("OK", Tone.Honey, win.OnClickConfirmButton).Into(out win.ConfirmButtonLabel))).Into(out win.TitleLabel);
        win.UserNameInput.Changed = win.OnChangeTextInput;
        return made;
    }
}
