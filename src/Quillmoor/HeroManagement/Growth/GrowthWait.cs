namespace Quillmoor;

/// <summary>The popup that holds the player while a request is under way and its scene is got ready.</summary>
/// <param name="MinSeconds">How long the popup shows its first message at least, once it is open.</param>
public sealed record GrowthWait(string Title, string WaitMessage, string DoneMessage, float MinSeconds)
{
    private const float LoadingSeconds = 1;

    /// <summary>After a refusal the popup goes, the heroes come back, and nothing more happens.</summary>
    public void Begin(GrowthServerControl request, GrowthSceneControl scene, IEnumerator<Wait> preparation, Action completed)
    {
        ActorControl runner = Game.ActorController;
        FrameTask timer = runner.Run(LoadingTimer());
        WinPopUp2C1 popup = WinPopUp2C1.CreateC1WithoutTimer(
            Title, WaitMessage, DoneMessage, IsServerResponseReachedAndLoadingDone, completed, MinSeconds);
        runner.Run(preparation);
        request.Refused = () =>
        {
            if (popup.IsInStack) popup.WindowStack.RemoveWindowOnlyFromStack(popup);
            runner.Run(scene.CallOff());
        };

        bool IsServerResponseReachedAndLoadingDone() => request.IsServerResponsReached && timer.IsDone && scene.HeroLoadingDone;
    }

    private static IEnumerator<Wait> LoadingTimer()
    {
        yield return Wait.Seconds(LoadingSeconds);
    }
}
