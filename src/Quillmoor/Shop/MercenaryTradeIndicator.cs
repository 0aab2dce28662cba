/*
 * Gives ButtonIndicator a type of its own, marked as awaiting Shops.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class MercenaryTradeIndicator : ButtonIndicator;
