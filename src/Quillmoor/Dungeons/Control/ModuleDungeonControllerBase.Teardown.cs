/*
 * Takes a run apart, whether it was won, lost or left. OnDungeonCleared closes the HUD, removes
 * the enemies, sends the party home, destroys the level and only then calls OnDungeonDestroyed.
 * After DestroyAllActiveDungeonLevels stage is null, so nothing later may use LevelData.
 */
namespace Quillmoor;

// The party goes home and the stage is taken down.
public abstract partial class ModuleDungeonControllerBase
{
    public virtual void OnDungeonCleared(LevelData lvData)
    {
        UIController.TerminateUI();
        RemoveEnemyActors();
        RemoveDungeonAndHeroActors(lvData);
        OnDungeonDestroyed?.Invoke();
    }

    public void ClearTutorialDungeon() => OnDungeonCleared(LevelData);

    public void RemoveEnemyActors()
    {
        LevelData.RemoveAllEnemies();
        waveControl?.Clear();
        latestMonsters = [];
    }

    public void DestroyAllActiveDungeonLevels()
    {
        StopTasks();
        // Started with Game.Run and not as a task of this controller, so it has to be stopped
        // separately.
        clearEnding?.Stop();
        if (stage is null) return;
        EndCutScenes();
        stage.RemoveLevels();
        stage = null;
        DragHandler.CheckVisibleLevelsForMainCamera(isForced: true);
    }

    protected virtual void RemoveDungeonAndHeroActors(LevelData lvData)
    {
        // The party is found through its first hero in the level. With no friends there, or a
        // party already removed, there is nothing to dissolve, but the level still goes.
        if (lvData.FriendActors is [var first, ..])
        {
            IsStageReady = false;
            if (Game.PlayerData.PartyManager.FindByID(first.HeroData.OwnerPartyID) is { } party) Dissolve(party);
            lvData.RemoveAllFriends();
        }

        DestroyAllActiveDungeonLevels();
        View.TurnOffCamera();
        EndCameraPositionUpdator();
        Host.Current.ReleaseMemory();
    }

    /// <summary>For the reply to a return request. A second reply finds the stage gone.</summary>
    protected void LeaveStage()
    {
        stage?.LevelData?.OnDungeonCleared();
        if (IsDungeonShown) Game.GlobalObjects.DungeonBottomMenu.ShowBottomMenu();
    }

    private static void Dissolve(PartyData party)
    {
        // Ids of 0 are skipped. ToList finishes reading the party's id list before RemoveFromParty
        // starts to take heroes out.
        foreach (HeroData hero in party.HeroInstanceIdList.Where(id => id != 0).Select(Game.PlayerData.HeroManager.FindById).ToList())
        {
            hero.Parameters.InitBuffs();
            party.RemoveFromParty(hero);
            HeroProcedure.RemoveHeroActorOnly(hero);
            HeroProcedure.ReadyForBattle(hero);
            hero.ActionType.ClearActionType(HeroActionType.Dungeon);
        }

        Game.PlayerData.PartyManager.RemoveParty(party.InstanceID);
    }
}
