using System.Globalization;

namespace Hearth.Desktop;

/// <summary>
/// Takes what the mixer gives in place of a sound card, one step of the game after the other, however fast they come, and writes it into a file
/// while it is asked to. A list beside the file says which sounds have begun when.
/// </summary>
internal sealed class Recorder(Mixer mixer) : IAudio, IDisposable
{
    private readonly float[] samples = new float[Mixer.Rate / 60 * Mixer.Channels];
    private WaveFile? file;
    private StreamWriter? list;
    private long steps;

    public bool IsHeard => true;

    /// <summary>Whoever runs ahead of a sound that is still being made would hear it late.</summary>
    public bool IsWaiting => mixer.IsWaiting;

    public IVoice Play(SoundClip clip, bool loops, float volume, float pan, float pitch)
    {
        FormattableString row = $"{steps / 60.0:0.000},{clip.Name},{volume:0.000},{pan:0.00},{pitch:0.000}";
        if (volume > 0) list?.WriteLine(row.ToString(CultureInfo.InvariantCulture));
        return mixer.Play(clip, loops, volume, pan, pitch);
    }

    /// <summary>Ends the recording before it; null begins no other.</summary>
    public void Record(string? path)
    {
        file?.Dispose();
        list?.Dispose();
        (file, list, steps) = (null, null, 0);
        if (path is null) return;
        file = new(path, Mixer.Rate, Mixer.Channels);
        list = new(Path.ChangeExtension(path, ".csv"));
        list.WriteLine("Seconds,Sound,Volume,Pan,Pitch");
    }

    public void Step()
    {
        mixer.Fill(samples);
        file?.Write(SoundClip.ToSamples(samples));
        steps++;
    }

    public void Dispose() => Record(null);
}
