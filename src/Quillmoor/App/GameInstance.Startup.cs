namespace Quillmoor;

public sealed partial class GameInstance
{
    /// <summary>Builds what the title needs before the first call to a server. Once for each main scene.</summary>
    public static void InitializeForMainGame()
    {
        if (instance is not null) return;
        instance = new SceneObject("GameInstance").Add<GameInstance>();
        isDestroyed = false;
        instance.StartUp();
    }

    /// <summary>For developers' scenes: all tables at once, nobody signed in, and no call to a server.</summary>
    public static void InitializeForSkillTest()
    {
        if (instance is not null) return;
        InitializeForMainGame();
        Instance.InitializeSpecManagersAfterPatchLoad(noWait: true);
    }

    private void StartUp()
    {
        InitializeLoggerQM();
        GlobalObjects = Scene.Find<GlobalObjectHolder>(inactive: true)
            ?? throw new InvalidOperationException("The main scene has no GlobalObjectHolder.");
        GlobalObjects.PostInitialize();
        InitializeLanguage();
        InitializeSpecManagersBeforePatchLoad();
        NetworkEnvironment = new(Launch.ServerUrl, GlobalObjects.NetworkAPIChannel, GetVersionInfo());
        RealTimeEventManager.Call = CallForTimer;
        InitializeEtcs();
        ItemFilterPreset.Initialize();
        SoundControl.Init();
    }

    /// <summary>
    /// What an open window lists may change with the answer, so there the indicator goes on keeping fingers off. A tutorial does that by itself.
    /// </summary>
    private void CallForTimer(Action handler)
    {
        bool isInWindow = MainUiConnector.Instance.WindowStack.Count > 0 && !TutorialManager.IsPlayingTutorial;
        RequestOrigin origin = isInWindow ? RequestOrigin.Window : RequestOrigin.Background;
        NetworkEnvironment.RawClient.RequestHelper.Ask(origin, handler);
    }

    /// <summary>First of all, so that a damaged settings file gets its line in the log.</summary>
    private void InitializeLoggerQM()
    {
        logObserver = new();
        LoggerQM.CreateSingletonLogger();
        Log.Written += OnLogMessageReceived;
    }

    private void InitializeLanguage()
    {
        long stored = GlobalObjects.SettingHolder.GetSettingValue(SettingDataLocalStorage.SettingTypes.Language);
        Language = Launch.Language ?? (LanguageType)stored switch
        {
            LanguageType.Spanish => LanguageType.Spanish,
            LanguageType.Portuguese => LanguageType.Portuguese,
            _ => LanguageType.English,
        };
        NumberStyle.Use(Language);
    }

    private void InitializeEtcs()
    {
        LocalAccountAccessTokenSavePath = Path.Combine(Host.Current.DataFolder, "accesstoken_dev.dat");
        LocalAccountAPI.CloseFiles();
        EffectBase = new("EffectBase", Owner) { Position = ClientConstants.CameraInvisiblePosition };
        EffectCache = EffectBase.Add<EffectCache>();
        PvpCameraBase = new("PvpCameraBase", Owner);
        PvpAudioListnerBase = new("PvpAudioListnerBase", Owner);
        AudioSourceCache = new SceneObject("AudioCache", Owner).Add<AudioSourceCache>();
        PlayerData = new(Owner);
    }
}
