namespace Quillmoor;

/// <summary>A stage is cleared, or a quest done.</summary>
public sealed class UiSysMsgRequestClear : UiSystemMessageBase
{
    private const string Path = "UI2/SystemMessage/UiSysMsgRequestClear";
    private const float SlideSeconds = .2f;
    private static readonly Vector3 HidingPos = new(300, 0, 0);

    public Sprite RequestIcon;
    public Label RequestClearMessage;

    public static void CreateAndPushMessage(StageSpec stage) =>
        CreateAndPushMessage(string.Format(ConstString.UI_DungeonStageClearedNotiMsg, StageSpecNameProcedure.FindUiName(stage)));

    public static void CreateAndPushMessage(PubRequestSpec request)
    {
        CreateAndPushMessage(request is MainQuestSpec ? ConstString.UI_CompletedScenarioQuest : ConstString.UI_CompletedPubQuest);
        GameInstance.Instance.PlayerData.PubRequestDataManager.SetNewIcon();
    }

    public static void CreateAndPushMessage(AdventQuestSpec _) => CreateAndPushMessage(ConstString.UI_CompletedAdventQuest);

    public static void CreateAndPushMessage(string text)
    {
        UiSysMsgRequestClear message = Templates.Create<UiSysMsgRequestClear>(Path)!;
        message.RequestClearMessage.Text = text;
        message.Push();
    }

    public override void Show()
    {
        Owner.LocalPosition = HidingPos;
        Tween.Move(Owner, Vector3.Zero, SlideSeconds, Clock.Real);
    }

    public override void Hide() => Tween.Move(Owner, HidingPos, SlideSeconds, Clock.Real).Then(End);

    [Layout(Path)]
    private static SceneObject Layout()
    {
        UiSysMsgRequestClear win = new() { ShowingDurationSec = 2 };
        return new SceneObject("UiSysMsgRequestClear")
        {
            win,
            new Panel { Depth = 900, TakesTouches = false },
            Kit.Picture("Plank", 180, 330, "notice", 360, 76).With(
                Kit.Picture("Icon", -146, 0, "scroll", 48).Into(out win.RequestIcon),
                Kit.Text("Message", -112, 0, 23, "", 270, pivot: Pivot.Left).Into(out win.RequestClearMessage)),
        };
    }
}
