namespace Quillmoor;

/// <summary>Base of the windows that present what a run has earned. A layout leaves out the panels that it doesn't need.</summary>
public abstract class UiWinPopUpResultBase : UiWindow
{
    private const float PopFrom = .85f, PopSeconds = .2f;

    public Label? TopGroupLabel, BottomGroupLabel;
    public UiPlayerExpResult? PlayerExp;
    public UiHeroPartyExpResult? PartyExp;
    public UiPointEarningAnimator? Gold;
    public UiItemRewardResult? ItemReward;
    public Label? NoRewardLabel;

    /// <summary>The presentation has ended; tutorials wait for it.</summary>
    public bool IsCoroutineCompleted { get; protected set; }

    public override void Show()
    {
        base.Show();
        RunPausing(PresentWhenOpen());
    }

    public void InitBase(List<long> partyMember, List<ItemInfo>? rewardItems) => InitBaseWithAdditionalGemIcon(partyMember, rewardItems, 0);

    /// <param name="gem">Shown after the items, if there are any.</param>
    public void InitBaseWithAdditionalGemIcon(List<long> partyMember, List<ItemInfo>? rewardItems, int gem)
    {
        TopGroupLabel?.Text = ConstString.UI_ResultWinTitle;
        BottomGroupLabel?.Text = ConstString.UI_ResultWinSubtitle;
        PlayerExp?.Init();
        Gold?.SetEmpty();
        PartyExp?.Init(partyMember);
        bool showsItems = ItemReward is not null && rewardItems is { Count: > 0 };
        if (showsItems) ItemReward!.Init(rewardItems!, gem);
        NoRewardLabel?.Text = showsItems ? "" : ConstString.UI_NoRewardItems;
    }

    public void CheckNewMainQuest()
    {
        if (PlayerExp is not null) Game.PlayerData.MainQuestDataManager.CheckNewMainQuest();
    }

    public void ShowDungeonMenu()
    {
        if (Game.GlobalObjects.DungeonBottomMenu is { MenuStatus: false } menu) menu.ShowBottomMenu();
    }

    /// <summary>For the ways out, which come when the presentation has ended: before, nobody could leave by them.</summary>
    protected static void PopIn(SceneObject buttons)
    {
        buttons.Active = true;
        buttons.Scaled(PopFrom);
        Tween.Scale(buttons, Vector3.One, PopSeconds, Clock.Real, Ease.OutBack);
    }

    /// <summary>Begins when the window is open, and rests while another window hides it.</summary>
    protected abstract IEnumerator<Wait> ShowResult();

    private IEnumerator<Wait> PresentWhenOpen()
    {
        yield return Wait.Until(() => CurrentState == WindowState.Open);
        yield return Wait.For(ShowResult());
    }
}
