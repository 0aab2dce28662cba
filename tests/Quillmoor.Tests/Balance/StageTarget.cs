using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Spec.Battle.Stage;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Tests.Balance;

/// <summary>How often the reference party should win a kind of stage, and how long that should take.</summary>
public sealed record StageTarget(string Kind, double LeastWon, int LeastSeconds, int MostSeconds)
{
    /// <summary>At half the power, the last stage of a difficulty is a wall.</summary>
    public const double MostWonAtHalfPower = .2;

    public const double LongestWait = 5, LeastShareWithFoe = .75;

    private const int OpeningStages = 3, StagesToADifficulty = 15;
    private const int HonorOffset = ScenarioDungeonStageSpecManager.FirstHonorWorldIndex - 1;

    private static readonly StageTarget Opening = new("first", 1, 15, 40), Ordinary = new("ordinary", .95, 15, 80),
        EasyBoss = new("boss", .8, 45, 150), Boss = new("boss", .8, 45, 180);

    /// <summary>Every stage ends with a boss, but most only with the leader of a pack.</summary>
    public static StageTarget For(StageSpec stage)
    {
        bool hasGreatBoss = StageSpecManager.GetEnemies(stage, GameInstance.Instance.WaveSpec, GameInstance.Instance.HeroSpec)
            .Exists(kind => kind.IsBoss && !kind.UniqueName.Contains("Leader"));
        if (hasGreatBoss) return IsEasy(stage) ? EasyBoss : Boss;
        return IsOpening(stage) ? Opening : Ordinary;
    }

    public static bool IsOpening(StageSpec stage) => stage is ScenarioDungeonStageSpec { StageIndex: <= OpeningStages };

    public static bool IsWall(StageSpec stage) => stage is ScenarioDungeonStageSpec && stage.StageIndex % HonorOffset % StagesToADifficulty == 0;

    /// <summary>The honor world is beyond Easy from its first stage on.</summary>
    public static bool IsEasy(StageSpec stage) => stage.UniqueName.Contains(nameof(DifficultyType.Easy))
        && stage.StageIndex < ScenarioDungeonStageSpecManager.FirstHonorWorldIndex;

    public bool Allows(double seconds) => seconds >= LeastSeconds && seconds <= MostSeconds;

    /// <summary>A new player sees what skills do from the first stages on.</summary>
    public bool IsLively(FightResult fight) =>
        fight is { LongestWait: <= LongestWait, ShareWithFoe: >= LeastShareWithFoe } && (fight.HasUsedSkill || this != Opening);
}
