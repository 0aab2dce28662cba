/*
 * Accepts the account info and sets nothing up with it.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class Purchaser : SceneComponent
{
    public void InitializePurchasing(AccountInfo info) { }
}
