/*
 * Receives the account info in LoadFromServer and holds no state from it.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventStageDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
