/*
 * Tells why a purchase came to nothing; `Purchaser.OnPurchaseFailed` shows no message for
 * UserCancelled or Unknown.
 */
namespace Quillmoor;

public enum PurchaseFailureReason
{
    PurchasingUnavailable,
    ExistingPurchasePending,
    ProductUnavailable,
    UserCancelled,
    Unknown,
}
