/*
 * Clears the account's synopsis flag when the client reports the synopsis seen.
 */
namespace Quillmoor.Server.Families;

internal sealed class IntroFamily(Realm realm) : Family(realm)
{
    [Operation("/intro/synopsis")]
    public void SawSynopsis(Player player) => player.Account.ShowSynopsisFlag = false;
}
