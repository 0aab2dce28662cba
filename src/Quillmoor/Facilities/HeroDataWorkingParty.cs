/*
 * Holds a reference to a labor party, null until one is set.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class HeroDataWorkingParty
{
    public HeroLaborEventParty? workingParty;
}
