namespace Quillmoor;

public sealed class HeroReinforceLevel
{
    public const int MaxLevel = 99;

    public int Level { get; set; }

    public bool IsFullyReinforced => Level >= MaxLevel;

    public void SetReinforceLevel(int level) => Level = level;
}
