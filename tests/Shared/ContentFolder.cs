using System.Reflection;

namespace Quillmoor.Testing;

/// <summary>Where the game's own data stands in the repository.</summary>
internal static class ContentFolder
{
    public static string Root { get; } =
        typeof(ContentFolder).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(entry => entry.Key == "ContentRoot").Value!;

    public static string Tables { get; } = Path.Combine(Root, "tables");

    public static string Texts { get; } = Path.Combine(Root, "texts");
}
