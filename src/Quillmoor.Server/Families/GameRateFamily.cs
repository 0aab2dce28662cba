/*
 * Notes on the account that the player has rated the game.
 */
namespace Quillmoor.Server.Families;

internal sealed class GameRateFamily(Realm realm) : Family(realm)
{
    [Operation("/gamerate/record")]
    public void Record(Player player) => player.Account.HasRatedThisGame = true;
}
