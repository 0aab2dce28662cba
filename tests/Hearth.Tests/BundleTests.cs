/*
 * Writes a bundle with one good and two bad entries to memory, then reads those bytes back whole,
 * cut short or altered.
 */
namespace Hearth.Tests;

public sealed class BundleTests : EngineTest
{
    private readonly byte[] file;

    public BundleTests()
    {
        // The first byte is the side of the texture. An entry without data makes this throw, which
        // is how "Broken" fails.
        Bundle.MakeBy("square", entry => new Texture(entry.Data[0], entry.Data[0]));
        using MemoryStream stream = new();
        new Bundle("Inn", [new("square", "Door", [8]), new("square", "Broken", []), new("unheard-of", "Odd", [1, 2])]).Write(stream);
        file = stream.ToArray();
    }

    private static Bundle Read(byte[] bytes) => Bundle.Read("Inn", new MemoryStream(bytes));

    [Fact]
    public void AnAssetIsMadeOnceByItsExactNameAndReleasedWithItsBundle()
    {
        Bundle bundle = Read(file);
        Texture door = bundle.Get<Texture>("Door")!;
        Assert.Equal(8, door.Width);
        Assert.Same(door, bundle.Get<Texture>("Door"));
        Assert.Null(bundle.Get<Texture>("door"));
        Assert.Null(bundle.Get<SoundClip>("Door"));

        bundle.Release();
        Assert.True(door.IsReleased);
        // After its release the bundle makes the asset anew instead of handing out the released
        // one.
        Assert.False(bundle.Get<Texture>("Door")!.IsReleased);
    }

    [Fact]
    public void WhatCannotBeMadeIsLeftOutAndLoggedOnce()
    {
        // The file is read twice, yet two messages in total are expected: one for each bad entry,
        // not for each reading.
        for (int i = 0; i < 2; i++) Assert.Single(Read(file).GetAll<Texture>());
        Assert.Collection(Logged, line => Assert.Contains("Broken", line), line => Assert.Contains("unheard-of", line));
    }

    [Fact]
    public void AnythingButAWholeBundleOfThisVersionIsRefused()
    {
        for (int length = 0; length < file.Length; length++) Assert.Throws<InvalidDataException>(() => Read(file[..length]));
        foreach (int at in (int[])[0, 4])
            Assert.Throws<InvalidDataException>(() => Read([.. file[..at], 99, .. file[(at + 1)..]]));
    }
}
