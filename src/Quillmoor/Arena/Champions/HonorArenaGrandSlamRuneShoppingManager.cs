/*
 * Holds in RuneSpec the rune on offer, or null. If the account data knows of a new rune it is
 * looked up there; if not, the server is asked, and its answer goes into the account data before
 * RuneSpec is read from it. A purchase clears RuneSpec alone.
 */
namespace Quillmoor;

/// <summary>Keeps the rune that the server offers to who has won in every grade.</summary>
public sealed class HonorArenaGrandSlamRuneShoppingManager
{
    public ItemGenBaseSpec? RuneSpec { get; set; }

    private static AccountData Account => Game.PlayerData.AccountData;

    private static ItemGenBaseSpec? OfferedRune =>
        Account.HasNewHonorArenaSuperGrandSlamRune ? Game.ItemGenSpec.FindBaseSpec(Account.HonorArenaSuperGrandSlamRuneUniqueIndex) : null;

    public void CheckSuperGrandSlamRuneToSell()
    {
        RuneSpec = OfferedRune;
        if (!Account.HasNewHonorArenaSuperGrandSlamRune) GetRuneInfo();
    }

    public void GetRuneInfo() => Game.Network.HonorArena.GetSuperGrandSlamRune(rune =>
    {
        Account.SetHonorArenaRuneInfo(rune);
        RuneSpec = OfferedRune;
    }, Game.NetworkEnvironment.FailOverThenRepeat(GetRuneInfo));

    public void OnRuneBought() => RuneSpec = null;
}
