namespace Quillmoor;

/// <summary>
/// What a cleared stage has brought, and the ways back. Account and heroes get their experience while it is shown,
/// and the run is dissolved when it is left.
/// </summary>
public abstract partial class DungeonResultWindow : UiWinPopUpResultBase
{
    public Label TitleLabel, StageNameLabel, ExitButtonLabel;
    public Label? WorldMapButtonLabel;

    /// <summary>They come when the presentation has ended.</summary>
    public SceneObject Buttons;
    private int gold, accountExp, heroExp;

    protected StageData TargetStage { get; private set; } = null!;

    public override void Show()
    {
        TakeBackKey();
        base.Show();
    }

    /// <summary>A window that has covered this one has also ended the counting of gold.</summary>
    public override void Refresh()
    {
        base.Refresh();
        TakeBackKey();
        if (IsCoroutineCompleted) Gold!.SetValue(gold);
    }

    public override void OnButtonClicked_Base_Close() => OnClickedWorldMap();

    public void OnClickedWorldMap() => Leave(next: null);

    public void OnClickedReturn() => Leave(OpenStageSelection);

    public void OnEscapeKeyPressed()
    {
        if (WindowStack.Peek() == this) OnClickedReturn();
        else WindowStack.CloseTopWindow();
    }

    protected static List<long> MembersOf(long partyID) => Game.PlayerData.PartyManager.FindByID(partyID)?.HeroInstanceIdList ?? [];

    protected void Init(StageData stage, List<long> members, List<ItemInfo>? items, int totalGold, int totalAccountExp, int totalHeroExp)
    {
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        TargetStage = stage;
        gold = totalGold;
        accountExp = totalAccountExp;
        heroExp = totalHeroExp;
        InitBase(members, items);
        CentreRewards();
        TitleLabel.Text = ConstString.UI_DungeonResult_Title;
        StageNameLabel.Text = StageSpecNameProcedure.FindUiName(stage.StageSpec);
        ExitButtonLabel.Text = ConstString.UI_PopUpDungeonResultExit;
        WorldMapButtonLabel?.Text = ConstString.UI_DungeonResult_WorldMap;
        Buttons.Active = false;
    }

    /// <summary>Opens the mode's list of stages, if it still has any.</summary>
    protected abstract void OpenStageSelection();

    /// <summary>Dissolves the run and shows the world map; not before the presentation has ended.</summary>
    /// <param name="next">Opens what lies over the map.</param>
    protected void Leave(Action? next)
    {
        if (!IsCoroutineCompleted || CurrentState != WindowState.Open) return;
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        TargetStage.LevelData?.OnDungeonCleared();
        Hide();
        ShowDungeonMenu();
        next?.Invoke();
        CheckNewMainQuest();
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        Gold!.StartAnimation(gold);
        if (PlayerExp is not null) yield return Wait.For(PlayerExp.GainExp(accountExp));
        CheckNewMainQuest();
        if (PartyExp is not null) yield return Wait.For(PartyExp.GainedExp(heroExp));
        if (ItemReward is not null) yield return Wait.For(ItemReward.ShowReward());
        IsCoroutineCompleted = true;
        ShowButtons();
    }

    private void TakeBackKey() => ExternalInputController.Instance?.SetEscapeKeyEvent(OnEscapeKeyPressed, this);
}
