/*
 * Announces cleared stages and finished quests on a plank. The overloads choose the text and, for
 * quests, a check that the news still holds; all end in the last one, which fills the plank and
 * queues it. The icon stays as the layout made it.
 */
namespace Quillmoor;

/// <summary>A stage is cleared, or a quest done.</summary>
public sealed class UiSysMsgRequestClear() : UiSysMsgPlank(hidingX: 300)
{
    private const string Path = "UI2/SystemMessage/UiSysMsgRequestClear";

    public Sprite RequestIcon;
    public Label RequestClearMessage;

    private static PlayerData Data => Game.PlayerData;

    /// <summary>
    /// Has neither check nor subject, so it cannot go stale and is not dropped as a duplicate.
    /// </summary>
    public static void CreateAndPushMessage(StageSpec stage) =>
        CreateAndPushMessage(string.Format(ConstString.UI_DungeonStageClearedNotiMsg, StageSpecNameProcedure.FindUiName(stage)));

    public static void CreateAndPushMessage(PubRequestSpec request)
    {
        // Happens even if the message itself is then dropped because one about the same request is
        // waiting.
        Data.PubRequestDataManager.SetNewIcon();
        switch (request)
        {
            case EventQuestSpec quest:
                // Where a choice follows, its giver comes to the player.
                bool leadsToChoice = quest.DropSetType == MainQuestDropsetType.Branch;
                // The check runs again before showing and on each frame while the plank stands.
                // Once another quest is the started one, a waiting message is destroyed unseen and
                // a visible one slides out.
                CreateAndPushMessage(leadsToChoice ? ConstString.UI_QuestCompleteTitle : ConstString.UI_CompletedEventQuest,
                    () => Data.EventQuestDataManager.StartedQuest == request, request);
                break;
            case MainQuestSpec:
                CreateAndPushMessage(ConstString.UI_CompletedScenarioQuest, () => Data.MainQuestDataManager.StartedQuest == request, request);
                break;
            default:
                CreateAndPushMessage(ConstString.UI_CompletedPubQuest,
                    () => Data.PubRequestDataManager.AcceptedCommissions.Exists(commission => commission.Spec == request), request);
                break;
        }
    }

    public static void CreateAndPushMessage(AdventQuestSpec quest) =>
        CreateAndPushMessage(ConstString.UI_CompletedAdventQuest, () => Data.AdventQuestDataManager.StartedSpec == quest, quest);

    /// <param name="isCurrent">Whether a request still waits to be handed in.</param>
    /// <param name="subject">The request that has nothing new to say while this waits or is read.</param>
    public static void CreateAndPushMessage(string text, Func<bool>? isCurrent = null, object? subject = null)
    {
        UiSysMsgRequestClear message = Templates.Create<UiSysMsgRequestClear>(Path)!;
        message.RequestClearMessage.Text = text;
        // Without a check the default stays, which always answers true.
        if (isCurrent is not null) message.IsCurrent = isCurrent;
        // Must be set before Push, which compares it by reference with the queued messages and
        // destroys this one on a match.
        message.Subject = subject;
        message.Push();
    }

    [Layout(Path)]
    private static SceneObject Layout()
    {
        // With 2 seconds the base class counts the plank as read after 1; cut short earlier, it
        // comes again.
        UiSysMsgRequestClear win = new() { ShowingDurationSec = 2 };
        return win.Form(out win.RequestIcon, out win.RequestClearMessage);
    }
}
