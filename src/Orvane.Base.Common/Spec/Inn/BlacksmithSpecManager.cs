/*
 * Finds the blacksmith's row by its level column, and gives null when none matches.
 */
namespace Orvane.Base.Common.Spec;

public sealed class BlacksmithSpecManager(ITableSource tables) : SpecTable<BlacksmithSpec>(tables, SharedConstants.SpecName_BlacksmithSpec)
{
    public BlacksmithSpec? GetSpecOfLevel(int level) => SpecList.Find(row => row.BlacksmithLevel == level);
}
