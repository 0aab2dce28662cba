/*
 * Takes the account info in Init and keeps no state from it.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class GuerrillaDungeonDataManager
{
    public void Init(AccountInfo info) { }
}
