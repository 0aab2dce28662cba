namespace Quillmoor.Tests;

/// <summary>The main screen as a player finds it: four floors, two caves below them, both bars in their places.</summary>
public sealed class MainScreen : IDisposable
{
    private readonly Inn inn = new();

    public MainScreen()
    {
        foreach (string spec in (string[])["Lobby_01", "Pub_01", "Bedroom_01", "BlacksmithRoom_01", "HuntingCave_01", "HuntingCave_01"])
            Inn.Levels.AddLevelDataWithoutActorCreation(inn.Level(spec, Inn.Levels.LevelIdMap.Count + 1));

        // There is no server; without a key, requests are dropped in silence.
        Game.NetworkEnvironment.RawClient.ApiKey = null;
        Game.PlayerData.AccountData.InitAccountData(new()
        {
            level = 1,
            name = "Marigold",
            stamina = 99,
            GameMachinePlayCnt = [],
            GameMachineRecentUseHeroId = [],
            GameMachineRecommendConditionIndexList = [],
            GameMachineRecommendConditionCheck = [],
            GameRoomClearingHouseItemPurchaseCnt = [],
        });
        Game.GlobalObjects.GameInitializer.TitleScreen.DestroyNow();
        MainUiConnector.Instance.LoadingScreen.Hide();
        MenuInitializer.InitializeUIMenu();
        Game.IsGameStarted = true;
        Views.InitViewsOnPlay();
        ResolutionSetting.InitRenderTexture();
        MainTopPanel.Instance.Show();
        Menu.ShowBottomMenu();
        Inn.Frames(60);
    }

    internal static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    internal static MenuControl Menu => Game.GlobalObjects.InnBottomMenu;

    internal static Label Mail => MenuPanel.Instance!.InnMenuController.MailButtonLabel;

    internal static MainSceneCameraDragHandler Finger => MainUiConnector.Instance.CameraDragHandler;

    internal static Camera Camera => Game.CameraManager.InnCamera;

    internal static ScreenType Shown => MainUiConnector.Instance.CurrentView;

    public void Dispose() => inn.Dispose();

    /// <summary>Back to the inn, at the height where the game begins.</summary>
    internal static void Rest()
    {
        Views.UnblockSwipe();
        Inn.Frames(40);
        Views.ChangeViewTo(ScreenType.Inn);
        Inn.Frames(40);
        Camera.Owner.Position = Camera.Owner.Position with { Y = 15 };
        Inn.Frames(2);
    }

    /// <summary>A window can be closed once it has opened.</summary>
    internal static void CloseWindows()
    {
        Inn.Frames(30);
        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        Inn.Frames(30);
    }

    /// <summary>A finger comes down, in the middle or on this thing, and makes these steps, one a frame.</summary>
    internal static void Drag(Vector2 step, int steps = 1, bool isReleased = true, SceneObject? from = null)
    {
        Vector2 at = from is null ? default : PlaceOf(from);
        Touch.Press(at);
        Inn.Frames(1);
        for (int i = 0; i < steps; i++)
        {
            Touch.Move(at += step);
            Inn.Frames(1);
        }

        if (!isReleased) return;
        Touch.Release(at);
        Inn.Frames(1);
    }

    internal static void Tap(SceneObject thing)
    {
        Vector2 at = PlaceOf(thing);
        Touch.Press(at);
        Inn.Frames(1);
        Touch.Release(at);
        Inn.Frames(1);
    }

    internal static Vector2 PlaceOf(SceneObject thing) => Vector2.Transform(default, InterfaceRoot.PlaceOf(thing));
}
