namespace Quillmoor;

/// <summary>What every kind of dungeon offers to the HUD, the battle events, skills and the camera.</summary>
public interface IDungeonController
{
    /// <summary>The stage is built and the party placed.</summary>
    bool IsStageReady { get; }

    ScreenType ScreenType { get; }

    ModuleDungeonUIController GetUIController();

    /// <summary>Tasks that are started on it end with the run.</summary>
    SceneComponent GetTaskRunner();

    bool IsCurrentStageSetReadyForTutorial();

    void OnStageInit();

    void OnPartyMemberDied(LevelData lvData, HeroData hero);

    void OnAllPartyMemberDied(LevelData lvData, HeroData hero);

    void OnWaveCleared(HeroData? lastEnemy);

    /// <summary>The clear ending has been played.</summary>
    void OnStageCleared();

    /// <summary>The run is over, however it went: tears it down.</summary>
    void OnDungeonCleared(LevelData lvData);

    void OpenRewardPopUp();

    void SendReturnToInnInfo();

    void ResetDeathFlag(bool fromRebirth);

    IEnumerator<Wait> ShowActiveSkillCamera(HeroActor skillUser);

    void ShowTreasureBox();

    void OpenTreasureBox();
}
