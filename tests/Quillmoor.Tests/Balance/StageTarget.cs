namespace Quillmoor.Tests.Balance;

/// <summary>How the reference party should come through a kind of stage, and how long that should take.</summary>
/// <param name="Watching">For a player who leaves all to automatic skills.</param>
/// <param name="Answering">For one who also breaks the great blows, with a slow finger.</param>
public sealed record StageTarget(string Kind, HandTarget Watching, HandTarget Answering, int LeastSeconds, int MostSeconds)
{
    /// <summary>At half the power, the last stage of a difficulty is a wall.</summary>
    public const double MostWonAtHalfPower = .2;

    public const double LongestWait = 5, LeastShareWithFoe = .75;

    private const int OpeningStages = 3, StagesToADifficulty = 15;
    private const int HonorOffset = ScenarioDungeonStageSpecManager.FirstHonorWorldIndex - 1;

    private static readonly StageTarget
        Opening = new("first", new(1, .85), new(1, .85), 15, 40),
        EasyOrdinary = new("ordinary", new(.95, .5, .8), new(.98, .8), 15, 80),
        CaveBoss = new("boss", new(.75, .4, .85), new(.95, .75), 45, 150),
        EasyBoss = new("boss", new(.4, 0, MostWon: .75), new(.95, .75), 45, 150),
        Ordinary = new("ordinary", new(.95, .6, .85), new(.98, .8), 15, 80),
        Boss = new("boss", new(.75, .5, .75), new(.95, .8), 45, 180);

    /// <summary>Every stage ends with a boss, but most only with the leader of a pack.</summary>
    public static StageTarget For(StageSpec stage)
    {
        bool hasGreatBoss = StageSpecManager.GetEnemies(stage, Game.WaveSpec, Game.HeroSpec)
            .Exists(kind => kind.IsBoss && !kind.UniqueName.Contains("Leader"));
        if (!IsEasy(stage)) return hasGreatBoss ? Boss : Ordinary;
        if (hasGreatBoss) return IsInCaves(stage) ? CaveBoss : EasyBoss;
        return IsOpening(stage) ? Opening : EasyOrdinary;
    }

    public static bool IsOpening(StageSpec stage) => stage is ScenarioDungeonStageSpec { StageIndex: <= OpeningStages };

    public static bool IsInCaves(StageSpec stage) => stage is ScenarioDungeonStageSpec { DungeonIndex: 1 };

    public static bool IsWall(StageSpec stage) => stage is ScenarioDungeonStageSpec && stage.StageIndex % HonorOffset % StagesToADifficulty == 0;

    /// <summary>The honor world is beyond Easy from its first stage on.</summary>
    public static bool IsEasy(StageSpec stage) => stage.UniqueName.Contains(nameof(DifficultyType.Easy))
        && stage.StageIndex < ScenarioDungeonStageSpecManager.FirstHonorWorldIndex;

    public bool Allows(double seconds) => seconds >= LeastSeconds && seconds <= MostSeconds;

    /// <summary>A new player sees what skills do from the first stages on.</summary>
    public bool IsLively(FightResult fight) =>
        fight is { LongestWait: <= LongestWait, ShareWithFoe: >= LeastShareWithFoe } && (fight.HasUsedSkill || this != Opening);
}
