/*
 * Carries a player's public profile and the state of the player's stamina from the server to the
 * client.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>What other players see of a player.</summary>
public class AccountEnquiryResult
{
    public string AccountID { get; set; }
    public long UserID { get; set; }
    public string UserName { get; set; }
    public int AccountLevel { get; set; }
    public UTCDateTime LastLoginTime { get; set; }
    public AccountMascotInfo Mascot { get; set; }
    public BuildType BuildType { get; set; }
}

/// <summary>
/// Answers both the refresh and the refill of the Stamina service, so the purchase properties are
/// present even when nothing was bought.
/// </summary>
public class UpdateStaminaResultInfo
{
    public int Stamina { get; set; }
    public UTCDateTime NextUpdateTime { get; set; }
    public CostType PurchasedCostType { get; set; }
    public int PurchasedAmount { get; set; }
}
