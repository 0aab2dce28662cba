/*
 * Takes the account info at Init and keeps nothing of it.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class EventDungeonDataManager
{
    public void Init(AccountInfo info) { }
}
