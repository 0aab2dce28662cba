namespace Quillmoor;

/// <summary>A stage is cleared, or a quest done.</summary>
public sealed class UiSysMsgRequestClear() : UiSysMsgPlank(hidingX: 300)
{
    private const string Path = "UI2/SystemMessage/UiSysMsgRequestClear";

    public Sprite RequestIcon;
    public Label RequestClearMessage;

    public static void CreateAndPushMessage(StageSpec stage) =>
        CreateAndPushMessage(string.Format(ConstString.UI_DungeonStageClearedNotiMsg, StageSpecNameProcedure.FindUiName(stage)));

    public static void CreateAndPushMessage(PubRequestSpec request)
    {
        GameInstance.Instance.PlayerData.PubRequestDataManager.SetNewIcon();
        CreateAndPushMessage(request switch
        {
            EventQuestSpec => ConstString.UI_CompletedEventQuest,
            MainQuestSpec => ConstString.UI_CompletedScenarioQuest,
            _ => ConstString.UI_CompletedPubQuest,
        });
    }

    public static void CreateAndPushMessage(AdventQuestSpec _) => CreateAndPushMessage(ConstString.UI_CompletedAdventQuest);

    public static void CreateAndPushMessage(string text)
    {
        UiSysMsgRequestClear message = Templates.Create<UiSysMsgRequestClear>(Path)!;
        message.RequestClearMessage.Text = text;
        message.Push();
    }

    [Layout(Path)]
    private static SceneObject Layout()
    {
        UiSysMsgRequestClear win = new() { ShowingDurationSec = 2 };
        return win.Form(out win.RequestIcon, out win.RequestClearMessage);
    }
}
