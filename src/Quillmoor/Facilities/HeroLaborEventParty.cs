/*
 * Carries the kind of labor event, which callers may change.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class HeroLaborEventParty
{
    public HeroLaborEventType Type { get; set; }
}
