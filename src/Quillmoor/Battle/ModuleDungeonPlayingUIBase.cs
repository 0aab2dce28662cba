/*
 * Carries the stage, the exit button control, the skill bar and two widgets in public fields. The
 * methods for results, waves and warnings have empty bodies and are not virtual, so calling them
 * changes nothing and a derived class cannot override them.
 */
namespace Quillmoor;

[Awaits("Combat")]
public abstract class ModuleDungeonPlayingUIBase : SceneComponent
{
    public Widget Ready, Go;
    public StageData CurrentStage;
    public ExitButtonControl ExitButtonControl;
    public ModuleDungeonHeroSkillControlUI BattleUIController;

    public void ShowVictoryUI() { }

    public void ShowFailUI(LevelData lvData) { }

    public void ShowBossLifeMeter(HeroData bossMonster) { }

    public void SetWaveMonsterCount(int newMonstersCount, int totalMonsterCount) { }

    public void AddWaveMonsterCount(int newMonstersCount) { }

    public void RegisterWaveIcon(int waveIndex, int newMonstersCount, bool hasBoss) { }

    public void SetWaveIconPosition(int waveIndex, float remainingTimeSec, float totalTimeSec) { }

    public void ClearWaveIcon(int waveIndex) { }

    public void CloseWaveGauge() { }

    /// <summary>
    /// An enumerator that is already at its end, not null: a caller can step through it, and its
    /// first MoveNext returns false.
    /// </summary>
    public IEnumerator<Wait> ShowAndHideEngage() => Enumerable.Empty<Wait>().GetEnumerator();

    public IEnumerator<Wait> ShowingWarning() => Enumerable.Empty<Wait>().GetEnumerator();

    public IEnumerator<Wait> HidingWarning() => Enumerable.Empty<Wait>().GetEnumerator();

    public void ShowWarning(HeroActor actor) { }

    public void HideWarning(HeroActor actor) { }

    public void BreakWarning(HeroActor actor) { }
}
