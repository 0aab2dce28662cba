/*
 * Ignores the game instance it is given, since Process is empty.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class BattleEventManager : SceneComponent
{
    public void Process(GameInstance root) { }
}
