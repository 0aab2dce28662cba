/*
 * Plays a clip of one second, 100 samples at a rate of 100, from a SoundSource and reads volume,
 * pan and pitch from the voices of the headless host. The voices show what reached the output, not
 * what the source was set to, so a test lets Frames pass before it reads what changes over time.
 */
namespace Hearth.Tests;

public sealed class SoundTests : EngineTest
{
    private static readonly SoundClip Second = new("Second", new short[100], rate: 100);

    private readonly SoundSource source = new() { Clip = Second, Volume = .8f };

    public SoundTests()
    {
        new SceneObject("Ear").Add<SoundListener>();
        new SceneObject("Source").Add(source);
    }

    private static List<SilentVoice> Voices => ((HeadlessHost)Host.Current).Voices;

    /// <summary>
    /// Range 0 turns distance off. With a range of 11, half of the volume .8 is left at 6; at 12
    /// the voice is silent but still there, and keeps its side.
    /// </summary>
    [Theory]
    [InlineData(50, 0, .8f, 0)]
    [InlineData(0, 11, .8f, 0)]
    [InlineData(6, 11, .4f, 1)]
    [InlineData(-6, 11, .4f, -1)]
    [InlineData(12, 11, 0, 1)]
    public void ASourceWithARangeIsHeardFromItsSideAndFadesWithDistance(float x, float range, float volume, int side)
    {
        source.Range = range;
        source.Play();
        source.Owner.Position = new(x, 0, 0);
        Frames(1);
        Assert.Equal(volume, Assert.Single(Voices).Volume, 1e-5f);
        Assert.Equal(side, Math.Sign(Voices[0].Pan));
    }

    [Fact]
    public void AMutedLoopKeepsItsPlaceAndEndsWithItsObject()
    {
        source.Loops = true;
        source.Play();
        source.Mute = true;
        Frames(90);
        // 90 frames are 1.5 seconds, so a loop of 1 second stands at .5 although it is muted.
        Assert.Equal((true, 0, .5f), (source.IsPlaying, Voices[0].Volume, source.Time));

        source.Mute = false;
        Frames(1);
        Assert.Equal(.8f, Assert.Single(Voices).Volume);
        source.Owner.Active = false;
        Assert.False(Voices[0].IsPlaying);
    }

    [Fact]
    public void ASoundThatComesOftenVariesItsPitchAndKeepsItWhileItRuns()
    {
        source.PitchSpread = .05f;
        source.Pitch = 2;
        for (int i = 0; i < 5; i++) source.PlayOnce(Second);
        float[] pitches = [.. Voices.Select(voice => voice.Pitch)];
        Assert.All(pitches, pitch => Assert.InRange(pitch, 1.9f, 2.1f));
        Assert.Equal(5, pitches.Select(pitch => MathF.Round(pitch, 2)).Distinct().Count());
        Frames(10);
        Assert.Equal(pitches, Voices.Select(voice => voice.Pitch));
    }

    [Fact]
    public void OneShotsPlayBesideEachOtherAndAMissingClipIsSilent()
    {
        source.PlayOnce(Second, .5f);
        Frames(30);
        source.PlayOnce(Second);
        source.PlayOnce(null);
        Frames(40);
        // After 70 frames the first shot has passed its 60, the second is at 40, and the null clip
        // has made no voice. Volumes multiply: .8 * .5 = .4.
        Assert.Equal([(.4f, false), (.8f, true)], Voices.Select(voice => (voice.Volume, voice.IsPlaying)));
        Frames(21);
        Assert.False(source.IsPlaying);
    }
}
