/*
 * Gives the arena's dungeon screen its controller, with fixed answers and event methods that do
 * nothing. Only SuddenDeathBegin can be set from outside. ArenaProcedure.StartBattleDungeon runs
 * the building of a fight on this component and hands IsStageReady to its loading window.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class ArenaBattleDungeonController : SceneComponent, IDungeonController
{
    public ModuleDungeonUIController UIController { get; } = new();

    public bool IsStageReady => false;

    /// <summary>The fight has lasted so long that blows are tripled and heals halved.</summary>
    public bool SuddenDeathBegin { get; set; }

    public ScreenType ScreenType => ScreenType.ScenarioDungeon;

    public ModuleDungeonUIController GetUIController() => UIController;

    /// <summary>
    /// Whatever is run through this runner belongs to this component.
    /// </summary>
    public SceneComponent GetTaskRunner() => this;

    public bool IsCurrentStageSetReadyForTutorial() => false;

    public void OnStageInit() { }

    public void OnPartyMemberDied(LevelData lvData, HeroData hero) { }

    public void OnAllPartyMemberDied(LevelData lvData, HeroData hero) { }

    public void OnWaveCleared(HeroData? lastEnemy) { }

    public void OnStageCleared() { }

    public void OnDungeonCleared(LevelData lvData) { }

    public void OpenRewardPopUp() { }

    public void SendReturnToInnInfo() { }

    public void ResetDeathFlag(bool fromRebirth) { }

    /// <summary>
    /// The yield break makes this an iterator that ends at its first step, so a caller can wait for
    /// it like any other.
    /// </summary>
    public IEnumerator<Wait> ShowActiveSkillCamera(HeroActor skillUser)
    {
        yield break;
    }

    public void ShowTreasureBox() { }

    public void OpenTreasureBox() { }
}
