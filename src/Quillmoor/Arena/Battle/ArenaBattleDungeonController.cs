/*
 * Holds the state of a fight and keeps it running from StartClock until isPlaying is cleared.
 * EachFrame counts the time down, begins sudden death and, when time is up, kills the player's
 * party, so that a timeout ends as a defeat. Two battle events do the rest: damage feeds the
 * tallies and the health bars, and mana fills the enemies' gauges and may set off their skills.
 * Listen and StopListening must come in pairs, around each fight.
 */
namespace Quillmoor;

/// <summary>Runs a fight of either arena: two parties, a clock and sudden death. The server learns only who has won.</summary>
public sealed partial class ArenaBattleDungeonController : ModuleDungeonControllerBase
{
    public const int MaxEnemyCount = PartyRules.Size;

    private const int SecondsInMinute = 60;

    /// <summary>
    /// Made once in Created, one for each possible enemy, and initialised again for each fight.
    /// </summary>
    private readonly List<ManaGauge> enemyManaGauges = [];

    /// <summary>The damage that each hero has dealt, by instance id.</summary>
    private readonly Dictionary<long, int> playerAnalysisMap = [], enemyAnalysisMap = [];

    private List<HeroData> playerHeroes = [], enemyHeroes = [];
    private ArenaPlayerInfo playerInfo = null!, enemyInfo = null!;
    private ArenaSkillExecutor enemySkillExecuter = null!;
    /// <summary>
    /// While isPlaying is set, the clock runs and enemies may cast. hasLeft tells a late answer
    /// from the server that it has to open the result itself.
    /// </summary>
    private bool isPlaying, isHonorArena, hasLeft;

    /// <summary>Null until the server has told what the fight has changed.</summary>
    private Action? showResult;

    /// <summary>
    /// Both in seconds. The second is the time left at which sudden death begins, not a countdown
    /// of its own.
    /// </summary>
    private float battleRemainTime, suddenDeathRemainTime;
    /// <summary>
    /// Each party's summed health at the start, by which the bars are divided.
    /// </summary>
    private int playerMaxHP, enemyMaxHP;

    /// <summary>The fight has lasted so long that blows are tripled and heals halved.</summary>
    public bool SuddenDeathBegin { get; set; }

    public override ScreenType ScreenType => ScreenType.ScenarioDungeon;

    private static ArenaBattleDungeonPlayingUI Hud => View.ArenaBattleDungeonPlayingUI;

    public override void OnWaveStarted() { }

    public override void OnEnemyDied(LevelData lvData, HeroData enemy) { }

    public override void OnBossEnemyDied() { }

    public override void OnPartyMemberDied(LevelData lvData, HeroData hero) { }

    public override void OpenRewardPopUp() { }

    public override void ShowTreasureBox() { }

    public override void OpenTreasureBox() { }

    /// <summary>
    /// No camera move in the arena. It waits a single frame, so the fight goes on almost at once.
    /// </summary>
    public override IEnumerator<Wait> ShowActiveSkillCamera(HeroActor skillUser)
    {
        yield return Wait.Frame;
    }

    public void StartDustShaking() => stage?.LevelData?.LvRendering?.DungeonDustControl?.BeginShaking();

    public void StopDustShaking() => stage?.LevelData?.LvRendering?.DungeonDustControl?.StopShaking();

    /// <summary>All stand still until they are resumed, and can't be hurt meanwhile.</summary>
    public void SuspendAllHeroesInCurrentStageTacticsForTutorial()
    {
        // The section leaves battle before the tactics stop; resuming undoes the two steps in
        // reverse, so heroes act again before the section counts as in battle.
        LevelData.Status.SetIsSectionInBattle(false);
        LevelData.StopTacticsOfAllActors();
    }

    public void ResumeAllHeroesInCurrentStageTacticsForTutorial()
    {
        LevelData.StartTacticsOfAllActors();
        LevelData.Status.SetIsSectionInBattle(true);
    }

    protected override void Created()
    {
        base.Created();
        for (int i = 0; i < MaxEnemyCount; i++)
        {
            enemyManaGauges.Add(new());
            Owner.Add(enemyManaGauges[i]);
        }
    }

