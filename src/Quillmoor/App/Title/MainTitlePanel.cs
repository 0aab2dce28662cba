namespace Quillmoor;

/// <summary>
/// The first thing a player sees. It starts the game, asks whether the inn is open and this client still welcome, and waits for a touch.
/// </summary>
public sealed partial class MainTitlePanel : SceneComponent
{
    private const float PulseSeconds = 1;

    public CILoader CILoader;
    public Label RevisionNumberLabel;

    /// <summary>"Touch the screen".</summary>
    public Label TouchTheScreenLabel;

    public ProgressBar PatchLoadingBar;
    public Label LoadingProgressValue;
    public LoadingSceneControl LoadingScene;

    /// <summary>Everything painted, released when the inn is shown.</summary>
    public List<TextureWidget> Pictures = [];

    /// <summary>Shown while the title waits for a touch.</summary>
    public SceneObject ChangeLanguaugeButtonObject;

    private PolicyAgreementControl policy;
    private bool loginIsAvailable, isChecking = true, patchDownloading;
    private Tween? pulse;

    /// <summary>Null as soon as the inn is being built.</summary>
    public static MainTitlePanel? Instance { get; private set; }

    private static GameInstance Game => GameInstance.Instance;

    /// <summary>Begins the checks; also the player's way to try again after a notice.</summary>
    public void CheckMaintanenceStatus()
    {
        isChecking = true;
        Game.GlobalObjects.GameInitializer.TitleScreen.Active = true;
        Game.Network.MaintenanceStatus.GetMaintenanceEndTime(Game.Language, status =>
        {
            if (status.EndTime < TimeManager.Now)
            {
                CheckVersion(StopForReview);
                return;
            }

            isChecking = false;
            WinMaintenanceNotificationForTitle.Create(status.EndTime.Hour, status.EndTime.Minute);
        });
    }

    /// <summary>The player may touch the screen now.</summary>
    public void SetLoginEnable()
    {
        (loginIsAvailable, isChecking) = (true, false);
        ChangeLanguaugeButtonObject.Active = true;
        pulse?.Kill();
        TouchTheScreenLabel.Alpha = 0;
        pulse = Tween.Fade(TouchTheScreenLabel, 1, PulseSeconds, Clock.Game).Repeat(Loops.Swing);
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
    }

    public void HideMainButtonsAndShowProgressBar()
    {
        ChangeLanguaugeButtonObject.Active = false;
        pulse?.Kill();
        TouchTheScreenLabel.Alpha = 0;
    }

    /// <summary>The patch is in place; the rest of the story may be skipped.</summary>
    public void ShowSkipButton() => LoadingScene.SkipButton.Active = true;

    protected override void Created()
    {
        Instance = this;
        policy = new();
        GameInstance.InitializeForMainGame();
        TouchTheScreenLabel.Text = Game.IntroLangSpec.FindByName("Title_Touch");
        TouchTheScreenLabel.Alpha = 0;
        RevisionNumberLabel.Text = "";
        LoadingScene.BottomLoadingTextBackground.Alpha = 0;
        CILoader.Initialize();
    }

    protected override void Started()
    {
        Game.Run(ShowTitleScreen());
        Game.GlobalObjects.GameInitializer.OnLoadingScreenClosed += ReleaseResources;
    }

    protected override void Destroyed() => Instance = null;

    private IEnumerator<Wait> ShowTitleScreen()
    {
        if (!CILoader.CIWasShowed) yield return Wait.RealSeconds(CILoader.ShownSeconds);
        Game.PlayerData.AccountData.AccountLang = Game.Language;
        CheckMaintanenceStatus();
    }

    private void OnStartClicked()
    {
        if (loginIsAvailable && policy.AlreadyAgreed()) StartGame();
        else if (loginIsAvailable) policy.RequestAgreement(StartGame);
        else if (!isChecking && !patchDownloading) CheckMaintanenceStatus();
    }

    private void OnSkipButtonClicked()
    {
        LoadingScene.SkipButton.Active = false;
        LoadingScene.StopLoadingScene();
    }

    private void StartGame() => LoginProcedure.StartGame(loginIsAvailable, ClientConstants.PlatformType);

    private void OnButtonClicked_LanguageSetting() => UiWinLanguageSettingPopup.Create();

    /// <param name="refused">What to do when the server doesn't speak this client's protocol.</param>
    private void CheckVersion(Action refused) => Game.Network.CompatibleVersion.GetVersionsInfo(versions =>
    {
        if (versions.ContainsKey(Game.GetVersionInfo().ProtocolCRC)) OnVersionCheckPassed();
        else refused();
    });

    /// <summary>While a store looks at a new version, that version plays on a server of its own.</summary>
    private void StopForReview() => Game.Network.AppleReviewStatus.GetAppleReviewStatus(isRunning =>
    {
        if (!isRunning || ClientConstants.GameServerAPIBaseQA.Length == 0)
        {
            OpenStoreLinkPopup();
            return;
        }

        Game.ResetNetworkEnvironment(ClientConstants.GameServerAPIBaseQA, review: true);
        CheckVersion(OpenStoreLinkPopup);
    });

    private void OpenStoreLinkPopup()
    {
        isChecking = false;
        UiWinSimpleNotification.CreateA1(ConstString.UI_ErrorMsgBinaryVersionVerification, () => Host.Current.OpenPage(ClientConstants.StoreLink));
    }

    private void OnVersionCheckPassed()
    {
        Game.GlobalObjects.GameInitializer.ShowTitleScreen();
        Game.Run(PreparePrerequisites());
    }

    private IEnumerator<Wait> PreparePrerequisites()
    {
        HideMainButtonsAndShowProgressBar();
        if (ResourceManager.LoadThroughAssetBundle)
        {
            patchDownloading = true;
            Game.ResourceManager.Run(Game.ResourceManager.LoadAssetsFromPatchServer());
            yield return Wait.Until(() => ResourceManager.LoadPatchDone);
            yield return Wait.Until(() => !LoadingScene.IsLoadingSceneShowing);
            patchDownloading = false;
            RevisionNumberLabel.Owner.Active = true;
        }

        SetLoginEnable();
    }

    private void ReleaseResources()
    {
        foreach (TextureWidget picture in Pictures) BuiltInPictures.Release(picture.Texture);
    }
}
