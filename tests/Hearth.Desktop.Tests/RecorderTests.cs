/*
 * Drives a Recorder step by step, then reads back the WAV file and the CSV list beside it. Only
 * the two steps between Record(path) and Record(null) belong in the file.
 */
namespace Hearth.Desktop.Tests;

public sealed class RecorderTests : IDisposable
{
    /// <summary>
    /// One step is a sixtieth of a second, with the samples of both sides counted.
    /// </summary>
    private const int HeaderSize = 44, StepSize = Mixer.Rate / 60 * Mixer.Channels;

    private readonly string folder = Directory.CreateTempSubdirectory("recorder").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void TheFileHoldsWhatIsHeardWhileItIsAskedForAndTheListWhatHasBegun()
    {
        string path = Path.Combine(folder, "heard.wav");
        using Recorder recorder = new(new());
        recorder.Step();
        recorder.Record(path);
        recorder.Step();
        recorder.Play(SoundClip.Of("Flat", [.. Enumerable.Repeat(.5f, 2000)], Mixer.Rate), false, .5f, 0, 1);
        recorder.Step();
        recorder.Record(null);
        recorder.Step();

        byte[] file = File.ReadAllBytes(path);
        // The four bytes before the samples hold their length in bytes.
        Assert.Equal(2 * StepSize * sizeof(short), BitConverter.ToInt32(file, HeaderSize - 4));
        short[] samples = MemoryMarshal.Cast<byte, short>(file.AsSpan(HeaderSize)).ToArray();
        Assert.All(samples[..StepSize], sample => Assert.Equal(0, sample));
        // .5 * .5 is a quarter of the full range: 32768 / 4 = 8192.
        Assert.All(samples[StepSize..], sample => Assert.Equal(8192, sample, 2f));
        // One recorded step had passed when the sound began: 1 / 60 = 0.017.
        Assert.Equal("0.017,Flat,0.500,0.00,1.000", File.ReadLines(Path.ChangeExtension(path, ".csv")).Last());
    }
}
