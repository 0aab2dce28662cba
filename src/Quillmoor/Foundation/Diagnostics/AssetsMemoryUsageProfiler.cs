/*
 * Takes one snapshot of the loaded objects and prints it in five sections, one for each kind of
 * asset, with the rows sorted by name. Every line goes to the common log as it is made, and the
 * joined sections then go to the local logger as a single message.
 */
using System.Text;

namespace Quillmoor;

/// <summary>For developers: lists meshes, textures, sounds, clip players and materials with the memory that they take.</summary>
public sealed class AssetsMemoryUsageProfiler
{
    private const string Banner = "=============";

    public void Print()
    {
        List<object> all = LoadedObjects.FindAll();
        // SizeOf counts only textures, sounds and meshes, so clip players and materials are listed
        // with 0.
        Game.LocalLogger.Log(
            PrintList("Mesh", all.OfType<Mesh>())
            + PrintList("Texture", all.OfType<Texture>())
            + PrintList("Audio", all.OfType<SoundClip>())
            + PrintList("Animation", all.OfType<ClipPlayer>())
            + PrintList("Material", all.OfType<Material>()));
    }

    private static string PrintList(string title, IEnumerable<object> assets)
    {
        StringBuilder section = new();
        // Nothing is sorted or measured here yet; that happens when the rows are spread into the
        // array below.
        IEnumerable<string> rows = assets.OrderBy(LoadedObjects.NameOf, StringComparer.CurrentCulture).Select(Describe);
        foreach (string line in (string[])[Banner, title, Banner, .. rows])
        {
            Log.Info(line);
            section.Append(line).Append('\n');
        }

        return section.ToString();
    }

    private static string Describe(object asset) =>
        string.Create(CultureInfo.InvariantCulture, $"{LoadedObjects.NameOf(asset)}: {MemoryCounters.ToMegabytes(LoadedObjects.SizeOf(asset))}");
}
