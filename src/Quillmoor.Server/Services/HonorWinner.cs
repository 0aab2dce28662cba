namespace Quillmoor.Server.Services;

/// <summary>Who has won a season of the honor arena, as they were then.</summary>
internal sealed class HonorWinner
{
    public long UserId { get; set; }

    public string UserName { get; set; } = "";

    public AccountMascotInfo? Mascot { get; set; }

    public int Score { get; set; }

    public HeroInfo[] Party { get; set; } = [];

    /// <summary>The kind of hero who takes the seat of honor in every inn; empty until the winner has chosen.</summary>
    public string Champion { get; set; } = "";

    /// <summary>With this season the player has won in every grade.</summary>
    public bool IsGrandSlam { get; set; }
}
