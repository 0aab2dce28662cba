/*
 * Lets the player tick heroes for a request, shows what they bring and sends them off. Create
 * stores the request and calls Init, which fills the list with the heroes who fit. Each click
 * changes selectedHeroList, from which ShowChoice works out reward and count anew. On confirming,
 * Objection looks for a reason against the trade; without one a question follows, and its yes
 * leads to Send. A tutorial hero changes the list, the question, some checks and what happens
 * afterwards.
 */
namespace Quillmoor;

/// <summary>Chooses the heroes who leave with the broker.</summary>
public sealed partial class UiWinMercenaryTrade : UiWindow, IOwnedThingsView
{
    /// <summary>Up to this main quest the inn needs a hero of the first grade.</summary>
    private const int LastQuestForGrade1 = 22;

    public Label TradeInfoTitle, WarningMessage, HeroLockWarningLabel, ClientName, DetailDescriptionLabel, RewardTitleLabel;
    public Label HonorPointReward, GemReward, CandidateListTitle, CancelButtonText, SendButtonText;
    public SceneObject EmptyCandidatesMessageGroup, OKButtonForTutorial, RewardRow, GemPurse;
    public InventoryControllerHero HeroController;

    /// <summary>
    /// The list is also handed to the HeroController, so it is changed in place and never replaced.
    /// </summary>
    private readonly List<HeroData> selectedHeroList = [];
    private MercenaryBrokerSpec tradeSpec = null!;
    /// <summary>
    /// Null outside the tutorial, and the test for it is what tells the two modes apart.
    /// </summary>
    private HeroData? tutoHero;

    /// <summary>
    /// Summed up afresh at each reading from grade and level, so it cannot fall behind the
    /// selection.
    /// </summary>
    private int Honor => selectedHeroList.Sum(hero => CommonCalculator.TradeHeroRewardHonorPoint(
        Game.QuillmoorConstantSpecManager.Constants, tradeSpec, hero.HeroSpec.Grade, hero.CurrentLevel));

    /// <summary>
    /// Paid per hero whatever the grade: 5 gems and three heroes make 15.
    /// </summary>
    private int Gems => tradeSpec.Gem * selectedHeroList.Count;

    public static UiWinMercenaryTrade Create(MercenaryBrokerSpec spec, HeroData? tutoHero)
    {
        UiWinMercenaryTrade window = Push<UiWinMercenaryTrade>();
        // Both fields must be set before Init, which reads them for the texts, the filter and the
        // choice of list.
        window.tradeSpec = spec;
        window.tutoHero = tutoHero;
        window.Init();
        window.Show();
        return window;
    }

    /// <summary>The pointer of the tutorial leads through a question of its own.</summary>
    public void OnConfirmButtonClicked()
    {
        // An objection ends the attempt with a message and leaves the window and the selection as
        // they are.
        if (Objection() is { } objection) UiWinSimpleNotification.CreateA1(objection);
        else if (tutoHero is null) PreciousProcedure.ConfirmFarewell(selectedHeroList, string.Join(", ", Gains()), Send);
        else UiWinSimpleConfirm.CreateB1(BBCodeProcedure.SetBBCode(BBCodeType.Red, ConstString.UI_Mercenary_WarningConfirm), Send);
    }

    /// <summary>New gear can make a hero fit the request, or fit no more.</summary>
    public void ReadAgain()
    {
        // The tutorial's list is fixed, so changes elsewhere do not touch it.
        if (tutoHero is not null) return;
        // Heroes no longer free or fitting leave the selection before the list is read again, so
        // that icons and totals agree.
        selectedHeroList.RemoveAll(hero => !HeroProcedure.IsStillFree(hero) || !IsWanted(hero));
        HeroController.ReadAgain();
        ShowWhetherEmpty();
        ShowChoice();
    }

    private void Init()
    {
        TradeInfoTitle.Text = ConstString.UI_MercenaryTradeTitle;
        WarningMessage.Text = ConstString.UI_Mercenary_Warning;
        RewardTitleLabel.Text = ConstString.Reward;
        CandidateListTitle.Text = ConstString.UI_Mercenary_CandidateListLabel;
        CancelButtonText.Text = ConstString.Cancel;
        ClientName.Text = MercenaryRequestControl.BracketedClient(tradeSpec);
        DetailDescriptionLabel.Text = Game.MercenaryBrokerLang.FindByName(tradeSpec.UIClientSpeech);
        if (tradeSpec.Gem == 0) RemoveGems();
        SetCandidates();
        ShowChoice();
    }

    private void SetCandidates()
    {
        // Order, filter and labels are set up before the contents are created, so that the first
        // list already follows them.
        HeroController.SetSortActionTypeFirst();
        HeroController.WeakestFirst = true;
        HeroController.Filter += IsWanted;
        HeroController.SetAutoBlindIcon();
        HeroController.SetAutoStatusLabel();
        HeroController.SetUseLockedLabel();
        HeroController.Clicked += OnIconClicked;
        if (tutoHero is null) HeroController.CreateListContents(selectedHeroList, isInventory: false);
        else HeroController.CreateListContentsForTutorial(tutoHero);
        ShowWhetherEmpty();
    }

