/*
 * Shows the party, the mastery gained and the rewards of a finished trip. Create stores the trip's
 * data before Init reads it, and Init hides the answer buttons. ShowResult plays the rewards,
 * marks the show as completed and then brings the buttons in. Both buttons end in Leave, which
 * does nothing before that mark is set. Closing runs returnParty, and a retry opens the ready
 * popup with the same spec, member ids and pushParty.
 */
namespace Quillmoor;

/// <summary>What a party has brought home. The same party can set off again from here.</summary>
public sealed class UiWinPopUpExplorationResult : UiWinPopUpResultBase
{
    private const int Height = 570, Gap = 12, HeadingFont = 25, GainFont = 35, Inside = 596, MostFinds = 6;
    private const float FindScale = .88f;

    public Label MainTitleLabel, MiddleGroupLabel, MasteryGainLabel, RetryButtonLabel, ExitButtonLabel;
    public StandardIconDefaultHolders PartyHolders;
    public SceneObject Answers;

    private ExplorationSpec partyExplorationSpec = null!;
    private List<long> partyMemberIdList = null!;
    /// <summary>
    /// This window runs returnParty itself but only hands pushParty on, to the ready popup of a
    /// retry.
    /// </summary>
    private IEnumerator<Wait> returnParty = null!, pushParty = null!;

    /// <param name="returnParty">Runs when the popup is left.</param>
    /// <param name="pushParty">Runs if the party sets off again.</param>
    public static UiWinPopUpExplorationResult Create(
        ExplorationResultInfo info, int learnt, ExplorationSpec spec, List<long> partyMemberIdList,
        IEnumerator<Wait> returnParty, IEnumerator<Wait> pushParty)
    {
        UiWinPopUpExplorationResult window = Push<UiWinPopUpExplorationResult>();
        window.partyExplorationSpec = spec;
        window.partyMemberIdList = partyMemberIdList;
        window.returnParty = returnParty;
        window.pushParty = pushParty;
        window.Init(info, learnt);
        window.Show();
        return window;
    }

    public override void Refresh()
    {
        // Another window may have claimed the escape key in the meantime, so it is claimed again
        // whenever this one is refreshed.
        TakeBackKey();
        base.Refresh();
    }

    public void OnExitButtonClicked() => Leave(then: null);

    /// <summary>
    /// The ids are passed on, not the heroes: the ready popup looks them up again and leaves out
    /// those who are not free.
    /// </summary>
    public void OnRetryButtonClicked() => Leave(() => UiWinPopUpExplorationReady.Create(partyExplorationSpec, pushParty, partyMemberIdList));

    protected override IEnumerator<Wait> ShowResult()
    {
        // The wait holds back the flag and the buttons until the rewards have been shown, and
        // Leave turns down exits and retries until then.
        yield return Wait.For(ItemReward!.ShowReward());
        IsCoroutineCompleted = true;
        PopIn(Answers);
    }

    /// <summary>However it leaves: until then nobody can set off from that place.</summary>
    protected override void OnClosedEvent() => Game.Run(returnParty);

    private void Init(ExplorationResultInfo info, int learnt)
    {
        Game.GlobalEffectSoundManager.PlayExploreResultPopUpSound();
        InitBaseWithAdditionalGemIcon(partyMemberIdList, info.RewardItems, info.RewardGem);
        PartyHolders.ShowHeroes(JobProcedure.FindWorkers(partyMemberIdList));
        MasteryGainLabel.Text = MasteryPointProcedure.GetGainLabel(learnt);
        ExitButtonLabel.Text = ConstString.UI_ExplorationResultExitButtonText;
        RetryButtonLabel.Text = ConstString.UI_ExplorationResultRetryButtonText;
        MainTitleLabel.Text = ConstString.UI_ExplorationComplete;
        MiddleGroupLabel.Text = ConstString.UI_ResultWinSubtitle;
        BottomGroupLabel!.Text = ConstString.UI_Exploration_MasteryPointIncreased;
        // Hidden until ShowResult brings them in after the rewards.
        Answers.Active = false;
        TakeBackKey();
    }

