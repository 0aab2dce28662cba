/*
 * Switches the opened board between three states: to be taken, running, and ready to be handed in.
 * Init sets the texts that stay the same for a quest, and Show then sets the buttons, their marks
 * and the goal line. Init has to come first, as the goal line of a received quest is made from the
 * stored spec.
 */
namespace Quillmoor;

/// <summary>The board while its quest can be taken, runs, or can be handed in.</summary>
public sealed class UiWinPubMainQuestControllerOpenedGroup : SceneComponent
{
    public Label QuestSimpleExplain, QuestClearCondition, DetailViewButtonLabel, StartButtonLabel, CompleteButtonLabel;
    public SceneObject DetailViewButton, StartButton, CompleteButton;
    public QuestNotiIconControl StartNotiIcon, CompleteNotiIcon;

    private MainQuestSpec? spec;

    public void Init(MainQuestSpec quest)
    {
        spec = quest;
        QuestSimpleExplain.Text = Game.PubRequestTitleLang.FindByName(quest.UiNameID);
        DetailViewButtonLabel.Text = ConstString.UI_PubCommissionDetailView;
        StartButtonLabel.Text = ConstString.UI_MainQuestReceive;
        CompleteButtonLabel.Text = ConstString.UI_PubCommissionGetReward;
    }

    /// <summary>
    /// Not received shows Take alone, whatever isCompleted says; received shows Details, and
    /// Collect as well once completed.
    /// </summary>
    public void Show(bool isReceived, bool isCompleted)
    {
        Owner.Active = true;
        DetailViewButton.Active = isReceived;
        StartButton.Active = !isReceived;
        // Each mark copies the state of its button, so the button has to be set first.
        StartNotiIcon.SetShown(StartButton.Active);
        CompleteButton.Active = isReceived && isCompleted;
        CompleteNotiIcon.SetShown(CompleteButton.Active);
        QuestClearCondition.Text = isReceived
            ? string.Format(ConstString.UI_QuestClearConditionFormat, RequestConditionStringMaker.GetClearCondition(
                spec!, isCompleted: false, Game.PlayerData.MainQuestDataManager.CurrentProgress))
            : BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_QuestNotReceived);
    }

    public void ShowNotReceived() => Show(isReceived: false, isCompleted: false);

    public void ShowReceived() => Show(isReceived: true, isCompleted: false);

    public void ShowComplete() => Show(isReceived: true, isCompleted: true);

    public void Hide() => Owner.Active = false;
}
