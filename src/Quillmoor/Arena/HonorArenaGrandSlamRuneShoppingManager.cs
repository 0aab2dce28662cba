/*
 * Offers two calls without arguments or results, which change no state.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class HonorArenaGrandSlamRuneShoppingManager
{
    public void CheckSuperGrandSlamRuneToSell() { }

    public void OnRuneBought() { }
}
