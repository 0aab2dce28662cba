/*
 * Gives ButtonIndicator a distinct type and adds no members to it.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class HonorArenaEmptyWinnerIndicator : ButtonIndicator;
