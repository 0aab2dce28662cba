/*
 * Accepts the account info in LoadFromServer without storing any of it.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventQuestDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
