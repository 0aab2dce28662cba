/*
 * Plays the smith's disassembling and upgrading scenes as coroutines. Both entry points go through
 * Perform, which waits its turn, sets the scene up with Init, runs Play and then cleans up with
 * Finish. Play leads the camera in, lets the icons gather, has the smith strike and shows the
 * rewards before the camera leaves. The camera reports its two moves through events that set
 * flags, and Play polls these. The actors, icon controls and flags are fields that belong to one
 * scene at a time, guarded by IsPlaying.
 */
namespace Quillmoor;

/// <summary>The scenes at the anvil. They change no data, and whatever goes wrong they end with the interface back and the callback called.</summary>
public sealed class BlacksmithEventControl
{
    private const string Stand = "BStand_01", Lift = "SkillStart_01", Blow = "SkillLoop_01", Rest = "SkillEnd_01";
    private const int Blows = 4;
    private const float IconDelay = 1, PollSeconds = .1f, PauseSeconds = .2f, AdmireSeconds = .9f;

    private BlacksmithEventUIIconControl iconControl = null!;
    private BlacksmithEventRewardIconControl rewardControl = null!;
    private BlacksmithRoom_01_Actor blacksmithRoomActor = null!;
    private HeroActor blacksmithNPCActor = null!;
    private bool hasMovedIn, hasMovedOut;

    public bool IsPlaying { get; private set; }

    private static InnEventCameraControl EventCamera => Game.GlobalObjects.InnEventCameraControl;

    private static BlacksmithEventCameraControl Camera => EventCamera.BlacksmithControl;

    /// <summary>
    /// Without a target, the first of the drawn materials is the one that gets hammered.
    /// </summary>
    public IEnumerator<Wait> Disassemble(ItemInstance[] toDisassembleList, Dictionary<int, int> resultMaterials, Action? callback) =>
        Perform(target: null, toDisassembleList, () => rewardControl.ShowRewardMaterials(resultMaterials), callback);

    /// <summary>The target takes in the materials and becomes the result.</summary>
    public IEnumerator<Wait> Upgrade(ItemInstance targetItem, ItemInstance resultItem, ItemInstance[] materials, Action? callback) =>
        Perform(targetItem, materials, () => rewardControl.ShowRewards([resultItem]), callback);

    /// <summary>There is no scene without the smith, nor during another room's.</summary>
    private IEnumerator<Wait> Perform(ItemInstance? target, ItemInstance[] materials, Action showRewards, Action? callback)
    {
        // A second request waits here for the running scene, because Init would overwrite the
        // fields that scene still uses.
        yield return Wait.Until(() => !IsPlaying);
        // The smith is the first of the room's actors. If any part of this does not match, the
        // scene is skipped and only the callback runs.
        if (SmithyProcedure.Room is { LvRendering: BlacksmithRoom_01_Actor scenery, NpcActors: [var smith, ..] } room && !EventCamera.IsRunning)
        {
            Init(scenery, smith);
            // Play runs as a coroutine of its own, and Finish follows its outcome, so the cleaning
            // up does not depend on Play reaching its last line.
            yield return Wait.ForOutcome(Game.Run(Play(room, target, materials, showRewards)));
            Finish();
        }

        callback?.Invoke();
    }

    private void Init(BlacksmithRoom_01_Actor scenery, HeroActor smith)
    {
        IsPlaying = true;
        // Cleared before the handlers are attached, or the flags of the last scene would let Play
        // rush past its waits.
        hasMovedIn = hasMovedOut = false;
        blacksmithRoomActor = scenery;
        blacksmithNPCActor = smith;
        // New controls for each scene, so no icon list or reward flag carries over.
        iconControl = new(scenery);
        rewardControl = new(scenery);
        Camera.OnCamerMoveInDone += OnMovedIn;
        Camera.OnCamerMoveOutDone += OnMovedOut;
        scenery.InitilizeEvent([smith.HeroData]);
    }

