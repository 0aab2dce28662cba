namespace Quillmoor;

/// <summary>Every window of the game with its real texts, for the layout tests, the bench and the workbench. A new window gets a line here.</summary>
public static class WindowSamples
{
    /// <summary>By the name of the type that comes up.</summary>
    public static IReadOnlyDictionary<string, Action> All { get; } = new Dictionary<string, Action>(PopUpSamples.All)
    {
        [nameof(UiWinSettingPopup)] = () => UiWinSettingPopup.Create(),
        [nameof(UiWinLanguageSettingPopup)] = () => UiWinLanguageSettingPopup.Create(),
        [nameof(UiWinPolicyAgreement)] = () => UiWinPolicyAgreement.Create(Nothing),
        [nameof(WinMaintenanceNotificationForTitle)] = () => WinMaintenanceNotificationForTitle.Create(14, 30),
        [nameof(UIWinSelectLoginTypeGoogle)] = () => UIWinSelectLoginTypeGoogle.Create(Nothing, Nothing, Nothing, Nothing, Nothing),
        [nameof(UiWindowCreateNickName)] = () => UiWindowCreateNickName.Create("", (_, _) => Stack.CloseTopWindow()),
        [nameof(UiWinDataTransferCodeIssue)] = () => UiWinDataTransferCodeIssue.Create(),
        [nameof(UiWinDataTransferLogin)] = () => UiWinDataTransferLogin.Create(PlatformTypes.GOOGLE, null, null),
        [nameof(UIWinPopUpStaminaRefillCostSelect)] = () => UIWinPopUpStaminaRefillCostSelect.Create(null, null),
    };

    private static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    /// <summary>Builds the main scene with its tables, but without a title or a login: enough to open all samples.</summary>
    public static void BuildStage()
    {
        MainScene.Build();
        GameInstance game = GameInstance.Instance;
        game.PlayerData.AccountData.AccountLang = game.Language;
        game.InitializeSpecManagersAfterPatchLoad(noWait: true);
        game.PlayerData.AccountData.UserName = "Marigold";

        // There is no server to ask; without a key, requests are dropped in silence.
        game.NetworkEnvironment.RawClient.ApiKey = null;
        game.GlobalObjects.GameInitializer.TitleScreen?.DestroyNow();
        MainUiConnector.Instance.LoadingScreen.Hide();
        MainUiConnector.Instance.SystemMessageController.SetStarted();
    }

    /// <summary>Takes every window away without asking it, and undoes what the error popup has done.</summary>
    public static void Clear()
    {
        while (Stack.Peek() is { } top) Stack.RemoveWindowFromStack(top);
        (GameInstance.Instance.IsExit, GameTime.Scale) = (false, 1);
    }

    private static void Nothing() { }
}
