using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

/// <summary>The endless dungeon: waves come until the party on the field has fallen, and every kill earns points.</summary>
public sealed partial class InfiniteDungeonController : BattleDungeonController
{
    private readonly InfiniteRecord _record = new();
    private readonly Dictionary<HeroSizeType, int> _killCountMap = [], _killScoreMap = [];
    private List<HeroData> _enteredHeroes = [], _skipWaveHeroes = [];
    private int _maxWave;

    /// <summary>Score and wave may change.</summary>
    private bool _isPlaying;

    /// <summary>Of the day, from 1.</summary>
    public int Round { get; private set; }

    public int CurrentScore => _record.Score;

    /// <summary>The number of the latest wave, the skipped ones included.</summary>
    public int CurrentWave => _record.Wave;

    /// <summary>The server's answer to the latest run's record.</summary>
    public InfiniteDungeonReturnPermitInfo? ClearInfo { get; private set; }

    private BattleDungeonPlayingUI Hud => (BattleDungeonPlayingUI)PlayingUI;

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
        _heroTagCoolTime = UTCDateTime.MinValue;
        _helpItem = null;
    }

    /// <summary>The list is kept, not copied: it may go on changing until the run begins.</summary>
    public void SetSkipWaveHeroes(List<HeroData> heroes) => _skipWaveHeroes = heroes;

    /// <summary>The player's best wave, which bounds what can be skipped.</summary>
    public void SetMaxWave(int maxWave) => _maxWave = maxWave;

    public void SetClearInfo(InfiniteDungeonReturnPermitInfo info) => ClearInfo = info;

    public List<long> GetSkipWaveHeroIds() => [.. _skipWaveHeroes.Select(hero => hero.InstanceID)];

    public int GetSkipWaveHeroesPower() => PartyPowerProcedure.GetPartyPower(_skipWaveHeroes);

    /// <summary>The place in the list of the last wave that a power skips; -1 for none. The best wave itself must be fought again.</summary>
    public int SkippableWaveIndex(List<WaveData> waveDataList, int power, int maxWave)
    {
        int most = Math.Max(0, Math.Min(maxWave, waveDataList.Count) - 1), skipped = 0;
        while (skipped < most && waveDataList[skipped].SkipPower <= power) skipped++;
        return skipped - 1;
    }

    public float GetGoldMimicProb()
    {
        const float leastChance = .2f, chancePerPower = .0000005f;
        return Math.Min(1, GetSkipWaveHeroesPower() * chancePerPower + leastChance);
    }

    /// <summary>The weights of the three kinds of mimic, gold last.</summary>
    public float[] GetMimicProbList()
    {
        const float shareOfSmall = .625f;
        float gold = GetGoldMimicProb(), others = 1 - gold;
        return [others * shareOfSmall, others * (1 - shareOfSmall), gold];
    }

    /// <summary>Those on the field and the reserves.</summary>
    public List<HeroData> GetEnteredHeroes() => _enteredHeroes;

    public int KillCountByMimicSize(HeroSizeType size) => _killCountMap.GetValueOrDefault(size);

    public int ScoreByMimicSize(HeroSizeType size) => _killScoreMap.GetValueOrDefault(size);

    protected override void Started() => MainViewTargetGroupController.Instance!.AddViewChangedCallback(MoveIntoDungeon);

    private void AddScore(int points)
    {
        if (!_isPlaying) return;
        _record.Score += points;
        Hud.SetScore(_record.Score);
    }

    private void ProgressWave()
    {
        if (_isPlaying) _record.Wave++;
    }
}
