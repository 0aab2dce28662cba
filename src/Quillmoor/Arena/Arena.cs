/*
 * Declares arena types marked as awaiting "Arena"; their methods have empty bodies and change
 * nothing when called.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class ArenaBattleDungeonController : SceneComponent;

[Awaits("Arena")]
public sealed class HonorArenaBoastingManager
{
    public void SetWinnerCharacter() { }
}

[Awaits("Arena")]
public sealed class HonorArenaGrandSlamRuneShoppingManager
{
    public void CheckSuperGrandSlamRuneToSell() { }

    public void OnRuneBought() { }
}
