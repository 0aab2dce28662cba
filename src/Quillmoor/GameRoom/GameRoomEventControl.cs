namespace Quillmoor;

/// <summary>The scene around the slot machine: the guests vanish, the camera goes in, and windows open over the room.</summary>
public sealed class GameRoomEventControl
{
    /// <summary>A camera move that something else has taken over never reports its end.</summary>
    private const float LongestMoveSeconds = 3;

    /// <summary>Null while no scene runs.</summary>
    private GameRoom_01_Actor? gameRoomActor;
    private bool isInside, hasMoved;

    private static InnEventCameraControl Cameras => Game.GlobalObjects.InnEventCameraControl;

    private static UiWindowStack Windows => MainUiConnector.Instance.WindowStack;

    /// <param name="action">Opens a window. The scene ends at the latest when that one and its successors are gone.</param>
    public IEnumerator<Wait> GameEnter(Action action)
    {
        LevelData? gameroom = Game.PlayerData.LevelManager.FindLevel(LevelType.GameRoom);
        if (gameRoomActor is not null || Cameras.IsRunning || gameroom?.LvRendering is not GameRoom_01_Actor room) yield break;
        Windows.CloseTopWindow();
        gameRoomActor = room;
        room.InitilizeEvent([.. gameroom.NpcActors.Take(1).Select(keeper => keeper.HeroData)]);
        yield return Wait.Frame;

        Cameras.GameRoomControl.OnCamerMoveInDone += OnMoved;
        yield return Wait.For(MoveCamera(() => Cameras.GameRoomControl.BeginCameraWork(gameroom, skipCallback: null)));
        Cameras.GameRoomControl.OnCamerMoveInDone -= OnMoved;

        Cameras.UiWindowStack.Active = true;
        isInside = true;
        Game.Run(ReturnWhenDownTo(Windows.Count));
        action();
    }

    /// <summary>Does nothing unless the scene is waiting for it.</summary>
    public IEnumerator<Wait> GameReturn()
    {
        if (!isInside) yield break;
        isInside = false;
        if (Cameras.IsRunning)
        {
            Cameras.GameRoomControl.OnCamerMoveOutDone += OnMoved;
            yield return Wait.For(MoveCamera(Cameras.GameRoomControl.FinCameraWork));
            Cameras.GameRoomControl.OnCamerMoveOutDone -= OnMoved;
            if (!hasMoved) Cameras.CloseEvent();
        }

        gameRoomActor!.FinalizeEvent();
        gameRoomActor = null;
        UiWinGameRoom.Create();
    }

    private void OnMoved() => hasMoved = true;

    /// <summary>The back key rests meanwhile: it would ask a question that nobody sees.</summary>
    private IEnumerator<Wait> MoveCamera(Action begin)
    {
        double latest = GameTime.RealNow + LongestMoveSeconds;
        hasMoved = false;
        ExternalInputController.Instance?.SetEscapeKeyEvent(() => { });
        begin();
        yield return Wait.Until(() => hasMoved || GameTime.RealNow > latest);
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
    }

    private IEnumerator<Wait> ReturnWhenDownTo(int windowCount)
    {
        do yield return Wait.Frame;
        while (isInside && Windows.Count > windowCount);
        yield return Wait.For(GameReturn());
    }
}
