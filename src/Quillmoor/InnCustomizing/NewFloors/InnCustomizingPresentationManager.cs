/*
 * Plays the scene in which a new floor joins the inn. AddNewInnLevel hides the heroes, hangs the
 * owner's room and the new floor on two anchors, starts the clip and ends a frame later. The rest
 * hangs on the clip's last event, which calls the local End through onAnimationEndedEvent: it puts
 * both rooms back, brings the heroes out and starts the wait before the final callback. Started
 * has to bind the clip to the anchors' parents before the first play.
 */
namespace Quillmoor;

/// <summary>The scene of a new floor: the attic leaps up, the floor slides in under it, and the attic comes down again.</summary>
public sealed class InnCustomizingPresentationManager : SceneComponent
{
    private const float ShakeSeconds = 1, ShakeStrength = 1, CameraSeconds = .5f, AfterSeconds = 1, EffectLead = .1f;

    /// <summary>Carries the owner's room. The clip moves the parents of the two anchors.</summary>
    public SceneObject TargetA;

    /// <summary>Carries the new floor.</summary>
    public SceneObject TargetB;

    public ClipPlayer Animation;

    private readonly List<HeroActor> hiddenActors = [];
    /// <summary>
    /// Holds the End of the running presentation and is null otherwise, which is how IsRunning
    /// knows.
    /// </summary>
    private Action? onAnimationEndedEvent;

    public bool PresentationDone { get; private set; }

    public bool IsRunning => onAnimationEndedEvent is not null;

    private static MainSceneCameraDragHandler DragHandler => MainUiConnector.Instance.CameraDragHandler;

    private static IEnumerable<LevelData> InnLevels => Game.PlayerData.LevelManager.InnLevelData.Select(Game.PlayerData.LevelManager.FindById);

    public static SceneObject Build(out InnCustomizingPresentationManager manager)
    {
        manager = new() { TargetA = new("TargetA"), TargetB = new("TargetB"), Animation = new() { Skeleton = NewFloorClip.Skeleton } };
        // Each anchor gets a parent of its own. The clip moves the parent, while the anchor keeps
        // the place where the room stands; ResetPosition relies on that parent too.
        return new("Floor presentation")
        {
            manager.Animation,
            manager,
            new SceneObject("Attic") { manager.TargetA },
            new SceneObject("Floor") { manager.TargetB },
        };
    }

    /// <summary>Ends a frame after the clip has begun.</summary>
    /// <param name="addUI">Called when the clip has ended.</param>
    /// <param name="afterPresentation">Called a second later.</param>
    public IEnumerator<Wait> AddNewInnLevel(bool canIgnore, LevelData innOwnerRoom, LevelData newInnLevel, Action? addUI, Action? afterPresentation)
    {
        // True only if the caller allows it and another view than the inn is shown. Camera and
        // input are then left alone, while the clip and its callbacks run all the same.
        bool ignore = canIgnore && MainUiConnector.Instance.CurrentView != ScreenType.Inn;
        // Has to come before PutOn, because it sets the anchors and their parents back to zero.
        PresentationStart(ignore);
        if (!ignore) DragHandler.TriggerViewChangeToLevel(innOwnerRoom, null, snapY: true, yOffset: 0, CameraSeconds);
        PutOn(TargetA, innOwnerRoom);
        PutOn(TargetB, newInnLevel);
        // Set before the clip starts, so that its last event finds something to call.
        onAnimationEndedEvent = End;
        Game.GlobalObjects.MotionBlurManager.EnableBlur();
        newInnLevel.LvRendering!.ShowMesh();
        HangBoard(false);
        Animation.Play(NewFloorClip.Name);
        yield return Wait.Frame;

        void End()
        {
            Game.GlobalObjects.MotionBlurManager.DisableBlur();
            // Cleared before the callbacks, so IsRunning is already false in addUI, and a second
            // end event does nothing.
            onAnimationEndedEvent = null;
            PutBack(innOwnerRoom);
            PutBack(newInnLevel);
            HangBoard(true);
            addUI?.Invoke();
            // Runs on the ActorController; End goes on without waiting for it.
            Game.ActorController.Run(Game.PlayerData.LevelManager.InitNPCs(newInnLevel));
            // PutOn marked both floors as visible whatever the camera saw, so visibility is worked
            // out anew.
            DragHandler.CheckVisibleLevelsForMainCamera(isForced: true);
            // Must get the same value as PresentationStart. Otherwise the input would stay locked,
            // or a lock that this scene never set would be lifted.
            PresentationComplete(ignore);
            // PresentationDone is true from here on, a second before afterPresentation is called.
            Run(FinalizingPresentation(afterPresentation));
        }

        // not before there is a name on it
        void HangBoard(bool isThere) => newInnLevel.LvRendering!.BoxConnector.MainSign?.Active = isThere;
    }

    public void OnAnimationEnded() => onAnimationEndedEvent?.Invoke();

