/*
 * Confirms a finished level-up. Create looks up the row of the given id, draws its grid, name and
 * effects, and shows the window once all texts are set. It changes no data, and its one button
 * closes it; the reinforcement window opens it after the server call has come back.
 */
namespace Quillmoor;

/// <summary>Shows a formation at the level that it has just reached.</summary>
public sealed class UIWinPopUpFormationReinforceComplete : UiWindow
{
    private const int ShowcaseHeight = 260, BuffFont = 24;

    public Label MainTitleLabel, FormationNameLabel, FormationBuffLabel, ConfirmButtonLabel;
    public StandardIconDefaultHolders FormationHolder;

    public static UIWinPopUpFormationReinforceComplete Create(int specID)
    {
        var window = Push<UIWinPopUpFormationReinforceComplete>();
        // Each level of a formation has its own id, so the caller must pass the id of the new
        // level; the former one would show the former effects.
        FormationSpec spec = Game.FormationSpecManager.FindByIndex(specID)!;
        FormationDisplay.Draw(window.FormationHolder, spec);
        window.MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        // The level fills the first slot of the text and the name the second, so at level 3 the
        // {0} becomes 3; a translated text must keep these numbers.
        window.FormationNameLabel.Text = string.Format(ConstString.UI_FloorReinforceResultLabel, spec.Lv, FormationDisplay.NameOf(spec));
        window.FormationBuffLabel.Text = FormationBuffStringMaker.GetFormationBuffString(spec);
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.Show();
        return window;
    }

    [Layout("UI2/Window/Formation/WinPopUpFormationReinforceComplete")]
    private static SceneObject Layout()
    {
        UIWinPopUpFormationReinforceComplete win = new();
        return Kit.PopUp(win, null,
            Kit.Showcase("Formation", ShowcaseHeight, PartyKit.SmallGrid("Grid", out win.FormationHolder)),
            Kit.Message("Name").Into(out win.FormationNameLabel),
            Kit.Message("Effects", BuffFont, Hue.Plum).Into(out win.FormationBuffLabel),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel))).Into(out win.MainTitleLabel);
    }

    [Sample]
    private static void Sample() => Create(PartySamples.Formation().UniqueID);
}
