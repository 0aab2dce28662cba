/*
 * Accepts the account's data from the server and keeps nothing of it.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class RecentlyEnteredDungeonDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
