namespace Quillmoor.Server.Services;

/// <summary>A player's part in one arena. The score stands on the <see cref="Ladder"/>.</summary>
internal sealed class ArenaRecord
{
    /// <summary>The last one that the player has entered.</summary>
    public int? Season { get; set; }

    public bool IsCalculated { get; set; }

    public int WinningStreak { get; set; }

    /// <summary>How strong the next opponent should be beside the player.</summary>
    public double OpponentShare { get; set; } = 1;

    /// <summary>The highest score of the season, up to which the rewards by score are paid.</summary>
    public int BestScore { get; set; }

    /// <summary>The party of the latest fight as it went in, which is what others meet.</summary>
    public ArenaParty? Party { get; set; }

    /// <summary>Of a fight whose outcome is not known yet.</summary>
    public ArenaPlayerInfo? Opponent { get; set; }

    /// <summary>Who don't come again for now. The latest is the last.</summary>
    public List<long> LatestOpponents { get; set; } = [];
}
