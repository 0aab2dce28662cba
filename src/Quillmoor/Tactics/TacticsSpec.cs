/*
 * Carries one settable stand type and has no logic.
 */
namespace Quillmoor;

[Awaits("Behaviour AI")]
public sealed class TacticsSpec
{
    public ActorStandType StandType { get; set; }
}
