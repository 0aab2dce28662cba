/*
 * Clears the screen for cut-scenes, restores it afterwards, and keeps the camera with the party.
 * Locks are counted: the first LockScreen hides HUD, head events and damage texts and stops camera
 * moves, and the last UnlockScreen brings them back. ShowActiveSkillCamera joins a lock with slow
 * motion, and EndCutScenes drops whatever of both is left when a run is torn down.
 */
namespace Quillmoor;

// What a cut-scene does to the screen, and the camera that follows the party.
public abstract partial class ModuleDungeonControllerBase
{
    private const float CutInTimeScale = 1 / 6f;

    /// <summary>Cut-ins may overlap, and a teardown may come in the middle of one.</summary>
    private int screenLocks;
    private readonly List<TimeScaleController.Request> slowMotions = [];
    private bool cameraPositionUpdateFlag;

    private SceneObject? FrontWall => LevelData.LvRendering?.BoxConnector.DungeonModuleFG;

    public void LockScreen()
    {
        if (screenLocks++ == 0) SetScreenLocked(true);
    }

    /// <summary>Also shows a HUD that no lock has hidden.</summary>
    public void UnlockScreen()
    {
        // Two overlapping cut-ins bring the count to 2; the first to end leaves 1 and the screen
        // stays locked, the second reaches 0 and frees it. The count never falls below 0, so a
        // surplus call cannot cancel a later lock.
        screenLocks = Math.Max(0, screenLocks - 1);
        if (screenLocks == 0) SetScreenLocked(false);
    }

    public void ShowDungeonWallBG() => stage!.DoorLevelData?.LvRendering?.BoxConnector.DungeonModuleBG?.Active = true;

    public void ShowDungeonWallFG() => FrontWall?.Active = true;

    public void HideDungeonWallFG() => FrontWall?.Active = false;

    public void BeginCameraPositionUpdator()
    {
        // Set before the task starts, because FollowParty checks it first and would end at once.
        cameraPositionUpdateFlag = true;
        Run(FollowParty());
    }

    public void EndCameraPositionUpdator() => cameraPositionUpdateFlag = false;

    public virtual IEnumerator<Wait> ShowActiveSkillCamera(HeroActor skillUser)
    {
        if (!IsDungeonShown) yield break;
        LockScreen();
        // The request has no end of its own. It is kept in slowMotions so that EndCutScenes can
        // remove it if the task is stopped before it reaches its own removal.
        TimeScaleController.Request slowMotion = Game.TimeScaler.InsertExclusiveAtFirst(CutInTimeScale, float.PositiveInfinity);
        slowMotions.Add(slowMotion);
        yield return Wait.For(cameraMoveControl.PlayDungeonUseActiveSkillCamera(skillUser));
        slowMotions.Remove(slowMotion);
        Game.TimeScaler.Remove(slowMotion);
        UnlockScreen();
    }

    private IEnumerator<Wait> FollowParty()
    {
        while (cameraPositionUpdateFlag)
        {
            cameraMoveControl.UpdateCameraPosition(stage);
            yield return Wait.Frame;
        }
    }

    private void SetScreenLocked(bool isLocked)
    {
        DragHandler.IsCustomViewChanging = isLocked;
        Game.CameraManager.CameraMoveControl.IsCameraMoveAllowed = !isLocked;
        if (isLocked) UIController.HideUI();
        else UIController.ShowUI();
        MenuPanel.Instance?.Owner.Get<Panel>()?.Alpha = isLocked ? 0 : 1;
        LevelData.ForEachActor(actor =>
        {
            // All are hidden, but only the living are shown again.
            if (isLocked || actor.AmIAlive) actor.CombatHeadEvent.SetVisibility(!isLocked);
            foreach (DamageTextBase text in actor.HeroData.DamageTexts) text.SetEnabled(!isLocked);
        });
        ScreenType screen = ScreenTypeProcedure.GetScreenType(LevelData);
        if (isLocked) DamageTextManager.Manager.HideNewGeneratedDamageText(screen);
        else DamageTextManager.Manager.ShowNewGeneratedDamageText(screen);
    }

    /// <summary>
    /// Must run while stage is still set, since unlocking goes through LevelData.
    /// </summary>
    private void EndCutScenes()
    {
        slowMotions.ForEach(Game.TimeScaler.Remove);
        slowMotions.Clear();
        if (screenLocks == 0) return;
        screenLocks = 0;
        SetScreenLocked(false);
        ShowChatBar();
    }
}
