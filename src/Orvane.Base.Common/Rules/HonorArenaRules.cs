namespace Orvane.Base.Common.Rules;

/// <summary>The honor arena counts its seasons from 1. Each admits heroes of one grade; five of them, with all grades in turn, are a cycle.</summary>
public static class HonorArenaRules
{
    public const int Grades = 5;

    /// <summary>The opponents that a player can choose from.</summary>
    public const int Candidates = 5;

    /// <summary>The seasons whose winners the arena's front door shows, and who can still claim a rune there.</summary>
    public const int RecentSeasons = 5;

    public const int MaxFreeRefreshes = SharedConstants.HonorArenaMaxFreeMatchingListRefreshCount;

    public static int IndexOf(Season season) => season.Number + 1;

    /// <summary>The season in the calendar.</summary>
    public static int NumberOf(int seasonIndex) => seasonIndex - 1;

    public static HeroGrade GradeOf(int seasonIndex) => (HeroGrade)((seasonIndex - 1) % Grades);

    /// <summary>What players know as the number of a season.</summary>
    public static int CycleOf(int seasonIndex) => (seasonIndex - 1) / Grades + 1;

    /// <summary>What a defeat really changes: nobody falls below zero points.</summary>
    public static int LossOf(int myScore, int enemyScore) =>
        Math.Max(-myScore, CommonCalculator.HonorArenaDefeatedRewardPoint(myScore, enemyScore));

    /// <summary>The player's oldest grand slam without a rune; null when there is none.</summary>
    /// <param name="lastClaimed">The season of the grand slam for which the player has last chosen a rune.</param>
    public static ArenaRankerShortProfile? FindGrandSlamToReward(IEnumerable<ArenaRankerShortProfile> winners, long userId, int lastClaimed) =>
        winners.Where(winner => winner.IsSuperGrandSlam && winner.UserID == userId && winner.AchievedSeasonIndex > lastClaimed)
            .MinBy(winner => winner.AchievedSeasonIndex);
}
