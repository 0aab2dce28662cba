namespace Orvane.Base.Common.Spec;

/// <summary>The stamina that so many members earn their guild by checking in.</summary>
public sealed class GuildAttendSpecManager(ITableSource tables) : SpecTable<GuildAttendSpec>(tables, SharedConstants.SpecName_GuildAttendSpec)
{
    public List<GuildAttendSpec> GetAllSpec() => SpecList;

    /// <summary>The tier that needs the fewest members comes first.</summary>
    public List<GuildAttendSpec> FindByLevel(int guildLevel) =>
        [.. SpecList.Where(row => row.GuildLevel == guildLevel).OrderBy(row => row.AttendCheckedMembers)];

    /// <summary>The highest tier that is reached.</summary>
    public GuildAttendSpec? Find(int guildLevel, int memberCount) => FindByLevel(guildLevel).FindLast(row => row.AttendCheckedMembers <= memberCount);
}
