/*
 * Lets the player choose party and help item for one round and starts the run. Create keeps status
 * and round, which the enter button needs later. From there the way splits: whoever has a wave to
 * skip goes on to the play setting window, the others go straight to Enter. That window calls
 * Enter too, so both ways start the run alike.
 */
namespace Quillmoor;

/// <summary>The party with its reserves and the help item for a round of the endless dungeon.</summary>
public sealed class UiWinPopupInfiniteDungeonPartySelection : UIWinPopUpDungeonPartySelection
{
    /// <summary>Below this best wave there is nothing to skip.</summary>
    private const int LeastWaveToSkip = 2;

    public Label CandidateHeroLabel;
    private InfiniteStatusInfo _info = null!;
    private int _round;

    protected override SavedPartyList PartyList => DataManager.InfinitePartyList;

    /// <summary>
    /// The remembered ID is looked up among the saved parties, as its party may be gone; 0 then
    /// stands for none.
    /// </summary>
    protected override long RecentPartyID =>
        DataManager.FindInfinitePartyByInstanceID(DataManager.RecentPartyIDOnInfinite) is { } recent ? recent.InstanceID : 0;

    public static UiWinPopupInfiniteDungeonPartySelection Create(InfiniteStatusInfo statusInfo, StageSpec sSpec, int round)
    {
        var window = Push<UiWinPopupInfiniteDungeonPartySelection>();
        window.Init(statusInfo, sSpec, round);
        window.Show();
        return window;
    }

    /// <summary>Starts the run. The server learns first which party was used, as requests are answered in their order.</summary>
    /// <param name="skipWaveHeroes">Those of the heroes who stay behind.</param>
    public static void Enter(UIWinPopUpDungeonControlInterface partyControl, int round, List<HeroData> heroes, List<HeroData> skipWaveHeroes,
        long partyID, ItemInstance? helpItem)
    {
        // The controller gets round, heroes and skippers before the dungeon is requested.
        Game.InfiniteDungeonController.InitInfo(round, heroes, skipWaveHeroes);
        // The ID is remembered here when the server has answered. Entering doesn't wait for that.
        Game.NetworkEnvironment.InBackground(
            () => Game.Network.InfiniteParty.UpdateRecentFormation(partyID, () => DataManager.SetRecentPartyIDOnInfinite(partyID)));
        partyControl.EnterDungeonRequest(heroes, partyID, isUseTicket: false, helpItem, isInvokedFromTutorial: false);
        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
    }

    /// <summary>
    /// The changed party comes back through OnPartyModified when the other window closes.
    /// </summary>
    public override void OnPartyModifyButtonClicked() =>
        UiWinPopupInfinitePartyModification.Create(form!, needStatus: true).OnClosed += OnPartyModified;

    public override void ConditionCheckSuccessHandler() => OnClickedEnterButton();

    public void OnClickedEnterButton()
    {
        if (!HasHeroes()) return;
        // A best wave of 1 goes straight in with nobody staying behind; from 2 on the setting
        // window opens. The heroes are passed as a new list, so later changes to enteredPartyList
        // don't reach the run.
        if (_info.MaxWave >= LeastWaveToSkip) UiWinPopupInfinitePlaySetting.Create(_info, partyControl!, _round, form!, HelpItem);
        else Enter(partyControl!, _round, [.. enteredPartyList], skipWaveHeroes: [], form!.InstanceID, HelpItem);
    }

    private void Init(InfiniteStatusInfo info, StageSpec sSpec, int round)
    {
        _info = info;
        _round = round;
        Init(sSpec);
        MainTitleLabel.Text = string.Format(ConstString.UI_InfiniteResult_RoundTitle, round);
        CandidateHeroLabel.Text = ConstString.UI_Infinite_CandidateHero;
    }

    [Layout("UI2/Window/DungeonPartySelection/WinPopupInfiniteDungeonPartySelection")]
    private static SceneObject Layout()
    {
        UiWinPopupInfiniteDungeonPartySelection win = new();
        SceneObject reserves = PartyKit.ReservesCard(out win.CandidateHeroLabel, out List<SceneObject> places);
        SceneObject made = Form(win, [reserves], [Foot(win, price: null, new CheckBusyHero())]);
        // Added after Form, so that the reserves' holders follow those already in the list.
        win.PartyFormation.IconHolders.AddRange(places);
        return made;
    }

    [Sample]
    private static void Sample()
    {
        // Round 2 fits the sample status, in which round 1 has been played.
        PartySamples.OwnFormations();
        Create(InfiniteSamples.Status(), Game.InfiniteDungeonDataManager.GetStageSpec(), round: 2);
    }
}
