namespace Hearth.Desktop;

/// <summary>Takes what the mixer gives as a sound card does, and plays it to nobody.</summary>
internal sealed class MutedCard : IDisposable
{
    private const int PartsASecond = 100;

    private readonly float[] samples = new float[Mixer.Rate / PartsASecond * Mixer.Channels];
    private readonly Timer timer;

    public MutedCard(Mixer mixer) => timer = new(_ => mixer.Fill(samples), null, 0, 1000 / PartsASecond);

    public void Dispose() => timer.Dispose();
}
