/*
 * Exposes the account's daily products as received, without checking for null.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class DailyReceiptProductServiceManager(AccountInfo info)
{
    public Dictionary<int, DailyReceiptProductServiceInfo> Services { get; } = info.DailyReceiptProductServices;
}
