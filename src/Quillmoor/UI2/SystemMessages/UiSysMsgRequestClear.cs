namespace Quillmoor;

/// <summary>A stage is cleared, or a quest done.</summary>
public sealed class UiSysMsgRequestClear : UiSystemMessageBase
{
    private const string Path = "UI2/SystemMessage/UiSysMsgRequestClear";
    private const float SlideSeconds = .2f;

    /// <summary>On the dungeon screen it lies at the very foot, below the buttons of a victory and of its result.</summary>
    private const float FootY = -604, FootScale = .8f;

    private static readonly Vector3 HidingPos = new(300, 0, 0);

    public SceneObject Plank;
    public Sprite RequestIcon;
    public Label RequestClearMessage;

    public static void CreateAndPushMessage(StageSpec stage) =>
        CreateAndPushMessage(string.Format(ConstString.UI_DungeonStageClearedNotiMsg, StageSpecNameProcedure.FindUiName(stage)));

    public static void CreateAndPushMessage(PubRequestSpec request)
    {
        GameInstance.Instance.PlayerData.PubRequestDataManager.SetNewIcon();
        CreateAndPushMessage(request is MainQuestSpec ? ConstString.UI_CompletedScenarioQuest : ConstString.UI_CompletedPubQuest);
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
        if (MainUiConnector.Instance.CurrentView == ScreenType.ScenarioDungeon) Plank.At(0, FootY).Scaled(FootScale);
        Owner.LocalPosition = HidingPos;
        Slide(Vector3.Zero, 1);
    }

    public override void Hide() => Slide(HidingPos, 0).Then(End);

    /// <summary>The plank is wider than its way, so it also fades.</summary>
    private Tween Slide(Vector3 to, float alpha)
    {
        Tween.Fade(Owner.Get<Panel>()!, alpha, SlideSeconds, Clock.Real);
        return Tween.Move(Owner, to, SlideSeconds, Clock.Real);
    }

    [Layout(Path)]
    private static SceneObject Layout()
    {
        UiSysMsgRequestClear win = new() { ShowingDurationSec = 2 };
        return new SceneObject("UiSysMsgRequestClear")
        {
            win,
            new Panel { Depth = PanelDepth, TakesTouches = false, Alpha = 0 },
            Kit.Picture("Plank", 0, -420, "notice", 580, 84).Taken(out win.Plank).With(
                Kit.Picture("Icon", -238, 4, "scroll", 64).Into(out win.RequestIcon),
                Kit.Text("Message", 28, 1, 25, "", 456).Into(out win.RequestClearMessage)),
        };
    }
}
