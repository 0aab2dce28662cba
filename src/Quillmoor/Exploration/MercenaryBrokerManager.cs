/*
 * Accepts the account info and keeps nothing of it.
 */
namespace Quillmoor;

[Awaits("Exploration")]
public sealed class MercenaryBrokerManager
{
    public void LoadFromServer(AccountInfo info) { }
}
