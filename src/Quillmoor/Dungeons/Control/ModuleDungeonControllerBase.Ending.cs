/*
 * Plays the end of a won run as one task. BeginClearEnding starts WaitRealEndingAndClear, which
 * lets the fighting die down, has the party pose, registers the clear through OnStageCleared and
 * then pushes a message about the cleared stage. The task is started on Game and not on the
 * controller, so clearEnding keeps its handle for the teardown to stop. With the dungeon off the
 * screen, Celebrate makes and opens the chest itself and takes no screen lock.
 */
namespace Quillmoor;

// From the fall of the boss to the open chest.
public abstract partial class ModuleDungeonControllerBase
{
    private const float SecondsBetweenLooks = .2f;

    private FrameTask? clearEnding;

    public virtual void ShowTreasureBox()
    {
        // A level holds one chest: once RewardProp is set, further calls do nothing. Without
        // scenery or a place for the box there is none, and OpenTreasureBox then has nothing to
        // open.
        if (LevelData is not { RewardProp: null, LvRendering: { BoxConnector.TreasureBoxPosition: { } place } scenery }) return;
        PropActorSpec? spec = Game.PropActorSpec.SpecList.Find(row => row.UniqueName == ClientConstants.TreasureBoxPropName);
        if (spec is null || Game.ActorController.CreateProp(spec.UniqueName) is not { } chest) return;
        chest.PropActorSpec = spec;
        chest.Init(scenery.Owner, place.Position, place.Angles, LevelData);
        LevelData.RewardProp = chest;
    }

    public virtual void OpenTreasureBox()
    {
        if (LevelData.RewardProp is not { } chest) return;
        chest.actionControl.EndBegin();
        chest.ShowMainEffect();
    }

    protected virtual IEnumerator<Wait> WaitRealEndingAndClear(HeroData? lastEnemy)
    {
        yield return Wait.For(EndFighting(lastEnemy));

        // The failure is about to be shown; a rebirth starts the ending anew.
        if (LevelData.LiveFriendCount == 0) yield break;
        yield return Wait.For(Celebrate());
        // Read before OnStageCleared, so that the message does not depend on stage, which a
        // teardown sets to null.
        StageSpec cleared = stage!.StageSpec;
        OnStageCleared();
        UiSysMsgRequestClear.CreateAndPushMessage(cleared);
    }

    /// <summary>Lets skills and the last enemy's fall come to their ends.</summary>
    protected IEnumerator<Wait> EndFighting(HeroData? lastEnemy)
    {
        CloseWindowsIfDungeonShown();
        // Set before the first wait. IsFightOver turns true with it, SweepEnemies sees by it that
        // an ending has begun, and PlayRebirth that one is still owed.
        IsBossDefeated = true;
        TurnOffHPGaugeOfHeroes();
        PlayingUI.BattleUIController.DisableSkillButtons();
        yield return Wait.For(WaitUsingActiveSkill());
        while (lastEnemy?.Actor is { isKilled: false } body && body.Exists()) yield return Wait.Seconds(SecondsBetweenLooks);
        PlayingUI.CloseWaveGauge();
    }

    /// <summary>The party poses and the chest opens.</summary>
    protected IEnumerator<Wait> Celebrate()
    {
        TakeVictoryPoses();
        PlayingUI.HideFightControls();
        if (!IsDungeonShown)
        {
            ShowTreasureBox();
            LevelData.RewardProp?.Owner.Active = true;
            OpenTreasureBox();
            yield return Wait.For(cameraMoveControl.PlayDungeonClearCamera());
            yield break;
        }

        LockScreen();
        ShowDungeonWallFG();
        yield return Wait.For(cameraMoveControl.PlayDungeonClearCamera());
        HideDungeonWallFG();
        UnlockScreen();
    }

    /// <summary>What a clear brings at once. Experience follows while the result window shows it.</summary>
    protected static void ApplyRewards(int gold, List<ItemInfo>? items)
    {
        AccountProcedure.IncreaseGold(gold, needSoundExplicitly: true);
        foreach (ItemInfo item in items ?? []) Game.PlayerData.InventoryData.AddItem(item.Unpack(Game.ItemGenSpec), isNew: true);
    }

    protected void BeginClearEnding(HeroData? lastEnemy)
    {
        // A call during a running ending changes nothing. One that is done, as after it found no
        // living friend, is replaced by a new one, which is how a rebirth gets its ending.
        if (clearEnding is not { IsDone: false }) clearEnding = Game.Run(WaitRealEndingAndClear(lastEnemy));
        PlayingUI.ExitButtonControl.Hide();
    }

    /// <summary>
    /// Only living heroes are waited for, so one who falls in the middle of a skill does not hold
    /// up the ending.
    /// </summary>
    private IEnumerator<Wait> WaitUsingActiveSkill()
    {
        while (AllFriendList.Exists(static friend => friend.AmIAlive && friend.Status.IsUsingActiveSkill)) yield return Wait.Frame;
        while (cameraMoveControl.IsPlayingActiveSkillCamera) yield return Wait.Frame;
    }

    private void TakeVictoryPoses()
    {
        // An arrow that is still in the air must not turn the victory into a defeat.
        LevelData.Status.SetIsSectionInBattle(false);
        LevelActorBoxConnector places = LevelData.LvRendering!.BoxConnector;
        // The victory places serve only if there is one for each friend: with four of them and
        // five friends, all five use PcPositions. Zip stops at the shorter list, so a friend
        // without a point is left as he is.
        List<SceneObject> points = places.VictoryPcPositions.Count >= AllFriendList.Count ? places.VictoryPcPositions : places.PcPositions;
        foreach ((HeroActor friend, SceneObject point) in AllFriendList.Zip(points))
        {
            friend.buffControl.ClearAll();
            if (friend.AmIAlive) Cheer(friend, point);
            else if (friend.HeroData.Relic is { } relic && relic.Exists()) Cheer(relic, point);
        }
    }

    private static void Cheer(HeroActor hero, SceneObject point)
    {
        hero.HeroData.StopTactics();
        hero.moveControl.Stop();
        hero.moveControl.SetPosition(point.Position);
        hero.Owner.Angles = point.Angles;
        hero.ChangeState(HeroActorStateType.BattleCry);
    }

    private static void Cheer(PropActor relic, SceneObject point)
    {
        relic.moveControl.Stop();
        relic.Owner.Position = point.Position;
        relic.Owner.Angles = point.Angles;
        relic.ChangeState(PropAnimationType.BATTLECRY_01);
    }
}