    public void PresentationStart(bool ignoreLock)
    {
        SetPresetationWaitingFlag();
        if (!ignoreLock) LockAllInputs();
        MenuPanel.Instance?.InnMenuController.PutAllAway();
        StopAndHideAllInnHeroActors();
        ResetPosition();
        Game.CameraManager.SetShaking(ScreenType.Inn, ShakeSeconds, ShakeStrength);
    }

    public void PresentationComplete(bool ignoreLock)
    {
        if (!ignoreLock) UnlockAllInputs();
        RevealAndResumeAllInnHeroActors();
        Game.CameraManager.ResetShaking(ScreenType.Inn);
        PresentationDone = true;
    }

    public void SetPresetationWaitingFlag() => PresentationDone = false;

    public void LockAllInputs() => SetInputsLocked(true);

    public void UnlockAllInputs() => SetInputsLocked(false);

    public void StopAndHideAllInnHeroActors()
    {
        foreach (LevelData level in InnLevels) level.ForEachActor(Hide);
    }

    public void RevealAndResumeAllInnHeroActors()
    {
        foreach (HeroActor actor in hiddenActors)
        {
            // An actor can be gone by the time the clip has ended.
            if (!actor.Exists()) continue;
            HeroProcedure.RevealHero(actor, actor.Position);
            actor.IsTurnOffBySectionClear__TEMP = false;
            // Actors on a floor that is out of view stay unrendered.
            if (actor.IsContainingLevelVisible) actor.TurnOnRendering();
        }

        // Emptied so that the next presentation doesn't reveal these actors again.
        hiddenActors.Clear();
    }

    public void ResetPosition()
    {
        // The clip shifts the parents from zero. A shift left over in a parent would go into the
        // anchor's own offset when PutOn sets its world position.
        foreach (SceneObject anchor in (ReadOnlySpan<SceneObject>)[TargetA, TargetB]) anchor.LocalPosition = anchor.Parent!.LocalPosition = default;
    }

    public void AddEffect_NewLevelAdded()
    {
        Vector3 foot = Game.LevelActorManager.InnLvBase!.Position;
        // Takes the height from the new floor but the place across from the inn's base, since the
        // floor itself is still a little to the side when this event comes.
        EffectProcedure.CreateCommonEffect(CommonEffectNames.AddNewLevel_01, new(foot.X, TargetB.Position.Y, foot.Z - EffectLead));
    }

    public void AddEffect_StoneDown() => EffectProcedure.CreateCommonEffect(CommonEffectNames.CrushRock_01, TargetA.Position);

    protected override void Started()
    {
        Animation.Bind(NewFloorClip.Attic, TargetA.Parent!);
        Animation.Bind(NewFloorClip.Floor, TargetB.Parent!);
        Animation.Add(NewFloorClip.Create());
        // Events are found by method name. NewFloorClip uses nameof on the same methods, so both
        // sides have to keep matching.
        Animation.On(nameof(AddEffect_NewLevelAdded), AddEffect_NewLevelAdded);
        Animation.On(nameof(AddEffect_StoneDown), AddEffect_StoneDown);
        Animation.On(nameof(OnAnimationEnded), OnAnimationEnded);
    }

    /// <summary>Whatever its floor does: the camera's way turns that on again and again.</summary>
    private void Hide(HeroActor actor)
    {
        // Who was hidden before the scene is not put on the list, and so is not revealed by its
        // end.
        if (actor.Status.IsHidden) return;
        HeroProcedure.Freeze(actor);
        actor.IsTurnOffBySectionClear__TEMP = true;
        actor.TurnOffRendering();
        hiddenActors.Add(actor);
    }

    private static IEnumerator<Wait> FinalizingPresentation(Action? callback)
    {
        yield return Wait.Seconds(AfterSeconds);
        callback?.Invoke();
    }

    private static void SetInputsLocked(bool isLocked)
    {
        // The flags differ in sense: two are true while locked, but IsCameraMoveAllowed is true
        // while free.
        DragHandler.IsCustomViewChanging = isLocked;
        Game.CameraManager.CameraMoveControl.IsCameraMoveAllowed = !isLocked;
        MainTopPanel.Instance.LockButtons = isLocked;
    }

    private static void PutOn(SceneObject anchor, LevelData level)
    {
        LevelActor scenery = level.LvRendering!;
        scenery.IsForceEnableRender = true;
        level.SetIsMainCamVisible(true);
        // The anchor goes to the room first, and the room is then attached with its world position
        // kept. It doesn't jump, and the clip's shift counts from where it stands.
        anchor.Position = scenery.Owner.Position;
        scenery.Owner.SetParent(anchor, Keep.World);
    }

    private static void PutBack(LevelData level)
    {
        // Undoes PutOn: the level actor is reset first, then rendering is no longer forced.
        Game.LevelActorManager.ResetLevelActor(level);
        level.LvRendering!.IsForceEnableRender = false;
    }
}
