using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

/// <summary>The endless dungeon: waves come until the last of fifteen heroes has fallen, and every kill counts.</summary>
[Awaits("Infinite dungeon")]
public sealed class InfiniteDungeonController : BattleDungeonController
{
    private readonly InfiniteRecord _record = new();
    private readonly Dictionary<HeroSizeType, int> _killCountMap = [], _killScoreMap = [];
    private List<HeroData> _enteredHeroes = [], _skipWaveHeroes = [];
    private int _maxWave;

    /// <summary>Of the day, from 1.</summary>
    public int Round { get; private set; }

    public int CurrentScore => _record.Score;

    public int CurrentWave => _record.Wave;

    public InfiniteDungeonReturnPermitInfo? ClearInfo { get; private set; }

    /// <summary>Before each run.</summary>
    /// <param name="skipWaveHeroes">Those whose power skips waves. They are among the entered, and don't fight.</param>
    public void InitInfo(int round, List<HeroData> enteredHeroes, List<HeroData> skipWaveHeroes)
    {
        Round = round;
        _enteredHeroes = enteredHeroes;
        _skipWaveHeroes = skipWaveHeroes;
        _record.Score = 0;
        _record.Wave = 0;
        _killCountMap.Clear();
        _killScoreMap.Clear();
    }

    /// <summary>The list is kept, not copied: it may go on changing until the run begins.</summary>
    public void SetSkipWaveHeroes(List<HeroData> heroes) => _skipWaveHeroes = heroes;

    /// <summary>The player's best wave, which bounds what can be skipped.</summary>
    public void SetMaxWave(int maxWave) => _maxWave = maxWave;

    public void SetClearInfo(InfiniteDungeonReturnPermitInfo info) => ClearInfo = info;

    public List<long> GetSkipWaveHeroIds() => [.. _skipWaveHeroes.Select(hero => hero.InstanceID)];

    public int GetSkipWaveHeroesPower() => PartyPowerProcedure.GetPartyPower(_skipWaveHeroes);

    public int SkippableWaveIndex(List<WaveData> waveDataList, int power, int maxWave) =>
        InfiniteRules.SkippableWaveIndex(waveDataList, power, maxWave);

    public float GetGoldMimicProb() => 0;

    /// <summary>The weights of the three kinds of mimic.</summary>
    public float[] GetMimicProbList() => [];

    /// <summary>Those on the field and the reserves.</summary>
    public List<HeroData> GetEnteredHeroes() => _enteredHeroes;

    public int KillCountByMimicSize(HeroSizeType size) => _killCountMap.GetValueOrDefault(size);

    public int ScoreByMimicSize(HeroSizeType size) => _killScoreMap.GetValueOrDefault(size);

    /// <param name="retryInfo">Of a run that was cut off; null for a new one.</param>
    public IEnumerator<Wait> CreateDungeonAndAssignHeroes(PartyData partyData, RetryDungeonInfo? retryInfo) =>
        CreateDungeonAndAssignHeroes(partyData, isInvokedFromTutorial: false);

    public bool CanTagHero() => false;

    public void ReplaceHero(HeroData dest, HeroData src) { }

    public void UseHelpItem(ItemGenBaseSpec item) { }

    public override void OpenRewardPopUp() { }

    public override void SendReturnToInnInfo() { }

    protected override void SendClearedInfo() { }
}
