namespace Orvane.Base.Common.Spec;

public sealed class BedroomSpecManager(ITableSource tables) : SpecTable<BedroomSpec>(tables, SharedConstants.SpecName_BedroomSpec)
{
    private const int LevellessPassive = 0;

    private Dictionary<int, BedroomSpec> Levels => field ??= SpecList.ToDictionary(row => row.BedroomLevel);

    public BedroomSpec GetSpec(int level) => Levels[level];

    public BedroomSpec? FindSpec(int level) => Levels.GetValueOrDefault(level);

    /// <summary>What a stay in a bed of this level adds to a hero's stats.</summary>
    public PassiveSkillSpec GetBuff(int level, PassiveSkillSpecManager passives) =>
        passives.GetSpecByIdAndLevel(GetSpec(level).PassiveID, LevellessPassive)!;
}
