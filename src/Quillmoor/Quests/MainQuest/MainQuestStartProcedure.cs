namespace Quillmoor;

/// <summary>What follows the start of a main quest: what it opens, its scene, and for a few quests a tutorial.</summary>
public static class MainQuestStartProcedure
{
    private const int FirstQuest = 1;
    private const float TutorialDelaySeconds = .1f;

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <param name="callback">Waits for popup and scene only where it starts a game in the inn.</param>
    public static void AfterStartQuest(MainQuestSpec spec, KeyValuePair<long, int> newFloorInfo, Action? callback)
    {
        bool isPlayed = spec.RequestType == PubRequestType.Playing;
        if (spec.OpensContentAt(MainQuestOpenCondition.QuestStart)) UIWinOpenContentConfirm.Create(spec, OpenContent);
        else PlayScene();
        if (!isPlayed) Begin();

        void OpenContent()
        {
            MainQuestContentOpener.Open(spec, newFloorInfo, done: null);
            PlayScene();
        }

        void PlayScene() => ShowDialog(spec, () =>
        {
            if (isPlayed) Begin();
            if (spec.Id == FirstQuest) Greet();
            if (TutorialOf(spec) == TutorialNames.ShopTutorial) GiveGemsForDraw(() => StartTutorial(spec));
            else StartTutorial(spec);
        });

        void Begin()
        {
            Game.EventProcedure.MainQuestStart?.Invoke();
            callback?.Invoke();
        }
    }

    /// <summary>For a quest that has begun before a restart: all of it is paid and open, and has not been seen.</summary>
    public static void Tell(MainQuestSpec spec)
    {
        if (spec.OpensContentAt(MainQuestOpenCondition.QuestStart)) UIWinOpenContentConfirm.Create(spec, PlayScene);
        else PlayScene();

        void PlayScene() => ShowDialog(spec, () => StartTutorial(spec));
    }

    /// <summary>Where a tutorial follows, the quest has been told only when that is over: a restart before its end brings it again.</summary>
    private static void ShowDialog(MainQuestSpec spec, Action callback) => MainQuestDialogProcedure.ShowDialog(
        spec, MainQuestDescType.QuestStart, needToStop: false, callback, isAllTold: TutorialOf(spec) is null);

    /// <summary>Null for most quests, and for whoever has done what it teaches.</summary>
    private static string? TutorialOf(MainQuestSpec spec) => spec.Id switch
    {
        SharedConstants.TutorialQuestShop when !Account.IsShopTutoCleared => TutorialNames.ShopTutorial,
        SharedConstants.TutorialQuestHonorShop when !Account.IsHonorShopTutoCleared => TutorialNames.HonorShopTutorial,
        SharedConstants.TutorialQuestExploration when !Account.IsExplorationTutoCleared => TutorialNames.ExplorationTutorial,
        _ => null,
    };

    private static void Greet()
    {
        Account.AttendCheckSyncronizer.ShowCalanederPopup();
        Account.D5RetentionSyncronizer.ShowPopup();
        UiWinNotice.Create();
    }

    private static void GiveGemsForDraw(Action then)
    {
        int gems = Game.CashShopSpecManager.FirstDrawPrice;
        AccountProcedure.IncreaseGem(gems);
        WinAmountOfGoodsGained.CreateGem(ConstString.UI_SellItem_Result, gems, then);
    }

    private static void StartTutorial(MainQuestSpec spec)
    {
        if (TutorialOf(spec) is { } name)
            TutorialManager.ActivateTutorialObjectAndStartAfterSeconds(name, TutorialDelaySeconds, () => CountAsTaught(spec));
    }

    /// <summary>However it has ended: the server does the same when it hears that the quest has been told.</summary>
    private static void CountAsTaught(MainQuestSpec spec)
    {
        if (spec.Id == SharedConstants.TutorialQuestShop) Account.IsShopTutoCleared = true;
        if (spec.Id == SharedConstants.TutorialQuestHonorShop) Account.IsHonorShopTutoCleared = true;
        if (spec.Id == SharedConstants.TutorialQuestExploration)
        {
            Account.IsExplorationTutoCleared = true;
            Game.ExplorationManager.BringAllBack();
        }

        Game.PlayerData.MainQuestDataManager.ReportDialogs();
    }
}