    /// <summary>
    /// A list emptied by the player's own filter does not count as having no candidates.
    /// </summary>
    private void ShowWhetherEmpty() =>
        EmptyCandidatesMessageGroup.Active = HeroController.IconDataList.Length == 0 && !HeroController.IsHiddenByFilter;

    /// <summary>
    /// The grade must fit and no condition may be left unmet; null from UnmetCondition means that
    /// all are met.
    /// </summary>
    private bool IsWanted(HeroData hero) => TradeRules.FitsGrade(tradeSpec, hero.HeroSpec)
        && TradeRules.UnmetCondition(tradeSpec, hero.HeroSpec, hero.CurrentLevel, hero.Parameters) is null;

    private void OnIconClicked(InventoryIconContext<HeroData> icon, bool isLongPress)
    {
        // An icon can be without a hero, and a click on it does nothing.
        if (icon.TargetData is not { } hero) return;
        if (isLongPress)
        {
            UIWinPopUpHeroDetail.CreateWithIcons(hero);
            return;
        }

        // Who was locked in the details after being ticked can still be taken back.
        bool wasChosen = selectedHeroList.Remove(hero);
        // CanLeave is asked only when a hero is being added. Taking one back is always allowed.
        if (!wasChosen && !CanLeave(hero)) return;
        if (!wasChosen) selectedHeroList.Add(hero);
        icon.SetSelected(!wasChosen);
        ShowChoice();
    }

    private static bool CanLeave(HeroData hero) => hero.ActionType.IsActionType(HeroActionType.DoNothing) && !hero.IsLocked;

    /// <summary>
    /// Has to be called after each change of the selection, as the labels do not follow it by
    /// themselves.
    /// </summary>
    private void ShowChoice()
    {
        HonorPointReward.Text = $"{Honor:n0}";
        GemReward.Text = $"{Gems:n0}";
        HeroLockWarningLabel.Text = ConstString.UI_Mercenary_HeroLockWarning;
        SendButtonText.Text = ItemTexts.Counted(ConstString.UI_MercenaryTradeTitle, selectedHeroList.Count);
    }

    private IEnumerable<string> Gains()
    {
        // Gems are named only if there are some, while honor is listed even at 0.
        if (Gems > 0) yield return PreciousProcedure.Amount(ConstString.Gem, Gems);
        yield return PreciousProcedure.Amount(ConstString.Mileage, Honor);
    }

    private string? Objection()
    {
        // Tested before the empty list, since a filter that hides everybody also empties it and
        // the player needs to be told the real cause.
        if (HeroController.IsHiddenByFilter) return ConstString.UI_FilterHidesAllMsg;
        if (HeroController.IconDataList.Length == 0) return ConstString.UI_Mercenary_NoCandidates;
        if (selectedHeroList.Count == 0) return ConstString.UI_NoSelectedHeroPopUpMsg;
        // A hero can be locked in the details after being ticked, so the lock is checked once more
        // here.
        if (selectedHeroList.Exists(hero => hero.IsLocked)) return ConstString.UI_Mercenary_HeroLockWarning;
        // Counts who would be left: 10 hired and 4 chosen leave 6, which must not be below the
        // limit. The tutorial is exempt from this.
        int staying = Game.PlayerData.HeroManager.AllHiredHeroes.Count - selectedHeroList.Count;
        if (tutoHero is null && staying < TradeRules.MinimumResidentHeroCountLimit) return ConstString.UI_Mercenary_Warning4Herores;
        if (Game.PlayerData.MainQuestDataManager.CurrQuestIndex > LastQuestForGrade1) return null;

        int leaving = selectedHeroList.Count(hero => hero.HeroSpec.Grade == HeroGrade.Grade1);
        // At least one hero of the first grade must remain: with 3 hired, 2 may go as 3 > 2, but
        // all 3 may not. A trade without such heroes passes even if none is hired.
        if (leaving == 0 || HiredHeroCountProcedure.HiredHeroCount(HeroGrade.Grade1) > leaving) return null;
        string quest = Game.PubRequestTitleLang.FindByName(Game.MainQuestSpecManager.FindQuestByIndex(LastQuestForGrade1)!.UiNameID);
        return string.Format(ConstString.UI_Mercenary_WarningGrade1Herore, quest);
    }

    private void Send()
    {
        // Copied, because the answer comes later and the window may change its selection in the
        // meantime.
        List<HeroData> heroes = [.. selectedHeroList];
        // Runs after the server has accepted, so a refused trade neither empties the party nor
        // moves the tutorial on.
        Action afterwards = tutoHero is null
            ? () => Game.PlayerData.FormationDataManager.RemoveHeroesInParty(heroes)
            : Game.TutorialManager.CurrentSequenceActionCompleted;
        Game.MercenaryBrokerManager.TryToTrade(tradeSpec.UniqueID, heroes, tutoHero is not null, tutoHero?.HeroSpec.UniqueName ?? "", afterwards);
    }
}
