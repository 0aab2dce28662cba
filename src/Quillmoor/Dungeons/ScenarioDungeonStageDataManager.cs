/*
 * Accepts the account info at load and keeps none of it.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class ScenarioDungeonStageDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
