/*
 * Keeps the notice rows of this edition and hands out those for the board by rising sort number.
 */
namespace Quillmoor;

public sealed class NoticeSpecManager : ClientTable<NoticeSpec>
{
    /// <summary>
    /// Rows of other editions are dropped once, here, so the lookups below need no check for them.
    /// </summary>
    public NoticeSpecManager() : base(SharedConstants.SpecName_NoticeSpec) => SpecList.RemoveAll(row => row.BuildType != SharedConstants.Edition);

    /// <summary>
    /// A sort number of 0 or less keeps a row off this list, though FindNoticeByIndex still finds
    /// it.
    /// </summary>
    public List<NoticeSpec> GetAllNoticeList() => [.. SpecList.Where(row => row.SortNumber > 0).OrderBy(row => row.SortNumber)];

    public NoticeSpec? FindNoticeByIndex(int uniqueID) => SpecList.Find(row => row.UniqueID == uniqueID);
}
