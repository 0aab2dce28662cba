namespace Quillmoor;

/// <summary>Turns the title into the running inn, behind the loading screen.</summary>
public sealed partial class GameInitializer : SceneComponent
{
    private const int TextLoadStateMax = 20;

    /// <summary>The server's season has to be over, too.</summary>
    private static readonly TimeSpan SeasonMargin = TimeSpan.FromSeconds(1);

    private readonly LevelInitializer levelInitializer = new();
    private List<LevelInfo> levels = [];

    /// <summary>When the account was as its record says. Midnight may pass behind the loading screen.</summary>
    private UTCDateTime recordTime;

    public SceneObject TitleScreen;

    /// <summary>Run once when the loading screen closes: title and logo free their textures here.</summary>
    public Action? OnLoadingScreenClosed;

    /// <summary>Raised once, when the inn is ready behind the loading screen.</summary>
    public static event Action? InitializeCoroutineEnd;

    public static bool IsInitialized { get; private set; }

    public static bool IsInitializeCoroutineEnd { get; private set; }

    private static LoadingScreen Loading => MainUiConnector.Instance.LoadingScreen;

    /// <summary>Runs the handler when the inn is ready; at once if it is.</summary>
    public static void WhenInnIsReady(Action handler)
    {
        if (IsInitializeCoroutineEnd) handler();
        else InitializeCoroutineEnd += handler;
    }

    public void ShowTitleScreen()
    {
        TitleScreen.Active = true;
        Loading.Hide();
    }

    public void StartInitializingGame(AccountInfo info)
    {
        IsInitialized = false;
        TitleScreen.Active = false;
        Loading.PrepareLoading();
        TitleScreen.DestroyNow();
        MainViewTargetGroupController.Instance?.InnView.TurnOffView();
        Game.RunVital(this, InitializingCoroutine(info));
    }

    public void InitAccountData(AccountInfo info) => Game.PlayerData.AccountData.InitAccountData(info);

    public void InitializeChat(long guildID)
    {
        AccountData account = Game.PlayerData.AccountData;
        Game.InitializeChat(account.AccessToken, account.UserID, account.UserName, guildID);
    }

    public void RegisterInitialTimerEvents()
    {
        InnHeroCountManager heroes = Game.InnHeroCountManager;
        Game.InGameTimeEventManager.RegisterPermanentEvent(heroes.CheckInterval, heroes.CheckInterval, heroes.InGameTimeEventCallBack);
        Game.PlayerData.MailBox.StartRefreshing();
        Game.PlayerData.GuildDataManager.StartRefreshing();
        Game.RealTimeEventManager.RegisterPermanentEvent(TimeManager.Now, TimeSpan.FromSeconds(1), AskAfterSleep);
    }

    public void OpenScenarioStages(AccountInfo info) => OpenStages(StageType.Scenario, info.ClearedScenarioDungeonStageNames);

    public void OpenAdventStages(AccountInfo info) => OpenStages(StageType.Advent, info.ClearedAdventDungeonStageNames);

    internal static void ResetStatics()
    {
        IsInitializeCoroutineEnd = IsInitialized = false;
        InitializeCoroutineEnd = null;
    }

    /// <summary>Any answer tells how late it is; this one also brings what has come meanwhile.</summary>
    private static void AskAfterSleep()
    {
        if (TimeManager.HasTurned()) Game.PlayerData.MailBox.UpdateNow();
    }

    private static void OpenStages(StageType type, IEnumerable<string>? cleared)
    {
        foreach (string stage in cleared ?? []) Game.StageClearInfoManager.SetAsCleared(type, stage);
    }

    private IEnumerator<Wait> InitializingCoroutine(AccountInfo info)
    {
        recordTime = Game.NetworkEnvironment.DoneAt;
        levels = [.. info.LevelInventory.Values];
        Loading.SetLoadingMaxValue(73 + 2 * levels.Count);
        AccountData account = Game.PlayerData.AccountData;
        account.LastLoginTime = info.lastLoginTime;
        account.LoginCount = info.LoginCount;
        yield return Wait.For(LoadTables());
        yield return Wait.For(StartLoading(info));
        yield return Wait.For(BuildLevels());
        yield return Wait.For(LoadFeatures(info));
        yield return Wait.For(LightTheInn(info));
        yield return Wait.For(Game.GlobalEffectSoundManager.WaitInitialization());
        // A scene may open here, so the loading screen has to be gone before the next picture.
        OpenTheInn(info);
        FinishLoading(info);
    }

