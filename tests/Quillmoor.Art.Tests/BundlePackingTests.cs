/*
 * Packs the tables into a temporary folder over and over, and tells by a stray file what happened:
 * it outlives a packing that found nothing to do, and is gone after one that wrote the bundles
 * anew.
 */
using Quillmoor.Art.Bundles;

namespace Quillmoor.Art.Tests;

public sealed class BundlePackingTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quillmoor-bundles-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void BundlesAreWrittenAnewOnlyWhenOneIsCutOrGone()
    {
        string bundle = Path.Combine(folder, "text.PlayerExpSpec_Data.bundle"), added = Path.Combine(folder, "added.bundle");
        Pack();
        byte[] whole = File.ReadAllBytes(bundle);
        File.WriteAllText(added, "");
        Pack();
        Assert.True(File.Exists(added));

        // Each harm meets a whole folder, since the round before has packed it again. The second
        // bundle must equal the first byte for byte.
        foreach (Action harm in new Action[]
                 {
                     () => File.WriteAllBytes(bundle, whole[..^1]),
                     () => File.Delete(bundle),
                     () => File.WriteAllText(Path.Combine(folder, "contents"), ""),
                 })
        {
            File.WriteAllText(added, "");
            harm();
            Pack();
            Assert.Equal(whole, File.ReadAllBytes(bundle));
            Assert.False(File.Exists(added));
        }
    }

    private void Pack() => GameBundles.Pack(folder, ContentFolder.Tables);
}
