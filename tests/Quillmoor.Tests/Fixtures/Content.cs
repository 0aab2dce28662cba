namespace Quillmoor.Tests;

/// <summary>The game's own data, as it stands in the repository.</summary>
internal static class Content
{
    public static string Folder => ContentFolder.Root;

    public static ITableSource Texts { get; } = new FolderTableSource(ContentFolder.Texts);
}
