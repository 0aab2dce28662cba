/*
 * Directs the farewell scene from the summoning of the gate to the result callback.
 * StartTradeEvent checks whether a scene can be played, runs Play as a task and, with or without a
 * scene, then removes the heroes and calls back. The gate and its disc control are kept in fields
 * because they are opened, closed and cleared in different methods. Both are null between scenes.
 */
namespace Quillmoor;

/// <summary>The broker calls a gate, and the heroes leave through it. Whatever goes wrong, it ends with them gone and the inn back.</summary>
public sealed class MercenaryTradeEventFlowControl(MercenaryTradeEventNPCControl npcControl)
{
    private const string GateProp = "DimensionGate_01";

    private PropActor? dimensionGate;
    private DimensionGateWormHoleControl? dimensionGateControl;

    private static InnEventCameraControl Camera => Game.GlobalObjects.InnEventCameraControl;

    /// <summary>There is no scene while the broker is not in his seat.</summary>
    public IEnumerator<Wait> StartTradeEvent(List<HeroData> heroListToTrade, Action callback)
    {
        if (npcControl.IsSettled && !Camera.IsRunning && MercenaryTradeEventNPCControl.Room is { } room)
        {
            // Played as a task of its own, so that a failure in it is seen here as an outcome and
            // the removal and callback below still follow.
            FrameTask scene = Game.ActorController.Run(Play(room, heroListToTrade));
            yield return Wait.ForOutcome(scene);
            if (scene.HasFailed) BreakOff();
        }
        else
        {
            // Play closes the windows itself once the gate is summoned, so without a scene it has
            // to be done here.
            MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        }

        // Heroes who went through MoveToGate have had RemoveHero called already, so that method
        // has to bear a second call for the same hero.
        heroListToTrade.ForEach(HeroProcedure.RemoveHero);
        callback();
    }

    private IEnumerator<Wait> Play(LevelData room, List<HeroData> heroes)
    {
        MercenaryTradeEventCameraControl camera = Camera.MercenaryTradeControl;
        camera.BeginCameraWork(room, skipCallback: null);
        camera.ShowFocusEffect();
        // The gate may only appear once the broker holds his gesture, which is where this routine
        // ends.
        yield return Wait.For(npcControl.NPCSummonGate());

        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        InnOwnerRoom_01_Actor study = (InnOwnerRoom_01_Actor)room.LvRendering!;
        OpenDimensionGate(room, study.DimensionGatePos!);
        yield return Wait.For(new MercenaryTradeEventHeroMoveControl(room, study.DimensionGatePos!.Position).SendHeores(heroes));

        camera.HideFocusEffect();
        camera.FinCameraWork();
        // Not waited for: the broker sits down while the gate closes.
        Game.Run(npcControl.ReturnToSit());
        yield return Wait.For(CloseDimensionGate());
        // The camera needs time to return, and the callback must not open the result before that.
        yield return Wait.Until(() => !Camera.IsRunning);
    }

    private void OpenDimensionGate(LevelData room, SceneObject place)
    {
        dimensionGate = Game.ActorController.CreateProp(GateProp)!;
        dimensionGate.PropActorSpec = Game.PropActorSpec.FindByName(GateProp)!;
        dimensionGate.Init(place, place.Position, place.Angles, room);
        dimensionGate.actionControl.StartBegin();
        dimensionGateControl = new(room.LvRendering!, dimensionGate.Owner);
        // The discs do not show at once but when the gate's animation raises its event 01.
        dimensionGate.actionControl.AddAnimationEvent01Handler(dimensionGateControl.OpenWormHole);
    }

    private IEnumerator<Wait> CloseDimensionGate()
    {
        PropActorActionControl gate = dimensionGate!.actionControl;
        // The closing animation uses the same event, so the opening handler has to go first or the
        // discs would be shown again.
        gate.ClearAnimationEvent01Handler();
        gate.AddAnimationEvent01Handler(dimensionGateControl!.DestroyWormHole);
        gate.EndBegin();
        Game.GlobalEffectSoundManager.PlayRecruitingEndSound();
        // The gate is removed only after its end animation has played out.
        yield return Wait.Until(() => !gate.IsPlaying(PropAnimationType.END_01));
        RemoveGate();
    }

    private void BreakOff()
    {
        RemoveGate();
        if (Camera.IsRunning) Camera.CloseEvent();
        Game.Run(npcControl.ReturnToSit());
    }

    private void RemoveGate()
    {
        // BreakOff can lead here before a gate was made, hence the test before Destroy.
        if (dimensionGate.Exists()) dimensionGate.Destroy();
        dimensionGate = null;
        dimensionGateControl = null;
    }
}
