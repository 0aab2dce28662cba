/*
 * Measures the finished samples of the sound effects and holds them against the sound table.
 * Effects are made once for the class and shared by the tests; Table supplies the names and tells
 * which sounds loop. Moments turns a clip into a course of loudness to find late starts and silent
 * ends, while Shape reduces it to a few numbers so that clips can be compared pair by pair.
 */
using Quillmoor.Art.Sound;

namespace Quillmoor.Art.Tests.Sound;

/// <summary>Measures what a test can't hear.</summary>
public sealed class SoundTests
{
    /// <summary>
    /// Made in parallel, yet kept in the order of the names.
    /// </summary>
    private static readonly SoundClip[] Effects = [.. SoundBook.Names.AsParallel().AsOrdered().Select(name => SoundBook.Clip(name)!)];

    /// <summary>
    /// Skips the heading and reads columns 0 and 2. Cells are split at every comma, so those before
    /// the third column must not contain one.
    /// </summary>
    private static IEnumerable<(string Name, bool Loops)> Table =>
        File.ReadLines(Path.Combine(ContentFolder.Tables, "SoundSpec_Settings.csv")).Skip(1).Select(line => line.Split(','))
            .Select(row => (row[0], bool.Parse(row[2])));

    [Fact]
    public void EverySoundOfTheTableIsMade() =>
        Assert.Equal(Table.Select(row => row.Name).Order(), SoundBook.Names.Concat(MusicBook.Names).Order());

    [Fact]
    public void NoneIsMuchLouderThanOthersAndNoneClips() => Assert.All(Effects, clip =>
    {
        Assert.InRange(clip.Samples.Max(sample => Math.Abs((int)sample)) / 32767f, .08f, .91f);
        float[] samples = [.. clip.Samples.Select(sample => sample / 32767f)];
        // Voices are held to half the level: divided by .5, they pass from .0425 to .075. Sounds
        // starting with Amb are measured over their whole length and have limits of their own.
        float share = clip.Name.StartsWith("Voice") ? .5f : 1, heard = Level.Heard(samples, clip.Rate, clip.Rate / 16);
        if (clip.Name.StartsWith("Amb")) Assert.InRange(Level.Heard(samples, clip.Rate, samples.Length), .03f, Level.Steady + .001f);
        else Assert.InRange(heard / share, .085f, .15f);
    });

    [Fact]
    public void NoneBeginsLateOrEndsInSilence() => Assert.All(Effects, clip =>
    {
        float[] loud = Moments(clip, .05f);
        // Moments overlap by half, so with .05 s each the index counts steps of .025 s. The limit
        // for the end is lower, which lets a fading tail count as sound.
        int first = Array.FindIndex(loud, moment => moment > .004f), last = Array.FindLastIndex(loud, moment => moment > .0005f);
        Assert.True(first * .025f < .2f, $"begins after {first * .025f:0.00} s");
        Assert.True((loud.Length - last) * .025f < .15f, $"ends {(loud.Length - last) * .025f:0.00} s before its end");
    });

    [Fact]
    public void OnesThatGoOnHaveNoSeamAndOthersEndSoftly()
    {
        Dictionary<string, bool> loops = Table.ToDictionary(row => row.Name, row => row.Loops);
        Assert.All(Effects, clip =>
        {
            int step = clip.Channels;
            if (!loops[clip.Name]) Assert.InRange(Math.Abs((int)clip.Samples[^1]), 0, 60);
            else
                for (int side = 0; side < step; side++)
                {
                    // The largest step between neighbours of the same channel is the measure; the
                    // jump from the end back to the beginning may be at most half of it. In
                    // stereo, side 0 ends at ^2 and side 1 at ^1.
                    int usual = 0;
                    for (int i = side + step; i < clip.Samples.Length; i += step)
                        usual = Math.Max(usual, Math.Abs(clip.Samples[i] - clip.Samples[i - step]));
                    Assert.InRange(Math.Abs(clip.Samples[side] - clip.Samples[^(step - side)]), 0, usual / 2);
                }
        });
    }

    [Fact]
    public void NoTwoAreAlike()
    {
        float[][] shapes = [.. Effects.Select(Shape)];
        // Each pair is compared once. All differences are added up, so more than .02 in Length
        // alone is enough to tell two clips apart.
        for (int a = 0; a < shapes.Length; a++)
            for (int b = 0; b < a; b++)
                Assert.True(shapes[a].Zip(shapes[b], (x, y) => MathF.Abs(x - y)).Sum() > .02f, $"{Effects[a].Name} sounds like {Effects[b].Name}");
    }

    /// <summary>Length, course of loudness and of brightness.</summary>
    private static float[] Shape(SoundClip clip)
    {
        const int parts = 8;
        List<float> shape = [clip.Length];
        int size = clip.Samples.Length / parts;
        for (int part = 0; part < parts; part++)
        {
            ReadOnlySpan<short> samples = clip.Samples.AsSpan(part * size, size);
            float turns = 0, loud = 0;
            for (int i = 1; i < samples.Length; i++)
            {
                loud += Math.Abs(samples[i] / 32767f);
                // Counts changes of sign, where zero goes with the positive: 5, -3, 0 makes two.
                // More of them for the same number of samples means a brighter sound.
                if (samples[i] >= 0 != samples[i - 1] >= 0) turns++;
            }

            shape.Add(loud / size);
            shape.Add(turns / size);
        }

        return [.. shape];
    }

    /// <summary>The effective loudness of overlapping moments.</summary>
    private static float[] Moments(SoundClip clip, float seconds)
    {
        // Whole frames, so that each moment holds equally many samples of every channel. The size
        // must be at least 2, or the loop below would not advance.
        int size = (int)(seconds * clip.Rate) * clip.Channels;
        List<float> all = [];
        for (int at = 0; at < clip.Samples.Length; at += size / 2)
        {
            double sum = 0;
            foreach (short sample in clip.Samples.AsSpan(at, Math.Min(size, clip.Samples.Length - at))) sum += sample / 32767.0 * (sample / 32767.0);
            // Divides by the full size even where the clip breaks off, as if silence followed.
            all.Add((float)Math.Sqrt(sum / size));
        }

        return [.. all];
    }
}