    /// <summary>Text bundles fill the first part of the bar, then each step of the tables adds one.</summary>
    private IEnumerator<Wait> LoadTables()
    {
        if (ResourceManager.LoadThroughAssetBundle)
        {
            FrameTask texts = TextAssetManager.Instance.PreLoadAsset();
            for (int shown = 0; ;)
            {
                int loaded = TextAssetManager.Instance.LoadCurrentCount, target = TextAssetManager.Instance.LoadTargetCount;
                int progress = target == 0 ? 0 : loaded * TextLoadStateMax / target;
                Loading.AddCurrentLoadingValue(progress - shown);
                shown = progress;
                if (loaded >= target || texts.IsDone) break;
                yield return Wait.Frame;
            }
        }

        FrameTask tables = Game.InitializeSpecManagersAfterPatchLoad(false);
        for (int shown = 0; ;)
        {
            Loading.AddCurrentLoadingValue(Game.SpecLoadedCount - shown);
            shown = Game.SpecLoadedCount;
            if (shown >= Game.SpecLoadedCountMax) break;
            if (tables.HasFailed)
            {
                // The next start compares all files with their list, and fetches those that are broken.
                UiWinErrorNotification.Create(TitleTexts.DataIsBroken);
                throw new InvalidOperationException("The game data can't be read.");
            }

            yield return Wait.Frame;
        }
    }

    private IEnumerator<Wait> StartLoading(AccountInfo info)
    {
        Game.RunVital(Game.ResourceManager, Game.ResourceManager.AtlasLoader.LoadAtlasAssetsCoroutine());
        FrameTask music = Run(Game.SoundControl.bgmManager.LoadBGMs(Game.SoundControl, this));
        Game.CreateUserActor();
        FrameTask propEffects = Run(Game.PropActorEffectPreloader.Preload()), propSounds = Run(Game.PropActorSoundPreloader.Preload());
        Unasked(() => Game.NetworkEnvironment.At(recordTime, () => InitAccountData(info)));
        Game.PlayerData.FacebookInvitedFriends.Init(info);
        Game.PlayerData.D1RetentionReward.Init(info);
        Run(Game.GlobalEffectSoundManager.Init());
        FrameTask effects = Run(Game.CommonEffectManager.LoadEffects());
        Game.LevelActorManager.ReadLamps(info.MainQuestInfo);
        foreach (LevelInfo level in levels) Run(levelInitializer.BuildLevelInstance(level, true));
        yield return Wait.For(levelInitializer.InitLevelBottomDeco(this));
        yield return Wait.ForOutcome(propEffects);
        yield return Wait.ForOutcome(propSounds);
        Loading.AddCurrentLoadingValue(1);
        yield return Wait.ForOutcome(music);
        Loading.AddCurrentLoadingValue(1);
        yield return Wait.ForOutcome(effects);
        yield return Wait.Until(() => AtlasLoader.IsUiReady);
        Loading.AddCurrentLoadingValue(1);
        yield return Wait.For(Game.WaitForUserActorCreationAndFinalizeStatus());
        Loading.AddCurrentLoadingValue(1);
    }

    private IEnumerator<Wait> BuildLevels()
    {
        foreach (LevelInfo level in levels)
        {
            yield return Wait.For(levelInitializer.WaitForLevelBuildAndAttachUI(level));
            Loading.AddCurrentLoadingValue(2);
        }
    }

