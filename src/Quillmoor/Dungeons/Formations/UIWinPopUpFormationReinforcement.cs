/*
 * Offers one level-up of a formation. Create stores the callback, lets Init fill in both levels
 * and the price, and shows the window. The OK button is guarded by the gold cost; when that check
 * passes, ConditionCheckSuccessHandler requests the level-up, and its completion tells the opener
 * the new id, hides this window and opens the one that shows the result.
 */
namespace Quillmoor;

/// <summary>Compares a formation with its next level, and buys that with gold.</summary>
public sealed class UIWinPopUpFormationReinforcement : UiWindow, IConditionCheckTarget
{
    /// <summary>
    /// Two cards and the gap between them fill the inside of the pop-up: an inside of 508 would
    /// give cards of (508 - 8) / 2 = 250 and texts of 226.
    /// </summary>
    private const int Gap = 8, CardWidth = (Kit.PopUpInside - Gap) / 2, CardHeight = 132, TextWidth = CardWidth - 24, BuffHeight = 64;
    private const int NameFont = 23, BuffFont = 21;

    public Label MainTitleLabel, BeforeFormationNameLabel, AfterFormationNameLabel, ReinforceButtonLabel, CancelButtonLabel;

    /// <summary>Now, and at the next level.</summary>
    public List<Label> BuffString = [];
    public StandardIconDefaultHolders FormationHolder;
    public CheckCost NecessaryGold;
    private FormationSpec nextSpec = null!;
    private Action<int>? callbackHandler;

    /// <param name="callback">Gets the id of the new row.</param>
    public static UIWinPopUpFormationReinforcement Create(FormationSpec spec, Action<int>? callback)
    {
        UIWinPopUpFormationReinforcement window = Push<UIWinPopUpFormationReinforcement>();
        window.callbackHandler = callback;
        window.Init(spec);
        window.Show();
        return window;
    }

    /// <summary>
    /// Only the next level is kept, so the id of the present one is taken as one less: for a next
    /// row 12 the request names 11. This holds only while the levels of a formation have
    /// consecutive ids.
    /// </summary>
    public void ConditionCheckSuccessHandler() => Game.PlayerData.FormationDataManager.LevelupFormation(nextSpec.UniqueID - 1, () =>
    {
        // Comes before the windows change, so the opener's list already holds the new level by the
        // time this one is gone. The callback may be null, as in the sample.
        callbackHandler?.Invoke(nextSpec.UniqueID);
        Hide();
        UIWinPopUpFormationReinforceComplete.Create(nextSpec.UniqueID);
    });

    private void Init(FormationSpec spec)
    {
        // The formation must have a next level, as the cost and the right-hand card are read from
        // it; FormationListItem checks this before it opens the window.
        nextSpec = Game.FormationSpecManager.FindNextLevel(spec)!;
        MainTitleLabel.Text = ConstString.UI_ItemReinforceMenuText;
        ReinforceButtonLabel.Text = ConstString.Confirm;
        CancelButtonLabel.Text = ConstString.Cancel;
        FormationDisplay.Draw(FormationHolder, spec);
        NecessaryGold.SetAmount(nextSpec.GoldCost);
        BeforeFormationNameLabel.Text = FormationDisplay.LevelAndNameOf(spec);
        AfterFormationNameLabel.Text = BBCodeProcedure.SetBBCode(BBCodeType.Blue, FormationDisplay.LevelAndNameOf(nextSpec));
        // Index 0 is the left card and 1 the right one. Only the new level gets its effects in
        // blue, matching its blue name.
        BuffString[0].Text = FormationBuffStringMaker.GetFormationBuffStringForReinforce(spec, isBlue: false);
        BuffString[1].Text = FormationBuffStringMaker.GetFormationBuffStringForReinforce(nextSpec, isBlue: true);
    }

    [Layout("UI2/Window/Formation/WinPopUpFormationReinforcement")]
    private static SceneObject Layout()
    {
        UIWinPopUpFormationReinforcement win = new();
        return Kit.PopUp(win, null,
            PartyKit.SmallGrid("Grid", out win.FormationHolder),
            Kit.Horizontal("Levels", Gap,
                Level("Before", "card", out win.BeforeFormationNameLabel), Level("After", "card-chosen", out win.AfterFormationNameLabel)),
            Kit.Price("Price", CostType.Gold, out win.NecessaryGold, width: 230),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel),
                Kit.Answer("OK", Tone.Leaf).Guarded(win.NecessaryGold).Into(out win.ReinforceButtonLabel))).Into(out win.MainTitleLabel);

        SceneObject Level(string name, string card, out Label title)
        {
            SceneObject effects = Kit.Text("Effects", BuffFont, width: TextWidth, height: BuffHeight, color: Hue.Plum).Into(out Label label);
            // The labels are added in the order in which Layout calls Level, and C# evaluates
            // arguments from left to right. Swapping the two calls would put the effects under the
            // wrong level.
            win.BuffString.Add(label);
            return Kit.Picture(name, card, CardWidth, CardHeight)
                .With(Kit.Vertical("Words", Gap, Kit.Title("Name", NameFont, width: TextWidth).Into(out title), effects));
        }
    }

    [Sample]
    private static void Sample() => Create(PartySamples.Formation(), callback: null);
}
