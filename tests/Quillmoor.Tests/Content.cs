/*
 * Finds the content folder by climbing from the test binaries to the folder with Quillmoor.slnx,
 * and opens the text tables in it.
 */
using Orvane.Base.Common.Spec;

namespace Quillmoor.Tests;

/// <summary>The game's own data, as it stands in the repository.</summary>
internal static class Content
{
    public static string Folder { get; } = Find(new DirectoryInfo(AppContext.BaseDirectory));

    /// <summary>
    /// Must stay below Folder, since static initialisers run in the order they are written.
    /// </summary>
    public static ITableSource Texts { get; } = new FolderTableSource(Path.Combine(Folder, "texts"));

    private static string Find(DirectoryInfo folder) =>
        File.Exists(Path.Combine(folder.FullName, "Quillmoor.slnx")) ? Path.Combine(folder.FullName, "content") : Find(folder.Parent!);
}
