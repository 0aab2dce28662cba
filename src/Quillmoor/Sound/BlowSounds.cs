namespace Quillmoor;

/// <summary>
/// Keeps the blows of a crowd apart: ten of them a second are a noise in which none means anything. In a fight that goes on and on they become
/// rarer and softer, until they are a murmur below the music.
/// </summary>
public sealed class BlowSounds
{
    private const double PauseOfEqualOnes = .7, PauseOfAll = .22;

    /// <summary>As fast as a finger taps. Closer together, equal blows are a rattle.</summary>
    private const double PauseOfTellingOnes = .15;

    /// <summary>So many blows are heard with interest; they are forgotten within about half a minute.</summary>
    private const double Patience = 20, MemorySeconds = 30;

    private readonly Dictionary<string, double> lastOfEach = new(StringComparer.Ordinal), lastTelling = new(StringComparer.Ordinal);
    private double last = double.MinValue, heard;

    /// <summary>To be asked when a blow is about to be heard. 0 if it is to be left out, 1 for its full volume.</summary>
    /// <param name="isHeavy">It need not wait for other blows, only for its like.</param>
    public float LoudnessOf(string name, bool isHeavy)
    {
        double now = GameTime.RealNow, remembered = heard * Math.Exp((last - now) / MemorySeconds), tooMany = Math.Max(0, remembered - Patience);
        double pauses = 1 + tooMany / 3;
        if (now < lastOfEach.GetValueOrDefault(name, double.MinValue) + PauseOfEqualOnes * pauses) return 0;
        if (!isHeavy && now < last + PauseOfAll * pauses) return 0;
        lastOfEach[name] = last = now;
        heard = remembered + 1;
        return (float)(1 / (1 + tooMany / 6));
    }

    /// <summary>To be asked about a blow that tells the player something: it waits for no crowd, only for its like in a hail.</summary>
    public bool MayTell(string name)
    {
        double now = GameTime.RealNow;
        if (now < lastTelling.GetValueOrDefault(name, double.MinValue) + PauseOfTellingOnes) return false;
        lastTelling[name] = now;
        return true;
    }
}
