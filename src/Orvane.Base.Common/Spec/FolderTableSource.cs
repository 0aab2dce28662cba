namespace Orvane.Base.Common.Spec;

/// <summary>Tables as files named after them, in one or more folders; the first folder that has the table wins.</summary>
public sealed class FolderTableSource(params string[] folders) : ITableSource
{
    private static readonly string[] extensions = [".csv", ".json"];

    public byte[]? Find(string name)
    {
        foreach (string folder in folders)
        {
            foreach (string extension in extensions)
            {
                string path = Path.Combine(folder, name + extension);
                if (File.Exists(path)) return File.ReadAllBytes(path);
            }
        }
        return null;
    }
}