    protected override void EachFrame()
    {
        if (!isPlaying) return;
        battleRemainTime -= GameTime.Step;
        // The flag makes this happen once in a fight, as the time stays below the mark from then
        // on.
        if (!SuddenDeathBegin && battleRemainTime < suddenDeathRemainTime)
        {
            SuddenDeathBegin = true;
            Hud.SuddenDeathUIControl.Begin();
        }

        // The last step may overshoot zero, and the clock must not show a negative time.
        Hud.ShowTime(Math.Max(0, battleRemainTime));
        if (battleRemainTime <= 0) OnTimeOver();
    }

    private void StartClock()
    {
        isPlaying = true;
        battleRemainTime = new ArenaService(isHonorArena).Terms.BattleMinutes * SecondsInMinute;
        // Turned from time passed into time left: in a fight of 180 seconds with sudden death
        // after 120, it begins when less than 60 are left.
        suddenDeathRemainTime = battleRemainTime - ClientConstants.ArenaSuddenDeathBeginTimeInMinutes * SecondsInMinute;
    }

    /// <summary>Whoever has not won by now has lost.</summary>
    private void OnTimeOver()
    {
        // FindAll makes a list of its own, so the friends' list may change while they are being
        // slain. Runs again each frame until isPlaying is cleared, but takes only those still
        // alive.
        foreach (HeroActor friend in AllFriendList.FindAll(friend => friend.AmIAlive)) Slay(friend);
    }

    private void Listen()
    {
        // Emptied at the start and not when listening stops, because the result window reads the
        // tallies after the fight.
        playerAnalysisMap.Clear();
        enemyAnalysisMap.Clear();
        BattleProcedure.Damage += OnAnalysis;
        AccumManaProcedure.ManaAccumulating += OnManaAccumulating;
    }

    private void StopListening()
    {
        BattleProcedure.Damage -= OnAnalysis;
        AccumManaProcedure.ManaAccumulating -= OnManaAccumulating;
    }

    private void OnAnalysis(HeroData attacker, HeroData defender, int damage)
    {
        // An attacker of neither side is left out of the tallies, but the bars are still redrawn.
        Dictionary<long, int>? tally = attacker.FoeType switch
        {
            ActorFoeType.Friend => playerAnalysisMap,
            ActorFoeType.Enemy => enemyAnalysisMap,
            _ => null,
        };
        // The sign is dropped: 120 and then -30 make 150. A hero's first blow starts from 0.
        tally?[attacker.InstanceID] = tally.GetValueOrDefault(attacker.InstanceID) + Math.Abs(damage);
        ShowHealth();
    }

    private void ShowHealth()
    {
        // The divisor is at least 1, so a party without health gives an empty bar instead of a
        // division by zero.
        Hud.PlayerBar.Health.Value = (float)ArenaProcedure.GetCurrentHPSum(playerHeroes) / Math.Max(1, playerMaxHP);
        Hud.EnemyBar.Health.Value = (float)ArenaProcedure.GetCurrentHPSum(enemyHeroes) / Math.Max(1, enemyMaxHP);
    }

    private void OnManaAccumulating(HeroData attacker, HeroData? defender, float attackerValue, float defenderValue)
    {
        // Drops events without a target and those whose attacker is the user rather than a hero.
        if (defender is null || attacker == Game.User) return;
        // These gauges are the enemies', whoever acts. When an enemy strikes it gains the
        // attacker's value; when a friend strikes, the enemy struck gains the defender's.
        bool hasEnemyActed = attacker.FoeType != ActorFoeType.Friend;
        HeroData enemy = hasEnemyActed ? attacker : defender;
        if (enemySkillExecuter.GaugeOf(enemy) is not { } gauge) return;
        gauge.AccumMana(hasEnemyActed ? attackerValue : defenderValue);
        // Mana is added even while the clock stands, but a skill is tried only during the fight.
        if (isPlaying) enemySkillExecuter.TryExecuteSkill(enemy);
    }
}
