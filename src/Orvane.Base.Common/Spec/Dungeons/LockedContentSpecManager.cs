namespace Orvane.Base.Common.Spec;

/// <summary>The story that plays before locked content is first entered.</summary>
public sealed class LockedContentSpecManager(ITableSource tables) : SpecTable<LockedContentSpec>(tables, "LockedContentSpec_Data")
{
    public LockedContentSpec? GetSpecByType(ContentLockType type) => SpecList.Find(row => row.ContentLockType == type);
}
