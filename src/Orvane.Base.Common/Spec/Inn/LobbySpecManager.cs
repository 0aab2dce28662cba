namespace Orvane.Base.Common.Spec;

public sealed class LobbySpecManager(ITableSource tables) : SpecTable<LobbySpec>(tables, "LobbySpec_Data")
{
    public LobbySpec? GetSpecOfLevel(int level) => SpecList.Find(row => row.LobbyLevel == level);
}