    private IEnumerator<Wait> Play(LevelData room, ItemInstance? target, ItemInstance[] materials, Action showRewards)
    {
        LevelDataManager levels = Game.PlayerData.LevelManager;
        foreach (long id in levels.InnLevelData) levels.FindById(id).SetIsMainCamVisible(true);
        yield return Wait.For(blacksmithRoomActor.WaitForEventTextureLoading());

        ReadyActor();
        Camera.BeginCameraWork(room, skipCallback: null);
        Camera.ShowFocusEffect();
        yield return Wait.Seconds(IconDelay);
        // Returns once the materials have finished their spiral; the camera may still be moving
        // then, hence the next wait.
        yield return Wait.For(iconControl.SetTargetItemAndMaterials(target, materials));
        while (!hasMovedIn && EventCamera.IsRunning) yield return Wait.Seconds(PollSeconds);
        if (target is null) yield return Wait.Seconds(PauseSeconds);
        yield return Wait.For(iconControl.MoveItemFromInitToTargetPosition());
        yield return Wait.For(HitHitHitHit());

        showRewards();
        Camera.HideFocusEffect();
        // The last reward starts late when there are many: with five, 0.4 seconds after the first.
        yield return Wait.For(rewardControl.WaitForLastIconMoveBegun());
        yield return Wait.Seconds(AdmireSeconds);
        // Rewards live 2.2 seconds from their start and 0.9 have passed, so the last one stays for
        // about 1.3 more while the camera draws back.
        Camera.FinCameraWork();
        // A camera that was stopped from elsewhere may not report its move out, so its no longer
        // running also ends the wait.
        yield return Wait.Until(() => hasMovedOut || !EventCamera.IsRunning);
    }

    private IEnumerator<Wait> HitHitHitHit()
    {
        HeroActorActionControl clips = blacksmithNPCActor.actionControl;
        clips.PlayAnimation(Lift);
        // Also ends if the smith is removed in the middle of the clip, which would otherwise be
        // waited for in vain.
        yield return Wait.Until(() => !blacksmithNPCActor.Exists() || !clips.IsPlaying(Lift));
        // The number of the blow is also the heat given to the anvil, from 1 to 4. Three blows of
        // about 0.44 seconds and a last one of 0.34 make some 1.66 seconds.
        foreach (int blow in Enumerable.Range(1, Blows))
        {
            // Stopped first so that the same clip starts over with each blow.
            clips.StopAnimation();
            clips.PlayAnimation(Blow);
            yield return Wait.For(iconControl.Hit(() => blacksmithRoomActor.AnvilControl.SetAnvilHot(blow), isLastHit: blow == Blows));
        }

        // The pressed icon goes before the rewards rise from the same spot.
        iconControl.DestroyIcons();
        clips.PlayAnimation(Rest);
        yield return Wait.Seconds(PauseSeconds);
    }

    private void ReadyActor()
    {
        blacksmithNPCActor.Tactics.StopTactics();
        blacksmithNPCActor.InnHeadEvent.ClearAll();
        blacksmithNPCActor.DisablePicking();
        blacksmithNPCActor.actionControl.PlayAnimation(Stand);
    }

    private void RestoreActor()
    {
        // The room may have lost its smith during the scene, and then there is nobody to hand
        // back.
        if (!blacksmithNPCActor.Exists()) return;

        blacksmithNPCActor.HeroData.StartTactics();
        blacksmithNPCActor.EnablePicking();
    }

    private void Finish()
    {
        IsPlaying = false;
        // Matches the subscriptions in Init; without this each scene would leave another pair of
        // handlers on the camera.
        Camera.OnCamerMoveInDone -= OnMovedIn;
        Camera.OnCamerMoveOutDone -= OnMovedOut;
        // After a full scene the camera has normally stopped by itself; this closes one that was
        // cut short.
        if (EventCamera.IsRunning) EventCamera.CloseEvent();
        // The hammered icon is usually gone by now, and destroying an empty list does nothing.
        iconControl.DestroyIcons();
        rewardControl.DestroyIcons();
        RestoreActor();
        blacksmithRoomActor.AnvilControl.SetAnvilHot(0);
        blacksmithRoomActor.FinalizeEvent();
    }

    private void OnMovedIn() => hasMovedIn = true;

    private void OnMovedOut() => hasMovedOut = true;
}