    /// <summary>A comment says what a line needs from those before it. All others need at most the floors and the heroes.</summary>
    private IEnumerator<Wait> LoadFeatures(AccountInfo info)
    {
        PlayerData player = Game.PlayerData;
        Game.BlacksmithWorkbenchManager.Init();
        player.HeroManager.LoadFromServer(info);
        player.InventoryData.LoadFromServer(info);
        yield return Wait.Frame;

        Loading.AddCurrentLoadingValue(1);
        player.LocalStorage.Load();
        player.FormationDataManager.LoadFromServer(info);
        player.RestaurantDataManager.LoadFromServer(info);
        yield return Wait.Frame;

        Loading.AddCurrentLoadingValue(1);
        // The number of workbenches, and the pieces that lie on them.
        player.BlacksmithLaborManager.LoadFromServer(info);
        player.MainQuestDataManager.LoadFromServer(info);
        player.EventQuestDataManager.LoadFromServer(info);
        // The marks of what is new: it drops those of heroes and equipment that are not there.
        MenuInitializer.InitializeUIMenu();
        Game.GlobalObjects.InnBottomMenu.HideBottomMenu();
        player.AlchemyDataManager.LoadFromServer(info);
        // The menu, where it marks the pub, also for a main or event quest that can be handed in.
        player.PubRequestDataManager.LoadFromServer(info);
        player.TrainingDataManager.LoadFromServer(info);
        yield return Wait.Frame;

        Loading.AddCurrentLoadingValue(1);
        // In this order, or what has been announced before would be announced again.
        player.MissionManager.LoadFromServer(info, recordTime);
        player.MissionManager.LoadCanClearInfoFromLocalData();
        player.MissionManager.CheckCanClear();
        Game.DumpPropControl.Init(
            info.TouchEventGoldAcquiredCount, info.TouchEventGemAcquiredCount, info.LastTouchEventGoldTime, info.LastTouchEventGemTime);
        player.AdventQuestDataManager.LoadFromServer(info);
        player.AdventStageDataManager.LoadFromServer(info);
        player.ScenarioDungeonStageDataManager.LoadFromServer(info);
        // How far the campaign is open, and lists of cleared stages without those that the tables have lost.
        OpenScenarioStages(info);
        OpenAdventStages(info);
        player.ExplorationRegionDataManager.LoadFromServer(info);
        player.RecentlyEnteredDungeonDataManager.LoadFromServer(info);
        Game.NetworkEnvironment.At(recordTime, () => player.CashShopDataManager.LoadFromServer(info));
        yield return Wait.For(Game.GlobalObjects.GachaPresentationManager.Rehearse());
        Game.BedManager.LoadFromServer(info);
        Loading.AddCurrentLoadingValue(1);
        Game.GameMachineManager.LoadFromServer(info);
        Game.ExplorationManager.LoadFromServer(info);
        Unasked(() => player.GuildDataManager.LoadFromServer(info));
        InitializeChat(info.guildId);
        Unasked(HonorLastWinner);
        Game.RealTimeEventManager.FollowCalendar(
            time => GameCalendar.SeasonAt(time, GameCalendar.WeekDays).End + SeasonMargin, recordTime, BeginSeason);
        // The event quests: they know whether their visitor is here.
        Game.EventQuestManager.SetEventCharacter();
        player.AccountData.AddOnEventInfoLoadedEvent(Game.EventQuestManager.WelcomeNewVisitor);
        player.AccountData.AddOnEventInfoLoadedEvent(Game.LevelActorManager.FollowSummer);
        Game.GlobalObjects.DungeonBottomMenu.SetPvPRewardUpEventIcon(info.ArenaRewardEventActivated);
        Game.MercenaryBrokerManager.LoadFromServer(info);
        FloorReinforce.MakeHeroesWork();
        // The open spots, and the parties that are out.
        MainViewTargetGroupController.Instance?.ExplorationView.Init();
        Game.TimeScaler.Clear();
        Game.SoundControl.bgmManager.PlayBGM(BGMType.Inn);
        player.AccountData.LoadLastShownLevelUpDataFromLocalData();
        yield return Wait.For(Game.GlobalObjects.SkillRangeProjector.initialize());
    }

    /// <summary>Of both arenas.</summary>
    private static void BeginSeason()
    {
        int season = GameCalendar.SeasonAt(TimeManager.Now, GameCalendar.WeekDays).Number;
        Game.GlobalObjects.DungeonBottomMenu.SetPvPRewardUpEventIcon(GameCalendar.HasArenaRewardEvent(season));
        HonorLastWinner();
    }

    /// <summary>Of the honor arena.</summary>
    private static void HonorLastWinner()
    {
        Game.HonorArenaBoastingManager.SetWinnerCharacter();
        Game.HonorArenaGrandSlamRuneShoppingManager.CheckSuperGrandSlamRuneToSell();
    }

    private IEnumerator<Wait> LightTheInn(AccountInfo info)
    {
        Loading.AddCurrentLoadingValue(1);
        MainViewTargetGroupController? views = MainViewTargetGroupController.Instance;
        views?.InnView.DragHandler.CheckVisibleLevelsForMainCamera(true);
        Game.PlayerData.LevelManager.ForEachLevelData(level => level.OnFirstAppeared(ScreenType.Inn));
        views?.InnView.LevelsSoundManager.AdjustSoundsExplicitly();
        Game.IsGameStarted = true;
        Game.AdventDungeonDataManager.Init(recordTime);
        Game.WeeklyDungeonDataManager.Init(info);
        Game.GuerrillaDungeonDataManager.Init(info);
        Game.InfiniteDungeonDataManager.Init(info);
        Game.EventDungeonDataManager.Init(info);
        Game.LevelActorManager.Run(Game.LevelActorManager.PaintHiddenRooms());
        views?.InitViewsOnPlay();
        Game.ResourceManager.Run(Game.AudioClipResourceManager.MakeExpected());
        double lit = GameTime.Now;
        // The story begins in an empty house.
        if (string.IsNullOrEmpty(info.CurrentTutorialName)) yield return Wait.For(Game.GlobalObjects.InnVisitors.PlaceFirstCitizens());
        yield return Wait.Seconds((float)(lit + 1 - GameTime.Now));
    }

