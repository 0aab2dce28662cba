namespace Quillmoor;

/// <summary>A table whose rows are kept as they stand in the file.</summary>
public abstract class SpecTable<T>(string table, bool builtIn = false) where T : class, new()
{
    public List<T> SpecList { get; } = GameTables.Load<T>(table, builtIn).GetAllSpecList();

    public List<T> GetAllList() => SpecList;
}
