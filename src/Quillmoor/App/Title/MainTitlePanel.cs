namespace Quillmoor;

/// <summary>
/// The first thing a player sees. It starts the game, asks whether the inn is open and this client still welcome, and waits for a touch.
/// </summary>
public sealed partial class MainTitlePanel : SceneComponent
{
    private const float PulseSeconds = 1, PauseAfterPatch = 1, CurtainSeconds = .3f;

    public CILoader CILoader;

    /// <summary>The painted inn on its moor.</summary>
    public SceneObject Stage;

    /// <summary>Hides the stage until all of it is painted.</summary>
    public Sprite Curtain;

    /// <summary>The name of the game.</summary>
    public TextureWidget QuillmoorTextureNA;

    public Label RevisionNumberLabel;
    public Label TouchTheScreenLabel;

    /// <summary>Shown after a notice has stopped the checks.</summary>
    public Label TryAgainLabel;

    public ProgressBar PatchLoadingBar;
    public Label LoadingProgressValue;

    public Label CenterIntroTextLabel, BottomIntroTextLabel;
    public Sprite BottomIntroTextBackground;
    public TextureWidget BackgroundTexture1, BackgroundTexture2;
    public SceneObject SkipButton;

    public Button StartGameButton;

    /// <summary>Shown while the title waits for a touch.</summary>
    public SceneObject ChangeLanguaugeButtonObject;

    // This edition keeps these four hidden: its players find help and moving elsewhere, and the last two are for developers.
    public SupportButtonControl SupportButton;
    public DataTransferButtonControl DataTransferButton;
    public Button LogoutButton, ResetAccountButton;

    private readonly PolicyAgreementControl policyAgreementControl = new();
    private List<PaintedLayer> layers = [];
    private bool hasPassedChecks, loginIsAvailable;
    private FrameTask? prompt;
    private Tween? pulse;

    /// <summary>Null as soon as the inn is being built.</summary>
    public static MainTitlePanel? Instance { get; private set; }

    /// <summary>How much of the stage lies behind the curtain and the studio's mark.</summary>
    public float Cover => 1 - (1 - CILoader.CITexture.Alpha) * (1 - Curtain.Alpha);

    public LoadingSceneControl LoadingScene { get; private set; } = null!;

    /// <summary>Begins the checks; also the player's way to try again after a notice.</summary>
    public void CheckMaintanenceStatus()
    {
        TryAgainLabel.Owner.Active = false;
        Game.Network.MaintenanceStatus.GetMaintenanceEndTime(Game.Language, status =>
        {
            if (status.EndTime < TimeManager.Now) CheckVersion(refused: CheckReview);
            else WinMaintenanceNotificationForTitle.Create(status.EndTime.Hour, status.EndTime.Minute);
        });
        Run(OfferAnotherTry());
    }

    /// <summary>Invites the player to touch the screen.</summary>
    public void SetLoginEnable()
    {
        prompt?.Stop();
        prompt = Run(LoginEnable());
    }

    public void ShowMainButtonsAndHideProgressBar() => SetLoginEnable();

    public void HideMainButtonsAndShowProgressBar()
    {
        prompt?.Stop();
        pulse?.Kill();
        TouchTheScreenLabel.Alpha = 0;
        ChangeLanguaugeButtonObject.Active = LogoutButton.Owner.Active = ResetAccountButton.Owner.Active = false;
    }

    public void ReleaseResources() => layers.ForEach(layer => layer.Release());

    protected override void Created()
    {
        Instance = this;
        layers = Stage.FindAll<PaintedLayer>();
        GameInstance.InitializeForMainGame();
        Game.PlayerData.AccountData.AccountLang = Game.Language;
        LoadingScene = new(this);
        TouchTheScreenLabel.Text = TitleTexts.Touch;
        TryAgainLabel.Text = TitleTexts.TryAgain;
        RevisionNumberLabel.Text = "";
        TouchTheScreenLabel.Alpha = 0;
        SkipButton.Find<Label>(inactive: true)!.Text = ConstString.UI_InnEvent_Skip;
        CILoader.Initialize();
    }

    protected override void Started()
    {
        Run(RaiseCurtain());
        Game.RunVital(this, ShowTitleScreen());
        Game.GlobalObjects.GameInitializer.OnLoadingScreenClosed += ReleaseResources;
    }

    protected override void Destroyed()
    {
        LoadingScene?.ReleaseResources();
        if (Instance == this) Instance = null;
    }

