/*
 * Gives ButtonIndicator a distinct type, with its behaviour inherited from the base.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class HonorArenaWinnerIndicator : ButtonIndicator;
