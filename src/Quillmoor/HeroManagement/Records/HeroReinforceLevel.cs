/*
 * Holds a hero's reinforcement level, which counts as full from MaxHeroReinforceLevel upwards.
 */
namespace Quillmoor;

public sealed class HeroReinforceLevel
{
    public int Level { get; set; }

    public bool IsFullyReinforced => Level >= SharedConstants.MaxHeroReinforceLevel;

    public void SetReinforceLevel(int level) => Level = level;
}
