namespace Orvane.Base.Common.Spec;

/// <summary>One game-data table, read when it is constructed and unchanged from then on.</summary>
public sealed class SpecLoader<T> : ISpecLoader<T> where T : class, new()
{
    private readonly List<T> list;

    public SpecLoader(ITableSource source, string name)
    {
        byte[] text = source.Find(name) ?? throw new FileNotFoundException("Can't read TextAsset File:" + name);
        list = new CSVReader<T>(name, text).ReadCSV();
    }

    public List<T> GetAllSpecList() => [.. list];
}