    private void OpenTheInn(AccountInfo info)
    {
        MainTopPanel.Instance.Show();
        Game.GlobalObjects.InnBottomMenu.ShowBottomMenu();
        MainUiConnector.Instance.SystemMessageController.SetStarted();
        RegisterInitialTimerEvents();
        Game.InGameTimeEventManager.ProcessEvents();
        Game.RealTimeEventManager.ProcessEvents();
        Game.InnHeroCountManager.AdjustMaxInnHeroesCount(Game.PlayerData.AccountData.AccountLevel);
        Game.TutorialManager.Init();
        TutorialManager.ActivateTutorialObjectAndStart(info.CurrentTutorialName, null);
        Game.GlobalObjects.InnVisitors.Open();
        Unasked(MenuItemNewIconControlProcedure.Init);
        Loading.AddCurrentLoadingValue(1);
        // The first scene greets the innkeeper by name, so it waits for one.
        if (string.IsNullOrEmpty(info.CurrentTutorialName) && !string.IsNullOrEmpty(info.name))
        {
            if (info.HasUnfinishedDungeonRecord || UnheardWords.Exist) Game.Run(TakeUpStoryOnceFree());
            else TakeUpStory();
        }

        Loading.AddCurrentLoadingValue(1);
        IsInitializeCoroutineEnd = true;
        Unasked(() =>
        {
            InitializeCoroutineEnd?.Invoke();
            CashShopCostProcedure.GetAllProductsCost();
            Game.GlobalObjects.Purchaser.InitializePurchasing(info);
        });
        InitializeCoroutineEnd = null;
    }

    private static void TakeUpStory()
    {
        Game.PlayerData.MainQuestDataManager.TakeUpStory();
        Game.PlayerData.EventQuestDataManager.TakeUpStory();
    }

    /// <summary>Whoever goes back into an open fight leaves all windows behind, and what they tell would count as read.</summary>
    private static IEnumerator<Wait> TakeUpStoryOnceFree()
    {
        Game.PlayerData.MainQuestDataManager.PointTheWay();
        yield return Wait.Until(IsPlayerFree);
        if (UnheardWords.Exist) UnheardWords.Tell(TakeUpStory);
        else TakeUpStory();
    }

    /// <summary>In the inn, where nothing is in the way.</summary>
    private static bool IsPlayerFree() => IsInitialized && Game.TutorialManager.TutorialPanel is null
        && !MainTopPanel.Instance.EmergencyController.IsRunning
        && MainUiConnector.Instance is { CurrentView: ScreenType.Inn, WindowStack: { Count: 0, LoadingIndicatorRequested: 0 } }
        && MainViewTargetGroupController.Instance is { IsViewChanging: false };

    /// <summary>Whoever has only come to the inn need not hear which of its own questions the server has refused.</summary>
    private static void Unasked(Action load) => Game.NetworkEnvironment.RawClient.RequestHelper.Ask(RequestOrigin.Window, load);

    private void FinishLoading(AccountInfo info)
    {
        Loading.Hide();
        OnLoadingScreenClosed?.Invoke();
        OnLoadingScreenClosed = null;
        Host.Current.ReleaseMemory();
        ResolutionSetting.InitRenderTexture();
        if (!UiWinNotice.IsSkippedToday) UiWinNotice.Create();
        PlatformAccountProcedure.TryInitialize();
        GetCouponRewards();
        IsInitialized = true;
        if (info.HasUnfinishedDungeonRecord && !Game.TutorialManager.IsPlayingTutorial) Game.DungeonRecoverControl.AskDungeonRetry();

        FirebaseLoginEventLogger.Login(Game.PlayerData.AccountData.PrivateID);
        if (string.IsNullOrEmpty(Game.PlayerData.AccountData.UserName) && !Game.TutorialManager.IsPlayingTutorial) AskForName();
    }

    /// <summary>For an inn from before the tutorials, which ask by themselves.</summary>
    private static void AskForName()
    {
        UiWindowCreateNickName window = null!;
        window = UiWindowCreateNickName.Create(Game.PlayerData.AccountData.AccessToken, (_, _) =>
        {
            window.Hide();
            Game.PlayerData.MainQuestDataManager.CheckNewMainQuest();
        });
    }
}
