/*
 * Checks how Mixer blends, limits and ends voices by filling buffers and reading the samples, left
 * and right in turn. Each Next moves the mixer on by 100 frames and overwrites the same array, so
 * a block must be checked before the next is asked for. Clips with a maker function also show when
 * their samples are made.
 */
namespace Hearth.Desktop.Tests;

public sealed class MixerTests
{
    private readonly Mixer mixer = new();
    private readonly float[] heard = new float[200];

    /// <summary>
    /// Sample i is i / 1000, so a value heard tells which frame it came from.
    /// </summary>
    private static SoundClip Ramp(int frames) => SoundClip.Of("Ramp", [.. Enumerable.Range(0, frames).Select(i => i / 1000f)], Mixer.Rate);

    private static short[] Loud(int frames) => [.. Enumerable.Repeat(short.MaxValue, frames)];

    private float[] Next()
    {
        mixer.Fill(heard);
        return heard;
    }

    [Fact]
    public void SoundsAddUpOnTheirSidesAndEnd()
    {
        // At frame 10 the ramp is .010. The left side gets 1 from the first voice and .5 from the
        // second, the right side only the .5.
        IVoice left = mixer.Play(Ramp(150), false, 1, -1, 1), both = mixer.Play(Ramp(150), false, .5f, 0, 1);
        Next();
        Assert.Equal(.010f * 1.5f, heard[20], 1e-4f);
        Assert.Equal(.010f * .5f, heard[21], 1e-4f);
        // This block covers frames 100 to 199, so clips of 150 frames end within it.
        Next();
        Assert.Equal((0, 0), (heard[^2], heard[^1]));
        Assert.False(left.IsPlaying || both.IsPlaying);
    }

    [Fact]
    public void LoopsGoOnAndMutedOnesKeepTheirPlace()
    {
        IVoice voice = mixer.Play(Ramp(60), true, 1, 0, 1);
        Next();
        voice.Set(0, 0, 1);
        Next();
        Next();
        Assert.All(heard, sample => Assert.Equal(0, sample));
        // Three blocks are 300 frames, five whole rounds of 60, so the voice is back at 0 although
        // two of them were muted.
        Assert.Equal(300 % 60 / (float)Mixer.Rate, voice.Time, 1e-5f);
        voice.Time = 10f / Mixer.Rate;
        voice.Set(1, 0, 2);
        Next();
        // At pitch 2 a block passes 200 frames of the clip: 10 + 200 = 210, which is 30 into a
        // round.
        Assert.Equal((10 + 200) % 60 / (float)Mixer.Rate, voice.Time, 1e-5f);
    }

    [Fact]
    public void OfEqualSoundsThatBeginTogetherTheLoudestIsHeard()
    {
        SoundClip blow = SoundClip.Of("Blow", [.. Enumerable.Repeat(.5f, 1000)], Mixer.Rate);
        IVoice[] blows = [.. new[] { .2f, .6f, .4f }.Select(volume => mixer.Play(blow, false, volume, 0, 1))];
        // Only the blow at .6 sounds: .5 * .6 = .3. All three would add up to .6.
        Assert.All(Next(), sample => Assert.Equal(.3f, sample, 1e-3f));
        Assert.Equal([false, true, false], blows.Select(voice => voice.IsPlaying));

        // Three steps later a new blow no longer begins together with the old one, so it adds .5 *
        // .2 = .1.
        for (int i = 0; i < 3; i++) Loop.Step();
        mixer.Play(blow, false, .2f, 0, 1);
        Assert.All(Next(), sample => Assert.Equal(.4f, sample, 1e-3f));
    }

    [Fact]
    public void ACrowdIsTurnedDownAndKeepsItsShape()
    {
        float[] wave = [.. Enumerable.Range(0, 20000).Select(i => .9f * MathF.Sin(i * MathF.Tau / 100))];
        for (int i = 0; i < 4; i++) mixer.Play(SoundClip.Of("Voice " + i, wave, Mixer.Rate), false, .8f, 0, 1);
        float[] crowd = new float[20000];
        mixer.Fill(crowd);
        // Unlimited, the four would peak at 4 * .8 * .9 = 2.88.
        Assert.InRange(crowd.Max(MathF.Abs), .9f, .98f);
        // Index 5050 is the left side of frame 2525, at the same peak of the wave as wave[25], so
        // their ratio is the gain.
        Assert.All(Enumerable.Range(100, 4900), i => Assert.Equal(crowd[5050] / wave[25] * wave[i % 100], crowd[i * 2], .05f));
    }

    [Fact]
    public void AStoppedSoundGlidesOutInsteadOfClicking()
    {
        IVoice voice = mixer.Play(SoundClip.Of("Flat", [.5f, .5f], Mixer.Rate), true, 1, 0, 1);
        Next();
        voice.Stop();
        Assert.False(voice.IsPlaying);
        Next();
        Assert.Equal(.5f, heard[0], .01f);
        Assert.Equal(0, heard[^1], .01f);
        Assert.All(Next(), sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void ALongClipIsMadeWhenItIsToBeHeardAndHoldsNobodyUp()
    {
        using SemaphoreSlim begun = new(0), mayEnd = new(0);
        SoundClip clip = new("Long", 1000, Mixer.Rate, 1, () =>
        {
            begun.Release();
            mayEnd.Wait();
            return Loud(1000);
        });
        IVoice voice = mixer.Play(clip, true, 0, 0, 1);
        Next();
        // At volume 0 nothing asks for the samples, so the maker has not begun.
        Assert.False(begun.Wait(50));

        voice.Set(.5f, 0, 1);
        Assert.True(begun.Wait(TimeSpan.FromMinutes(1)));
        // The maker still waits, yet the block comes back, silent, and the voice keeps its place
        // at 0.
        Assert.All(Next(), sample => Assert.Equal(0, sample));
        Assert.Equal((true, 0), (voice.IsPlaying, voice.Time));

        mayEnd.Release();
        // Reading the samples makes sure that the clip is ready before the next block, in which it
        // fades in.
        Assert.NotEmpty(clip.Samples);
        Next();
        Assert.Equal(0, heard[0], .01f);
        Assert.Equal(.5f, heard[^1], .01f);
    }

    [Fact]
    public void AShortOneThatIsNotMadeYetBeginsLateButWhole()
    {
        using SemaphoreSlim mayEnd = new(0);
        SoundClip clip = new("Short", null, Mixer.Rate, 1, () =>
        {
            mayEnd.Wait();
            return Loud(150);
        });
        IVoice voice = mixer.Play(clip, false, .5f, 0, 1);
        Assert.All(Next(), sample => Assert.Equal(0, sample));
        Assert.True(voice.IsPlaying);

        mayEnd.Release();
        Assert.NotEmpty(clip.Samples);
        // The 150 frames fill this whole block and half of the next, so nothing was lost while the
        // clip was being made.
        Assert.All(Next(), sample => Assert.Equal(.5f, sample, .01f));
        Next();
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void AMutedOneIsNeverMadeAndEndsAllTheSame()
    {
        SoundClip clip = new("Muted", null, Mixer.Rate, 1, () => throw new InvalidOperationException("Somebody has it made."));
        IVoice voice = mixer.Play(clip, false, 0, 0, 1);
        Next();
        Assert.True(voice.IsPlaying);
        // One second of frames, far more than the first block, lets the voice end; making the clip
        // would throw.
        mixer.Fill(new float[Mixer.Rate * Mixer.Channels]);
        Assert.False(voice.IsPlaying);
    }
}
