namespace Orvane.Base.Common.Spec;

/// <summary>A table whose rows are kept as they stand in the file.</summary>
public abstract class SpecTable<T>(ITableSource tables, string name) where T : class, new()
{
    public List<T> SpecList { get; } = new SpecLoader<T>(tables, name).GetAllSpecList();

    public List<T> GetAllList() => SpecList;
}
