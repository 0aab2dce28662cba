namespace Quillmoor;

/// <summary>The base of all dungeons but the arenas. Each adds its requests and its result window.</summary>
public abstract class BattleDungeonController : ModuleDungeonControllerBase
{
    public override ScreenType ScreenType => ScreenType.ScenarioDungeon;

    public override void OnStageInit() => View.HideWorldMap();

    public override void OnWaveStarted() { }

    public override void OnEnemyDied(LevelData lvData, HeroData enemy) { }

    public override void OnAllWaveEnemyDied(LevelData lvData, HeroData lastEnemy) => OnWaveCleared(lastEnemy);

    public override void OnPartyMemberDied(LevelData lvData, HeroData hero) => ReportDeath(hero);

    public override void OnAllPartyMemberDied(LevelData lvData, HeroData hero)
    {
        Run(WaitDead(lvData, hero));
        PlayingUI.ExitButtonControl.Hide();
    }

    public override void OnStageCleared()
    {
        if (IsStageCleared || AllPartyDied) return;
        IsStageCleared = true;
        SendClearedInfo();
    }

    public override void OnDungeonCleared(LevelData lvData)
    {
        View.ShowWorldMap();
        base.OnDungeonCleared(lvData);
    }

    /// <summary>Once a run: sends the mode's return request, and on its reply shows the victory and applies the rewards.</summary>
    protected abstract void SendClearedInfo();

    protected virtual IEnumerator<Wait> WaitDead(LevelData lvData, HeroData hero) => ShowFailureOnceFallen(lvData, hero);
}