    private IEnumerator<Wait> RaiseCurtain()
    {
        layers.ForEach(layer => layer.Prepare());
        yield return Wait.Until(() => layers.TrueForAll(layer => layer.IsPainted));
        Tween.Fade(Curtain, 0, CurtainSeconds, Clock.Real);
        MainUiConnector.Instance.LoadingScreen.PreparePictures();
    }

    private IEnumerator<Wait> ShowTitleScreen()
    {
        if (!CILoader.CIWasShowed) yield return Wait.RealSeconds(CILoader.ShownSeconds);
        CheckMaintanenceStatus();
    }

    /// <param name="refused">What to do when the server doesn't speak this client's protocol.</param>
    private void CheckVersion(Action refused) => Game.Network.CompatibleVersion.GetVersionsInfo(versions =>
    {
        if (versions.ContainsKey(Game.GetVersionInfo().ProtocolCRC)) OnVersionCheckPassed();
        else refused();
    });

    /// <summary>While a store looks at a new version, that version plays on a server of its own.</summary>
    private void CheckReview() => Game.Network.AppleReviewStatus.GetAppleReviewStatus(isRunning =>
    {
        if (!isRunning || ClientConstants.GameServerAPIBaseQA.Length == 0)
        {
            OpenStoreLinkPopup();
            return;
        }

        Game.ResetNetworkEnvironment(ClientConstants.GameServerAPIBaseQA, review: true);
        CheckVersion(refused: OpenStoreLinkPopup);
    });

    private void OpenStoreLinkPopup() => NetworkAPIHelper.OfferNewVersion();

    /// <summary>However the checks have stopped, the title is never left without a way on.</summary>
    private IEnumerator<Wait> OfferAnotherTry()
    {
        yield return Wait.Until(() => Game.NetworkEnvironment.RawClient.IsIdle);
        if (!hasPassedChecks) TryAgainLabel.Owner.Active = ChangeLanguaugeButtonObject.Active = true;
    }

    private void OnVersionCheckPassed()
    {
        hasPassedChecks = true;
        Game.GlobalObjects.GameInitializer.ShowTitleScreen();
        Game.RunVital(this, PreparePrerequisites());
    }

    private IEnumerator<Wait> PreparePrerequisites()
    {
        HideMainButtonsAndShowProgressBar();
        if (ResourceManager.LoadThroughAssetBundle)
        {
            yield return Wait.For(Game.ResourceManager.LoadAssetsFromPatchServer());
            if (!ResourceManager.LoadPatchDone) yield break;
            yield return Wait.Until(() => !LoadingScene.IsLoadingSceneShowing);
            RevisionNumberLabel.Owner.Active = true;
        }

        if (Launch.DamagedFile is not null) UiWinSimpleNotification.CreateA1(TitleTexts.SaveIsRescued, ForgetRescue);
        SetLoginEnable();
    }

    private static void ForgetRescue()
    {
        Launch.DamagedFile = null;
        Workers.Run(Launch.ForgetRescue);
    }

    private IEnumerator<Wait> LoginEnable()
    {
        ChangeLanguaugeButtonObject.Active = true;
        if (ResourceManager.LoadThroughAssetBundle && !loginIsAvailable) yield return Wait.Seconds(PauseAfterPatch);
        loginIsAvailable = true;
        pulse?.Kill();
        TouchTheScreenLabel.Alpha = 0;
        pulse = Tween.Fade(TouchTheScreenLabel, 1, PulseSeconds, Clock.Game).Repeat(Loops.Swing);
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
    }

    private void OnStartClicked()
    {
        if (TryAgainLabel.Owner.Active) CheckMaintanenceStatus();
        else if (!loginIsAvailable) return;
        else if (policyAgreementControl.AlreadyAgreed()) StartGame();
        else policyAgreementControl.RequestAgreement(StartGame);
    }

    private void StartGame()
    {
        HideMainButtonsAndShowProgressBar();
        LoginProcedure.StartGame(loginIsAvailable, ClientConstants.PlatformType);
    }

    private void OnSkipButtonClicked()
    {
        SkipButton.Active = false;
        LoadingScene.StopLoadingScene();
    }

    private void OnButtonClicked_LanguageSetting() => UiWinLanguageSettingPopup.Create();

    private void OnLogOut() => AccountButtonClickHandler.LogOut();

    private void OnResetAccountClicked_DEV() => UiWinSimpleConfirm.CreateB1(
        ConstString.UI_QuestionForResetAccount, () => AccountButtonClickHandler.ResetAccount(ClientConstants.PlatformType));
}