    private void TakeBackKey() => ExternalInputController.Instance?.SetEscapeKeyEvent(OnEscapeKeyPressed, this);

    private void OnEscapeKeyPressed()
    {
        // The handler stays registered while other windows lie on top, so it acts only when this
        // one is the topmost and otherwise passes the key to the game's own handler.
        if (WindowStack.Peek() == this) OnExitButtonClicked();
        else Game.OnEscapeKeyPressed();
    }

    private void Leave(Action? then)
    {
        // Stops an early exit during the reward show, and a second click or key press once the
        // window has left the stack.
        if (!IsCoroutineCompleted || !IsInStack) return;
        // The window is hidden before the next step, so a retry opens the ready popup after this
        // one has been told to go. The check for a new main quest comes last in both cases.
        Hide();
        then?.Invoke();
        CheckNewMainQuest();
    }

    [Layout("UI2/Window/Exploration/WinPopUpExplorationResult")]
    private static SceneObject Layout()
    {
        const int markSize = 48, gainWidth = 80;
        UiWinPopUpExplorationResult win = new();
        // The text for an empty result sits in the same object as the icons and is scaled down
        // with them to 88 percent.
        SceneObject finds = Kit.Rewards("Items", MostFinds).Scaled(FindScale).Into(out win.ItemReward)
            .With(Kit.Text("Nothing", HeadingFont, width: Inside, color: Hue.Second).Into(out win.NoRewardLabel));
        SceneObject rows = Kit.Vertical("Rows", Gap,
            HeroPicker.BuildPlaces(SharedConstants.FullWorkParty, out win.PartyHolders),
            Kit.Horizontal("Mastery", Gap,
                Kit.Picture("Mark", "compass", markSize),
                Kit.Text("Title", HeadingFont, width: Inside / 2, color: Hue.Second).Into(out win.BottomGroupLabel),
                Kit.Title("Gain", GainFont, width: gainWidth).Into(out win.MasteryGainLabel)),
            Kit.Title("Rewards", HeadingFont, width: Inside, color: Hue.Heading).Into(out win.MiddleGroupLabel),
            Kit.Card("Finds", Inside, StandardIconHandler.Size + Gap * 2, finds),
            Kit.Answers(
                Kit.Answer("Exit", Tone.Wood, win.OnExitButtonClicked).Into(out win.ExitButtonLabel),
                Kit.Answer("Retry", Tone.Leaf, win.OnRetryButtonClicked).Into(out win.RetryButtonLabel)).Taken(out win.Answers));
        // The window gets no close action, so leaving goes through the two answers or the escape
        // key, and thus through Leave.
        return Kit.Window(win, Kit.WindowWidth, Height, close: null, rows.At(0, -Gap)).Into(out win.MainTitleLabel);
    }

    /// <summary>
    /// The figure 4 serves both as the number of item kinds and as the largest party. The one empty
    /// enumerator can stand for both routines because it has no steps to use up.
    /// </summary>
    [Sample]
    private static void Sample()
    {
        const int finds = 4, count = 6;
        List<ItemInfo> items =
            [.. ItemSamples.Kinds(ItemSubCategory.Material).Take(finds).Select(kind => Game.ItemGenSpec.CreateMiscItem(kind, count).Pack())];
        List<long> party = [.. Game.PlayerData.HeroManager.AllHiredHeroes.Take(finds).Select(hero => hero.InstanceID)];
        IEnumerator<Wait> nothing = Enumerable.Empty<Wait>().GetEnumerator();
        Create(new() { RewardItems = items, RewardGem = 3 }, learnt: 2, Game.ExplorationSpec.GetSpec(1), party, nothing, nothing);
    }
}
