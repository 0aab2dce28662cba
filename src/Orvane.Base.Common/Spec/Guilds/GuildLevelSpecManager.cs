namespace Orvane.Base.Common.Spec;

public sealed class GuildLevelSpecManager(ITableSource tables) : SpecTable<GuildLevelSpec>(tables, SharedConstants.SpecName_GuildSpec)
{
    public int MaxLevel => SpecList.Count;

    public GuildLevelSpec? Find(int level) => level >= 1 && level <= MaxLevel ? SpecList[level - 1] : null;

    /// <summary>All the experience that a guild has when it reaches the next level; -1 at the highest.</summary>
    public int ExpToNextLevel(int level) => Find(level + 1)?.Exp ?? -1;
}
