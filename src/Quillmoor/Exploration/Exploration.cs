/*
 * Gives three managers a LoadFromServer that leaves the account info unread, so that calling it
 * changes nothing.
 */
namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Exploration")]
public sealed class ExplorationRegionDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Exploration")]
public sealed class MercenaryBrokerManager
{
    public void LoadFromServer(AccountInfo info) { }
}
