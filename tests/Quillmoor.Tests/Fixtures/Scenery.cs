using System.Runtime.CompilerServices;
using Quillmoor.Art.Bundles;

namespace Quillmoor.Tests;

/// <summary>No inn stands without its rooms and staff, so tests that download nothing have those and their effects built in.</summary>
internal static class Scenery
{
    private static readonly Lazy<Dictionary<string, Bundle>> Bundles = new(() => GameBundles.All(Path.Combine(Content.Folder, "tables"))
        .Where(bundle => bundle.Entries[0].Kind is "level" or "effect" or "figure").ToDictionary(bundle => bundle.Name));

    [ModuleInitializer]
    internal static void Offer() => AssetResourceLoader.BuiltIn = name => Bundles.Value.GetValueOrDefault(name);
}
