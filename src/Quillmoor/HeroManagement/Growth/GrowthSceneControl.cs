namespace Quillmoor;

/// <summary>
/// The frame of a scene in the training room: the camera goes in, the room is cleared, the scene is performed, and everything comes back.
/// The closing steps run whatever becomes of the performance, since the server has decided already.
/// </summary>
public abstract class GrowthSceneControl
{
    protected const float GlowSeconds = 3;

    private const float LongestWait = 15, BeforeRevealSeconds = .5f, RevealSeconds = .3f;

    private bool isPrepared, isStuck;

    /// <summary>True once the preparation has ended, well or not.</summary>
    public bool HeroLoadingDone { get; private set; }

    protected static InnEventCameraControl Camera => Game.GlobalObjects.InnEventCameraControl;

    protected static LevelData TrainingRoom => TrainingRoomProcedure.Room!;

    protected static TrainingRoom_01_Actor Scenery => (TrainingRoom_01_Actor)TrainingRoom.LvRendering!;

    /// <summary>Those whom the last preparation has taken.</summary>
    protected GrowthHeroActorControl[] Cast { get; private set; } = [];

    protected abstract RoomEventCameraControl CameraControl { get; }

    /// <summary>Takes the preparation back.</summary>
    public IEnumerator<Wait> CallOff()
    {
        GrowthHeroActorControl[] cast = Cast;
        yield return Wait.Until(() => HeroLoadingDone);
        foreach (GrowthHeroActorControl member in cast) member.SendBack();
    }

    /// <summary>When it takes too long, the performance is broken off here.</summary>
    protected IEnumerator<Wait> WaitFor(Func<bool> condition, string what)
    {
        for (float waited = 0; !condition(); waited += GameTime.Step)
        {
            if (waited > LongestWait && !isStuck)
            {
                LoggerQM.Error($"A scene in the training room has waited in vain for {what}.");
                isStuck = true;
            }

            yield return Wait.Frame;
        }
    }

    protected IEnumerator<Wait> PlayRoomClip(string clip)
    {
        Scenery.StopAnimation(clip);
        Scenery.BlendAnimation(clip);
        yield return Wait.For(WaitFor(() => !Scenery.IsPlaying(clip), clip));
    }

    protected IEnumerator<Wait> WaitUntilStanding(HeroActor body) => WaitFor(() => body.actorState.IsStanding, "the end of the battle cry");

    /// <summary>The cast brightens from black to white.</summary>
    /// <param name="eachFrame">Gets the share of the time that has passed.</param>
    protected IEnumerator<Wait> Glow(Action<float>? eachFrame = null)
    {
        for (float elapsed = 0; elapsed < GlowSeconds; elapsed += GameTime.Step)
        {
            foreach (GrowthHeroActorControl member in Cast) member.ShowGlow(elapsed / GlowSeconds);
            eachFrame?.Invoke(elapsed / GlowSeconds);
            yield return Wait.Frame;
        }
    }

    protected IEnumerator<Wait> Prepare(params GrowthHeroActorControl[] cast)
    {
        HeroLoadingDone = false;
        Cast = cast;
        isPrepared = true;
        foreach (GrowthHeroActorControl member in cast)
        {
            FrameTask loading = Game.ActorController.Run(member.LoadHeroActor());
            yield return Wait.ForOutcome(loading);
            isPrepared &= !loading.HasFailed && member.Hero.Actor.Exists();
        }

        HeroLoadingDone = true;
    }

    protected IEnumerator<Wait> Play(Action? callback)
    {
        if (isPrepared && !Camera.IsRunning && TrainingRoomProcedure.Room?.LvRendering is TrainingRoom_01_Actor) yield return Wait.For(PlayInRoom());
        else Finish();
        callback?.Invoke();
    }

    protected abstract IEnumerator<Wait> Perform();

    /// <summary>Clears the stage and lets the heroes go, however far the performance has come.</summary>
    protected abstract void Finish();

    private IEnumerator<Wait> Attempt(IEnumerator<Wait> steps)
    {
        isStuck = false;
        FrameTask task = Game.ActorController.Run(steps);
        yield return Wait.Until(() => task.IsDone || task.HasFailed || isStuck);
        task.Stop();
    }

    private IEnumerator<Wait> PlayInRoom()
    {
        // The windows go only when the camera has arrived; until then nothing in them may be pressed.
        UiWindowStack windows = MainUiConnector.Instance.WindowStack;
        windows.PushLoadingIndicator();
        CameraControl.BeginCameraWork(TrainingRoom, skipCallback: null);
        yield return Wait.For(Attempt(WaitFor(() => Camera.IsRunning, "the camera")));
        windows.PopLoadingIndicator();

        CameraControl.ShowFocusEffect();
        Scenery.InitilizeEvent([.. Cast.Select(member => member.Hero)]);
        yield return Wait.For(Attempt(Perform()));

        CameraControl.HideFocusEffect();
        if (Camera.IsRunning) CameraControl.FinCameraWork();
        Finish();
        yield return Wait.Seconds(BeforeRevealSeconds);
        Scenery.CreateRestoreEffectForAllHeroFromDisappearance();
        yield return Wait.Seconds(RevealSeconds);
        Scenery.FinalizeEvent();
        yield return Wait.Until(() => !Camera.IsRunning);
    }
}
