/*
 * Gives ButtonIndicator a type of its own, adding no behaviour.
 */
namespace Quillmoor;

[Awaits("Exploration")]
public sealed class MercenaryTradeIndicator : ButtonIndicator;
