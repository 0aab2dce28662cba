/*
 * Shows one quest as a row with a mark, a title and a condition, or with a notice in their place.
 * Build lays out the labels once, and OnSetItemData fills them for whatever quest the row is
 * given, so the same row can show a commission, a started main quest, a new one or a locked one.
 * Progress and state are read from the player's data at that moment, and a later change shows only
 * when the data is set again.
 */
namespace Quillmoor;

/// <summary>A quest in the inn's list. A tap leads to the pub.</summary>
public sealed class QuestListItem : BaseListItem
{
    public const int Width = 276, Cell = 92;

    /// <summary>
    /// TextWidth comes to 276 - 28 - 4 = 244, which leaves 4 free at the right edge of the row.
    /// </summary>
    private const int DoneMarkSize = 20, OpenMarkSize = 10, MarkWidth = 28, TextWidth = Width - MarkWidth - 4, TitleY = 28, ConditionHeight = 54;

    private static readonly Color CommissionColor = Hue.Better, MainQuestColor = Hue.Heading, MainQuestDoneColor = Hue.Gain;

    public Label QuestTitle, PointLabel, QuestCondition, NotifyMessage, NewLabel, NewQuestLabel;

    /// <param name="Request">Null for the main quest.</param>
    public sealed record QuestListData(PubRequest? Request);

    public static SceneObject Build()
    {
        // Positions count from the middle of the row: the text starts at 28 - 138 = -110, and the
        // mark is centred in the strip before it, at -124.
        const float left = MarkWidth - Width / 2f, conditionY = TitleY - 16;
        QuestListItem row = new();
        return Kit.Box("Quest", Width, Cell,
            Kit.Text("Point", DoneMarkSize).At(left - MarkWidth / 2f, TitleY).Into(out row.PointLabel),
            Heading("Name").Into(out row.QuestTitle),
            Body("Condition").Into(out row.QuestCondition),
            Heading("New").Into(out row.NewLabel),
            Body("New quest").Into(out row.NewQuestLabel),
            Kit.Text("Notice", 21, width: TextWidth, height: Cell).Into(out row.NotifyMessage))
            .With(new Button { Clicked = row.OnItemClicked }).With(row);

        static SceneObject Heading(string name) =>
            Kit.Text(name, 22, width: TextWidth, pivot: Pivot.Left, color: MainQuestColor).At(left, TitleY);

        // Hangs from its top at 12, so a height of 54 ends at -42, just inside the row's lower
        // edge at -46.
        static SceneObject Body(string name) =>
            Kit.Text(name, 19, width: TextWidth, height: ConditionHeight, pivot: Pivot.TopLeft).At(left, conditionY);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // Each state fills only some of the labels, and several share a place, so what the row
        // showed before must go first or the texts would overlap.
        QuestTitle.Text = PointLabel.Text = QuestCondition.Text = NotifyMessage.Text = NewLabel.Text = NewQuestLabel.Text = "";
        if (((QuestListData)obj).Request is { } commission) ShowQuest(
            commission.Spec, commission.CurrentProgress, commission.IsGoalReached, CommissionColor, CommissionColor);
        else ShowMainQuest(Game.PlayerData.MainQuestDataManager);
    }

    public void OnItemClicked() => UiWinPub.Create();

    /// <summary>
    /// The order of the cases matters: with no current quest all are cleared, an instance ID other
    /// than 0 means that the quest has been started, and only then is it asked whether it can be
    /// started. A quest that is still locked shows its opening condition, which is empty for one
    /// that appears by the main scenario.
    /// </summary>
    private void ShowMainQuest(MainQuestDataManager story)
    {
        if (story.CurrentQuestSpec is not { } quest)
        {
            NotifyMessage.Text = ConstString.UI_MainQuestAllClearedTitle;
        }
        else if (story.CurrentInstanceID != 0)
        {
            ShowQuest(quest, story.CurrentProgress, story.CheckQuestCompleted(quest, story.CurrentProgress), MainQuestColor, MainQuestDoneColor);
        }
        else if (story.IsActivated(quest))
        {
            NewLabel.Text = ConstString.UI_MainQuestNew;
            NewQuestLabel.Text = ConstString.UI_MainQuestAvailable;
        }
        else
        {
            NotifyMessage.Text = RequestConditionStringMaker.GetOpenCondition(quest);
        }
    }

    /// <summary>
    /// Only the mark takes doneColor; the title keeps its color. A commission passes the same color
    /// for both, so its mark changes only in sign and size.
    /// </summary>
    private void ShowQuest(PubRequestSpec spec, int progress, bool isDone, Color color, Color doneColor)
    {
        PointLabel.Text = isDone ? "✓" : "●";
        PointLabel.FontSize = isDone ? DoneMarkSize : OpenMarkSize;
        PointLabel.Color = isDone ? doneColor : color;
        QuestTitle.Text = Game.PubRequestTitleLang.FindByName(spec.UiNameID);
        QuestTitle.Color = color;
        // Also a finished quest passes false here, because its items have not been handed in yet
        // and the real holdings should be shown.
        QuestCondition.Text = RequestConditionStringMaker.GetClearCondition(spec, isCompleted: false, progress);
    }
}
