/*
 * Takes the account info in Init and keeps nothing of it.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventDungeonDataManager
{
    public void Init(AccountInfo info) { }
}
