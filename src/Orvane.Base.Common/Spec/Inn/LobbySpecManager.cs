/*
 * Finds the lobby's row by its level column, null when none matches.
 */
namespace Orvane.Base.Common.Spec;

public sealed class LobbySpecManager(ITableSource tables) : SpecTable<LobbySpec>(tables, SharedConstants.SpecName_LobbySpec)
{
    public LobbySpec? GetSpecOfLevel(int level) => SpecList.Find(row => row.LobbyLevel == level);
}
